import { userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { lowerCaseTable } from '#/K3VBaseModule/Analytics/lowerCaseTable';

/** The ways to reach support; sign-in remembers by them what was chosen before it. */
export const MODULE = {
  HELP_CENTER: 'help_center',
  MY_TICKETS: 'my_tickets',
  CONTACT_US: 'contact_us',
  LIVE_CHAT: 'live_chat',
} as const;

/** What the help for an order can be about. The names, in lower case, go to the analytics too. */
export const HELP_OPTIONS_TYPE = {
  WHERE_IS_MY_ORDER: 1,
  EDIT_ORDER_INSTRUCTIONS: 2,
  UNABLE_TO_REACH_TAKEAWAY: 3,
  CANCEL_ORDER: 4,
  SOME_THINGS_ELSE: 5,
  ORDER_NOT_DELIVERED: 6,
  MISSING_ITEMS: 7,
  DAMAGED_ITEMS: 8,
  REFUND_DELAYS: 9,
} as const;

/** How the marks of a list of missing items change. */
export const UPDATE_MISSING_ITEMS = {
  INITIAL: 'Initial',
  SELECTED_ITEM: 'Selected_Item',
  SELECTED_ADDON_ITEMS: 'Selected_Addon_Itmes',
  SELECTED_ALL_ITEMS: 'Selected_All_Items',
} as const;

/** How long before its promised time a delivery counts as late, in minutes. */
export const DEFAULT_CHAT_BOT_DURATION = 0;

/** The pages of help lay themselves out for a phone that names itself so. */
export const ORDER_TRACKING_USER_AGENT = userAgent;

/** Runs in the page of help for an order: hands on what it writes to its console. */
export const ORDER_HELP_DEBUGGING_JAVASCRIPT = `{
  const tell = (type) => (log) => {
    try {
      const message = { type: 'Console', data: { type, log } };
      window.ReactNativeWebView.postMessage(JSON.stringify(message));
    } catch {} // What can't be written as a text must not stop the page.
  };
  const levels = ['log', 'debug', 'info', 'warn', 'error'];
  window.console = { ...console, ...Object.fromEntries(levels.map((level) => [level, tell(level)])) };
}`;

/** The screen part of the test ids of support. */
export const SCREEN_NAME = {
  SUPPORT: 'support',
  ORDER_HELP: 'Order_Help',
  ORDER_STATUS_SCREEN: 'Order_Status_Screen',
  REPORT_MISSING: 'Report_Missing_Items',
} as const;

/** Their element part. */
export const VIEW_ID = {
  ...lowerCaseTable([
    'HELP_CENTER_TEXT',
    'MY_TICKETS_TEXT',
    'CONTACT_US_TEXT',
    'LIVE_CHAT_TEXT',
    'RATE_THE_APP_TEXT',
    'ORDER_NOW_TEXT',
    'ORDER_NOW_VIEW',
    'BACK_BUTTON',
    'SUBMIT_TEXT',
    'SUBMIT_BUTTON',
    'DESCRIPTION',
    'PLEASE_WAIT_WHILE_TXT',
    'THIS_MIGHT_TAKE_FEW_TXT',
    'YOUR_ORDER_RUNNING_DELAYED_TXT',
    'YOU_CAN_REACH_DRIVER_TXT',
    'YOU_CAN_REACH_THEM_AT',
    'ORDER_NOT_DELIVERED_TEXT',
    'DAMAGED_ITEMS_TEXT',
    'REFUND_DELAYS_TEXT',
    'DONT_CANCEL_SUBMIT_BUTTON',
    'CANCEL_ORDER_SUBMIT_BUTTON',
    'CANCEL_REASON_TEXT',
  ]),
  ALL_ITEMS_TEXT: 'All_items_text',
  WHICH_ITEMS_MISSING_TEXT: 'Which_Item_Missing_Text',
  CHECKBOX_BUTTON: 'Checkbox_Button',
  RADIO_BUTTON: 'Radio_Button',
  INSTRUCTION_TEXT_INPUT: 'Instruction_Text_Input',
  ORDER_CANCEL_INFO_MSG: 'Order_Cancel_Info_Msg',
  CLICKED_TITLE_TEXT: 'Clicked_Title_Text',
  EDIT_ORDER_DESCRIPTION_TEXT: 'Edit_Order_Description',
  ARROW_DOWN_ICON: 'Arrow_Down_Icon',
  ORDER_HELP_VIEW: 'Order_Help_View',
  UP_ARROW_ICON: 'UP_Arrow_Icon',
  STORE_NUMBER: 'Store_Number',
  CONTENT_TITLE_TEXT: 'Content_Title_Text',
  CANCEL_REASON_CLICKED: 'Cancel_Reason_Clicked',
  EDIT_ORDER_INSTRUCTIONS_TEXT: 'Edit_order_Instructions_Text',
  INSTRUCTIONS_ORDER_REACH_TEXT: 'Instructions_Order_Reach_Text',
  UNABLE_TO_REACH_TAKEAWAY_TEXT: 'Unable_To_Reach_TA_Text',
} as const;
