/*
 * Decides whether a removal needs the extra group question, and carries it out in two dispatches:
 * one marks the line as deleting, the next removes it.
 */
import type { AppStore } from '#/App/createAppStore';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { ADD_BUTTON_CONSTANT } from '../../BasketConstants';
import { addOnItemButtonTappedAction, updateItemInstantly } from '../../BasketLineActions';
import type { BasketLine } from '../../BasketModels';
import { selectBasketViewItems } from '../../BasketSelectors';
import { withPromotion } from './editLine';

/** Whether the removal would leave the user's own group with an empty basket. */
export function emptiesGroup({ getState }: AppStore): boolean {
  const state = getState();
  return (
    Boolean(selectGroupOrdering(state)) &&
    !selectGroupParticipant(state) &&
    selectBasketViewItems(state)?.length === 1
  );
}

/** The line leaves the screen first; its removal follows. */
export function deleteLine(store: AppStore, line: BasketLine, isFromReorder: boolean) {
  const { id, item_id, menu_price, addons, free } = line;
  store.dispatch(updateItemInstantly({ id, isDeleting: true }));
  // The price is written after the spread, so menu_price replaces any price the line had.
  const item = { ...withPromotion(store, line), price: menu_price };
  const removal = {
    ...addOnItemButtonTappedAction(item_id, 0, ADD_BUTTON_CONSTANT.ADD, item, true, addons),
    fromBasketRecommendation: boolValue(free),
    isFromReorder,
  };
  // The timer lets the first dispatch take effect before the removal. The action is already built
  // by then, so later store changes don't alter it.
  setTimeout(() => store.dispatch(removal), 1);
}
