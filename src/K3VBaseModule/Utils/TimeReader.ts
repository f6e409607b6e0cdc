const TOKENS =
  /\[[^\]]*\]|Y{1,4}|M{1,4}|Do|D{1,2}|d{1,4}|H{1,2}|h{1,2}|m{1,2}|s{1,2}|S{1,3}|A|a|Z{1,2}|./g;
const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** What was read: the figures on a clock, and the offset when the text names one. */
export interface ClockReading {
  /** The clock's time as if it were UTC, in ms. */
  readonly wall: number;
  /** In ms. */
  readonly offset?: number;
}

type Figures = Partial<
  Record<'year' | 'month' | 'day' | 'hour' | 'minute' | 'second' | 'ms' | 'offset', number>
> & { pm?: boolean };

type Reader = readonly [shape: RegExp, put: (found: string, figures: Figures) => void];

const ONE_OR_TWO = /\d\d?/;
const DATE_PARTS = ['year', 'month', 'day'] as const;

const readOffset = (text: string): number => {
  const [, sign, hours, minutes] = /([+-])(\d\d):?(\d\d)/.exec(text) ?? [];
  const size = (Number(hours ?? 0) * 60 + Number(minutes ?? 0)) * 60_000;
  return sign === '-' ? -size : size;
};

const number = (part: Exclude<keyof Figures, 'pm'>) => (found: string, figures: Figures) => {
  figures[part] = Number.parseInt(found, 10);
};

const monthName: Reader = [
  /(jan|feb|mar|apr|may|jun|jul|aug|sep|oct|nov|dec)[a-z]*/i,
  (found, figures) => {
    figures.month = MONTHS.indexOf(found.slice(0, 3).toLowerCase()) + 1;
  },
];
const halfOfDay: Reader = [
  /[ap]\.?m?\.?(?![a-z])/i,
  (found, figures) => {
    figures.pm = /^p/i.test(found);
  },
];
const offset: Reader = [
  /Z|[+-]\d\d:?\d\d/i,
  (found, figures) => {
    figures.offset = readOffset(found);
  },
];
const weekday: Reader = [/(sun|mon|tue|wed|thu|fri|sat)[a-z]*/i, () => undefined];

const READERS: Readonly<Record<string, Reader>> = {
  YYYY: [/\d{1,4}/, number('year')],
  YY: [
    ONE_OR_TWO,
    (found, figures) => {
      figures.year = Number(found) + (Number(found) > 68 ? 1900 : 2000);
    },
  ],
  M: [ONE_OR_TWO, number('month')],
  MM: [ONE_OR_TWO, number('month')],
  MMM: monthName,
  MMMM: monthName,
  D: [ONE_OR_TWO, number('day')],
  DD: [ONE_OR_TWO, number('day')],
  Do: [/\d\d?(st|nd|rd|th)?/i, number('day')],
  ddd: weekday,
  dddd: weekday,
  H: [ONE_OR_TWO, number('hour')],
  HH: [ONE_OR_TWO, number('hour')],
  h: [ONE_OR_TWO, number('hour')],
  hh: [ONE_OR_TWO, number('hour')],
  m: [ONE_OR_TWO, number('minute')],
  mm: [ONE_OR_TWO, number('minute')],
  s: [ONE_OR_TWO, number('second')],
  ss: [ONE_OR_TWO, number('second')],
  SSS: [/\d{1,3}/, number('ms')],
  A: halfOfDay,
  a: halfOfDay,
  Z: offset,
  ZZ: offset,
};

/** Nothing when a figure is out of its range (month 13, 30 February, minute 60). */
function toReading(figures: Figures): ClockReading | undefined {
  const { year = 0, month = 1, day = 1, minute = 0, second = 0, ms = 0 } = figures;
  let { hour = 0 } = figures;
  if (figures.pm === true && hour < 12) hour += 12;
  if (figures.pm === false && hour === 12) hour = 0;
  const isEndOfDay = hour === 24 && minute === 0 && second === 0 && ms === 0;
  if ((hour > 23 && !isEndOfDay) || minute > 59 || second > 59) return undefined;
  const date = new Date(0);
  date.setUTCFullYear(year, month - 1, day);
  if (date.getUTCMonth() !== month - 1 || date.getUTCDate() !== day) return undefined;
  return { wall: date.setUTCHours(hour, minute, second, ms), offset: figures.offset };
}

/**
 * Reads a text by a pattern, leniently: what doesn't fit is skipped, and 18:30 read by a 12-hour
 * pattern is half past six in the evening. Date parts larger than the largest one given come from
 * `today` (a clock's time as if it were UTC); the smaller ones start at their beginning.
 */
export function readByPattern(
  text: string,
  pattern: string,
  today: number,
): ClockReading | undefined {
  const figures: Figures = {};
  let rest = text;
  let hasRead = false;
  for (const token of pattern.match(TOKENS) ?? []) {
    const reader = READERS[token];
    const literal = token.startsWith('[') ? token.slice(1, -1) : token;
    const found = reader ? reader[0].exec(rest)?.[0] : literal;
    const at = found === undefined ? -1 : rest.indexOf(found);
    if (found === undefined || at < 0) continue;
    rest = rest.slice(at + found.length);
    if (!reader) continue;
    reader[1](found, figures);
    hasRead = true;
  }
  if (!hasRead) return undefined;
  const now = new Date(today);
  const current = {
    year: now.getUTCFullYear(),
    month: now.getUTCMonth() + 1,
    day: now.getUTCDate(),
  };
  for (const part of DATE_PARTS) {
    if (figures[part] !== undefined) break;
    figures[part] = current[part];
  }
  return toReading(figures);
}

const ISO =
  /^([+-]?\d{4})-?(\d\d)(?:-?(\d\d)(?:[T ](\d\d)(?::?(\d\d)(?::?(\d\d)(?:[.,](\d{1,9}))?)?)?\s*(Z|[+-]\d\d:?\d\d|[+-]\d\d)?)?)?$/i;

/** Reads an ISO 8601 date or date-time; a blank may stand in place of the T. */
export function readIso(text: string): ClockReading | undefined {
  const [matched, year, month, day, hour, minute, second, fraction, zone] =
    ISO.exec(text.trim()) ?? [];
  if (matched === undefined) return undefined;
  return toReading({
    year: Number(year),
    month: Number(month),
    day: Number(day ?? 1),
    hour: Number(hour ?? 0),
    minute: Number(minute ?? 0),
    second: Number(second ?? 0),
    ms: Math.floor(Number(`0.${fraction ?? 0}`) * 1000),
    offset: zone === undefined ? undefined : readOffset(zone.length === 3 ? `${zone}00` : zone),
  });
}
