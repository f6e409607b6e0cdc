/*
 * Derives two lookups and stores them: the closing categories from the menu that is shown, and the
 * cart's counts from the lines of a viewed basket. Both are built anew each time and replace what
 * was stored.
 */
import type { ActionOf } from '#/App/allActions';
import type { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { updateCartLookupMapAction, updateUpsellableCategoriesAction } from '../UpsellingActions';

/** The menu's last two categories, but never its first. */
export function* fetchUpsellableCategoriesForMenu() {
  const menu = safeArray(yield* select(({ menuState }) => menuState.uiFilteredMenu));
  // Five categories give the fourth and fifth, two give the second, and one or none gives an empty
  // list.
  yield* put(updateUpsellableCategoriesAction(menu.slice(Math.max(menu.length - 2, 1))));
}

export function* updateCartLoopup({ payload }: ActionOf<typeof BASKET_TYPE.VIEW_BASKET_SUCCESS>) {
  const cartItemMap: Record<string, number> = {};
  const cartSubCategoryMap: Record<string, boolean> = {};
  // An item may stand on several lines, so its quantities are summed: lines of 1 and 2 give 3.
  // Lines without a valid id are passed over.
  for (const { item_id, subcat, quantity } of safeArray(payload?.item)) {
    if (isValidElement(subcat)) cartSubCategoryMap[subcat] = true;
    if (isValidElement(item_id))
      cartItemMap[item_id] = (cartItemMap[item_id] ?? 0) + safeIntValue(quantity);
  }
  yield* put(updateCartLookupMapAction({ cartItemMap, cartSubCategoryMap }));
}
