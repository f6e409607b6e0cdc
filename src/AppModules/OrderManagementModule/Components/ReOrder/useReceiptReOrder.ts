/*
 * Gives a receipt page its two handlers: reOrder repeats the order and opens the basket, orderAnew
 * opens the takeaway's menu. Both take what the route's params bring first and fall back on the
 * store, as a page opened by a link may have little more than an id. State is read at the press
 * rather than while drawing, so the hook doesn't subscribe to the store and the handlers still see
 * its latest content.
 */
import { useNavigation } from '@react-navigation/native';
import type { RootState } from '#/App/rootReducer';
import { switchOrderType } from '#/AppModules/BasketModule/Components/MissingItems/answerReOrder';
import { resetGiftCardToInit } from '#/AppModules/GiftCardModule/GiftCardActions';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ViewOrderRouteParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { resetReceiptResponse, setOrderIDAction } from '../../OrderManagementActions';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { RE_ORDER_TRIGGER_SCREEN } from '../../OrderScreenConstants';
import {
  reOrderAction,
  reOrderBasketNavigation,
  resetReOrderResponseAction,
  updateNoItemPopUpStatusAction,
} from '../../ReOrderActions';
import { keepBasket } from '../../Utils/earlierBasket';
import { getStoreDetailsForOrder } from '../../Utils/orderGetters';
import { extractOrderType } from '../../Utils/orderTypeWords';

type Params = Partial<ViewOrderRouteParams>;

const PRESS_PAUSE = 300;

/** The opener's record knows the takeaway, else the list; a link brings neither. */
function takeawayOf(state: RootState, { data, orderId }: Params) {
  const listed = getStoreDetailsForOrder(state.orderManagementState.orderListObject, orderId);
  // Each field falls back by itself: if the opener's record has a town but no slug_name, the town
  // stays and only the slug_name comes from the list.
  return {
    town: data?.store?.town ?? listed?.town,
    slug_name: data?.store?.slug_name ?? listed?.slug_name,
  };
}

/** The two ways to order again from a receipt; `onReOrder` lets go of the order that was chosen. */
export function useReceiptReOrder(params: Params, onReOrder?: () => void) {
  const store = useAppStore();
  const navigation = useNavigation();
  const isWide = useIsWide();
  const { dispatch, getState } = store;
  const { orderId, storeID, sending, name, data } = params;

  const reOrder = useLeadingPress(() => {
    // Without a valid order id nothing is dispatched, and the basket and the receipt stay as they
    // are.
    if (!isValidElement(orderId)) return;
    // Read up front, because the receipt is reset by the last dispatch below and the order type
    // and store id may have to come from it.
    const receipt = selectReceiptResponse(getState());
    const orderType = extractOrderType(sending ?? receipt?.sending);
    const storeId = storeID ?? receipt?.store_id ?? undefined;
    // Has to run before the dispatches and the switch of order type, while the store is still as
    // the customer left it.
    keepBasket(store);
    dispatch(updateNoItemPopUpStatusAction({}));
    dispatch(resetReOrderResponseAction());
    dispatch(reOrderAction(orderId, storeId, orderType, navigation, isWide));
    // Called only once the reorder has been dispatched with the order's id, so the caller may let
    // go of its choice here.
    onReOrder?.();
    dispatch(resetGiftCardToInit());
    switchOrderType(store, orderType);
    const origin = RE_ORDER_TRIGGER_SCREEN.VIEW_ORDER_SCREEN;
    // Uses the order type and store id worked out above, not the raw params, so basket and reorder
    // agree even when the route brought neither.
    dispatch(reOrderBasketNavigation(orderId, storeId, navigation, orderType, origin));
    dispatch(setOrderIDAction(orderId));
    dispatch(resetReceiptResponse());
  }, PRESS_PAUSE);

  return {
    // The event is sent ahead of the paused handler and carries the route's params as they are, so
    // fields that a link didn't bring are undefined in it.
    reOrder() {
      trackEvent(SEGMENT_EVENTS.REORDER, {
        transaction_id: orderId,
        store_id: storeID,
        takeaway: name,
        sending,
        town: data?.store?.town,
        slug_name: data?.store?.slug_name,
      });
      reOrder();
    },
    orderAnew() {
      const state = getState();
      const takeaway = takeawayOf(state, params);
      // The address by place needs both parts. With a town but no slug_name the menu is opened by
      // store id instead, taken from the params or else from the receipt.
      const isNamed = takeaway.town && takeaway.slug_name;
      const id = storeID ?? selectReceiptResponse(state)?.store_id ?? undefined;
      handleNavigation('menu_screen', isNamed ? routePlace(takeaway) : { storeID: id });
    },
  };
}
