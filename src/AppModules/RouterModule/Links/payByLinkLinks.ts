import { put } from 'typed-redux-saga';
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
import type { Link } from './parseLink';

/** Back leads to the start of the app. */
const openOverStart = (route: RouteKey, params: RouteParams) =>
  navigateReset(1, [
    { name: SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name },
    { name: SCREEN_OPTIONS[route].route_name, params },
  ]);

/** "/paybylink/ORDER?storeId=…&host=…": an order that waits to be paid. */
export function* openPayByLink({ text, words, query }: Link) {
  yield* put({
    type: BASKET_TYPE.PBL_PAYMENT_LOADING,
    isPblPaymentLoading: true,
    showWebViewForPBL: PBL_VIEW_TYPE.NATIVE,
  });
  openOverStart('PBL_PAGE_PAYMENT', {
    host: query.get('host'),
    orderId: words[2],
    store: query.get('storeId'),
    appLink: text,
    isFromPBL: false,
    isFromInitial: true,
  });
}

/** A page of the payment site. */
export function* openPaySite({ text, words }: Link) {
  yield* put({ type: ORDER_MANAGEMENT_TYPE.RESET_PBL });
  yield* put(setToggleWalletPayment(false));
  openOverStart('UNIVERSAL_PBL_PAGE_PAYMENT', { url: text, deeplinkPaths: words });
  trackEvent(SEGMENT_EVENTS.NAVIGATED_TO_PBL_SCREEN, { orderDetails: text });
}
