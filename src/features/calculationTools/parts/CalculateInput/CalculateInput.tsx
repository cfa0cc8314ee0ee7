import { View } from 'react-native';

import type { CalculateInputProps } from '@/components/Form/FormField';
import { FormErrorMessage } from '@/components/FormErrorMessage/FormErrorMessage';

import { FigureField } from './FigureField';
import { TermField } from './TermField';
import { useCalculateInputIds } from './useCalculateInputIds';

/** The large fields of the loan form. The name chooses the shape: the term is slid to, all else is typed. */
export function CalculateInput(props: CalculateInputProps) {
  const { name, errorMessage } = props;
  const ids = useCalculateInputIds(name);

  return (
    <View {...ids.container}>
      {name === 'loanTerm' ? <TermField {...props} /> : <FigureField {...props} />}
      <FormErrorMessage message={errorMessage} uniqueId={name} />
    </View>
  );
}
