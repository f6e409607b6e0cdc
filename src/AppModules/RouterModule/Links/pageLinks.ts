/*
 * Handles links to fixed pages by opening their screens, some straight away and some after reading
 * the store. Two factories make handlers for pages that need no more than a route, while the
 * generators cover pages whose parameters or target depend on what the store holds. Nearly all of
 * them end in `open`, and those that must wait for the screens to settle go through `later`.
 */
import { showReverseLookupAddressPopupAction } from '#/AppModules/AddressModule/AddressActions';
import { getConfiguration, getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { getGiftCardPurchaseUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import {
  getCurrentPageWithoutModalFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { ROUTER_LIST_IDENTIFIER as WORD } from '#/K3VBaseModule/Navigation/RouterConstants';
import {
  becomePartnerUrlFallback,
  setBackLocationSearchScreen,
  type TermsPage,
} from '#/K3VBaseModule/Navigation/RouterFallbacks';
import { isRouteName, nameOf } from '#/K3VBaseModule/Navigation/RouteTable';
import type { PlainKey } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { giftCardUrlBuilder } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectRedirectScreen } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { getAllLocationList } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import type { LinkRow } from './LinkRow';
import { later, open } from './openScreen';
import type { Link } from './parseLink';

/**
 * Without a delay the handler navigates as soon as it is called. With one it returns the generator
 * of `later`, which does nothing until the caller runs it.
 */
export const opens =
  (route: PlainKey, delay = 0): LinkRow[1] =>
  () =>
    delay ? later(delay, () => open(route)) : open(route);

/** A page of terms; where takeaways are searched for, back leads on to the search. */
export const opensTerms =
  (route: TermsPage): LinkRow[1] =>
  (_link, { countryId }) =>
    isCustomerApp() ? open(route) : setBackLocationSearchScreen(nameOf(route), countryId);

export function* openGroupMenu() {
  // The `?? {}` lets the menu open even when no takeaway is held yet; both parameters then start
  // from undefined. They are read before the wait, so a change during it isn't seen.
  const { slug_name, town } = (yield* select(selectStoreConfigResponse)) ?? {};
  yield* later(100, () => open('MENU_SCREEN', { slug_name, town: seoFriendlyUrl(town) }));
}

export function* openGiftCards({ words }: Link) {
  // The words are matched whole and at any position in the path. Purchase is asked for first, so
  // it wins when a path holds both words.
  if (words.includes(WORD.GIFT_CARDS_PURCHASE)) {
    open('GIFT_CARD_PURCHASE_SCREEN', { url: yield* select(giftCardUrlBuilder) });
  } else if (words.includes(WORD.GIFT_CARDS_BALANCE)) {
    const url = getGiftCardPurchaseUrl(yield* select(getConfiguration));
    open('GIFT_CARD_VIEW_BALANCE_SCREEN', { url });
  } else {
    open('GIFT_CARDS');
  }
}

export function* openDeliveryAddress() {
  open('DELIVERY_ADDRESS');
  yield* put(showReverseLookupAddressPopupAction(false, null));
}

export function* openBasket() {
  // The basket may have asked something already, and going there again would close the question.
  if (getCurrentPageWithoutModalFromNavigation() === 'basket') return;
  const cartItems = yield* select((state) => state.basketState.cartItems);
  // A missing cart counts like an empty one: both lead to the home page instead of an empty
  // basket.
  open(cartItems?.length ? 'BASKET' : 'HOME');
}

export function* openLocations() {
  open('SERVICABLE_LOCATION_LIST');
  yield* put(getAllLocationList());
}

/** A dialog can't stand alone; what was to follow it can. */
export function* openRedirectScreen() {
  const screen = yield* select(selectRedirectScreen);
  // What the store holds may be no route at all, and then nothing opens. It is a route's name and
  // not a key, hence `handleNavigation` and not `open`.
  if (isRouteName(screen)) yield* later(100, () => handleNavigation(screen));
}

export function* becomePartner() {
  const site = yield* select(getInitialConfigWeb);
  becomePartnerUrlFallback(site, yield* select(selectCountryIso));
}
