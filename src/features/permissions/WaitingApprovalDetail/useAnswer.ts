import { useFormState, useWatch } from 'react-hook-form';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { useConsentBox } from '@/components/Form/useConsentBox';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useAgreementText } from '@/features/auth/agreementText/useAgreementText';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { reportKind } from '../consents/reportKind';
import { useWordedConsent } from '../consents/useWordedConsent';
import { permissionService } from '../permissionService';
import type { Consents, RequestKey } from '../permissionTypes';
import { createWaitingApprovalDetailSchema, waitingApprovalDetailFields, withShownValues } from '../requestForms';
import { ONE_TIME, type RequestRecord } from '../requestReplies';
import { useRequestTime } from '../useRequestTime';
import { useReplyPermission } from './useReplyPermission';

export interface AnswerSubject {
  requestKey: RequestKey;
  record: RequestRecord;
  timeLeft?: string;
}

type AnswerValues = ReturnType<typeof startValuesOf>;

const startValuesOf = (record: RequestRecord) => ({
  talepEdenUnvan: record.shownRequester,
  talepBaslangicZamani: record.requestedAt,
  raporTuruAciklama: record.reportName,
  izinSuresi: record.askedDuration,
  clarificationText: false,
  explicitConsentDataAccess: false,
  explicitConsentDataProcess: false,
});

/** A company's one sentence stands for both explicit consents. */
const COMPANY_CONSENTS: Consents = {
  explicitConsentDataAccess: true,
  explicitConsentDataProcess: true,
  lightingTextClicked: false,
};

const consentsOf = (values: AnswerValues): Consents => ({
  explicitConsentDataAccess: values.explicitConsentDataAccess,
  explicitConsentDataProcess: values.explicitConsentDataProcess,
  lightingTextClicked: values.clarificationText,
});

export function useAnswer({ requestKey, record, timeLeft }: AnswerSubject, onFailure: () => void) {
  const isCommercial = useAppSelector(selectIsCommercial);
  const { form, fields, consents, lacksConsent } = useAnswerForm(record, isCommercial);
  const { submitReply, isSubmitting, errorMessage } = useReplyPermission(onFailure);
  const { minutes, hasTimeLeft } = useRequestTime(timeLeft);
  const rejection = useSheet();

  async function send(approve: boolean, values: AnswerValues) {
    if (!hasTimeLeft()) return;
    const given = isCommercial ? COMPANY_CONSENTS : consentsOf(values);
    await submitReply({ approve, ...requestKey, permissionTime: Number(values.izinSuresi), ...given });
  }

  function sendIfValid(approve: boolean) {
    // The box is ticked while its sheet rises and leaves, and the buttons can be reached meanwhile.
    consents.clarification.untickIfUnread();
    return form.handleSubmit(values => send(approve, values))();
  }

  return {
    form,
    fields,
    consents,
    lacksConsent,
    minutes,
    errorMessage,
    rejection,
    isLocked: isSubmitting || minutes === 0,
    approve: () => sendIfValid(true),
    reject: () => void (isCommercial ? send(false, form.getValues()) : sendIfValid(false)),
  };
}

function useAnswerForm(record: RequestRecord, isCommercial: boolean) {
  const { t } = useAppTranslation();
  const form = useFormHandler<AnswerValues>({
    validationSchema: createWaitingApprovalDetailSchema(isCommercial),
    defaultValues: startValuesOf(record),
  });
  const duration = useWatch({ control: form.control, name: 'izinSuresi' });
  const { errors } = useFormState({ control: form.control });

  const { text, load } = useAgreementText(permissionService.endpoints.agreementTemplate);
  const clarification = useConsentBox(form, 'clarificationText', {
    isPlain: isCommercial,
    staysTicked: true,
    onOpen: text.kind === 'ready' ? undefined : load,
  });
  const access = useConsentBox(form, 'explicitConsentDataAccess');
  const process = useConsentBox(form, 'explicitConsentDataProcess');

  const names = { value1: record.owner, value2: reportKind(record.reportName), value3: record.requester };
  const sentence =
    duration === ONE_TIME
      ? t('settings.reportsharingapprovals.commercialonetime', names)
      : t('settings.reportsharingapprovals.commercialtemporary', names);
  useWordedConsent(form, 'clarificationText', isCommercial ? sentence : undefined);

  const fields = waitingApprovalDetailFields({
    requestingType: record.requesterKind,
    isCommercial,
    izinSuresiListesi: record.durations,
    defaultIzinSuresi: record.askedDuration,
    commercialConsentLabel: sentence,
  });

  const lacksConsent = Boolean(errors.clarificationText ?? errors.explicitConsentDataAccess);
  return {
    form,
    fields: withShownValues(fields, startValuesOf(record)),
    lacksConsent,
    consents: { clarification, text, access, process },
  };
}
