import { boolean, object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';

const PERSON = 'G';

const shown = (name: string, label: string): FormFieldDescriptor => ({ name, label, editable: false });
const box = (name: string, label?: string): FormFieldDescriptor => ({ name, label, type: 'checkbox' });

const REQUEST_FIELDS = [
  shown('talepBaslangicZamani', 'settings.reportsharingapprovals.requestdate'),
  shown('raporTuruAciklama', 'common.reporttype'),
];

const PERSONAL_CONSENTS = [
  box('clarificationText', 'common.agreement.text'),
  box('explicitConsentDataAccess', 'common.explicitconsentdataaccesstext'),
  box('explicitConsentDataProcess', 'common.explicitconsentdataprocesstext'),
];

interface WaitingRequest {
  /** Who asks: "G" for a person, "T" for a company. */
  requestingType?: string;
  /** Who answers. */
  isCommercial?: boolean;
  izinSuresiListesi?: SelectOption[];
  defaultIzinSuresi?: string;
  commercialConsentLabel?: string;
}

export function waitingApprovalDetailFields(request: WaitingRequest): FormFieldDescriptor[] {
  const { requestingType, isCommercial = requestingType === 'T', commercialConsentLabel } = request;
  const asker = requestingType === PERSON ? 'settings.reportsharingapprovals.requestingperson' : 'Talep Eden Kurum';
  return [
    shown('talepEdenUnvan', asker),
    ...REQUEST_FIELDS,
    {
      name: 'izinSuresi',
      type: 'selectList',
      label: 'settings.reportsharingapprovals.leaveduration',
      options: request.izinSuresiListesi ?? [],
      defaultSelection: request.defaultIzinSuresi ?? '0',
    },
    ...(isCommercial ? [box('clarificationText', commercialConsentLabel)] : PERSONAL_CONSENTS),
  ];
}

const ticked = (message: string) => boolean().isTrue(message).required();
const optionalBox = boolean().default(false);

export const createWaitingApprovalDetailSchema = (isCommercial: boolean) =>
  object({
    izinSuresi: string().required(),
    clarificationText: ticked(
      isCommercial ? 'settings.reportsharingapprovals.commercialconsentrequired' : 'common.agreement.text',
    ),
    explicitConsentDataAccess: isCommercial ? optionalBox : ticked('common.explicitconsentdataaccesstext'),
    explicitConsentDataProcess: optionalBox,
  });

/** @public The page of the member's own request will read it. `requestingType` is the kind of the party that was asked. */
export const pendingApprovalDetailFields = ({ requestingType }: { requestingType?: string }) => [
  shown(
    'talepEdilenUnvan',
    requestingType === PERSON
      ? 'settings.reportsharingapprovals.sendingrequestperson'
      : 'settings.reportsharingapprovals.sendingrequestcorporation',
  ),
  ...REQUEST_FIELDS,
];

/** @public The page of the member's own request will read it. */
export const pendingApprovalDetailSchema = object({ talepEdilenKisiTipi: string().required() });
