import type { RootState } from '#/App/rootReducer';
import { BasketConstants } from '#/AppModules/BasketModule/BasketConstants';
import { getQty } from '#/AppModules/BasketModule/BasketSelectors';
import { isBOGOItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { DEFAULT_ITEM_MAXIMUM_QTY, DEFAULT_ITEM_MINUMUM_QTY } from '../../MenuConstants';
import { selectIsItemMinMaxQtyEnabled, selectMenuItemsObject } from '../../MenuSelectors';
import type { SheetItem, SheetParams } from './sheetItem';

/** What the basket holds of the item. */
export interface Held {
  /** Of the dish; of the line when one is edited. */
  readonly inCart: number;
  /** Beside the number that the sheet shows. */
  readonly elsewhere: number;
  /** That number takes the place of as many: the line's own. */
  readonly ownPlus: number;
  readonly ownMinus: number;
}

export function countHeld(state: RootState, item: SheetItem, isEditing: boolean): Held {
  const inCart = getQty(state, { isFromBasketScreen: isEditing, item });
  if (!isEditing) return { inCart, elsewhere: inCart, ownPlus: 0, ownMinus: 0 };
  const ofDish = getQty(state, { item: { id: item.item_id } });
  const own = safeIntValue(item.quantity);
  const hasOtherLines = ofDish > 0 && ofDish !== own;
  const isOffer = isBOGOItem(item.offer);
  return {
    inCart,
    elsewhere: isOffer || hasOtherLines ? ofDish : 0,
    ownPlus: isOffer || hasOtherLines ? own : 0,
    ownMinus: hasOtherLines ? own : 0,
  };
}

export interface Limits {
  readonly minimum: number;
  readonly maximum: number;
}

/** How many of the item one order may hold, where that is limited. */
export function selectLimits(
  state: RootState,
  item: SheetItem,
  { isFromFreeItem = false }: SheetParams,
): Limits | null {
  const isGroup = selectGroupOrdering(state) || selectGroupParticipant(state);
  if (!selectIsItemMinMaxQtyEnabled(state) || isGroup || isFromFreeItem) return null;
  // A line of the basket may come without them.
  const { minimum, maximum } = selectMenuItemsObject(state)?.[String(item.item_id)] ?? item;
  return {
    minimum: safeIntValue(minimum) || DEFAULT_ITEM_MINUMUM_QTY,
    maximum: safeIntValue(maximum) || DEFAULT_ITEM_MAXIMUM_QTY,
  };
}

/** The number with which the sheet opens: a pair of what is sold as one, if it still fits. */
export function firstQuantity(state: RootState, item: SheetItem, params: SheetParams): number {
  const isEditing = params.isFromBasketScreen ?? false;
  const { inCart } = countHeld(state, item, isEditing);
  if (isEditing && inCart > 0) return inCart;
  const addsPairs = state.appConfiguratorState.should_add_multiple_bogo_items_by_default !== false;
  const { maximum } = selectLimits(state, item, params) ?? {};
  const fitsPair = maximum === undefined || inCart + 2 <= maximum;
  return item.offer === BasketConstants.BOGOF && addsPairs && fitsPair ? 2 : 1;
}

export const isAtMaximum = (limits: Limits | null, { inCart }: Held): boolean =>
  limits !== null && inCart > 0 && inCart === limits.maximum;

/** Whether the limits allow one less and one more. */
export function allowedSteps(limits: Limits | null, held: Held, quantity: number) {
  if (!limits) return { less: true, more: true };
  const { elsewhere, ownPlus, ownMinus } = held;
  const wanted = quantity - ownPlus;
  const isFull = elsewhere > 0 && wanted + elsewhere >= limits.maximum;
  return {
    less: quantity + elsewhere - ownMinus !== limits.minimum,
    more: wanted !== limits.maximum && !isFull,
  };
}
