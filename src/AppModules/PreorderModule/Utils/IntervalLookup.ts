/*
 * Turns clock texts into seconds since midnight and finds the interval that holds a given time by
 * binary search. The constructor sorts a copy of the intervals by their start, and lookup needs
 * that order to drop half of the rest at each step. Both ends belong to an interval.
 */
import { twoDigits } from '#/K3VBaseModule/Utils/TimeValue';

interface Interval {
  readonly from: string;
  readonly to: string;
}

/** Seconds since midnight, as the pattern reads it; hours above 12 stay, whatever the pattern. */
function readClock(text: string, pattern: string): number {
  // Text that doesn't match leaves every part at 0 and so reads as midnight instead of failing.
  const [, hours = 0, minutes = 0, seconds = 0, half] =
    /^(\d+):(\d+)(?::(\d+))?(?:\s*([ap])m)?/i.exec(text.trim()) ?? [];
  const isHalfDay = half && Number(hours) <= 12;
  // The remainder maps 12 to 0 before the afternoon's 12 are added: 12:30 AM gives hour 0, 12:30
  // PM gives 12 and 6:30 PM gives 18.
  const hour = isHalfDay ? (Number(hours) % 12) + (/p/i.test(half) ? 12 : 0) : Number(hours);
  return hour * 3600 + Number(minutes) * 60 + (pattern.includes('ss') ? Number(seconds) : 0);
}

/** Finds the interval of a day that a time lies in. */
export class IntervalLookup<Entry extends Interval> {
  readonly intervals: readonly Entry[];

  constructor(intervals: readonly Entry[]) {
    const start = ({ from }: Entry) => readClock(from, 'HH:mm');
    this.intervals = [...intervals].sort((one, other) => start(one) - start(other));
  }

  static timeMeet(from: string, to: string, time: string, pattern: string): boolean {
    const moment = readClock(time, pattern);
    return readClock(from, pattern) <= moment && moment <= readClock(to, pattern);
  }

  static timeToSeconds(text: string): number {
    const [hours = 0, minutes = 0, seconds = 0] = text.split(':').map(Number);
    return hours * 3600 + minutes * 60 + seconds;
  }

  static secondsToTime(count: number): string {
    const parts = [count / 3600, (count / 60) % 60, count % 60];
    return parts.map((part) => twoDigits(Math.floor(part))).join(':');
  }

  /** The first, in their order, of those that the search meets. */
  lookup(time: string, pattern: string): Entry | null {
    let [low, high] = [0, this.intervals.length - 1];
    let found: Entry | null = null;
    while (low <= high) {
      const middle = Math.floor((low + high) / 2);
      const entry = this.intervals[middle];
      if (!entry) break;
      const isMet = IntervalLookup.timeMeet(entry.from, entry.to, time, pattern);
      if (isMet) found = entry;
      // A hit doesn't end the search: it goes on to the left, since an earlier interval may hold
      // the time too.
      if (isMet || readClock(time, pattern) < readClock(entry.from, pattern)) high = middle - 1;
      else low = middle + 1;
    }
    return found;
  }
}
