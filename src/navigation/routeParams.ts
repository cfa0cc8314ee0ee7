import type { ScreenName, TabName } from './screenNames';

/**
 * What each screen is opened with; `undefined` for one that takes nothing. A feature adds its own routes from its
 * `<name>Routes.ts`, so this file imports none of them.
 */
export interface DeclaredParams {
  BottomNavigation: { screen?: TabName };
}

/** A link or a reload can open any screen without its parameters. A route that is not declared yet takes any record. */
export type RouteParams = {
  [Name in ScreenName]: (Name extends keyof DeclaredParams ? DeclaredParams[Name] : object) | undefined;
};

/** A route to open, with the parameters that go with its name. */
export type Destination<Name extends ScreenName = ScreenName> = {
  [Each in Name]: { name: Each; params?: RouteParams[Each] };
}[Name];

/** What the navigator hands to a screen. */
export interface ScreenProps<Name extends ScreenName> {
  route: { name: Name; params?: RouteParams[Name] };
}
