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

export const ORDER_TYPE_STATUS = { OPEN: 'open', CLOSED: 'closed' } as const;

export const TOGGLE_STATUS = { ENABLED: 'ENABLED', DISABLED: 'DISABLED' } as const;
