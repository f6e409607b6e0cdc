import type { HeaderOptions } from '#/platform/ui/stackNavigator/types';
import type { RouteParams } from './RouteTable';

/** A screen's own handle on the navigator that holds it. */
export interface ScreenNavigation {
  canGoBack(): boolean;
  goBack(): void;
  navigate(routeName: string, params?: object, options?: { readonly pop?: boolean }): void;
  setOptions(options: HeaderOptions): void;
  setParams(params: object): void;
  isFocused(): boolean;
  addListener(event: 'focus' | 'blur' | 'beforeRemove', listener: () => void): () => void;
  getState(): { readonly routes: readonly { readonly name: string }[] };
}

export interface ScreenRoute<Params extends object = RouteParams> {
  readonly key: string;
  readonly name: string;
  /** Those of the call that opened the screen, over the route's initial ones. */
  readonly params?: Readonly<Partial<Params>>;
  /** On the web: the address that opened the screen. */
  readonly path?: string;
}

/** What every screen of the stack and of the tabs is given. */
export interface ScreenProps<Params extends object = RouteParams> {
  readonly navigation: ScreenNavigation;
  readonly route: ScreenRoute<Params>;
}
