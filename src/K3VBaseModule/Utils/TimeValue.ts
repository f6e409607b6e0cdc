import dayjs, { type Dayjs, type ManipulateType, type OpUnitType } from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { type ClockReading, readByPattern, readIso } from './TimeReader';
import { isKnownZone, momentOf, offsetAt } from './TimeZones';

dayjs.extend(utc);

const LENGTHS = {
  millisecond: 1,
  second: 1000,
  minute: 60_000,
  hour: 3_600_000,
  day: 86_400_000,
  week: 604_800_000,
} as const;

/** Screens compare with this text, in any letter case. */
const INVALID_DATE = 'Invalid date';

type FixedUnit = keyof typeof LENGTHS;
type Unit = FixedUnit | 'month' | 'year';
/** A unit, in the singular or the plural. */
export type TimeUnit = Unit | `${Unit}s`;

const isClockUnit = (unit: Unit): unit is 'millisecond' | 'second' | 'minute' | 'hour' =>
  unit === 'millisecond' || unit === 'second' || unit === 'minute' || unit === 'hour';

const singular = (unit: TimeUnit) => unit.replace(/s$/, '') as Unit;

export const twoDigits = (value: number) => String(value).padStart(2, '0');

const offsetText = (offset: number, colon: string) => {
  const minutes = Math.abs(Math.round(offset / LENGTHS.minute));
  return `${offset < 0 ? '-' : '+'}${twoDigits(Math.floor(minutes / 60))}${colon}${twoDigits(minutes % 60)}`;
};

const ordinal = (day: number) => {
  const ending = day > 10 && day < 14 ? undefined : ['st', 'nd', 'rd'][(day % 10) - 1];
  return `${day}${ending ?? 'th'}`;
};

/**
 * A moment and the zone on whose clock it is read (without one, the device's). dayjs only does
 * the calendar, on the zone's clock taken as UTC: its own zones lose summer time in additions.
 */
export class TimeValue {
  private readonly clock: Dayjs;

  constructor(
    private readonly time: number,
    readonly zone?: string,
  ) {
    this.clock = dayjs.utc(time + offsetAt(time, zone));
  }

  private at(clock: Dayjs) {
    return new TimeValue(momentOf(clock.valueOf(), this.zone), this.zone);
  }

  isValid() {
    return !Number.isNaN(this.time);
  }

  valueOf() {
    return this.time;
  }

  unix() {
    return Math.floor(this.time / 1000);
  }

  toDate() {
    return new Date(this.time);
  }

  toISOString() {
    return new Date(this.time).toISOString();
  }

  toJSON() {
    return this.isValid() ? this.toISOString() : null;
  }

  year() {
    return this.clock.year();
  }

  /** From 0, as in dates of the language itself. */
  month() {
    return this.clock.month();
  }

  date() {
    return this.clock.date();
  }

  /** The weekday, Sunday being 0. */
  day() {
    return this.clock.day();
  }

  hour() {
    return this.clock.hour();
  }

  minute() {
    return this.clock.minute();
  }

  second() {
    return this.clock.second();
  }

