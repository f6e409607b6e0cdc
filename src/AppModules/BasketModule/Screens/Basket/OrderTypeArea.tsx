/*
 * Lets the customer switch between delivery and collection from within the basket. The area is
 * hidden for group participants, event orders and the new dine-in flow, and shrinks to a status
 * indicator when there is one order type. A choice goes to handleOrderTypeChangeAction, which
 * checks that the type is available, updates the store and, on the wide layout, may open an
 * address prompt. The prompts themselves come from addressPrompts.
 */
import { ADDRESS_FORM_TYPE } from '#/AppModules/AddressModule/AddressConstants';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { StoreStatusIndicator } from '#/AppModules/MenuModule/Components/TopBar/StoreStatusIndicator';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { SelectOrderTypeView } from '#/YumviaApp/TakeawayListModule/Components/OrderType/SelectOrderTypeView';
import { selectHasOneType } from '#/YumviaApp/TakeawayListModule/Components/OrderType/toggleSelectors';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { chooseListOrderType } from '#/YumviaApp/TakeawayListModule/Utils/chooseListOrderType';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectCoupon } from '../../BasketSelectors';
import {
  completeSearchedPlace,
  handleLocationSearchScreenNavigation,
  hasDeliveryAddress,
  hasSavedAddresses,
} from './addressPrompts';
import { type BasketVisit, collectionAvailable, deliveryAvailable } from './visit';

function askWhereToDeliver(store: BasketVisit['store']) {
  // Saved addresses win over a searched place. Without them, the form for the selected place is
  // tried, and the location search is the last resort.
  if (hasSavedAddresses(store)) handleNavigation('basket_location_request_modal');
  else if (!selectedAddressState(store.getState()) || !completeSearchedPlace(store))
    handleLocationSearchScreenNavigation(store, {
      viewType: ADDRESS_FORM_TYPE.QC,
      isFromBasket: true,
    });
}

/** Switches between delivery and collection, where the takeaway offers the other one. */
export function handleOrderTypeChangeAction(
  { store, isWide }: BasketVisit,
  orderType: ServedOrderType,
) {
  const { dispatch, getState } = store;
  // This snapshot, the previous type and hasAddress are all taken before anything is dispatched,
  // so the steps below compare with the basket as it was before the switch.
  const state = getState();
  const isDelivery = orderType === ORDER_TYPE.DELIVERY;
  // An unavailable type leaves the store untouched, whatever the caller's button showed.
  if (!(isDelivery ? deliveryAvailable : collectionAvailable)(state)) return;
  const previous = selectOrderType(state);
  const hasAddress = hasDeliveryAddress(store);
  chooseListOrderType(store, orderType);
  // The narrow basket does not ask here. Choosing collection never asks.
  if (isDelivery && isWide && !hasAddress) askWhereToDeliver(store);
  dispatch(updateChangeOrdertypeAction(orderType));
  if (!hasAddress) dispatch(setIsNewUserLOcation(true));
  // The slot is validated again only for a real change. From delivery to collection it is
  // dispatched; pressing delivery while on delivery skips it, though the steps above have still
  // run.
  if (!isSameString(previous, orderType))
    dispatch(slotValidationAction(selectStoreConfigResponse(state)?.id));
}

/** How the order reaches the customer; a member of somebody's group has no say in it. */
export function OrderTypeArea({ visit }: { readonly visit: BasketVisit }) {
  // Any one of the three conditions hides the whole area, the status indicator included.
  const isShown = useAppSelector(
    (state) =>
      !selectGroupParticipant(state) && !selectIsEventOrder(state) && !selectIsNewDineInFlow(state),
  );
  const hasOneType = useAppSelector(selectHasOneType);
  const orderType = useAppSelector(selectOrderType);
  const isDelivered = useAppSelector(deliveryAvailable);
  const isCollected = useAppSelector(collectionAvailable);
  const couponText = useAppSelector(selectCoupon);
  if (!isShown) return null;
  // With nothing to switch between, the toggle gives way to the status of the takeaway.
  if (hasOneType) return <StoreStatusIndicator screenName={SCREEN_NAME.BASKET_SCREEN} />;
  return (
    <SelectOrderTypeView
      screenName={SCREEN_NAME.BASKET_SCREEN}
      orderType={orderType}
      onPress={(chosen) => handleOrderTypeChangeAction(visit, chosen)}
      isDeliveryAvailbale={isDelivered}
      isCollectionAvailable={isCollected}
      couponText={couponText}
      isLandscapeTabletWebDevice={visit.isWide}
    />
  );
}
