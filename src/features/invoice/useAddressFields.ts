import { useState } from 'react';
import { useWatch, type Path, type PathValue, type UseFormReturn } from 'react-hook-form';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { useFieldChange } from '@/components/Form/useFieldChange';
import { SKIP, useRead } from '@/components/screenHooks/useRead';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { invoiceService, readDistricts, type Place } from './invoiceService';
import type { InvoiceAddress } from './invoiceTypes';

type Places = Pick<InvoiceAddress, 'city' | 'district'>;

/**
 * The rows `city` and `district` of a form that begins with both empty. The saved ones are chosen as soon as their lists
 * offer them; another city empties the district, and the saved one does not come back.
 */
export function useAddressFields<Values extends Places>(form: UseFormReturn<Values>, cities: Place[], saved?: Places) {
  const { t } = useAppTranslation();
  const city: string = useWatch({ control: form.control, name: 'city' as Path<Values> });
  const districts = useRead(invoiceService.endpoints.getDistrictList, city ? { cityCode: city } : SKIP, readDistricts);
  const [hasMoved, setHasMoved] = useState(false);

  useFieldChange(form, 'city' as Path<Values>, chosen => {
    form.setValue('district' as Path<Values>, '' as PathValue<Values, Path<Values>>);
    if (chosen !== saved?.city) setHasMoved(true);
  });

  const select = { type: 'selectList', isSearchable: true } as const;
  const fields: FormFieldDescriptor[] = [
    {
      ...select,
      name: 'city',
      label: 'common.province',
      listLabel: t('common.selectprovince'),
      options: cities,
      defaultSelection: saved?.city,
    },
    {
      ...select,
      name: 'district',
      label: 'common.district',
      listLabel: t('common.selectdistrict'),
      options: districts.value,
      defaultSelection: hasMoved ? undefined : saved?.district,
      disabled: districts.kind !== 'ready',
    },
  ];

  return { fields, districts };
}
