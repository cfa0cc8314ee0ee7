/*
 * Draws the first step of the sign-up: the form, a sheet for each of its two agreements and one
 * for a refusal. useRegisterFormStep holds the logic and hands over the form, the agreements and
 * the actions, which are connected to the layout here. A tick in the form opens its sheet through
 * the agreement's own state, not through a call made here.
 */
import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { CommonBottomSheetModal } from '@/components/BottomSheet/CommonBottomSheetModal';
import { Button } from '@/components/Button/Button';
import { partIds } from '@/components/elementIds/partIds';
import { Form } from '@/components/Form/Form';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { LoadedTextWall } from '@/components/TextWall/LoadedTextWall';
import { registerFields } from '@/features/auth/forms/fields';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ErrorSheet } from '../parts/ErrorSheet';
import { LoginPrompt } from '../parts/LoginPrompt';
import { RegisterIDs } from '../RegisterIDs';
import type { Agreement } from './useAgreements';
import { useRegisterFormStep } from './useRegisterFormStep';

export function RegisterFormStep() {
  const { t } = useAppTranslation();
  const { form, agreements, errorSheet, ageError, submit, leaveForLogin } = useRegisterFormStep();

  const footer = (
    <>
      <Button title={t('common.continue.button')} onPress={submit} {...RegisterIDs.registerFormStep.submit} />
      <LoginPrompt onPress={leaveForLogin} {...RegisterIDs.registerFormStep.toLogin} />
    </>
  );

  // The age message stands as a line on the page, while a refusal by the server opens the sheet.
  // Without an age message the line gets an empty text.
  return (
    <StepLayout explanation={t('register.explanation.1')} notice={<ErrorLine text={ageError ?? ''} />} footer={footer}>
      <Form methods={form} fields={registerFields} screen={ScreenNames.Register} />
      <AgreementSheet
        agreement={agreements.clarification}
        title={t('common.agreement.title')}
        buttonTitle={t('common.read.button')}
      />
      <AgreementSheet
        agreement={agreements.membership}
        title={t('register.membership.title')}
        buttonTitle={t('common.readandapprove')}
      />
      <ErrorSheet sheet={errorSheet} {...RegisterIDs.modals.error} />
    </StepLayout>
  );
}

/**
 * Serves both agreements: title and buttonTitle pass through labels to the text wall, and the
 * agreement brings the sheet, the text and the approval.
 */
function AgreementSheet({ agreement, ...labels }: { agreement: Agreement; title: string; buttonTitle: string }) {
  const { sheet, text, approve, untickIfUnread } = agreement;
  const ids = RegisterIDs.modals.agreement;

  // Closing the sheet before the text was read takes the tick away again. Dragging in the content
  // does not move the sheet, which leaves that gesture to scrolling the text.
  return (
    <CommonBottomSheetModal
      sheet={sheet}
      snapPoints={['84%']}
      isFlex
      noCross
      enableContentPanningGesture={false}
      onClose={untickIfUnread}
      {...ids}
    >
      <LoadedTextWall {...labels} read={text} onPress={approve} {...partIds(ids, 'textwall')} />
    </CommonBottomSheetModal>
  );
}
