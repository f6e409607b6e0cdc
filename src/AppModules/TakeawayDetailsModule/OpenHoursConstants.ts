/** Index 0 is Sunday. */
export const WEEKDAYS_FROM_SUN_TO_SAT = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'] as const;

export type ShortWeekday = (typeof WEEKDAYS_FROM_SUN_TO_SAT)[number];

/** Parts of the test ids of the table's cells. */
export const VIEW_ID = {
  OPEN_HOURS_HEADER_TITLE: 'OpenHrsHeaderTitle',
  OPEN_HOURS_ROW_TEXT: 'OpenHrsRowText',
  PICKUP: 'pickup',
  DELIVERY: 'delivery',
} as const;
