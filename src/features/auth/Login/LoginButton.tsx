import { Button } from '@/components/Button/Button';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { LoginIDs } from './LoginIDs';

const BUSY = { opacity: 0.4 };

/** The last digit of a password begins a login without it, and the member may lift the loading cover before the end. */
export function LoginButton({ isBusy, onPress }: { isBusy: boolean; onPress: () => unknown }) {
  const { t } = useAppTranslation();
  return (
    <Button
      title={t('common.login.button')}
      disabled={isBusy}
      onPress={onPress}
      customStyle={isBusy && BUSY}
      {...LoginIDs.loginButton}
    />
  );
}
