/*
 * Shows the order type in the menu's bar and opens the choice when it is pressed. The store's
 * status, worked out from its flags and its menu, decides between a fixed text for a single order
 * type and the control with an arrow. A press reads fresh state and ends in the selection modal or
 * in a message that the takeaway is closed. Whether the control appears is decided by the caller,
 * through the selector exported here.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { repeatAddOnAction } from '#/AppModules/BasketModule/BasketLineActions';
import { selectAddOnModalVisibility } from '#/AppModules/BasketModule/BasketSelectors';
import { skipStoreOpenStatus } from '#/AppModules/BasketModule/Utils/storeStatus';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { STORE_STATUS } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsAtTable, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { isTakeAwayOpenSelector } from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isValidElement, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { getStoreStatus } from '#/K3VBaseModule/Utils/StoreStatus';
import { isGroceryType, isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { selectHasGroupOrderHere } from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { OrderTypeView, StickyStoreStatusIndicatior } from './OrderTypeView';

/**
 * All four must hold: the business is a restaurant, the customer isn't a participant in a group
 * order, the configuration asks for the toggle, and no event order flow is selected.
 */
export const selectShowsOrderType = (state: RootState): boolean =>
  !isNotRestaurant(selectStoreConfigResponse(state)?.businessType) &&
  !selectGroupParticipant(state) &&
  Boolean(shouldShow(state.appConfiguratorState.show_order_type_toggle)) &&
  !selectSelectedEventOrderFlow(state);

/**
 * Joins two sources for each order type: what the store is configured to show and what its menu
 * has. The caller takes only the value of the result, so it is drawn again when the status changes
 * and not for each new result object.
 */
function selectStoreStatus(state: RootState) {
  const store = selectStoreConfigResponse(state);
  // Before the menu's availability is known both are undefined and count as available below, so
  // the store's own flags decide until then. A false from the menu is kept, because ?? replaces
  // just null and undefined.
  const { delivery, collection } = state.menuState.menuAvailableObject ?? {};
  return getStoreStatus({
    deliveryAvailable: boolValue(store?.show_delivery),
    collectionAvailable: boolValue(store?.show_collection),
    isDeliveryMenuAvailable: delivery ?? true,
    isCollectionMenuAvailable: collection ?? true,
    isGrocery: isGroceryType(store?.businessType),
  });
}

/** Now or for later. */
function selectTakesOrders(state: RootState): boolean {
  // One of the four conditions is enough: a customer app with no valid store id yet, a feature
  // gate that skips the opening status, a takeaway that is open, or one that takes pre-orders.
  const store = selectStoreConfigResponse(state);
  return (
    (isCustomerApp() && !isValidElement(store?.id)) ||
    skipStoreOpenStatus(selectCountryBaseFeatureGateResponse(state)) ||
    isTakeAwayOpenSelector(state) ||
    isPreOrderEnabled(store?.preorder)
  );
}

/**
 * Returns a handler that reads the store when it runs. Subscribing to these values would draw the
 * control again for changes it doesn't show.
 */
function useOrderTypePress() {
  const store = useAppStore();
  const texts = useTexts();
  return () => {
    const state = store.getState();
    // At a table the press does nothing and isn't logged either.
    if (selectIsAtTable(state)) return;
    logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.ORDER_TYPE);
    // Clears the add-on modal's flag before the next modal is opened, so that the two don't stand
    // over each other.
    if (selectAddOnModalVisibility(state)) store.dispatch(repeatAddOnAction(false));
    if (selectTakesOrders(state)) handleNavigation('order_type_selection_modal');
    else showErrorMessage(texts.TAKEAWAY_CLOSED_MESSAGE);
  };
}

/** What the menu is priced for; in a running group order it stays as it is. */
export function OrderTypeControl() {
  const texts = useTexts();
  const orderType = useAppSelector(selectOrderType);
  // Selects the bare value, which can be compared from one render to the next.
  const status = useAppSelector((state) => selectStoreStatus(state).value);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  // Switches off pointer events on the wrapper below, which covers whichever of the two forms is
  // drawn.
  const isLocked = useAppSelector(selectHasGroupOrderHere);
  const press = useOrderTypePress();
  // Shared by both forms, so the id and the press handler stay the same when the status changes
  // from one to the other.
  const control = {
    screenName: SCREEN_NAME.MENU_SEARCH_SCREEN,
    id: VIEW_ID.COLLECTION_DELIVERY_ICON,
    onPress: press,
  };
  const isCollectionOnly = status === STORE_STATUS.COLLECTION_ONLY;
  // A takeaway with collection only has a text that can't be pressed. With delivery only, the
  // press works for a customer who is signed in. Any other status, closed ones included, gives the
  // full control, whose press then sorts out whether orders are taken.
  const isSingle = isCollectionOnly || status === STORE_STATUS.DELIVERY_ONLY;
  return (
    <View
      {...setTestId(SCREEN_NAME.MENU_SEARCH_SCREEN, VIEW_ID.COLLECTION_DELIVERY_ICON_WRAPPER)}
      style={{ borderRadius: 8, pointerEvents: isLocked ? 'none' : 'auto' }}
    >
      {isSingle ? (
        <StickyStoreStatusIndicatior
          {...control}
          status={isCollectionOnly ? texts.COLLECTION_ONLY_TXT : texts.DELIVERY_ONLY_TXT}
          disabled={isCollectionOnly || !isSignedIn}
        />
      ) : (
        <OrderTypeView {...control} orderType={orderType} isFull isTransparent />
      )}
    </View>
  );
}
