/*
 * Folds cart actions into the basket state: which cart the service holds, its lines, the user's
 * notes and the dialog that repeats add-ons. A case either spreads the old state into a new object
 * or returns the same object where nothing applies. Cases that put in new `cartItems` go through
 * `withCart`, so the preparation time is recomputed with them. Cases that swap the cart's identity
 * read the old id from the state they are given before it is overwritten. `holding` is exported
 * because the move between order types changes the held cart id too.
 */
import type { AppAction } from '#/App/allActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentDateTime } from '#/K3VBaseModule/Utils/Dates';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { BasketRecord, CartEntry, CreatedBasket } from '../BasketModels';
import { type BasketState, INITIAL_REPEAT_ADD_ON, initialBasketState } from '../BasketState';
import { checkIsOrderWaitingTimeUpdated, handleCartItemsSavedAmount } from '../Utils/basketAmounts';
import {
  getCartItemsFromBasketResponse,
  getMaxPrepTime,
  handleAddOnItem,
  handleItemsInTheCart,
  handleNetworkErrorItems,
  handleSwipeToDeleteItem,
} from '../Utils/cartEntries';
import { holdsNotes, NO_NOTES } from '../Utils/instructions';
import { calculateLocalItemQuantityAndPrice } from '../Utils/localTotals';
import { handleItemsFromReorder } from '../Utils/reorderedCart';

/**
 * Lines and preparation time leave here as a pair, so a case can't store one without the other. A
 * time set through UPDATE_BASKET_MAX_PREP_TIME therefore lasts until the next change of lines.
 */
const withCart = (cartItems: readonly CartEntry[]) => ({
  cartItems,
  maxPrepTime: getMaxPrepTime(cartItems),
});

/**
 * `repeatAddOn` is nested, so it needs a spread of its own: with the outer spread alone, changing
 * `visibility` would drop `items` and the rest of the group.
 */
const repeating = (state: BasketState, changes: Partial<BasketState['repeatAddOn']>) => ({
  ...state,
  repeatAddOn: { ...state.repeatAddOn, ...changes },
});

/**
 * The previous id is taken from the old response before the new one replaces it. With 'A' held and
 * a cart 'B' coming in, the previous id is 'A' and the held one 'B'. A null cart keeps the old
 * response, so both are then 'A'.
 */
const replacingCart = (state: BasketState, cart: CreatedBasket | null): BasketState => ({
  ...state,
  previousBasketId: state.createBasketResponse?.resource_id ?? null,
  createBasketResponse: cart ?? state.createBasketResponse,
  basketCreatedAt: getCurrentDateTime(),
});

/**
 * The cart of an order that is placed again takes over nothing that was meant for the one before. The
 * points are the customer's.
 */
const reOrderedCart = (state: BasketState, cart: CreatedBasket): BasketState => ({
  ...replacingCart(initialBasketState, cart),
  previousBasketId: state.createBasketResponse?.resource_id ?? null,
  orderType: state.orderType,
  basketStoreProvider: state.basketStoreProvider,
  isCartFetching: state.isCartFetching,
  lookupLoyaltyPointsResponse: state.lookupLoyaltyPointsResponse,
  loyaltyPointDetails: state.loyaltyPointDetails,
  loyaltyPointsAdditionalData: state.loyaltyPointsAdditionalData,
});

/** Another cart may begin without the notes, until an update tells it. */
export const holding = (state: BasketState, resource_id: LooseNumber | Missing): BasketState => ({
  ...state,
  createBasketResponse: { ...state.createBasketResponse, resource_id },
  areInstructionsNew: state.areInstructionsNew || state.orderInstructions !== '',
});

/** Notes that were written elsewhere hold here too, unless this device has others to tell. */
function notesAfter(state: BasketState, basket: BasketRecord | null | undefined) {
  const { orderInstructions, areInstructionsNew } = state;
  // The basket has what is noted here, so nothing is left to tell and the flag drops.
  if (basket && holdsNotes(basket, orderInstructions))
    return { orderInstructions, areInstructionsNew: false };
  // Notes that were not yet told win over the basket's comments. This has to come before the
  // comments are read, or a refresh would wipe what the user has just typed.
  if (areInstructionsNew) return { orderInstructions, areInstructionsNew };
  // Only a missing comment falls back to the present notes. An empty one is not nullish, so it
  // replaces them: ' no onions ' becomes 'no onions', and '  ' becomes ''.
  const news = basket?.comments?.trim() ?? orderInstructions;
  // The marker for "no notes" is turned into empty text, so it isn't taken for something the user
  // wrote. The comparison works on the trimmed comment.
  return { orderInstructions: news === NO_NOTES ? '' : news, areInstructionsNew };
}

