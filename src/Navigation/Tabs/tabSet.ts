import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

const S = SCREEN_OPTIONS;

/** The kinds of tabs with their routes. */
export const TAB_ROUTES = {
  home: S.HOME.route_name,
  orders: S.ORDER_HISTORY.route_name,
  account: S.ACCOUNT.route_name,
  offers: S.OFFERS.route_name,
  menu: S.MENU_SCREEN.route_name,
  grocery: S.GROCERY.route_name,
  extra: S.EXTRA_SCREEN.route_name,
  favourites: S.FAVOURITE_TAKEAWAY_SCREEN.route_name,
  top10_list: S.TOP_10_LIST.route_name,
} as const;

export type TabKind = keyof typeof TAB_ROUTES;

export interface TabInputs {
  readonly hasGrocery: boolean;
  readonly hasOffers: boolean;
  readonly isUK: boolean;
  readonly showsTop10: boolean;
  /** Some top-10 list is long enough to be shown. */
  readonly hasTop10List: boolean;
  readonly hasExtraPage: boolean;
}

function marketplaceTabs(inputs: TabInputs): TabKind[] {
  const offers = inputs.hasOffers ? 'offers' : 'favourites';
  const tabs: TabKind[] = ['home', inputs.hasGrocery ? 'grocery' : offers];
  if (isYumviaApp() && inputs.isUK && inputs.showsTop10) {
    tabs.push(inputs.hasTop10List ? 'top10_list' : 'favourites');
  }
  return tabs;
}

/** The tabs that there are now, in their order. The app opens on the first one. */
export function tabSet(inputs: TabInputs): readonly TabKind[] {
  const customerTabs: TabKind[] = isWeb() ? ['menu', 'home'] : ['home', 'menu'];
  const tabs = isCustomerApp() ? customerTabs : marketplaceTabs(inputs);
  // Favourites may be asked for in two places; the first one counts.
  return [...new Set(tabs), inputs.hasExtraPage ? 'extra' : 'orders', 'account'];
}
