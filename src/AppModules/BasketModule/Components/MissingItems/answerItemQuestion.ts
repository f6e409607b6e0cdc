/*
 * Carries out the answer to the question about missing basket lines: yes goes on without them, no
 * undoes the choice that left them out. Both handlers read the cause from the store, stop if there
 * is none, and branch on it. A changed order type or a payment concerns a new cart, while 'time'
 * and 'menu' concern the present one. Both clear the question's status and have the slot checked
 * again at the end, the refusal only after a timeout. Values needed after a dispatch are mostly
 * taken from a state read beforehand.
 */
import type { AppStore } from '#/App/createAppStore';
import {
  selectDeliveryAddressAction,
  updateNonBasketOrderType,
  updateSelectedOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { getMenuFromAPIAction } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  setUserSelelctedPreorderSlot,
  slotValidationAction,
} from '#/AppModules/PreorderModule/PreorderActions';
import {
  getCurrentPageFromNavigation,
  handleGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { resetBasket, updateBasketAction } from '../../BasketActions';
import {
  basketUnavailableStatusAction,
  clearUnavailableAndBackToMenuAction,
  resetCartID,
  resetNewBasketResponse,
  resetPreviousOrderIdAction,
  setMissingItemStatusAction,
  setOrderTypeLoader,
  updateBasketOnScheduleAction,
  updateOrderTypeLoader,
  updatePersistOrderType,
} from '../../BasketChangeActions';
import { applyRedeemAction, updateDriverTips } from '../../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { selectComment, selectCouponCode } from '../../BasketPriceSelectors';
import { newBasketID, selectDeliveryAddress, selectOldPreorderSlot } from '../../BasketSelectors';
import { backToMenuOnbasketReset } from '../../Utils/backToMenuOnbasketReset';
import { kindOfTip, offeredPercentages } from '../../Utils/chosenTip';
import { closeOwnGroup } from '../../Utils/closeOwnGroup';
import { type Cause, selectAreAllMissing, selectCause } from './itemQuestion';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/**
 * Asks for the present cart as it is, with no comment, coupon or new cart id to send.
 */
const refreshBasket = () =>
  updateBasketAction(BASKET_UPDATE_TYPE.VIEW, null, null, undefined, true);

/**
 * Postcode and id count only as a pair: an address with a postcode but no id gives undefined, so
 * no half-known place is passed on.
 */
const placeOf = (address: AddressRecord | Missing) =>
  address?.postcode && address.id ? { postcode: address.postcode, id: address.id } : undefined;

/** The menus go on with the order type, though the basket is gone. */
function orderTypeChangeOnNoItemAvailable({ dispatch, getState }: AppStore, orderType: string) {
  const address = selectedAddressState(getState());
  const place = placeOf(address);
  // Collection clears the place with nulls. Delivery is set even without a known place, with
  // postcode and id undefined; only the selection of the address is skipped then.
  if (orderType !== DELIVERY) dispatch(updateNonBasketOrderType(COLLECTION, null, null, true));
  else dispatch(updateNonBasketOrderType(DELIVERY, place?.postcode, place?.id, true));
  if (orderType === DELIVERY && place) dispatch(selectDeliveryAddressAction(address));
}

/** The new cart has no tip yet. */
function carryTipOver({ dispatch, getState }: AppStore) {
  const state = getState();
  const { selectedDriverTips: chosen, viewBasketResponse } = state.basketState;
  const tip = viewBasketResponse?.driver_tip?.value;
  // Both are needed: the chosen tip tells the kind, the old cart's answer holds the amount.
  if (!chosen || !isValidString(tip)) return;
  // An amount of one's own goes over as the value in the old cart, such as '2.50'. A percentage
  // goes over as such, item 10 as '10%', so that it is worked out on the new cart, and only if
  // percentages are on offer.
  const kind = kindOfTip(chosen);
  const hasPercentages = isArrayNonEmpty(offeredPercentages(selectS3Response(state)?.driver_tip));
  if (kind === 'other') dispatch(updateDriverTips(tip));
  if (kind === 'percentage' && hasPercentages) dispatch(updateDriverTips(`${chosen.item}%`));
}

function moveToNewBasket(store: AppStore) {
  const { dispatch } = store;
  const state = store.getState();
  const newCart = newBasketID(state) ?? undefined;
  const { NEW_BASKET } = BASKET_UPDATE_TYPE;
  // Comment and coupon come from the state read before this dispatch and go along to the new cart.
  // Without a new id, undefined is passed instead of null.
  dispatch(updateBasketAction(NEW_BASKET, selectComment(state), selectCouponCode(state), newCart));
  dispatch(updatePersistOrderType(selectOrderType(state)));
  carryTipOver(store);
  // Otherwise the answer of the new cart ends the change.
  if (!newCart) dispatch(resetNewBasketResponse());
}

/** Goes on without the missing lines. */
export function handlePositiveButtonClicked(store: AppStore) {
  const { dispatch } = store;
  const state = store.getState();
  const cause = selectCause(state);
  // The button is still there while the dialog leaves.
  if (!cause) return;
  const takeaway = selectStoreConfigResponse(state);
  // With nothing left there is no cart to go on with, so this comes before the cause is looked at.
  // The own group is closed while the basket is still there, then the basket is emptied and the
  // menu opens.
  if (selectAreAllMissing(state)) {
    closeOwnGroup(store);
    dispatch(resetBasket(true));
    backToMenuOnbasketReset(takeaway ?? {});
    // Uses the state from before the reset, so the order type is the one the user had just chosen.
    if (cause === 'orderType') orderTypeChangeOnNoItemAvailable(store, selectOrderType(state));
  } else if (cause === 'time' || cause === 'menu') {
    // The cart stays the same for these causes: the lines are dealt with first, then the cart is
    // fetched to show the result.
    dispatch(updateBasketOnScheduleAction());
    dispatch(refreshBasket());
  } else moveToNewBasket(store);
  // Reached on all three paths, so the question's status never outlives a yes that had a cause.
  dispatch(basketUnavailableStatusAction(null));
  dispatch(setMissingItemStatusAction(null));
  dispatch(slotValidationAction(takeaway?.id));
  dispatch(setOrderTypeLoader(false));
}

function goBackToDelivery({ dispatch, getState }: AppStore) {
  const state = getState();
  // The delivery address of the basket comes first; the one selected in the app is used only if
  // the basket has none.
  const address = selectDeliveryAddress(state) ?? selectedAddressState(state);
  const place = placeOf(address);
  // The order type is held in three places, the selection, the menus without a basket and the
  // persisted value. This function sets them all, or they would disagree after the return.
  dispatch(
    updateSelectedOrderType({
      selectedOrderType: DELIVERY,
      selectedPostcode: place?.postcode,
      selectedAddressId: place?.id,
    }),
  );
  if (place) dispatch(selectDeliveryAddressAction(address));
  dispatch(updateNonBasketOrderType(DELIVERY, place?.postcode, place?.id, true));
  dispatch(updatePersistOrderType(DELIVERY));
}

function negativeButtonActionOnOrderTypeChange(store: AppStore, cause: Cause) {
  const { dispatch } = store;
  dispatch(updateOrderTypeLoader(false));
  // A payment that found lines missing has changed neither order type nor cart.
  if (cause === 'orderType') {
    if (getCurrentPageFromNavigation() === 'basket_location_request_modal') handleGoBack();
    // The store already holds the type being refused, so the way back is the opposite one: after a
    // switch from delivery to collection it finds COLLECTION and restores delivery.
    if (selectOrderType(store.getState()) === COLLECTION) goBackToDelivery(store);
    else {
      dispatch(updateSelectedOrderType({ selectedOrderType: COLLECTION }));
      dispatch(updateNonBasketOrderType(COLLECTION, null, null, true));
      dispatch(updatePersistOrderType(COLLECTION));
    }
    dispatch(resetCartID());
    dispatch(resetPreviousOrderIdAction());
  }
  dispatch(setOrderTypeLoader(false));
  dispatch(resetNewBasketResponse());
  // A refused payment ends here, with the loaders off and the new basket's answer dropped; the
  // cart needs no refresh.
  if (cause !== 'orderType') return;
  // The press on the order type has taken the coupon off this cart, unseen since.
  dispatch(refreshBasket());
  // They may have been ticked since, and went to the other cart.
  if (store.getState().basketState.isRedeemApplied) dispatch(applyRedeemAction(true));
}

function negativeButtonActionOnSlotChange({ dispatch, getState }: AppStore) {
  const state = getState();
  const takeaway = selectStoreConfigResponse(state);
  // Puts back the slot from before the change, or null if there was none. The menu is fetched
  // after that, as it has to fit the restored time.
  dispatch(setUserSelelctedPreorderSlot(selectOldPreorderSlot(state) ?? null, takeaway?.id));
  dispatch(getMenuFromAPIAction(takeaway));
}

/** Undoes the choice that left lines out; lines that the menu has lost go, and the menu opens. */
export function handleNegativeButtonClicked(store: AppStore) {
  const { dispatch } = store;
  const state = store.getState();
  const cause = selectCause(state);
  if (!cause) return;
  if (cause === 'menu') dispatch(clearUnavailableAndBackToMenuAction());
  else if (cause === 'time') {
    negativeButtonActionOnSlotChange(store);
    dispatch(refreshBasket());
  } else negativeButtonActionOnOrderTypeChange(store, cause);
  // Runs after the present call has ended, so the dispatches above still find the question's
  // status in place. The takeaway's id comes from the state read at the start, whatever they have
  // changed.
  setTimeout(() => {
    dispatch(basketUnavailableStatusAction(null));
    dispatch(setMissingItemStatusAction(null));
    dispatch(slotValidationAction(selectStoreConfigResponse(state)?.id));
  });
}
