/*
 * Holds the pre-order state: the slot data of one takeaway, the time the user chose, the full
 * intervals and whether the menu may ask for the postcode. Besides its own actions it reacts to
 * those of the basket, menu, login and order management modules. `storeId` says whose data is held
 * and `answeredStoreId` whose request has ended, so a failed load can move the second without the
 * first. `chosenTime` carries its own takeaway id and is changed independently of both.
 */
import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { MENU_TYPE } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { isEventOrderFlow } from '#/K3VBaseModule/Utils/isEventOrderFlow';
import { PREORDER_TYPE, type TimeOfStore } from './PreorderActions';
import type { ChosenTime, PreorderState } from './PreorderModels';

const initialState: PreorderState = {
  preorderData: null,
  nextAvailableDaysSlots: null,
  chosenTime: null,
  disabledPreOrderSlots: null,
  showAFP: true,
  storeId: null,
  answeredStoreId: null,
};

/** The controls follow only once they name a time of this takeaway, and lose one that is taken back. */
function following(held: ChosenTime | null, { slot, storeID = null }: TimeOfStore): ChosenTime {
  // Ids are compared with isSameId because they are loosely typed. A choice shown at another
  // takeaway doesn't count.
  const wasShown = held?.isShown === true && isSameId(held.storeId, storeID);
  // With a shown 12:00, a change to 18:30 stays shown, but a change to null hides it. Null stays
  // shown only if the shown choice was null already.
  return { storeId: storeID, slot, isShown: wasShown && (slot !== null || held.slot === null) };
}

/**
 * Retained keys are spread last so that they win over the initial values. With
 * KEYS_TO_RETAIN_ON_RESET, the disabled slots still go back to null and showAFP to true.
 */
function reset(state: PreorderState, keysToRetain: readonly (keyof PreorderState)[]) {
  const retained = Object.fromEntries(keysToRetain.map((key) => [key, state[key]]));
  return { ...initialState, ...retained };
}

export function preorderReducer(state = initialState, action: AppAction): PreorderState {
  switch (action.type) {
    case PREORDER_TYPE.SET_PREORDER_DATA: {
      // The defaults turn a left-out key into null, so data of the previous takeaway can't linger
      // beside the new id.
      const { preorderData = null, nextAvailableDaysSlots = null, storeId = null } = action.payload;
      return {
        ...state,
        preorderData,
        nextAvailableDaysSlots,
        storeId,
        answeredStoreId: storeId,
      };
    }
    case PREORDER_TYPE.SLOTS_FAILED:
      // Marks the question as settled so that whoever waits for an answer can go on. `storeId`
      // stays, since the data still held belongs to that takeaway.
      return { ...state, answeredStoreId: action.storeId };
    case PREORDER_TYPE.SET_USER_SELECTED_SLOT:
      return {
        ...state,
        chosenTime: following(state.chosenTime, action.payload),
      };
    case PREORDER_TYPE.UPDATE_SLOT_DATA:
      return {
        ...state,
        chosenTime: following(state.chosenTime, action.payload),
        nextAvailableDaysSlots: action.payload.nextAvailableDaysSlots,
      };
    case PREORDER_TYPE.SET_UI_PREORDER_SLOT: {
      const { slot, storeID = null, fromAFP } = action.payload;
      // A real time is shown wherever it came from; "as soon as possible" is not when it comes
      // with fromAFP.
      const isShown = slot !== null || !fromAFP;
      return { ...state, chosenTime: { storeId: storeID, slot, isShown } };
    }
    case PREORDER_TYPE.SET_SHOW_AFP:
      return { ...state, showAFP: action.payload };
    case PREORDER_TYPE.UPDATE_DISABLE_PREORDER_SLOTS:
      return { ...state, disabledPreOrderSlots: action.payload };
    case PREORDER_TYPE.RESET_SLOT:
      return { ...state, chosenTime: null };
    case PREORDER_TYPE.RESET_PREORDER:
      return reset(state, action.keysToRetain);

    case BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY:
    // The next user chooses his own time.
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      return { ...state, showAFP: true, chosenTime: null };
    case BASKET_TYPE.RESET_BASKET:
      // Only an explicit true turns the question off; a missing flag counts as not manual and
      // turns it on.
      return { ...state, showAFP: action.isManual !== true };
    case BASKET_TYPE.UPDATE_CART_FROM_RE_ORDER:
      return { ...state, showAFP: false };
    case MENU_TYPE.RESET_MENU_RESPONSE_ACTION:
      // An event's record stays, or the rest of the flow would have nothing to order from.
      return isEventOrderFlow(action.eventOrderFlow)
        ? state
        : { ...state, preorderData: null, nextAvailableDaysSlots: null, answeredStoreId: null };
    // The initial state lies beneath, so a key that the stored state lacks gets its initial value
    // instead of undefined.
    case ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET:
      // An earlier version may have stored it.
      return { ...initialState, ...action.payload.preorderState };
    default:
      return state;
  }
}
