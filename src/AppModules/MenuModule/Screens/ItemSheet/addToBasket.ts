import type { AppStore } from '#/App/createAppStore';
import type { RootState } from '#/App/rootReducer';
import {
  deleteCartAction,
  resetBasket,
  setBasketSourceAction,
} from '#/AppModules/BasketModule/BasketActions';
import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import {
  selectGroupParticipantName,
  selectIsOwnLine,
} from '#/AppModules/BasketModule/BasketGroupSelectors';
import {
  addOnItemButtonTappedAction,
  updateItemInstantly,
} from '#/AppModules/BasketModule/BasketLineActions';
import { getBasketSource, selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { followOtherTab } from '#/AppModules/BasketModule/Utils/followOtherTab';
import { sanitizeInstructionInput } from '#/AppModules/BasketModule/Utils/instructions';
import { selectNewsOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { selectUserProfile } from '#/AppModules/ProfileModule/ProfileSelectors';
import { fetchUpsellableCategoriesForItem } from '#/AppModules/UpsellingModule/UpsellingActions';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectGroupOrdering,
  selectStoreIdOfBasket,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { isArrayNonEmpty, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnOption } from '../../AddOnModels';
import { getMenuSource } from '../../MenuSelectors';
import { filterAddonToRequireFields } from '../../Utils/AddOns/basketAddOns';
import type { SheetItem, SheetParams } from './sheetItem';

const { ADD } = ADD_BUTTON_CONSTANT;

/** The suggestions are decided by the basket as it is before the add. */
const ADD_DELAY_MS = 10;

/** What the sheet puts into the basket, or makes of the line that it edits. */
export interface SheetOrder {
  readonly item: SheetItem;
  readonly params: SheetParams;
  /** On whose menu the sheet lies: the user may turn to another one before the dish is in. */
  readonly takeaway: StoreConfiguration | null;
  readonly quantity: number;
  /** How many the basket holds of it, or the line. */
  readonly inCart: number;
  readonly chosen: readonly AddOnOption[];
  readonly note: string;
}

export const selectHasOtherBasket = (state: RootState, storeId = selectStoreId(state)): boolean =>
  isNotSameStore(selectStoreIdOfBasket(state), storeId);

/** Gives what the user is told of it. */
function leaveOtherBasket({ getState, dispatch }: AppStore): string {
  const state = getState();
  const isFilled = isArrayNonEmpty(selectCartItems(state));
  const basketStoreID = selectStoreIdOfBasket(state);
  dispatch(isFilled ? deleteCartAction({ basketStoreID }) : resetBasket(true));
  return selectNewsOfLeftBasket(state);
}

/**
 * Makes the basket one that the dish can go into: it belongs to one takeaway, and to all tabs of a
 * site. Gives what the user is told of the change.
 */
export async function makeRoom(store: AppStore): Promise<string> {
  const before = store.getState();
  const storeId = selectStoreId(before);
  const isTaken = await store.persistor?.takeOtherTabsBasket();
  if (selectHasOtherBasket(store.getState(), storeId)) return leaveOtherBasket(store);
  return isTaken ? followOtherTab(store, before) : '';
}

/** In a group the kitchen reads for whom an item is, in the letters of any note. */
function noteWithName(state: RootState, { item, params }: SheetOrder, note: string): string {
  const profile = selectUserProfile(state);
  const isOwn = !params.isFromBasketScreen || selectIsOwnLine(state, item.customer_id);
  const name = sanitizeInstructionInput(profile?.first_name ?? selectGroupParticipantName(state));
  const owner = sanitizeInstructionInput(`${texts.GO_ITEM_COMMENT} ${name}`);
  if (!selectGroupOrdering(state) || !isOwn || !name || note.includes(`${owner}.`)) return note;
  return `${owner}. ${note}`;
}

/** Adds the item, or changes its line. With `newNote` only the line's note changes. */
export function addToBasket(
  { getState, dispatch }: AppStore,
  order: SheetOrder,
  newNote?: string,
): void {
  const state = getState();
  const { item, params, quantity, inCart, chosen } = order;
  const { isFromBasketScreen: isEditing = false, upsold = false } = params;
  const isNoteOnly = newNote !== undefined;
  const count = isNoteOnly ? inCart : quantity;

  makeHapticFeedback(
    selectCountryBaseFeatureGateResponse(state),
    HapticFrom.ADD_TO_BASKET_WITHOUT_ITEM_SELECTED,
  );
  const isMenuLeft = isNotSameStore(order.takeaway?.id, selectStoreId(state));
  if (!upsold && !isEditing && !params.fromSearchMenu && !isMenuLeft)
    dispatch(fetchUpsellableCategoriesForItem(item));
  dispatch(
    updateItemInstantly({
      id: item.id,
      quantity: count,
      ...(count === 0 && { isDeleting: true }),
    }),
  );
  // An empty list too: without one, the add would change the line that is there already.
  const addOns = isEditing ? item.addons : filterAddonToRequireFields(chosen);
  const id = isEditing ? item.item_id : item.id;
  const change = {
    ...addOnItemButtonTappedAction(id, count, ADD, item, isEditing, addOns, null),
    fromFreeItems: params.isFromFreeItem ?? false,
    fromBasketRecommendation: params.fromBasketRecommendation ?? false,
    comments: noteWithName(state, order, newNote ?? order.note),
    isFromItemCommentsSubmit: isNoteOnly,
    isFromUpsell: upsold,
    store: isEditing ? null : order.takeaway,
  };
  setTimeout(() => dispatch(change), ADD_DELAY_MS);

  if (!isNonEmptyString(getBasketSource(state)) && isNonEmptyString(getMenuSource(state)))
    dispatch(setBasketSourceAction(getMenuSource(state)));
}
