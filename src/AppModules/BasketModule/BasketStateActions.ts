/*
 * Gives the shapes of four actions, their types looked up in the constant tables of the basket and
 * the quick checkout. The imports are type-only, so nothing of it remains at run time.
 */
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { QC_ACTION_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { BASKET_TYPE } from './BasketActions';
import type { BasketLine } from './BasketModels';

type Type = typeof BASKET_TYPE;
type Checkout = typeof QC_ACTION_TYPE;

/** The basket's actions that nothing sends. */
export type BasketStateAction =
  | Act<
      Type['SHOW_MISSING_ITEM_BASKET'],
      {
        /**
         * Wrapped in `payload`, unlike `user_selected_card` below, so a reducer reads the two at
         * different depths.
         */
        payload: {
          readonly missing: boolean;
          readonly missingItemArray: readonly BasketLine[] | null;
        };
      }
    >
  | Act<Checkout['CHECK_PAYMENT_STATUS'], { payload: unknown }>
  | Act<Type['UPDATE_PAYBY_LINK_USER_SELECTED_CARD_ID'], { user_selected_card: SavedCard | null }>
  | Act<Type['CLEAR_CART_ITEMS']>;
