export interface SlotsReply {
  /** The free times of a day, as "19:00-20:00". */
  readonly slots?: readonly string[] | null;
  /** The largest party; 0 leaves it to the app. */
  readonly no_of_people?: number;
}
