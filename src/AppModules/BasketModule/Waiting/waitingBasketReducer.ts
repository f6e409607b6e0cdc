import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { WAITING_BASKET_TYPE } from './WaitingBasketActions';
import type { WaitingBasket } from './waitingBasket';

export interface WaitingBasketState {
  readonly basket: WaitingBasket | null;
}

const initialState: WaitingBasketState = { basket: null };

export function waitingBasketReducer(state = initialState, action: AppAction): WaitingBasketState {
  switch (action.type) {
    // Whoever signs out himself leaves nothing behind.
    case AUTH_TYPE.SET_LOGOUT_ACTION:
      return { basket: action.basket ?? null };
    case WAITING_BASKET_TYPE.FORGET:
      return initialState;
    default:
      return state;
  }
}
