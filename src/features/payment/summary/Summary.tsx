import { StyleSheet, View } from 'react-native';

import type { ButtonProps } from '@/components/Button/Button';
import { Form } from '@/components/Form/Form';
import { ReadState } from '@/components/ReadState/ReadState';

import { FooterButtonForPayment } from '../parts/FooterButtonForPayment';
import { PaymentErrorSheet } from '../parts/PaymentErrorSheet';
import { StepBody } from '../parts/StepBody';
import { AgreementSheet } from './AgreementSheet';
import { useSummary, type SummaryContent } from './useSummary';

const NO_PROFILE = { failed: 'Üyelik bilgileriniz şu anda görüntülenemiyor.' };

/** The last step of every purchase: what is bought, the agreements, and the button that pays. */
export function Summary({ button, ...content }: SummaryContent & { button: ButtonProps }) {
  const { profile, methods, rows, agreements, agreementSheets, refusalSheet, confirm } = useSummary(content);

  const footer = (
    <>
      {agreements && (
        <View>
          <Form methods={methods} fields={agreements} />
        </View>
      )}
      <FooterButtonForPayment {...button} commits sum={content.sum} onPress={confirm} />
    </>
  );

  return (
    <StepBody footer={footer}>
      <ReadState read={profile} texts={NO_PROFILE} compact style={styles.noProfile} />
      <Form methods={methods} fields={rows} />
      {agreementSheets.map(it => (
        <AgreementSheet key={it.agreement} packageCode={content.packageCode} {...it} />
      ))}
      <PaymentErrorSheet sheet={refusalSheet} />
    </StepBody>
  );
}

const styles = StyleSheet.create({ noProfile: { marginBottom: 16 } });
