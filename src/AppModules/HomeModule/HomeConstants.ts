/** What an order type's status and show flag read, lower-cased and as text, when it is served. */
export const TAKEAWAY_OPEN_STATUS = { OPEN: 'open', AVAILABLE: '1' } as const;

export const CHECK_TAKEAWAY_STATUS = { CLOSED: 'closed' } as const;

/** States of a radio button, and the marks of a takeaway that serves one order type only. */
export const CHECKBOX_STATUS = {
  CHECKED: 'checked',
  UNCHECKED: 'unchecked',
  DELIVERY: 'delivery',
  COLLECTION: 'collection',
} as const;

/** By which a takeaway's weekly hours are kept. */
export const WEEKDAYS_NAME_SHORT_ARRAY = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;

/** What the theme record of a takeaway's home may ask for. */
export const HOME_SCREEN_TYPE = { ADVANCE_OPTIONS: 'advance_options' } as const;
