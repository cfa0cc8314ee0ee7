/*
 * Describes the two detail forms of a sharing request, the one that the member answers and the one
 * for a request of their own, as field lists with yup schemas. Labels and consents depend on the
 * kinds of the parties. The answering form's fields and its schema each take `isCommercial`
 * separately and need the same value, or the schema demands a tick for a box that is not on the
 * page.
 */
import { boolean, object, string } from 'yup';

import type { FormFieldDescriptor } from '@/components/Form/FormFieldDescriptor';
import type { SelectOption } from '@/components/Form/SelectOption';

import { CONSENT_LABELS } from './consents/consentTexts';
import { PARTY_KIND } from './permissionCodes';

const { PERSON, COMPANY } = PARTY_KIND;

const shown = (name: string, label: string): FormFieldDescriptor => ({ name, label, type: 'readOnly' });
const box = (name: string, label?: string): FormFieldDescriptor => ({ name, label, type: 'checkbox' });

/** These rows grow with their text, so that a long name is read whole. */
export const withShownValues = (fields: FormFieldDescriptor[], values: Record<string, unknown>) =>
  fields.map(field => {
    // A missing value or a number leaves the row as it was. Rows that do get a value are copied,
    // because the descriptors are shared between forms.
    const value = values[field.name];
    return field.type === 'readOnly' && typeof value === 'string' ? { ...field, value } : field;
  });

const REQUEST_FIELDS = [
  shown('talepBaslangicZamani', 'settings.reportsharingapprovals.requestdate'),
  shown('raporTuruAciklama', 'common.reporttype'),
];

const PERSONAL_CONSENTS = [
  box('clarificationText', CONSENT_LABELS.clarification),
  box('explicitConsentDataAccess', CONSENT_LABELS.access),
  box('explicitConsentDataProcess', CONSENT_LABELS.process),
];

interface WaitingRequest {
  /** Who asks: "G" for a person, "T" for a company. */
  requestingType?: string;
  /** Who answers. */
  isCommercial?: boolean;
  izinSuresiListesi?: SelectOption[];
  /**
   * '0' stands in when absent, the duration for one time.
   */
  defaultIzinSuresi?: string;
  commercialConsentLabel?: string;
}

export function waitingApprovalDetailFields(request: WaitingRequest): FormFieldDescriptor[] {
  // The default applies to undefined alone: an explicit false keeps the three personal consents
  // even when a company asks.
  const { requestingType, isCommercial = requestingType === COMPANY, commercialConsentLabel } = request;
  // Any kind but 'G', an absent one included, is labelled as an institution.
  const asker = requestingType === PERSON ? 'settings.reportsharingapprovals.requestingperson' : 'Talep Eden Kurum';
  return [
    shown('talepEdenUnvan', asker),
    ...REQUEST_FIELDS,
    {
      name: 'izinSuresi',
      type: 'selectList',
      label: 'settings.reportsharingapprovals.leaveduration',
      options: request.izinSuresiListesi ?? [],
      isFiltered: false,
      defaultSelection: request.defaultIzinSuresi ?? '0',
    },
    ...(isCommercial ? [box('clarificationText', commercialConsentLabel)] : PERSONAL_CONSENTS),
  ];
}

/**
 * `isTrue` turns down false with the given message but lets an absent value through, which
 * `required` then catches.
 */
const ticked = (message: string) => boolean().isTrue(message).required();
/**
 * Never blocks the form; an absent tick is cast to false.
 */
const optionalBox = boolean().default(false);

export const createWaitingApprovalDetailSchema = (isCommercial: boolean) =>
  object({
    izinSuresi: string().required(),
    clarificationText: ticked(
      isCommercial ? 'settings.reportsharingapprovals.commercialconsentrequired' : CONSENT_LABELS.clarification,
    ),
    explicitConsentDataAccess: isCommercial ? optionalBox : ticked(CONSENT_LABELS.access),
    explicitConsentDataProcess: optionalBox,
  });

/** `requestingType` is the kind of the party that was asked. */
export const pendingApprovalDetailFields = ({ requestingType }: { requestingType?: string }) => [
  shown(
    'talepEdilenUnvan',
    requestingType === PERSON
      ? 'settings.reportsharingapprovals.sendingrequestperson'
      : 'settings.reportsharingapprovals.sendingrequestcorporation',
  ),
  ...REQUEST_FIELDS,
];

/**
 * The rows are read-only, so the one thing checked is the kind of the party, which is not among
 * them and has to come with the form's values.
 */
export const pendingApprovalDetailSchema = object({ talepEdilenKisiTipi: string().required() });
