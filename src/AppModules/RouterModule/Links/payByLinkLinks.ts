import { BASKET_TYPE, setToggleWalletPayment } from '#/AppModules/BasketModule/BasketActions';
import { PBL_VIEW_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { navigateReset } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  type RouteKey,
  type RouteParams,
  SCREEN_OPTIONS,
} from '#/K3VBaseModule/Navigation/RouteTable';
import { put } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { Visit } from './LinkRow';
import type { Link } from './parseLink';

/** Back leads to the start of the app, which in the wide layout of one takeaway is its menu. */
function openOverStart(isWide: boolean, route: RouteKey, params: RouteParams) {
  const start = isWide && isCustomerApp() ? 'MENU_SCREEN' : 'TAKEAWAY_LIST_SCREEN';
  navigateReset(1, [
    { name: SCREEN_OPTIONS[start].route_name },
    { name: SCREEN_OPTIONS[route].route_name, params },
  ]);
}

/** "/paybylink/ORDER?storeId=…&host=…": an order that waits to be paid. */
export function* openPayByLink({ text, words, query }: Link, { isWide }: Visit) {
  yield* put({
    type: BASKET_TYPE.PBL_PAYMENT_LOADING,
    isPblPaymentLoading: true,
    showWebViewForPBL: PBL_VIEW_TYPE.NATIVE,
  });
  openOverStart(isWide, 'PBL_PAGE_PAYMENT', {
    host: query.get('host'),
    orderId: words[2],
    store: query.get('storeId'),
    appLink: text,
    isFromPBL: false,
    isFromInitial: true,
  });
}

/** A page of the payment site. */
export function* openPaySite({ text, words }: Link, { isWide }: Visit) {
  yield* put({ type: ORDER_MANAGEMENT_TYPE.RESET_PBL });
  yield* put(setToggleWalletPayment(false));
  openOverStart(isWide, 'UNIVERSAL_PBL_PAGE_PAYMENT', { url: text, deeplinkPaths: words });
  trackEvent(SEGMENT_EVENTS.NAVIGATED_TO_PBL_SCREEN, { orderDetails: text });
}
