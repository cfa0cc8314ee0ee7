/*
 * Shows how a request ended, with a button to the hub and one to the profile. The route params
 * supply the mark and the words, and going back leads to the hub just as the main button does.
 */
import { Icon } from '@/components/Icon/Icon';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { Outcome } from '@/components/Outcome/Outcome';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import { useTheme } from '@/components/theme/useTheme';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { returnToHub, returnToProfile } from '../leaveSharing';

export function PermissionResult({ route }: ScreenProps<'PermissionResult'>) {
  // Without params type is undefined, so the page shows the refusal mark and the idle title:
  // success appears only when it is stated.
  const { type, title, description } = route.params ?? {};
  const { t } = useAppTranslation();
  // The request under this page is settled, and so is its card in the list under that.
  useBackRule({ onBack: returnToHub });

  return (
    <Outcome
      mark={type === 'success' ? <Icon name="RoundedCheck" size={80} /> : <RefusalMark />}
      title={title ?? t('read.idle')}
      description={description}
      mainButton={{ label: t('settings.reportsharingapprovals.reportsharingapprovals.button'), onPress: returnToHub }}
      secondaryButton={{ label: t('common.profile.button'), onPress: returnToProfile }}
    />
  );
}

/**
 * The ring is the disc's border in the error colour around a transparent fill.
 */
function RefusalMark() {
  const { colors } = useTheme().theme;

  return (
    <IconDisc color="transparent" style={{ borderWidth: 2, borderColor: colors.error }}>
      <Icon name="closed" size={40} tintColor="error" />
    </IconDisc>
  );
}