/** The cart, its lines and their mirror in the app. */
export function cartReducer(state: BasketState, action: AppAction): BasketState {
  switch (action.type) {
    case TYPE.CREATE_BASKET_SUCCESS:
      // A new cart begins without the chosen payment mode, card and CVV state of the last one. The
      // lines in `cartItems` are left as they are, since they may have been put in before the cart
      // was made.
      return {
        ...state,
        createBasketResponse: action.payload,
        storeID: action.storeResponse?.id,
        orderType: action.orderType,
        basketPreorderSlot: action.userSelectedPreorderSlot,
        basketCreatedAt: getCurrentDateTime(),
        user_payment_mode: null,
        user_selected_card_id: null,
        inValidCvvErrorMsg: null,
        showVerifyCVV: false,
        icPaymentFromBasketSelected: false,
      };
    case ORDER_MANAGEMENT_TYPE.RE_ORDER_SUCCESS:
      // Without a payload the same state object comes back. Otherwise the new state grows from the
      // initial one, whose own cart id is of no use, so the previous id is read again from the
      // real state.
      return action.payload ? reOrderedCart(state, action.payload) : state;
    // Nothing of the present state survives here. Stored fields lie over the initial state, so a
    // field that was not stored gets its default instead of being undefined.
    case ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET:
      // An earlier version may have stored it.
      return { ...initialBasketState, ...action.payload.basketState };
    case ORDER_MANAGEMENT_TYPE.UPDATE_CREATE_BASKET_RESPONSE:
      return replacingCart(state, action.response);
    case TYPE.UPDATE_BASKET_ID:
      return holding(state, action.basketID);
    case TYPE.UPDATE_STORE_ID_INTO_BASKET:
      return { ...state, storeID: action.payload };
    case TYPE.PERSIST_ORDER_TYPE:
      return { ...state, orderType: action.orderType };
    case TYPE.SET_BASKET_SOURCE:
      return { ...state, basketSource: action.payload };

    case TYPE.VIEW_BASKET_SUCCESS:
      // The notes and the waiting time are both worked out from the old `state`. The comparison
      // needs the response from before this one, which is still there because the new object is
      // built without touching the old.
      return {
        ...state,
        viewBasketResponse: action.payload,
        ...notesAfter(state, action.payload),
        isBasketLoading: false,
        totalSavingsAmount: handleCartItemsSavedAmount(action.payload),
        isOrderWaitingTimeUpdated: checkIsOrderWaitingTimeUpdated(
          state.viewBasketResponse,
          action.payload,
        ),
      };
    case TYPE.UPDATE_ITEM_INSTANTLY_FROM_BASKET:
      // Swaps the lines inside the last response and nothing else, so the savings and other
      // figures remain those of the last full answer until VIEW_BASKET_SUCCESS. A null payload
      // empties the list.
      return {
        ...state,
        viewBasketResponse: { ...state.viewBasketResponse, item: action.payload ?? [] },
      };
    case TYPE.SET_IS_ORDER_WAITING_TIME_UPDATED:
      return { ...state, isOrderWaitingTimeUpdated: action.payload };

    case TYPE.ADD_REMOVE_ITEM_TO_BASKET:
    case TYPE.ADD_ON_ITEM_BUTTON_TAPPED_ACTION_ADD_TO_BASKET:
      return {
        ...state,
        ...withCart(handleItemsInTheCart(state.cartItems, action)),
      };
    case TYPE.DELETE_ITEM_BASKET_SUCCESS:
      // The line and its entry in `resourceIDs` go together. The ids are compared strictly, so 5
      // and '5' would count as different.
      return {
        ...state,
        ...withCart(handleSwipeToDeleteItem(state.cartItems, action.payload)),
        resourceIDs: state.resourceIDs.filter(({ resourceID }) => resourceID !== action.payload.id),
      };
    case TYPE.DELETE_BULK_ITEM_BASKET_SUCCESS:
      return {
        ...state,
        ...withCart(action.payload.cartItems),
        resourceIDs: action.payload.resIds,
      };
    case TYPE.UPDATE_GO_RESOURCE_IDS:
      return { ...state, resourceIDs: action.payload };
    case TYPE.UPDATE_BASKET_ITEM_WITH_NEW_RESPONSE:
    case TYPE.UPDATE_CART_FROM_RE_ORDER: {
      const rebuilt = handleItemsFromReorder(action.payload, action.addOns);
      if (!rebuilt) return state;
      // `repeating` spreads the whole state and so has to come first: placed after `withCart`, it
      // would bring the old lines back.
      return {
        ...repeating(state, { items: rebuilt.addOnItems }),
        ...withCart(rebuilt.cart),
        resourceIDs: rebuilt.resourceIDs,
        sequence: rebuilt.sequence,
        isCartFetching: false,
      };
    }
    case TYPE.UPDATE_CART_ITEMS:
      // Here the lines arrive in the service's form and are converted first, whereas the next case
      // takes lines that are already in the cart's form.
      return { ...state, ...withCart(getCartItemsFromBasketResponse(action.basketItems)) };
    case TYPE.UPDATE_CART_ITEMS_ON_FOCUS:
      return { ...state, ...withCart(action.basketItems) };
    case TYPE.CLEAR_CART_ITEMS:
      return { ...state, ...withCart([]), localCartItemQuantityAndPrice: null };
    case TYPE.LOCAL_CART_ITEM_QUANTITY_AND_PRICE:
      // With details, the mirror is calculated from the state and the action. Without them the
      // given item is stored as it is, and no item at all clears the mirror.
      return {
        ...state,
        localCartItemQuantityAndPrice: action.itemDetails
          ? calculateLocalItemQuantityAndPrice(state, action)
          : (action.item ?? null),
      };
    case TYPE.UPDATE_SEQUENCE:
      return { ...state, sequence: action.payload };
    case TYPE.UPDATE_BASKET_MAX_PREP_TIME:
      return { ...state, maxPrepTime: action.maxPrepTime ?? 0 };
    case TYPE.HANDLE_NETWORK_ERROR:
      return {
        ...state,
        networkErrorItems: handleNetworkErrorItems(state.networkErrorItems, action.payload),
      };
    case TYPE.DELETE_NETWORK_ITEMS:
      return {
        ...state,
        networkErrorItems: state.networkErrorItems.filter(
          ({ resourceID }) => resourceID !== action.lineId,
        ),
      };
    case TYPE.FROM_RE_ORDER_ACTION:
      return { ...state, fromReOrderScreen: action.payload };

    case TYPE.REPEAT_ADD_ON_DIALOG_VISIBILITY:
      return repeating(state, { visibility: action.isVisible });
    case TYPE.EDIT_FROM_BASKET_ACTION:
      return repeating(state, { editFromBasketPopup: action.isVisible });
    case TYPE.UPDATE_LAST_ADD_ON_ITEM:
      // Missing reorder values fall back to an empty list and null, so those of the dish before
      // don't stick. `items` and `visibility` keep their values.
      return repeating(state, {
        selectedID: action.id,
        quantity: action.quantity,
        addOnCatID: action.addOnCatID,
        reOrderAddons: action.reOrderAddOns ?? [],
        reOrderMenuItem: action.reOrderMenuItem ?? null,
      });
    case TYPE.ADD_LAST_ADD_ON_TO_ARRAY:
      return repeating(state, {
        items: handleAddOnItem(state.repeatAddOn.items, action.payload),
      });
    case TYPE.RESET_REORDER_ADD_ON_ACTION:
      // Unlike `repeating`, this replaces the whole group, remembered `items` included.
      return { ...state, repeatAddOn: INITIAL_REPEAT_ADD_ON };
    case TYPE.PRESELECTED_ADDON_ID:
      return { ...state, preSelectedAddonId: action.payload };
    case TYPE.UPDATE_SELECTED_DEAL_ITEM:
      return { ...state, selectedDealItemInBasket: action.payload };
    case TYPE.UPDATE_FREE_ITEM_CLICKED:
      return { ...state, freeItemClicked: action.freeItemClicked ?? false };
    default:
      return state;
  }
}
