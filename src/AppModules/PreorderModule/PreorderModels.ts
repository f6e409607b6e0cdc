import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** By order type: the first day that has slots, and their times. */
export type NextSlots = Readonly<
  Partial<Record<string, { readonly date?: string; readonly slots?: readonly string[] } | null>>
>;

/** Order times that are full. */
export interface DisabledInterval {
  readonly startTime: string;
  readonly endTime: string;
}

/** A time that was chosen while looking at a takeaway. A basket's own time lies in the basket. */
export interface ChosenTime {
  /** Null before any takeaway: the search may ask for a day first. */
  readonly storeId: LooseNumber | null;
  /** "YYYY-MM-DD HH:mm"; null: as soon as possible. */
  readonly slot: string | null;
  /** The order-time controls name it; not one that the app has chosen. */
  readonly isShown: boolean;
}

export interface PreorderState {
  /** In an event order, the event's record. */
  readonly preorderData: PreorderData | null;
  readonly nextAvailableDaysSlots: NextSlots | null;
  readonly chosenTime: ChosenTime | null;
  readonly disabledPreOrderSlots: readonly DisabledInterval[] | null;
  /** The menu may ask for the postcode. */
  readonly showAFP: boolean;
  /** The takeaway that the slot data belongs to. */
  readonly storeId: LooseNumber | null;
  /** The takeaway whose slot data has been asked for: it has come, or won't. */
  readonly answeredStoreId: LooseNumber | null;
}

/** Both "HH:mm". A range never crosses midnight: its rest stands on the next day. */
export interface OpenHours {
  readonly open_at?: string;
  readonly close_at?: string;
}

export interface DayHours {
  readonly openhoursDelivery?: readonly OpenHours[] | null;
  readonly openhoursCollection?: readonly OpenHours[] | null;
}

/** The day and the times of the event that is ordered for. */
export interface EventDay {
  readonly date?: string;
  readonly slots?: readonly { readonly slot?: string }[];
  readonly storeId?: LooseNumber;
}

/** When a takeaway takes pre-orders. Its dates are "YYYY-MM-DD", its weekdays "sunday" to "saturday". */
export interface PreorderData extends ServerRecord {
  readonly preorder?: boolean;
  /** In an event order only. */
  readonly collection?: EventDay;
  /** Minutes from one slot to the next. */
  readonly timeInterval?: LooseNumber;
  /** The last day that can be ordered for. */
  readonly endDate?: string;
  /** `endDate` is a day that was added for the night of the last trading day. */
  readonly isEndFDatePatched?: boolean;
  /** By weekday. */
  readonly storeOpenHourDetails?: Readonly<Record<string, DayHours | undefined>>;
  /** By date, in place of the weekday's. */
  readonly holidayOpenHourDetails?: Readonly<Record<string, DayHours | undefined>>;
  readonly excludedDates?: readonly string[] | null;
  /** Weekdays. */
  readonly excludedDeliveryDays?: readonly string[];
  readonly excludedCollectionDays?: readonly string[];
}
