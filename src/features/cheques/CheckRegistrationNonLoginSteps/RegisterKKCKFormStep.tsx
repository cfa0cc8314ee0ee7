/*
 * Shows the first step, in which visitors identify themselves as a person or a company. The tab
 * picks which of two forms is drawn, and one button serves both. Values, validation and the
 * decision to go on lie in `useIdentityStep`, whose result arrives as props. The sheet for known
 * members offers a login or going on without one.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { Gap } from '@/components/Gap/Gap';
import { NoticeSheet } from '@/components/NoticeSheet/NoticeSheet';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { Tab } from '@/components/Tab/Tab';
import { Text } from '@/components/Text/Text';
import { config } from '@/config';
import { TextLink } from '@/features/auth/parts/TextLink';
import { addressOpener } from '@/platform/addressOpener/addressOpener';
import { log } from '@/platform/log/log';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CHECK_REGISTRATION_TABS, COMPANY_FIELDS, PERSON_FIELDS } from './identityForms';
import type { useIdentityStep } from './useIdentityStep';

/**
 * A failed opening is logged and goes no further: the visitor sees no message, and the rejected
 * promise does not stay unhandled.
 */
const openPrivacyPolicy = () =>
  addressOpener
    .open(config.PRIVACY_POLICY_URL)
    .catch((error: unknown) => log.error('The privacy policy could not be opened', error));

/**
 * Both form objects are created above this component, so what was typed is not lost when the flow
 * moves on and this step is unmounted. `handleContinuePress` is the same for both tabs, so it has
 * to pick the form by the active tab itself. The two exits of the member sheet are separate:
 * `logIn` leaves for the login, `continueWithoutLogin` stays in the flow.
 */
export function RegisterKKCKFormStep(step: ReturnType<typeof useIdentityStep>) {
  const { activeTab, isCompany, personForm, companyForm, memberSheet } = step;
  const { t } = useAppTranslation();

  return (
    <>
      <Tab tabs={CHECK_REGISTRATION_TABS} activeTab={activeTab} onChangeTab={step.handleTabChange} />
      <Gap size={20} />
      <Text role="heading" font="SpaceGroteskSemiBold" variant="xl" color="accentText">
        {t('checkregistersystem.checkregistersystem')}
      </Text>
      <StepLayout
        explanation={t('checkregistersystem.enterpersonalinfo')}
        footer={<Button title={t('common.continue.button')} onPress={step.handleContinuePress} />}
      >
        {isCompany && <Form methods={companyForm} fields={COMPANY_FIELDS} />}
        {!isCompany && <Form methods={personForm} fields={PERSON_FIELDS} />}
        <TextLink title="Gizlilik Politikası" onPress={openPrivacyPolicy} customStyle={styles.link} />
      </StepLayout>
      <NoticeSheet
        sheet={memberSheet}
        iconName="infoMessageWhite"
        backgroundColor="primary"
        title={t('checkregistersystem.hello')}
        subTitle={t('checkregistersystem.pleaselogin')}
        subTitleSize="md"
        buttonTitle="Giriş Yap"
        onPress={step.logIn}
        textButtonTitle={t('checkregistersystem.continuewithoutlogin')}
        textButtonOnPress={step.continueWithoutLogin}
      />
    </>
  );
}

/**
 * Keeps the link as narrow as its text and flush with the fields above it.
 */
const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', paddingHorizontal: 0 } });
