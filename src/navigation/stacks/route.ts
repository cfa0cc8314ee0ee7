import type { ComponentType } from 'react';

import type { ScreenProps } from '../routeParams';
import type { ScreenName } from '../screenNames';

interface Route<Name extends ScreenName> {
  /** Fetches the screen when it is first opened. A route without one shows the plain page. */
  load?: () => Promise<ComponentType<ScreenProps<Name>>>;
  /** The plain page's title, for a screen that has no header title. */
  title?: string;
  /** The navigator draws the screen frame around the screen; otherwise the screen draws its own. */
  framed?: boolean;
  /** A company's role can be denied this page. */
  guarded?: boolean;
  noBackSwipe?: boolean;
  presentation?: 'transparentModal' | 'fullScreenModal';
  /** The route exists only for a guest, or only for a guest who has that first-run step still ahead. */
  when?: 'guest' | 'notificationStepDue' | 'onboardingDue';
}

/** An empty line stands between two routes, so that changes to neighbours merge. */
export type Routes = { [Name in ScreenName]?: Route<Name> };

export const framed = true;
export const guarded = true;
export const noBackSwipe = true;
