/*
 * Carries out a press on an order type: it records the choice, opens the menu, moves a filled
 * basket along where that makes sense, and ends with a message if the type can't be had. The
 * decisions rest on the state as it was before the first dispatch. A closed type still opens the
 * menu.
 */
import type { AppStore } from '#/App/createAppStore';
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { isBasketOrderTypeChanged } from '#/AppModules/AddressModule/Utils/isBasketOrder';
import { makeChangeAction, resetPreOrderDate } from '#/AppModules/BasketModule/BasketChangeActions';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { setOrderTypeUpdate } from '#/AppModules/MenuModule/MenuActions';
import { NO } from '#/AppModules/MenuModule/MenuConstants';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { selectClosedText } from './servedTypes';

/**
 * The counterpart of each type, to ask whether that one could be had instead.
 */
const OTHER = { delivery: ORDER_TYPE.COLLECTION, collection: ORDER_TYPE.DELIVERY } as const;

const openMenu = (selectedOrderType: ServedOrderType) =>
  handleNavigation('menu_screen', { keyboardFocus: NO, selectedOrderType });

/** Opens the menu for that order type; over it the user learns what can't be had so. */
export function pressOrderType({ dispatch, getState }: AppStore, orderType: ServedOrderType) {
  // Read once, before any dispatch. Read again after the choice, the order type could already be
  // the new one, and the comparison further down would skip the basket's change.
  const before = getState();
  const reason = selectClosedText(before, orderType);
  // The menu then opens with the other type.
  const isOnlyOtherServed = reason && !selectClosedText(before, OTHER[orderType]);
  // With a dish in the basket, delivery closed and collection open, a press on delivery gives
  // false and the basket stays. With both closed it gives true.
  const isBasketMoved = isArrayNonEmpty(selectCartItems(before)) && !isOnlyOtherServed;
  const isBasketChanged = isBasketMoved && isBasketOrderTypeChanged();
  // Only built here; each branch below dispatches it at its own point.
  const choice = updateSelectedOrderType({ selectedOrderType: orderType, isBasketChanged });
  // Collection opens the menu first and resets the pre-order date before the choice goes out;
  // delivery dispatches the choice first and leaves the date alone.
  if (orderType === ORDER_TYPE.COLLECTION) {
    logEvent(ANALYTICS_SCREENS.ORDER_TYPE, ANALYTICS_EVENTS.COLLECTION_SELECTED);
    openMenu(orderType);
    dispatch(resetPreOrderDate());
    dispatch(choice);
  } else {
    dispatch(choice);
    openMenu(orderType);
  }

  // Or the menu would open with the takeaway's usual type.
  const storeId = selectStoreId(before) ?? undefined;
  dispatch(setOrderTypeUpdate({ isOrderTypeUpdated: true, storeId }));
  // Switching a cart that has the type already would cost it its coupon.
  if (isBasketMoved && selectOrderType(before) !== orderType)
    dispatch(makeChangeAction(orderType, true, selectBasketID(before)));
  // Comes last, so the message appears over the menu that was opened above.
  if (reason) showErrorMessage(LOCALIZATION_STRINGS[reason]);
}
