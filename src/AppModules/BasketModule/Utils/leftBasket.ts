import type { RootState } from '#/App/rootReducer';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectBasketStoreConfig } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { selectCartItems } from '../BasketSelectors';

/** On a slow line a user has dishes before he has a cart. */
export const selectHasOrder = (state: RootState): boolean =>
  Boolean(selectBasketID(state)) || isArrayNonEmpty(selectCartItems(state));

/** What a user is told whose basket gives way to another order; nothing if it has no dishes. */
export function selectNewsOfLeftBasket(state: RootState): string {
  if (!isArrayNonEmpty(selectCartItems(state))) return '';
  if (selectGroupParticipant(state)) return texts.GO_LEAVE_GROUP_CONTENT;
  const name = selectBasketStoreConfig(state)?.name;
  return name ? String(texts.formatString(texts.BASKET_REPLACED, name)) : '';
}

/** Call it before the basket is reset. */
export const tellOfLeftBasket = (state: RootState) =>
  showInfoMessage(selectNewsOfLeftBasket(state), null, true, undefined, FAILED_PRESS_MS);
