import type { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import type { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { BASKET_TYPE } from './BasketActions';
import type { CartAction } from './Reducers/cartReducer';
import type { OrderDetailsAction } from './Reducers/orderDetailsReducer';
import type { PaymentAction } from './Reducers/paymentReducer';
import type { ProgressAction } from './Reducers/progressReducer';

type EndOfBasket = Act<
  | typeof BASKET_TYPE.ORDER_PLACED_SUCCESSFULLY
  | typeof BASKET_TYPE.RESET_BASKET
  | typeof TYPES_CONFIG.RESET_EXPIRED_BASKET
  | typeof AUTH_TYPE.SET_LOGOUT_ACTION
>;

/** What the basket slice takes. */
export type BasketStateAction =
  EndOfBasket | CartAction | ProgressAction | PaymentAction | OrderDetailsAction;
