import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import { yup } from '@/services/validators';

import type { AgreementKey } from '../paymentCodes';

export interface AgreementBoxes {
  infoFormAgreement?: boolean;
  serviceAgreement?: boolean;
}

interface Agreement {
  /** The `agreementType` that fetches its text. */
  typeCode: string;
  titleKey: string;
  box: keyof AgreementBoxes;
  label: string;
}

/** What a member approves before paying, unless a package pays. */
export const AGREEMENTS: Record<AgreementKey, Agreement> = {
  infoForm: {
    typeCode: '2',
    titleKey: 'common.informationform',
    box: 'infoFormAgreement',
    label: 'Sözleşme Öncesi Bilgilendirme Formunu okudum, onaylıyorum.',
  },
  serviceAgreement: {
    typeCode: '1',
    titleKey: 'common.servicecontract',
    box: 'serviceAgreement',
    label: 'Hizmet Sözleşmesini okudum, onaylıyorum.',
  },
};

export const agreementFields = Object.values(AGREEMENTS).map(({ box, label }): FormFieldDescriptor => ({
  name: box,
  label,
  type: 'checkbox',
}));

const tickedBox = yup.boolean().required().isTrue();

/** The boxes are all that a summary can get wrong: its rows are read-only. */
export const summarySchema = yup.object({ infoFormAgreement: tickedBox, serviceAgreement: tickedBox });
