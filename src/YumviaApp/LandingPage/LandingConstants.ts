/**
 * Names the landing screens and their elements; a screen can join an element with a country's
 * name, as in `country_selection_Ireland`.
 */
export const SCREEN_NAME = { LANDING: 'landing', COUNTRY_PICKER: 'country_picker' } as const;

export const VIEW_ID = {
  DESCRIPTION: 'description',
  SELECT_COUNTRY: 'select_country',
  COUNTRY_SELECTION: 'country_selection',
  ICON_TICK: 'icon_tick',
  WE_DONT_CHARGE_ANY_COMMISSION: 'we_dont_charge_any_commission',
  EXC_DISCOUNT: 'exc_discount',
  AND: 'and',
  OFFERS: 'offers',
  NOW_ORDER_YOUR_FAVORITE_FOOD: 'now_order_your_favorite_food',
} as const;
