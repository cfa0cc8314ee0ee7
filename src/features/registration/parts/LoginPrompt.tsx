/*
 * Draws a short text and a link side by side in a centred row; the caller decides what the link
 * does.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { TextLink } from '@/features/auth/parts/TextLink';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** The way to the login for somebody who is a member already. */
export function LoginPrompt(link: { testID: string; onPress: () => void }) {
  const { t } = useAppTranslation();
  // The testID goes to the link together with onPress, so it marks the part that can be pressed
  // and not the row.
  return (
    <View style={styles.row}>
      <Text color="body500">{t('register.explanation.2')}</Text>
      <TextLink title={t('common.login.link')} {...link} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6, marginBottom: -8 },
});
