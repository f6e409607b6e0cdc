import type { AppStore } from '#/App/createAppStore';
import { selectDealItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { getKeyValueFromDeal } from '#/AppModules/MenuModule/Utils/itemLists';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { BasketLine } from '../../BasketModels';
import { selectMove } from '../../BasketSelectors';

/** With the promotion that its item belongs to, which goes with every change of the line. */
export const withPromotion = ({ getState }: AppStore, line: BasketLine) => ({
  ...line,
  promotion: getKeyValueFromDeal(selectDealItemsObject(getState()), line.item_id, 'promotion'),
});

/** Another order type is about to replace the lines: a change of one of them would be lost. */
export const areLinesLeaving = ({ getState }: AppStore) => selectMove(getState()).at !== 'rest';

/** Opens the item's sheet on what the line holds. */
export function editLine(store: AppStore, line: BasketLine) {
  if (areLinesLeaving(store)) return;
  handleNavigation('new_menu_item_detail_screen_modal', {
    itemDetail: withPromotion(store, line),
    isFromBasketScreen: true,
    titleRouteName: getCurrentPageFromNavigation() || undefined,
  });
}
