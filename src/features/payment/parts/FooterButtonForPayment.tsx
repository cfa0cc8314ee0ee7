import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface FooterButtonForPaymentProps extends ButtonProps {
  showAmount: boolean;
  payableAmount?: string;
}

/** The amount to pay, beside the button that leads on. */
export function FooterButtonForPayment({ showAmount, payableAmount, ...button }: FooterButtonForPaymentProps) {
  const { t } = useAppTranslation();

  return (
    <View style={styles.row}>
      {showAmount && (
        <View style={styles.amount}>
          <Text font="DMSansMedium" color="body500">
            {t('common.totaltopay.text')}
          </Text>
          {payableAmount ? (
            <Text font="SpaceGroteskSemiBold" variant="xl" numberOfLines={1} adjustsFontSizeToFit>
              {payableAmount}
            </Text>
          ) : null}
        </View>
      )}
      <View style={styles.button}>
        <Button title={t('common.continue.button')} {...button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  amount: { flex: 1 },
  button: { flex: 1.8 },
});
