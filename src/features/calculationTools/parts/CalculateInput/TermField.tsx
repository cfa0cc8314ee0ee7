/*
 * Shows the loan term and the slider that changes it. The amount is watched in the form and the
 * loan type read from the store; with the server's limits they decide the longest term. The slider
 * writes to the form through field.onChange, and the text above it reads the same field, so the
 * two cannot differ.
 */
import { useController, useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { fieldFrameStyle } from '@/components/FieldFrame/fieldFrameStyle';
import { textOf } from '@/components/Form/BoundField';
import type { CalculateInputProps } from '@/components/Form/FormField';
import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { parseNumber } from '@/services/format';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

import { getLoanTermRange } from '../../conditionRanges';
import { loanTypeOf } from '../../creditTypes';
import { Slider } from '../Slider/Slider';
import { calculateInputStyle } from './calculateInputStyle';
import { useCalculateInputIds } from './useCalculateInputIds';

/** The term, within the band that the law allows for the amount. What it shows is what the form holds. */
export function TermField({ control, name, label, defaultSelection, validationRules }: CalculateInputProps) {
  const frame = useThemedStyle(fieldFrameStyle);
  const styles = useThemedStyle(calculateInputStyle);
  const { t } = useAppTranslation();
  const ids = useCalculateInputIds(name);
  // loanTypeOf returns an entry of a constant list, so the reference stays the same and other
  // changes in the store cause no render here.
  const loanType = useAppSelector(state => loanTypeOf(state.calculationTools.creditType));
  const { field } = useController({ control, name, defaultValue: defaultSelection });
  // The amount belongs to another field, so it has to be watched for this one to render again as
  // it is typed. Going from 125.000 to 125.001 can then change the term at once.
  const amount = parseNumber(textOf(useWatch({ control, name: 'creditAmount' })));
  // validationRules carries the server's reply. While it is missing, or when no band holds the
  // amount, the range is 1 to 36 months.
  const { min, max } = getLoanTermRange(amount, validationRules, loanType.key);

  // The note below the box appears for consumer and vehicle loans; a home loan has no termNote and
  // gets no row.
  return (
    <>
      <View {...ids.inputContainer} style={[frame.box, styles.box]}>
        <Text {...ids.label} font="DMSansMedium" color="body500" align="center">
          {label}
        </Text>
        <View {...ids.loanTermContainer}>
          <Text {...ids.loanTermText} align="center" style={styles.value}>
            {`${field.value} ay`}
          </Text>
          {/* Another band or type is a new slider, which begins at its first step. */}
          <Slider key={`${loanType.key} ${min} ${max}`} max={max} label={label} onValueChange={field.onChange} />
        </View>
      </View>
      {loanType.termNote && (
        <View {...ids.infoRow} style={styles.infoRow}>
          <Icon {...ids.infoIcon} name="infoMessage" size={16} />
          <Text {...ids.infoText} variant="xs" color="body500" style={styles.infoText}>
            {t(loanType.termNote)}
          </Text>
        </View>
      )}
    </>
  );
}
