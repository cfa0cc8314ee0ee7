import { useFormContext, useWatch } from 'react-hook-form';

import { Gap } from '@/components/Gap/Gap';
import { PasswordCriteriaItem } from '@/components/PasswordCriteriaItem/PasswordCriteriaItem';

import { usePasswordValidation } from './usePasswordValidation';

/** A child of the `Form` that holds the field `password`: ticks the rules off while it is typed. */
export function PasswordChecklist() {
  const { control } = useFormContext<{ password?: string }>();
  const { criteriaList } = usePasswordValidation(useWatch({ control, name: 'password', exact: true }));

  return (
    <>
      <Gap size={8} />
      <PasswordCriteriaItem criteriaList={criteriaList} />
    </>
  );
}
