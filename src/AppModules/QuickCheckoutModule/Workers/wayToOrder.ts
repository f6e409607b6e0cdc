import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import {
  navigateAbove,
  navigateReset,
  type ResetRoute,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Destination } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectDineInQuickOrder } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectInitialConfigWeb, selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { nonFormattedPostCode } from '#/K3VBaseModule/Utils/Postcodes';
import type { PaidOrder } from '../QuickCheckoutModels';

const TRACKING = SCREEN_OPTIONS.ORDER_TRACKING.route_name;
const TABS = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;
const MENU = { name: SCREEN_OPTIONS.MENU_SCREEN.route_name, params: {} } as const;

const openAll = (routes: readonly ResetRoute[]) => navigateReset(routes.length - 1, routes);

/** At a table, the menu stays within reach. */
function openAtTable(tracking: ResetRoute, isWide: boolean) {
  const menu: ResetRoute = isWide ? MENU : { name: TABS, params: {}, state: { routes: [MENU] } };
  openAll([{ name: SCREEN_OPTIONS.DINE_IN.route_name }, menu, tracking]);
}

/** In the UK the list looks where the guest has looked. */
function* listParams() {
  if (isCustomerApp() || !isUKApp(yield* select(selectCountryId))) return {};
  const postcode = yield* select((state) => state.takeawayListReducer.selectedPostcode);
  return { postcode: nonFormattedPostCode(postcode) };
}

function* routesBelow(
  isGuest: boolean,
  history: Destination,
): Generator<unknown, readonly ResetRoute[]> {
  if (isGuest) return [{ name: TABS, params: yield* listParams() }];
  const hasExtraPage = isNonEmptyString((yield* select(selectInitialConfigWeb))?.extra_page);
  const account: Destination = { name: SCREEN_OPTIONS.ACCOUNT.route_name };
  return hasExtraPage
    ? [{ name: TABS, params: {}, state: { routes: [account] } }, history]
    : [{ name: TABS, params: {}, state: { routes: [history] } }];
}

/** Answers what opens the tracking of a new order, over the customer's orders and not the checkout. */
export function* wayToOrder(
  { id: orderId, storeId: storeID, storeName }: PaidOrder,
  isWide: boolean,
): Generator<unknown, () => void> {
  const isGuest = Boolean(yield* select(selectIsGuestUser));
  const order = { orderId, storeID };
  if (yield* select(selectDineInQuickOrder))
    return () => openAtTable({ name: TRACKING, params: order }, isWide);

  const tracking: ResetRoute = {
    name: TRACKING,
    params: {
      ...order,
      ...(storeName && { store: { name: storeName } }),
      isFromCheckOut: true,
      analyticsObj: { order_id: orderId, store_id: storeID },
    },
  };
  const history = { name: SCREEN_OPTIONS.ORDER_HISTORY.route_name, params: order } as const;
  if (isWide) return () => navigateAbove(isGuest ? [tracking] : [history, tracking]);

  const routes = yield* routesBelow(isGuest, history);
  return () => {
    trackEvent(SEGMENT_EVENTS.ORDER_PLACED);
    openAll([...routes, tracking]);
  };
}
