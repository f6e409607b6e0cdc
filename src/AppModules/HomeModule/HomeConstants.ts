export const HOME_CONSTANTS = { ENTER_POSTCODE: 'Enter your Postcode' } as const;

/** What an order type's status and show flag read, lower-cased and as text, when it is served. */
export const TAKEAWAY_OPEN_STATUS = { OPEN: 'open', AVAILABLE: '1' } as const;

/** States of a radio button, and the marks of a takeaway that serves one order type only. */
export const CHECKBOX_STATUS = {
  CHECKED: 'checked',
  UNCHECKED: 'unchecked',
  DELIVERY: 'delivery',
  COLLECTION: 'collection',
} as const;

/** By which a takeaway's weekly hours are kept. */
export const WEEKDAYS_NAME_SHORT_ARRAY = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;

export const SCREEN_NAME = { HOME_SCREEN: 'home_screen' } as const;

export const VIEW_ID = {
  NO_TAKEAWAY_IMAGE: 'no_takeaway_image',
  NO_TAKEAWAY_TEXT: 'no_takeaway_text',
  RECOMMENDATION_CONTAINER: 'recommendation_container',
  RECOMMENDATION_CARD_ITEM: 'recommendation_card_item',
  ITEM_ADDON_VIEW: 'item_addon_view',
  RECOMMENTATION_ITEM_TEXT: 'recommentation_item_text',
  PREVIOUS_ORDER_ITEM_PRICE: 'previous_order_item_price',
} as const;
