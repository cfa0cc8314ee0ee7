import type { ComponentType } from 'react';

import type { Destination, RouteParams, ScreenProps } from '../routeParams';
import type { ScreenName } from '../screenNames';

/** Wording must never be "anyText", nor a parameter of the page key: a made-up key is on no role's deny list. */
export type LinkValues = 'anyText' | readonly string[];

/** Lets in only what the screen has declared that it takes. */
type LinkParams<Params> = {
  [Param in keyof Params]?: string extends Params[Param] ? LinkValues : readonly Extract<Params[Param], string>[];
};

interface Route<Name extends ScreenName> {
  /** What a link's query may pass, always as text. All else is dropped, but for a parameter in the link's path. */
  linkParams?: LinkParams<NonNullable<RouteParams[Name]>>;
  /**
   * What a link without parameters opens in place of this page alone: the page on which its record is chosen, a filter
   * with its list below it, or the first step of the road that leads here.
   */
  linked?: Destination[];
  /** Stands over the failure to load a screen that has no header title. */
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

/** Fetches a route's screen when it is first opened. The tab bar alone belongs to the navigator itself. */
type Screen<Name extends ScreenName> = Name extends 'BottomNavigation'
  ? { load?: never }
  : { load: () => Promise<ComponentType<ScreenProps<Name>>> };

/** An empty line stands between two routes, so that changes to neighbours merge. */
export type Routes = { [Name in ScreenName]?: Route<Name> & Screen<Name> };

export const framed = true;
export const guarded = true;
export const noBackSwipe = true;
