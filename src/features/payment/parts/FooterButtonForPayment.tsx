import { StyleSheet, View } from 'react-native';

import { Button, type ButtonProps } from '@/components/Button/Button';
import { Text } from '@/components/Text/Text';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { Sum } from '../summary/summaryRows';

interface FooterButtonForPaymentProps extends ButtonProps {
  /** Keeps its place while the total is not known, so that the button stays where it is. */
  sum?: Sum;
}

/** What is to be paid, beside the button that leads on or pays. */
export function FooterButtonForPayment({ sum, ...button }: FooterButtonForPaymentProps) {
  const { t } = useAppTranslation();

  return (
    <View style={styles.row}>
      {sum && (
        <View accessible style={styles.sum}>
          <Text font="DMSansMedium" color="body500">
            {t('common.totaltopay.text')}
          </Text>
          <Text font="SpaceGroteskSemiBold" variant="xl" numberOfLines={1} adjustsFontSizeToFit>
            {sum.total ?? '-'}
          </Text>
          {sum.installments ? (
            <Text font="DMSansMedium" numberOfLines={1} adjustsFontSizeToFit>
              {sum.installments}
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
  sum: { flex: 1 },
  button: { flex: 1.8 },
});
