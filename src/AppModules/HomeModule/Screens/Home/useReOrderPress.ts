/*
 * Orders the customer's latest order again from the home. A press reads that order from the store,
 * keeps the present basket, switches the order type if needed, and then dispatches the reorder and
 * the way to the basket. The order of these steps matters, as the later ones build on the state
 * that the earlier ones leave.
 */
import { useNavigation } from '@react-navigation/native';
import type { AppStore } from '#/App/createAppStore';
import {
  selectDeliveryAddressAction,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { setOrderIDAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { RE_ORDER_TRIGGER_SCREEN } from '#/AppModules/OrderManagementModule/OrderScreenConstants';
import {
  reOrderAction,
  reOrderBasketNavigation,
  resetReOrderResponseAction,
} from '#/AppModules/OrderManagementModule/ReOrderActions';
import { keepBasket } from '#/AppModules/OrderManagementModule/Utils/earlierBasket';
import { extractOrderType } from '#/AppModules/OrderManagementModule/Utils/orderTypeWords';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectedOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getTakeawayId } from '#/K3VBaseModule/Utils/Takeaways';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { selectLatestOrder } from '../../Utils/selectLatestOrder';

/**
 * In milliseconds, handed to useLeadingPress so that a quick second tap doesn't order twice.
 */
const PRESS_PAUSE = 300;

/** Has the new basket's type be the order's own, with the address that it would go to. */
function switchOrderType({ dispatch, getState }: AppStore, orderType: string) {
  const state = getState();
  // Nothing to switch, so the address already chosen stays untouched.
  if (orderType === selectedOrderType(state)) return;
  const choice = { selectedOrderType: orderType, isBasketChanged: true };
  const address = selectedAddressState(state);
  // Collection needs no address, and a delivery without a known one changes the type alone.
  if (orderType !== ORDER_TYPE.DELIVERY || !address) {
    dispatch(updateSelectedOrderType(choice));
    return;
  }
  const { postcode: selectedPostcode, id: selectedAddressId } = address;
  // The type carries the postcode and id, and the second action the whole address, so both parts
  // of the state name the same one.
  dispatch(updateSelectedOrderType({ ...choice, selectedPostcode, selectedAddressId }));
  dispatch(selectDeliveryAddressAction(address));
}

/** Fills a new basket with the latest order, and opens it. */
export function useReOrderPress() {
  const navigation = useNavigation();
  const store = useAppStore();
  return useLeadingPress(() => {
    const { dispatch, getState } = store;
    const order = selectLatestOrder(getState());
    // Checks for undefined rather than for a falsy value, so it covers a missing order and one
    // without an id, but would let an id of 0 through.
    if (order?.id === undefined) return;
    const { id, sending } = order;
    const orderType = extractOrderType(sending);
    // Turns null into undefined, the one form of a missing store id that the actions below are
    // given.
    const storeID = getTakeawayId(order.store) ?? undefined;
    const { HOME_SCREEN } = RE_ORDER_TRIGGER_SCREEN;
    // Has to come first, while the store still holds the basket and order type from before the
    // reorder; switchOrderType changes them.
    keepBasket(store);
    // Cleared before the new request goes out, so that the answer to an earlier reorder isn't
    // taken for the answer to this one.
    dispatch(resetReOrderResponseAction());
    switchOrderType(store, orderType);
    dispatch(reOrderAction(id, storeID, orderType, navigation));
    logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.HOME_PREVIOUS_ORDER_ADD_REORDER);
    dispatch(reOrderBasketNavigation(id, storeID, navigation, orderType, HOME_SCREEN));
    dispatch(setOrderIDAction(id));
  }, PRESS_PAUSE);
}
