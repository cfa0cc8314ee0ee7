/*
 * Shows the shared idle state with a text that asks for a package first, and a button that leads
 * to the packages screen. The constant `IDLE` takes the place of a real read, so nothing is loaded
 * here.
 */
import { ReadState } from '@/components/ReadState/ReadState';
import { IDLE } from '@/components/screenHooks/useRead';
import { popTo } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

/** A link or a reload brings no package. */
export function NoPackageChosen() {
  const { t } = useAppTranslation();
  const choice = { title: t('common.reviewthepackages.button'), onPress: () => popTo(ScreenNames.Packages) };

  return <ReadState read={IDLE} texts={{ idle: 'Önce bir paket seçin.' }} choice={choice} />;
}
