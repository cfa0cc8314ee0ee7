import { ElementIDs } from '@/components/elementIds/elementIds';
import type { IconName } from '@/components/Icon/Icon';
import type { ScreenName } from '@/navigation/screenNames';
import { t } from '@/services/translations/i18n';

/** One row of a menu of the profile area. The screen that shows it decides what a press does with `action`. */
export interface ProfileMenuOption {
  testID: string;
  title: string;
  subTitle?: string;
  /** The content key whose image is the row's icon. */
  remoteSvgName?: string;
  iconName?: IconName;
  /** False removes the chevron. */
  icon?: boolean;
  hide?: boolean;
  /** Marks the row that offers to call customer service. */
  role?: 'cell';
  action: ScreenName | 'exit';
}

/** A row whose title and icon both come from the content under `key`. */
export const menuOption = (
  key: string,
  action: ProfileMenuOption['action'],
  idName: string,
  idScreen: string = action,
): ProfileMenuOption => ({ title: t(key), remoteSvgName: key, action, ...ElementIDs.card(idScreen, idName) });
