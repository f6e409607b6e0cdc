/*
 * Builds the named opening weeks, seven lists of slots each, in minutes since the day's midnight.
 */
import type { Slot, Week } from '../hours.ts';

const every = (...slots: Slot[]): Week => Array.from({ length: 7 }, () => slots);

/**
 * Weekdays count from 1, Monday; the given week stays unchanged.
 */
const closedOn = (week: Week, ...weekdays: number[]): Week =>
  week.map((day, index) => (weekdays.includes(index + 1) ? [] : day));

/**
 * 16.5 becomes 990; 27 becomes 1620, three in the morning after.
 */
const hours = (from: number, until: number): Slot => [from * 60, until * 60];

const evenings = every(hours(16.5, 23));
const lunchAndDinner = every(hours(12, 14.5), hours(17, 22.5));

export const WEEKS = {
  evenings,
  eveningsButMonday: closedOn(evenings, 1),
  lunchAndDinner,
  lunchAndDinnerButTuesday: closedOn(lunchAndDinner, 2),
  allDay: every(hours(11, 23)),
  morningToAfternoon: every(hours(7.5, 16)),
  shop: every(hours(7, 22)),
  /** Past midnight. */
  late: every(hours(12, 27)),
  untilDawn: every(hours(11, 29)),
  nightAndDay: every(hours(0, 24)),
} as const;
