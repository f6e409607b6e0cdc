/**
 * Names the wallet screen and its views as literal constants without any logic; the values are
 * plain strings, and as const keeps their exact types for whoever uses them.
 */
export const SCREEN_NAME = { WALLET_SCREEN: 'Wallet' } as const;

export const VIEW_ID = {
  LEFT_BUTTON: 'left_button',
  SHOW_GALLERY_IMAGE: 'show_gallery_image',
  WALLET_BALANCE_VALUE_TEXT: 'wallet_balance_value_text',
  RESENT_TRANSACTION_TEXT: 'resent_transaction_text',
  NO_TRANSACTION_TEXT: 'no_transaction_text',
  WALLET_TYPE_TEXT: 'wallet_type_text',
  WALLET_DATE_TEXT: 'wallet_date_text',
  WALLET_AMOUNT_TEXT: 'wallet_amount_text',
  WALLET_TRANSACTION_LIST: 'wallet_transaction_list',
  WALLET_LIST_ITEM: 'wallet_list_item',
  WALLET_TRANSFERRED_TEXT: 'wallet_transferred_text',
} as const;
