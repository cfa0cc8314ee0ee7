import type { ScreenName, TabName } from './screenNames';

/**
 * What each screen is opened with; `undefined` for one that takes nothing. A feature adds its own routes from its
 * `<name>Routes.ts`, so this file imports none of them.
 */
export interface DeclaredParams {
  BottomNavigation: { screen?: TabName };
}

/** A link or a reload can open any screen without its parameters. One that is not declared does not compile. */
export type RouteParams = {
  [Name in ScreenName]: DeclaredParams[Name] | undefined;
};

/** A route to open, with the parameters that go with its name. */
export type Destination<Name extends ScreenName = ScreenName> = {
  [Each in Name]: { name: Each; params?: RouteParams[Each] };
}[Name];

/** What the navigator hands to a screen. */
export interface ScreenProps<Name extends ScreenName> {
  route: { name: Name; params?: RouteParams[Name] };
}
