/*
 * Draws the form in which a person or a company is granted an exception, together with the sheets
 * for its consents. The page hands down the active tab, the read of the durations and the
 * confirmation, and useExceptionForm makes the form, its fields, the consents and submit out of
 * them. Nothing is created here: that is left to the page, whose state comes back as isCreating
 * and blocks the button.
 */
import { View } from 'react-native';

import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { ReadState } from '@/components/ReadState/ReadState';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ClarificationSheet, ExplicitConsentSheet } from '../consents/ConsentSheets';
import { PageHeading } from '../parts/PageHeading';
import { sharingPageStyle } from '../parts/sharingPageStyle';
import { PERMISSION_USER_TYPE } from '../permissionCodes';
import { NewUserPermissionIDs as IDs } from './NewUserPermissionIDs';
import { useExceptionForm } from './useExceptionForm';
import type { useNewUserPermission } from './useNewUserPermission';

/** One tab's form, from the heading to the button. */
export function GranteeForm({ page }: { page: ReturnType<typeof useNewUserPermission> }) {
  const { activeTab, durations, confirmation, isCreating } = page;
  const styles = useThemedStyle(sharingPageStyle);
  const { t, c } = useAppTranslation();
  // Submitting gets confirmation.open, not the page's confirm, so it can lead no further than the
  // question; the exception is created once that is answered.
  const { form, fields, consents, submit, isQuerying } = useExceptionForm(
    activeTab,
    durations.value,
    confirmation.open,
  );
  // The two texts are stored differently: the individual one is the desc part of an entry read
  // with c(), the other a plain translation.
  const description =
    activeTab === PERMISSION_USER_TYPE.INDIVIDUAL
      ? c('settings.reportsharingapprovals.definenewexception').desc
      : t('settings.reportsharingapprovals.definenewexceptioncorporation');

  // Disabled during the query as well as during the creation, so a second press can start neither
  // again.
  const footer = (
    <PageFooter {...IDs.footer}>
      <Button
        title={t('settings.reportsharingapprovals.definenewexception.button.1')}
        disabled={isQuerying || isCreating}
        onPress={submit}
        {...IDs.submit}
      />
    </PageFooter>
  );

  // Until the durations are ready, the state of their read takes the place of the error line. The
  // fields are drawn either way.
  return (
    <>
      <KeyboardScrollView makesRoom footer={footer} bounces={false} style={styles.fill} {...IDs.scroll}>
        <PageHeading
          title={t('settings.reportsharingapprovals.definenewexception')}
          description={description}
          ids={IDs}
        />
        <View style={styles.form}>
          {durations.kind === 'ready' ? <ErrorLine isSpaced /> : <ReadState read={durations} compact />}
          <View>
            <Form methods={form} fields={fields} screen={ScreenNames.NewUserPermission} />
          </View>
        </View>
      </KeyboardScrollView>
      <ClarificationSheet box={consents.clarification} text={consents.text} height="88%" ids={IDs.clarification} />
      <ExplicitConsentSheet consent="access" box={consents.access} ids={IDs.access} />
      <ExplicitConsentSheet consent="process" box={consents.process} ids={IDs.process} />
    </>
  );
}
