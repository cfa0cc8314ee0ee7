/*
 * Shows the credit history question: two radio cards, and below them the bank and product lists
 * once the person says they have used credit. The state, the validation and the requests live in
 * useKrsStep; this component lays out what the hook returns. Two sheets wait at the end of the
 * page, one for explanations and failures, the other for updating a phone the code could not
 * reach.
 */
import { View } from 'react-native';

import { AlertMessage } from '@/components/AlertMessage/AlertMessage';
import { ErrorLine } from '@/components/AlertMessage/ErrorLine';
import { Button } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { RadioButtonGroup } from '@/components/RadioButtonGroup/RadioButtonGroup';
import { ReadState } from '@/components/ReadState/ReadState';
import { StepLayout } from '@/components/StepLayout/StepLayout';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { TransactionType } from '@/features/auth/constants';
import { PhoneUpdateSheet } from '@/features/auth/parts/PhoneUpdateSheet';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ErrorSheet } from '../parts/ErrorSheet';
import { CREDIT_USE } from './krsAnswer';
import { KrsStepIDs } from './KrsStepIDs';
import { krsStepStyle } from './krsStepStyle';
import { useKrsStep } from './useKrsStep';

interface KrsStepProps {
  /**
   * Goes to the server as islemKodu, decides between the sign-up and recovery paths in useKrsStep,
   * and also names the fields when flow is not given.
   */
  transactionType: TransactionType;
  /** The screen part of the fields' identifiers. */
  flow?: string;
  /** What the host does after a right answer. A password recovery needs none: the step sends its code itself. */
  handleExtras?: () => unknown;
}

/**
 * The keys are what the form stores, and krsAnswerOf and useKrsForm compare against the same
 * constants. They also end up in the rows' test identifiers, as in optionRow_didNotUse, so
 * changing one reaches further than the texts do.
 */
const CHOICES = [
  {
    key: CREDIT_USE.NEVER,
    value: 'Hiç kredili ürün kullanmadım.',
    subTitle: 'Şimdiye kadar kredi kartı, kredi ya da ek hesap (KMH) gibi bir ürün kullanmadım.',
  },
  {
    key: CREDIT_USE.USED,
    value: 'Açık veya kapalı kredili ürünüm var.',
    subTitle: 'Şu anda kullandığım ya da geçmişte kapattığım bir kredi, kredi kartı veya ek hesabım (KMH) var.',
  },
];

/** Proves who is there by a question about the person's own credit history. */
export function KrsStep({ transactionType, flow = transactionType, handleExtras }: KrsStepProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(krsStepStyle);
  // productFields is undefined until the "used" choice is made, and that alone hides the whole
  // lower part, the reading state of the bank list included.
  const { form, banks, productFields, infoSheet, phoneSheet, submit } = useKrsStep(transactionType, handleExtras);

  // The button is not disabled for an incomplete choice: submit answers that with infoSheet. The
  // bank list's reading state stands right above the fields because the bank field is locked until
  // the list has arrived.
  return (
    <StepLayout
      explanation={t('common.creditproducttype.Explanation.1')}
      introIds={KrsStepIDs.container}
      notice={<Notices />}
      footer={<Button title={t('common.continue.button')} onPress={submit} {...KrsStepIDs.submit} />}
    >
      <RadioButtonGroup methods={form} name="didUseCreditProduct" options={CHOICES} radioCard />
      {productFields && (
        <View {...KrsStepIDs.form}>
          <Text role="heading" font="SpaceGroteskSemiBold" variant="md" style={styles.heading}>
            Kredili Ürün Bilgileri
          </Text>
          <ReadState read={banks} texts={{ refused: t('read.failed') }} compact />
          <Form methods={form} fields={productFields} screen={flow} />
        </View>
      )}
      <ErrorSheet sheet={infoSheet} buttonIds={KrsStepIDs.infoModal.button} {...KrsStepIDs.infoModal.container} />
      <PhoneUpdateSheet sheet={phoneSheet} message={t('common.updatephone.error.1')} snapPoints={['50%']} />
    </StepLayout>
  );
}

/**
 * A standing explanation of what counts as a credit product, followed by the error line. ErrorLine
 * gets no text from here, only identifiers, so its message does not pass through this step's
 * props.
 */
function Notices() {
  const styles = useThemedStyle(krsStepStyle);
  return (
    <>
      <View {...KrsStepIDs.alertMessage}>
        <AlertMessage
          visible
          text="Herhangi bir kurumdan aldığınız ihtiyaç, konut, taşıt, alışveriş kredileri ile birlikte kredi kartı ve ek hesap limitleriniz kredili ürünlerinizi oluşturur."
          showCloseButton={false}
          containerStyle={styles.note}
          iconContainerStyle={styles.noteIcon}
        />
      </View>
      <ErrorLine {...KrsStepIDs.alertMessage} />
    </>
  );
}
