import type { HeaderOptions } from '#/platform/ui/stackNavigator/types';
import type { CommonParams } from './RouteParams';
import type { RouteName } from './RouteTable';
import type { ParamsArgument, ParamsOf } from './RouteTypes';

/** A screen's own handle on the navigator that holds it. */
export interface ScreenNavigation<Name extends RouteName = RouteName> {
  canGoBack(): boolean;
  goBack(): void;
  navigate<Other extends RouteName>(routeName: Other, ...params: ParamsArgument<Other>): void;
  setOptions(options: HeaderOptions): void;
  setParams(params: Partial<ParamsOf<Name>>): void;
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void;
  getState(): {
    /** "tab" or "stack". */
    readonly type?: string;
    /** Of the route in front. */
    readonly index?: number;
    readonly routes: readonly { readonly name: string; readonly key?: string }[];
  };
}

export interface ScreenRoute<Name extends RouteName = RouteName> {
  readonly key: string;
  readonly name: Name;
  /** The call's, over the route's initial ones. An address may open a screen without any of them. */
  readonly params?: Partial<ParamsOf<Name>>;
  /** On the web: the address that opened the screen. */
  readonly path?: string;
}

/** For a screen that is a tab too: it reads parameters, and stands under a name that the tabs don't tell. */
export interface TabProps<Params> {
  readonly navigation: ScreenNavigation;
  readonly route: Omit<ScreenRoute, 'params'> & { readonly params?: CommonParams & Params };
}

/** What every screen of the stack and of the tabs is given; one that reads parameters names its route. */
export interface ScreenProps<Name extends RouteName = RouteName> {
  readonly navigation: ScreenNavigation<Name>;
  readonly route: ScreenRoute<Name>;
}
