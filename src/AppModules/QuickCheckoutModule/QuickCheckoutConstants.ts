export const USER_TYPES = { LOGGED_IN: 'LOGGED_IN', GUEST: 'GUEST' } as const;

/** What can be done with an order that a payment link names. */
export const PBL_ORDER_STATUS = {
  READY_TO_PAY: 'READY_TO_PAY',
  EXPIRED_ORDER: 'EXPIRED_ORDER',
  ALREADY_PAID: 'ALREADY_PAID',
  INVAILD_ORDER: 'INVAILD_ORDER',
} as const;
