export interface CalendarEntry {
  readonly title: string;
  readonly start: Date;
  readonly end: Date;
  readonly location: string;
  readonly description: string;
}

export interface DeviceCalendar {
  /** Asks for access, and fails without it. */
  add(entry: CalendarEntry): Promise<void>;
  /** Opens the device's calendar app. */
  show(at: Date): Promise<void>;
}
