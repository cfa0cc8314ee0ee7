import type { GenericSuccessParams } from '@/components/GenericSuccess/genericSuccessRoutes';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { t } from '@/services/translations/i18n';

export const backToProfile = () => resetStackWithTab(ScreenNames.Profile);

/** The page after a change to the profile. It would look for a key's description, so it is handed the text. */
export function showChangeSaved(descriptionKey: string, differences?: GenericSuccessParams) {
  navigate(ScreenNames.GenericSuccess, {
    title: 'common.transactioncomplated.title',
    description: t(descriptionKey),
    iconName: 'RoundedCheck',
    primaryButton: { name: 'common.profile.button', onPress: backToProfile },
    secondaryButton: { name: 'common.dashboard.button', onPress: () => resetStackWithTab(ScreenNames.Dashboard) },
    ...differences,
  });
}
