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
export type Destination<Name extends ScreenName = ScreenName> =
  | { [Each in Name]: { name: Each; params?: RouteParams[Each] } }[Name]
  | { name: Name; params?: undefined };

/**
 * What may go with a name that is typed as several: only what fits each of them. A name and parameters that were
 * chosen together travel as a `Destination`.
 */
export type ParamsFor<Name extends ScreenName> = RouteParams[Name] & FittingEach<Name> & NoneUnknownToOne<Name>;

type FittingEach<Name extends ScreenName> = { [Each in Name]: (params: RouteParams[Each]) => void }[Name] extends (
  params: infer Shared,
) => void
  ? Shared
  : never;

type KeysOf<Params> = Params extends object ? keyof Params : never;
type UnknownToOne<Name extends ScreenName> = {
  [Each in Name]: Exclude<KeysOf<RouteParams[Name]>, KeysOf<RouteParams[Each]>>;
}[Name];
type NoneUnknownToOne<Name extends ScreenName> = [UnknownToOne<Name>] extends [never]
  ? unknown
  : { [Key in UnknownToOne<Name>]?: never } | undefined;

/** What the navigator hands to a screen. */
export interface ScreenProps<Name extends ScreenName> {
  route: { name: Name; params?: RouteParams[Name] };
}
