/*
 * Holds the state of one exception form for one kind of grantee and turns a valid submit into a
 * lookup of the named party. The kind and the commercial flag choose the validation, and the
 * watched report type feeds the sentence that goes with the consent. On submit the checked values
 * travel with the kind to queryUser, and onRecognised receives them once that lookup succeeds.
 */
import { useWatch } from 'react-hook-form';

import type { SelectOption } from '@/components/Form/SelectOption';
import { useConsentBox } from '@/components/Form/useConsentBox';
import { useFormHandler } from '@/components/Form/useFormHandler';
import { useAgreementText } from '@/features/auth/agreementText/useAgreementText';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { selectIsCommercial } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { useWordedConsent } from '../consents/useWordedConsent';
import type { GranteeKind } from '../permissionCodes';
import { permissionService } from '../permissionService';
import { companySentence, exceptionFields, exceptionSchema, START_VALUES, type ExceptionValues } from './exceptionForm';
import type { Submission } from './submission';
import { useTcknVknQuery } from './useTcknVknQuery';

export function useExceptionForm(
  kind: GranteeKind,
  durations: SelectOption[] | undefined,
  onRecognised: (submission: Submission) => void,
) {
  const { t } = useAppTranslation();
  const isCommercial = useAppSelector(selectIsCommercial);
  const company = useAppSelector(state => state.auth.accountInfo?.orgName) ?? '';
  const { queryUser, isQuerying } = useTcknVknQuery(onRecognised);
  const form = useFormHandler<ExceptionValues>({
    validationSchema: exceptionSchema(kind, isCommercial, t),
    defaultValues: START_VALUES,
    mode: 'onBlur',
  });
  // Watched rather than read once, so that a change of report type renders again and rebuilds the
  // sentence below.
  const reportType = useWatch({ control: form.control, name: 'reportType' });
  // One value serves both the consent hook and the field list, so the two cannot differ. It is
  // undefined for a member who is not commercial.
  const sentence = isCommercial ? companySentence(kind, company, reportType, t) : undefined;
  useWordedConsent(form, 'reportApproval', sentence);

  const { text, load } = useAgreementText(permissionService.endpoints.agreementTemplate);
  const clarification = useConsentBox(form, 'lightingTextClicked', { onOpen: load });
  const access = useConsentBox(form, 'explicitConsentDataAccess');
  const process = useConsentBox(form, 'explicitConsentDataProcess');

  return {
    form,
    fields: exceptionFields(kind, durations, sentence),
    consents: { clarification, text, access, process },
    // handleSubmit returns a handler, which the last pair of parentheses calls, so submit takes no
    // event. The callback runs only after validation passes, and adds the kind because the form
    // values do not carry it.
    submit: () => form.handleSubmit(values => queryUser({ kind, values }))(),
    isQuerying,
  };
}
