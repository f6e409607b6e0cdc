import type { CommonParams, OwnParams } from './RouteParams';
import type { CheckedName, NameOf, RouteKey, RouteName } from './RouteTable';

/** The parameters of a route; of several routes, those of any one of them. */
export type ParamsOf<Name extends RouteName> = Name extends keyof OwnParams
  ? Readonly<CommonParams & OwnParams[Name]>
  : Readonly<CommonParams>;

/** The routes that can't be opened without parameters. */
export type NameWithParams = {
  [Name in keyof OwnParams]: object extends OwnParams[Name] ? never : Name;
}[keyof OwnParams];

/** The routes that a name alone opens. */
export type PlainName = Exclude<RouteName, NameWithParams>;

/** The keys of those routes in the route table. */
export type PlainKey = { [Key in RouteKey]: NameOf<Key> extends PlainName ? Key : never }[RouteKey];

type Takers<Name extends RouteName> = Name extends unknown ? (it: ParamsOf<Name>) => void : never;

/** Where the name may be one of several, the parameters must do for each of them. */
type ParamsForEach<Name extends RouteName> =
  Takers<Name> extends (it: infer Params extends object) => void ? Params : never;

/** What follows a route's name in a call. Nothing can be known of those that come from outside. */
export type ParamsArgument<Name extends RouteName> = [Name] extends [CheckedName]
  ? [params?: object | null]
  : [Name] extends [PlainName]
    ? [params?: ParamsForEach<Name>]
    : [params: ParamsForEach<Name>];

/** A route with its parameters, for a reset or a link. */
export type Destination =
  | { readonly name: PlainName; readonly params?: undefined }
  | { readonly name: CheckedName; readonly params?: object }
  | { [Name in RouteName]: { readonly name: Name; readonly params: ParamsOf<Name> } }[RouteName];
