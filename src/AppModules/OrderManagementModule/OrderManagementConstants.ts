export const ORDER_TYPE = {
  COLLECTION: 'collection',
  DELIVERY: 'delivery',
  BOTH: 'both',
  /** Made at the counter, by a kiosk. */
  WAITING: 'waiting',
  /** Brought to a table. */
  RESTAURANT: 'restaurant',
  ASAP: 'ASAP',
  PREVIOUS_ORDERS: 'previous orders',
  PENDING_ORDERS: 'pending orders',
  PICKUP: 'pickup',
  DELIVERY_AND_PICKUP: 'delivery and pickup',
} as const;

/** An order's `sending`. A delivery carries "to"; some answers say "delivery". */
export const CHECK_ORDER_TYPE = {
  ORDER_TYPE_COLLECTION: 'collection',
  ORDER_TYPE_DELIVERY: 'delivery',
  ORDER_TYPE_WAITING: 'waiting',
  ORDER_TYPE_TO: 'to',
  ORDER_TYPE_RESTAURANT: 'restaurant',
} as const;

/** The order type on a kiosk's receipt. */
export const KIOSK_ORDER_TYPE = { COLLECTION: 'collection', WAITING: 'In-Store' } as const;

export const ORDER_TYPE_STATUS = { OPEN: 'open', CLOSED: 'closed' } as const;

export const TOGGLE_STATUS = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;

/** How far an order is, in the order in which it moves on. */
export const ORDER_STATUS = {
  PENDING: '0',
  PLACED: '1',
  ACCEPTED: '2',
  COOKING: '2.5',
  SENT: '3',
  DELIVERED: '3.5',
  HIDDEN: '4',
  CANCEL_ORDER: '4.1',
  MANAGER_DELETED: '4.5',
  DELETED: '5',
  NOT_USED: '6',
  CARD_PROCESSING: 11,
} as const;

/** Stored in upper case; lower it before you compare. */
export const GROUP_ORDER_STATUS = {
  ACTIVE: 'active',
  LOCKED: 'locked',
  CANCELLED: 'cancelled',
} as const;

/** The values of `payment` by which an order with a payment link is paid. */
export const PAY_BY_LINK_STATUS: readonly number[] = [3, 3.5];

/** English words in the labels of charges, in whose place the language's own stand. */
export const REPLACE_TEXT = { DISCOUNT: 'Discount', SALES_TAX: 'Sales tax' } as const;

/** Goes with every event that the web site sends to analytics. */
export const web_Version = 'WEB_4.0';
