/*
 * Tells the member when and through which channel the last failed login happened, from the login
 * reply in the store.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text/Text';
import { getChannelLabel } from '@/services/format/getChannelLabel';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

export function LastFailedLogin() {
  const { t } = useAppTranslation();
  const login = useAppSelector(state => state.auth.loginResponse);
  // Both the flag and a time are needed. Without a login reply nothing is drawn either.
  if (!login?.hataliGirisGoster || !login.lastLoginErrorTime) return null;

  return (
    <View>
      <Text variant="xs" color="body500" align="center">
        {`${t('homepage.lastfailedlogin')}: ${login.lastLoginErrorTime}`}
      </Text>
      <Text variant="xs" color="body500" align="center">
        {`${t('homepage.lastfailedloginchannel')}: ${getChannelLabel(login.sonHataliGirisKanal)}`}
      </Text>
    </View>
  );
}