  format(pattern = 'YYYY-MM-DDTHH:mm:ssZ'): string {
    if (!this.isValid()) return INVALID_DATE;
    const filled = pattern.replace(/\[[^\]]*\]|ZZ?|Do/g, (token) => {
      if (token.startsWith('[')) return token;
      if (token === 'Do') return `[${ordinal(this.date())}]`;
      return `[${offsetText(offsetAt(this.time, this.zone), token === 'Z' ? ':' : '')}]`;
    });
    return this.clock.format(filled);
  }
  toString() {
    return this.format();
  }

  /** Days and longer keep the clock's time; hours and shorter are counted as they pass. */
  add(amount: number, unit: TimeUnit): TimeValue {
    const step = singular(unit);
    return isClockUnit(step)
      ? new TimeValue(this.time + amount * LENGTHS[step], this.zone)
      : this.at(this.clock.add(amount, step as ManipulateType));
  }
  subtract(amount: number, unit: TimeUnit) {
    return this.add(-amount, unit);
  }

  startOf(unit: TimeUnit) {
    return this.at(this.clock.startOf(singular(unit) as OpUnitType));
  }

  endOf(unit: TimeUnit) {
    return this.at(this.clock.endOf(singular(unit) as OpUnitType));
  }

  inZone(zone?: string) {
    return new TimeValue(this.time, usableZone(zone));
  }

  /** How long this is after the other, cut toward zero unless fractions are asked for. */
  diff(other: TimeValue, unit: TimeUnit = 'millisecond', withFraction = false): number {
    const step = singular(unit);
    if (step === 'month' || step === 'year') {
      return this.clock.diff(other.inZone(this.zone).clock, step, withFraction);
    }
    // A day is a day on the clock, also when it has 23 or 25 hours.
    const passed = isClockUnit(step)
      ? this.time - other.time
      : this.clock.valueOf() - other.inZone(this.zone).clock.valueOf();
    const amount = passed / LENGTHS[step];
    return withFraction ? amount : Math.trunc(amount) + 0;
  }

  isBefore(other: TimeValue) {
    return this.time < other.time;
  }

  isAfter(other: TimeValue) {
    return this.time > other.time;
  }

  isSameOrBefore(other: TimeValue) {
    return this.time <= other.time;
  }

  isSameOrAfter(other: TimeValue) {
    return this.time >= other.time;
  }

  /** With a unit: whether both lie in the same one on this value's clock. */
  isSame(other: TimeValue, unit: TimeUnit = 'millisecond') {
    return this.startOf(unit).time === other.inZone(this.zone).startOf(unit).time;
  }
}

/** What reads as a time without a pattern. */
export type TimeInput = TimeValue | Date | string | number;

/** Nothing for a missing zone and for one that this device doesn't know. */
export function usableZone(zone: string | null | undefined): string | undefined {
  return zone && isKnownZone(zone) ? zone : undefined;
}

/** Now, on the zone's clock; without a zone, on the device's. */
export const now = (zone?: string | null) => new TimeValue(Date.now(), usableZone(zone));

const fromReading = (reading: ClockReading | undefined, zone?: string) => {
  if (!reading) return new TimeValue(Number.NaN, zone);
  const { wall, offset } = reading;
  return new TimeValue(offset === undefined ? momentOf(wall, zone) : wall - offset, zone);
};

const readClock = (text: unknown, pattern: string, zone?: string) => {
  const today = Date.now();
  const given = text === null || text === undefined ? '' : String(text);
  return readByPattern(given, pattern, today + offsetAt(today, zone));
};

/** A text read by a pattern on the zone's clock; without a zone, on the device's. */
export function readTime(text: unknown, pattern: string, zone?: string | null): TimeValue {
  const known = usableZone(zone);
  return fromReading(readClock(text, pattern, known), known);
}

/** The text in another pattern; 02:30 stays 02:30, even where the device's clock skips it. */
export function rewriteTime(text: unknown, from: string, to: string): string {
  const reading = readClock(text, from);
  if (!reading) return INVALID_DATE;
  const isPlain = reading.offset === undefined && !to.includes('Z');
  return (isPlain ? new TimeValue(reading.wall, 'UTC') : fromReading(reading)).format(to);
}

/** A time value as it is; anything else as an ISO 8601 date-time or a number of ms. */
export function toTime(value: TimeInput | null | undefined, zone?: string | null): TimeValue {
  if (value instanceof TimeValue) return value;
  const known = usableZone(zone);
  if (typeof value === 'number') return new TimeValue(value, known);
  if (value instanceof Date) return new TimeValue(value.getTime(), known);
  return fromReading(typeof value === 'string' ? readIso(value) : undefined, known);
}
