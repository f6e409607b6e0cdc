/*
 * Opens the payment pages that links lead to, for a single order and for the payment site. Both
 * generators first dispatch actions on the payment state and then replace the whole navigation
 * stack through `openOverStart`. That order means the page appears after the state has been
 * prepared.
 */
import {
  pblPaymentLoadingAction,
  setToggleWalletPayment,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { PBL_VIEW_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { resetPBLPayment } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { navigateReset } from '#/K3VBaseModule/Navigation/NavigationService';
import { nameOf } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Destination } from '#/K3VBaseModule/Navigation/RouteTypes';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { Visit } from './LinkRow';
import type { Link } from './parseLink';

/** Back leads to the start of the app, which in the wide layout of one takeaway is its menu. */
function openOverStart(isWide: boolean, page: Destination) {
  const start = isWide && isCustomerApp() ? 'MENU_SCREEN' : 'TAKEAWAY_LIST_SCREEN';
  // The first argument is the index of the screen in front: 0 is the start, 1 is the payment page
  // above it.
  navigateReset(1, [{ name: nameOf(start) }, page]);
}

/** "/paybylink/ORDER?storeId=…&host=…": an order that waits to be paid. */
export function* openPayByLink({ text, words, query }: Link, { isWide }: Visit) {
  yield* put(pblPaymentLoadingAction(true, PBL_VIEW_TYPE.NATIVE));
  // For "/paybylink/77?storeId=5" the words are "", "paybylink" and "77", so `orderId` is "77" and
  // `store` is "5". `host` is null there, as is any query value that the link leaves out.
  const params = {
    host: query.get('host'),
    orderId: words[2],
    store: query.get('storeId'),
    appLink: text,
    isFromPBL: false,
    isFromInitial: true,
  };
  openOverStart(isWide, { name: nameOf('PBL_PAGE_PAYMENT'), params });
}

/** A page of the payment site. */
export function* openPaySite({ text, words }: Link, { isWide }: Visit) {
  yield* put(resetPBLPayment());
  yield* put(setToggleWalletPayment(false));
  openOverStart(isWide, {
    name: nameOf('UNIVERSAL_PBL_PAGE_PAYMENT'),
    params: { url: text, deeplinkPaths: words },
  });
  trackEvent(SEGMENT_EVENTS.NAVIGATED_TO_PBL_SCREEN, { orderDetails: text });
}
