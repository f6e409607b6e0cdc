import type { ComponentType } from 'react';
import type { CountryId } from '#/K3VBaseModule/Navigation/LinkingConfig';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import type { NameOf, RouteKey } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { StackScreenOptions } from '#/platform/ui/stackNavigator/types';

/** What decides which routes there are and what they show. */
export interface RootInputs {
  /** Landscape layout of a tablet or a wide page. */
  readonly isWide: boolean;
  readonly isMobileBrowser: boolean;
  readonly isFromDeepLinking: boolean;
  /** Set once a link or a push message has opened a screen. */
  readonly isAppOpen: boolean;
  readonly isLandingHome: boolean;
  readonly initialLocationFetched: boolean;
  readonly searchedAddress: PlaceParams | null | undefined;
  /** The takeaway list opens without asking for a location. */
  readonly skipLocation: boolean;
  readonly isSignedIn: boolean;
  readonly isGuest: boolean;
  readonly countryId: CountryId;
  readonly isDineInQuickOrder: boolean;
  /** Shown while a payment runs, in the language of the moment. */
  readonly paymentMessage: string;
}

export interface RouteDefinition {
  readonly route: RouteKey;
  readonly screen: object;
  readonly options?: StackScreenOptions | undefined;
  /** Under the parameters of the call that opens the screen. */
  readonly initialParams?: object | undefined;
}

export type Row = RouteDefinition | false;

export const row = <Key extends RouteKey>(
  route: Key,
  screen: ComponentType<ScreenProps<NameOf<NoInfer<Key>>>>,
  options?: StackScreenOptions,
  rest?: { readonly initialParams?: Partial<ParamsOf<NameOf<NoInfer<Key>>>> },
): RouteDefinition => ({ route, screen, options, ...rest });

export const present = (rows: readonly Row[]): RouteDefinition[] =>
  rows.filter((entry) => entry !== false);
