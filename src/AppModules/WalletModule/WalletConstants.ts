/** Kinds of movements; the action types of the same name are in WalletActions. */
export const WALLET_TYPE = {
  DEPOSIT: 'wallet_deposit',
  REFUND: 'wallet_refund',
  PAYMENT: 'wallet_payment',
  WALLET_TOPUP_REFERRER: 'wallet_topup_referrer',
  WALLET_REVERSE_REFERRER: 'wallet_reverse_referrer',
  WALLET_TOPUP_REFERREE: 'wallet_topup_referree',
  WALLET_REVERSE_REFERREE: 'wallet_reverse_referree',
  WALLET_TO_CARD: 'wallet_to_card',
} as const;

/** Whether money in the wallet can go on to a card. */
export const TRANSACTION_STATUS_CODE = {
  NOT_ELIGIBLE: '0',
  ELIGIBLE: '1',
  COMPLETED: '2',
} as const;

/** What paid an order. */
export const TRANSACTION_MODES = {
  WALLET: 'WALLET',
  CARD: 'CARD',
  CARD_AND_WALLET: 'CARD_&_WALLET',
} as const;

/** The server's words to a customer who may order no more; others may stand around them. */
export const WALLET_CONSTANTS = {
  BAN_CUSTOMER: 'You have been suspended from placing any orders',
} as const;
