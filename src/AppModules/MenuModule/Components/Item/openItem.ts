import type { AppStore } from '#/App/createAppStore';
import { getGroupOrderStatus, viewBasketAction } from '#/AppModules/BasketModule/BasketActions';
import {
  getCurrentPageFromNavigation,
  handleNavigation,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { resetNestedAddonData } from '../../MenuActions';

type ItemSheetParams = ParamsOf<'new_menu_item_detail_screen_modal'>;

/** Opens the item's sheet, as the press on a row or card does. A group order is brought up to date. */
export function openItem({ getState, dispatch }: AppStore, params: ItemSheetParams) {
  const state = getState();
  const { town, slug_name } = selectStoreConfigResponse(state) ?? {};
  if (selectGroupParticipant(state)) dispatch(getGroupOrderStatus());
  if (selectGroupOrdering(state)) dispatch(viewBasketAction());
  dispatch(resetNestedAddonData());
  handleNavigation('new_menu_item_detail_screen_modal', {
    ...params,
    titleRouteName: getCurrentPageFromNavigation() || undefined,
    slug_name,
    town,
  });
}
