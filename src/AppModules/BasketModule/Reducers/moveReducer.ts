/*
 * Translates basket actions into events for `next`, stores the `move` that comes back, and keeps
 * the held cart id and the loader in step with it. An event that doesn't fit the current move
 * changes nothing, and several cases use that to ignore late answers altogether. The last two
 * cases stand apart from the move and deal with lines that are missing at another time.
 */
import type { AppAction } from '#/App/allActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { BasketState } from '../BasketState';
import { holding } from './cartReducer';
import { type MoveEvent, next } from './orderTypeMove';

function moved(state: BasketState, event: MoveEvent): BasketState {
  const move = next(state.move, event);
  // `next` gives back the same object when an event doesn't matter. Keeping the state's identity
  // too lets callers test `=== state` to learn that nothing happened.
  return move === state.move ? state : { ...state, move };
}

const heldCart = ({ createBasketResponse }: BasketState) => createBasketResponse?.resource_id;

/**
 * Another order type, a payment or another time may leave lines out. Comes after the cart's own
 * reducer, and sees which cart is held.
 */
export function moveReducer(state: BasketState, action: AppAction): BasketState {
  switch (action.type) {
    case TYPE.CHANGE_API_ACTION: {
      const { prevCartID, orderType: to, value } = action;
      // The cart named by the action goes first; the held one is used only if none was named.
      const cartID = prevCartID ?? heldCart(state);
      const pressed = moved(state, { type: 'pressed', cartID, remembered: state.orderType, to });
      return { ...pressed, orderTypeLoader: value };
    }
    case TYPE.CREATE_BASKET_SUCCESS:
      return moved(state, { type: 'held', cartID: heldCart(state), orderType: action.orderType });
    case TYPE.UPDATE_BASKET_ID:
    case ORDER_MANAGEMENT_TYPE.UPDATE_CREATE_BASKET_RESPONSE:
      return moved(state, { type: 'held', cartID: heldCart(state) });
    case TYPE.CHANGE_API_ACTION_SUCCESS: {
      const { payload: answer, cartID } = action;
      const answered = moved(state, { type: 'answered', cartID, answer });
      // An answer for a dropped cart must not put its id into the basket.
      if (answered === state) return state;
      // The new cart is held at once, even while the user is still being asked. With 'A' held and
      // an answer for 'B', the basket has 'B' from here on, and its price has to be asked for
      // again.
      return { ...holding(answered, answer.resource_id), updateBasketCallSuccess: false };
    }
    case TYPE.ADD_MISSING_ITEMS_ON_PAY: {
      const { payload: answer, cartID } = action;
      const held = { id: heldCart(state), orderType: state.orderType ?? ORDER_TYPE.DELIVERY };
      return moved(state, { type: 'soldOut', cartID, held, answer });
    }
    case TYPE.NEW_CART_FAILED: {
      const failed = moved(state, { type: 'failed', cartID: action.cartID });
      return failed === state ? state : { ...failed, orderTypeLoader: false };
    }
    case TYPE.RESET_CART_ID: {
      const { move } = state;
      if (move.at !== 'question') return state;
      // The arguments are worked out from the old `move`, because a refused move is at rest and no
      // longer knows `from`. The basket goes back from 'B' to 'A'.
      return holding(moved(state, { type: 'refused' }), move.from.id);
    }
    case TYPE.RESET_PREVIOUS_CART_ID:
      return moved(state, { type: 'filled' });
    case TYPE.RESET_BASKET_NEW_RESPONSE:
      return { ...moved(state, { type: 'filled' }), orderTypeLoader: false };

    case TYPE.CART_MISSING_ITEM_ON_SCHEDULE: {
      const missingItemsOnSchedule = isArrayNonEmpty(action.payload) ? action.payload : null;
      // An empty list makes this null, so the status never outlasts the lines it speaks of.
      const timeStatus = missingItemsOnSchedule && state.timeStatus;
      return { ...state, timeStatus, missingItemsOnSchedule };
    }
    case TYPE.SET_MISSING_ITEM_STATUS: {
      const { status, oldPreorderSlot } = action.payload;
      // A status that is falsy also clears the old slot and the missing lines; otherwise the lines
      // found before stay.
      return {
        ...state,
        timeStatus: status,
        oldPreorderSlot: status ? oldPreorderSlot : null,
        missingItemsOnSchedule: status ? state.missingItemsOnSchedule : null,
      };
    }
    default:
      return state;
  }
}
