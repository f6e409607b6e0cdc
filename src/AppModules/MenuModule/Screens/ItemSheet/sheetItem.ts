import type { BasketLine } from '#/AppModules/BasketModule/BasketModels';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { DisplayItem, MenuItemRecord } from '../../MenuModels';

type LooseFields = 'allergen' | 'misc' | 'calories' | 'coupon_allowed';

/** What the sheet reads of a dish, or of the line of the basket that it edits. */
export type SheetItem = Partial<Omit<DisplayItem, LooseFields>> &
  Omit<BasketLine, Exclude<keyof DisplayItem, LooseFields>> &
  Partial<Pick<DisplayItem, 'calories'>> &
  Pick<MenuItemRecord, 'is_previous_order_item'>;

export const SHEET = 'new_menu_item_detail_screen_modal';
export type SheetParams = NonNullable<ScreenRoute<typeof SHEET>['params']>;
