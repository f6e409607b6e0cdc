import type { PreorderState } from './PreorderModels';

/**
 * What outlives the reset that follows the loading of the app's switches. They can arrive long after
 * start-up, when the user has already chosen a time: losing it would place the order for now.
 */
export const KEYS_TO_RETAIN_ON_RESET: readonly (keyof PreorderState)[] = [
  'preorderData',
  'nextAvailableDaysSlots',
  'storeId',
  'answeredStoreId',
  'chosenTime',
];

/** The keys of the weekdays in slot data and order times, by the weekday's number. */
export const DAY_OF_WEEK_FROM_DATE = [
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
] as const;
