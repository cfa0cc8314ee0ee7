import type { ScreenName } from '@/navigation/screenNames';

import type { IconName } from '../Icon/Icon';

export interface GenericSuccessButton {
  /** A content key or a text. */
  name?: string;
  onPress?: () => unknown;
  /** Counts only without `onPress`. */
  action?: 'navigate' | 'goBack';
  screenName?: ScreenName;
}

export interface GenericSuccessParams {
  /** A content key or a text. */
  title?: string;
  /** A content key, whose description is shown, or a text. */
  description?: string;
  iconName?: IconName;
  /** A path in the object storage; its drawing replaces the icon. */
  remoteSvgUrl?: string;
  primaryButton?: GenericSuccessButton;
  secondaryButton?: GenericSuccessButton | null;
  /** Runs once, also when the page has been left by then. The delay counts milliseconds. */
  delayedFunc?: { func?: () => void; timeOutSec?: number };
  /** The steps below the page are spent, so the system's Back does what the primary button does. */
  isFinal?: boolean;
  showHeader?: boolean;
  headerTitle?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    GenericSuccess: GenericSuccessParams;
  }
}
