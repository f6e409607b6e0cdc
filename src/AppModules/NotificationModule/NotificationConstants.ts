/**
 * Fixed values for the inbox: a message text, the status that tells marketing rows from service
 * rows, a radius, and the identifiers of the screen and its views. The const assertions make the
 * objects readonly and their values literal types.
 */
export const API_ERROR_MESSAGE = {
  SELECTED_TOKEN_INVALID: 'The selected token is invalid.',
} as const;

/** The status of a row that came from the marketing inbox. */
export const MARKETING_STATUS = 'BRAZE';

export const ROW_RADIUS = 12;

export const SCREEN_NAME = { NOTIFICATION_LIST: 'NotificationList' } as const;

export const VIEW_ID = {
  NOTIFICATIONS_LIST_ITEM: 'NotificationListItem',
  LIST_ITEM_TITLE: 'ListItemTitle',
  LIST_ITEM_DESCRIPTION: 'ListItemDescription',
  LIST_ITEM_DATE: 'ListItemDate',
  CLEAR_ALL_ITEM: 'ClearAllItem',
  CLEAR_ALL_ITEM_BUTTON: 'ClearAllItemButton',
  ORDER_NOW_TOUCHABLE: 'Order_now_touchable',
  order_now_text: 'OrderNowText',
  DELETE_BUTTON: 'DeleteButton',
  LIST_ITEM_CONTENT_VIEW: 'listItemContentView',
  REFRESH_CONTROL: 'REFRESH_CONTROL',
} as const;
