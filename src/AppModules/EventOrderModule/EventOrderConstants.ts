import type { DimensionMode } from '#/K3VBaseModule/Constants/Constants';

export const VIEW_ID = {
  EVENT_ORDER_NOW: 'event_order_now',
  CONFIRM: 'confirm',
  EVENT_TABLE: 'event_table',
  LEAVE_EVENT: 'leave_event',
  CLOCK_ICON: 'clock_icon',
  TA_LOGO: 'ta_logo',
  EVENT_SLOTS: 'event_slots',
  BACK_ARROW_VIEW: 'back_arrow_view',
  EVENT_VIEW: 'event_view',
  EVENT_LEFT_VIEW: 'event_left_view',
  EVENT_RIGHT_IEW: 'event_right_view',
  EVENT_NAME: 'event_name',
  EVENT_TIME: 'event_time',
  WARNING_TEXT: 'warning_text',
  LOGO_VIEW: 'logo_view',
  EVENT_day: 'event_day',
  EVENT_date: 'event_date',
  EVENT_month: 'event_month',
} as const;

/** The lines of an event's date; each names its test id and its style. */
export const datePattern = ['day', 'date', 'month'] as const;

export const SCREEN_NAME = {
  EVENT_ORDER: 'eventorder',
  TABLE_SELECTION: 'tableselection',
  SLOT_SELECTION: 'slotselection',
} as const;

export const EVENT_TYPE = {
  CLOSED: 'CLOSED',
  ORDER_NOW: 'ORDER NOW',
  PREORDER: 'PRE-ORDER',
  END: 'END',
  PREORDER_CLOSED: 'PREORDER_CLOSED',
} as const;
export type EventType = (typeof EVENT_TYPE)[keyof typeof EVENT_TYPE];

/** The name of the field for a time. */
export const DROPDOWN = { TIME: 'Time' } as const;

export const EVENT_TABLE_COLUMN: Readonly<Record<DimensionMode, number>> = {
  isLargeScreenMode: 6,
  isTabletLandscapeMode: 6,
  isTabletPortraitMode: 4,
  isSmallScreenMode: 3,
};

/** What the length of a slot is added to, so that it reads as a time. */
export const EVENT_TIME_CONSTANT = { defaultTIme: '00:00' } as const;
