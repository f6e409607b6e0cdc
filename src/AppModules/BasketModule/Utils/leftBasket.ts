import type { RootState } from '#/App/rootReducer';
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { FAILED_PRESS_MS, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectBasketStoreConfig } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { selectCartItems } from '../BasketSelectors';

interface Aside extends Pick<RootState, 'basketState'> {
  readonly appState: Pick<RootState['appState'], 'prevStoreConfigResponse'>;
}

/** On a slow line a user has dishes before he has a cart. */
export const selectHasOrder = (state: RootState): boolean =>
  Boolean(selectBasketID(state)) || isArrayNonEmpty(selectCartItems(state));

/** A group counts without dishes of his own: others have joined it, or were invited. */
const selectHasDishes = (state: RootState): boolean =>
  selectGroupOrdering(state) || isArrayNonEmpty(selectCartItems(state));

/** A phone forgets with its launch that it has joined, but not that the basket is shared. */
const selectHasJoined = (state: RootState): boolean =>
  selectGroupParticipant(state) || state.basketState.groupOrderParticipantBasket;

/** What a sign-out will take from the user, for the question that comes first. */
export function selectLossBySignOut(state: RootState): string {
  if (selectHasJoined(state)) return texts.GO_LEAVE_GROUP_CONTENT;
  return selectHasDishes(state) ? texts.LOGOUT_EMPTIES_BASKET : '';
}

/** What the basket of a group, which takes the place of his, will take from him. */
export function selectLossByGroup(state: RootState): string {
  if (selectHasJoined(state)) return texts.GO_LEAVE_GROUP_CONTENT;
  if (selectGroupOrdering(state)) return texts.GO_CANCEL_POPUP_CONTENT;
  return isArrayNonEmpty(selectCartItems(state)) ? texts.GO_EMPTIES_BASKET : '';
}

/** What a user is told whose basket gives way to another order; nothing if it has no dishes. */
export function selectNewsOfLeftBasket(state: RootState): string {
  if (selectHasJoined(state)) return texts.GO_LEFT_GROUP;
  if (!selectHasDishes(state)) return '';
  const name = selectBasketStoreConfig(state)?.name;
  const news = selectGroupOrdering(state) ? texts.GO_GROUP_CLOSED : texts.BASKET_REPLACED;
  return name ? String(texts.formatString(news, name)) : '';
}

/** Call it before the basket is reset. One that lies aside is told of by what is held of it. */
export function tellOfLeftBasket(state: RootState, aside?: Aside) {
  const appState = { ...state.appState, ...aside?.appState };
  const news = selectNewsOfLeftBasket({ ...state, ...aside, appState });
  showInfoMessage(news, null, true, undefined, FAILED_PRESS_MS);
}
