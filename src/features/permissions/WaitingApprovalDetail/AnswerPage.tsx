import { useRef } from 'react';
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Form } from '@/components/Form/Form';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ScreenWrapper, type ScreenWrapperHandle } from '@/components/ScreenWrapper/ScreenWrapper';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ClarificationSheet, ExplicitConsentSheet } from '../consents/ConsentSheets';
import { sharingPageStyle } from '../parts/sharingPageStyle';
import { TimeLeft } from '../parts/TimeLeft';
import { useAnswer, type AnswerSubject } from './useAnswer';
import { WaitingApprovalDetailIDs as IDs } from './WaitingApprovalDetailIDs';

const SCREEN = ScreenNames.WaitingApprovalDetail;

export function AnswerPage(subject: AnswerSubject) {
  const styles = useThemedStyle(sharingPageStyle);
  const { t } = useAppTranslation();
  const frame = useRef<ScreenWrapperHandle>(null);
  const answer = useAnswer(subject, () => frame.current?.scrollToTop());
  const { consents } = answer;

  return (
    <ScreenWrapper ref={frame} screenName={SCREEN} stickyFooterComponent={<AnswerButtons answer={answer} />}>
      <View style={styles.body}>
        {answer.errorMessage !== '' && (
          <View {...IDs.alertMessage}>
            <AlertMessage visible text={answer.errorMessage} showCloseButton={false} />
          </View>
        )}
        <TimeLeft minutes={answer.minutes} ids={IDs} />
        <View {...IDs.form}>
          <Form methods={answer.form} fields={answer.fields} screen={SCREEN} />
        </View>
      </View>

      <ClarificationSheet
        box={consents.clarification}
        text={consents.text}
        height="84%"
        ids={{ content: IDs.textWall }}
      />
      <ExplicitConsentSheet consent="access" box={consents.access} />
      <ExplicitConsentSheet consent="process" box={consents.process} />
      <ConfirmationModal
        commits
        sheet={answer.rejection}
        title={t('settings.reportsharingapprovals.cancelrequest.explanation.1')}
        description={
          t('settings.reportsharingapprovals.reportsharingapproval.explanation.1') ||
          'Rapor paylaşım talebini reddetmek istediğinize emin misiniz?'
        }
        confirmButtonText={t('settings.reportsharingapprovals.yesreject.button')}
        cancelButtonText={t('common.cancel.button')}
        onConfirm={answer.reject}
      />
    </ScreenWrapper>
  );
}

function AnswerButtons({ answer }: { answer: ReturnType<typeof useAnswer> }) {
  const { t } = useAppTranslation();

  return (
    <PageFooter>
      {answer.lacksConsent && (
        <Text role="alert" variant="xs" color="error" align="center">
          {t('settings.reportsharingapprovals.commercialconsentrequired')}
        </Text>
      )}
      <Button
        commits
        title={t('common.confirm.button')}
        disabled={answer.isLocked}
        onPress={answer.approve}
        {...IDs.buttonApprove}
      />
      <Button
        variant="text"
        underlined
        title={t('settings.reportsharingapprovals.reject.button')}
        disabled={answer.isLocked}
        onPress={() => answer.rejection.open()}
        {...IDs.buttonReject}
      />
    </PageFooter>
  );
}
