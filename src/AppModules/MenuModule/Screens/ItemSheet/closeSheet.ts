import {
  getPreviousRouteName,
  handleGoBack,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { SHEET, SheetParams } from './sheetItem';

type Navigation = ScreenNavigation<typeof SHEET>;

/** Whether an address has opened the sheet, in a takeaway's own app, over a page that is only its ground. */
function isLinkedItem(navigation: Navigation, { itemId }: SheetParams): boolean {
  const id = Number(itemId ?? 0);
  return (
    isCustomerApp() &&
    Number.isInteger(id) &&
    id !== 0 &&
    getPreviousRouteName(navigation) === 'menu_screen_for_item'
  );
}

/** Goes back, or from an item's own address to its category. */
export function closeSheet(navigation: Navigation, params: SheetParams, isWide: boolean) {
  const { categoryName, subCategoryName } = params;
  const isLinked = isLinkedItem(navigation, params);
  handleGoBack();
  if (!isLinked || !isNonEmptyString(categoryName)) return;
  if (isWide || !isNonEmptyString(subCategoryName) || subCategoryName === categoryName)
    handleReplace('item', { categoryName });
  else handleReplace('subcat_items', { categoryName, subCategoryName });
}
