import type { AppAction } from '#/App/allActions';
import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { BASKET_TYPE } from './BasketActions';
import { type BasketState, initialBasketState } from './BasketState';
import { cartReducer } from './Reducers/cartReducer';
import { moveReducer } from './Reducers/moveReducer';
import { orderDetailsReducer } from './Reducers/orderDetailsReducer';
import { paymentReducer } from './Reducers/paymentReducer';
import { progressReducer } from './Reducers/progressReducer';

/** Each part hands back the same record for an action that isn't its own. */
const PARTS = [cartReducer, moveReducer, progressReducer, paymentReducer, orderDetailsReducer];

export function basketReducer(state = initialBasketState, action: AppAction): BasketState {
  switch (action.type) {
    case BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY:
    case BASKET_TYPE.RESET_BASKET:
    case TYPES_CONFIG.RESET_EXPIRED_BASKET:
    case AUTH_TYPE.SET_LOGOUT_ACTION: {
      // A takeaway's own app keeps the gateway that it has looked up for its one takeaway.
      const basketStoreProvider = isCustomerApp() ? state.basketStoreProvider : null;
      return { ...initialBasketState, basketStoreProvider };
    }
    default:
      return PARTS.reduce((current, part) => part(current, action), state);
  }
}
