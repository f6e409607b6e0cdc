import type { TimeValue } from '#/K3VBaseModule/Utils/TimeValue';

const TOKENS = /\[[^\]]*\]|YYYY|M+|D+|d+|H+|h+|m+|s+/g;

const PARTS: Readonly<Record<string, Intl.DateTimeFormatOptions>> = {
  YYYY: { year: 'numeric' },
  MMM: { month: 'short' },
  MMMM: { month: 'long' },
  D: { day: 'numeric' },
  DD: { day: 'numeric' },
  dd: { weekday: 'narrow' },
  ddd: { weekday: 'short' },
  dddd: { weekday: 'long' },
  HH: { hour: '2-digit', hourCycle: 'h23' },
  h: { hour: 'numeric', hourCycle: 'h12' },
  hh: { hour: 'numeric', hourCycle: 'h12' },
  mm: { minute: '2-digit' },
  ss: { second: '2-digit' },
};

/** Nothing where the pattern itself is right: for English, and for dates in figures alone. */
function createWriter(pattern: string, language: string) {
  if (language.startsWith('en') || !/MMM|dd/.test(pattern)) return undefined;
  const parts = (pattern.match(TOKENS) ?? []).map((token) => PARTS[token]);
  try {
    return new Intl.DateTimeFormat(language, Object.assign({ timeZone: 'UTC' }, ...parts));
  } catch {
    // The service may call a language by a name that the device can't read.
    return undefined;
  }
}

// Making one is slow.
const writers = new Map<string, Intl.DateTimeFormat | undefined>();

/** What the pattern shows, with the names and in the order of the language. */
export function formatDate(time: TimeValue, pattern: string, language: string): string {
  const key = `${language} ${pattern}`;
  if (!writers.has(key)) writers.set(key, createWriter(pattern, language));
  const writer = writers.get(key);
  if (!writer || !time.isValid()) return time.format(pattern);
  const [year, month, day] = [time.year(), time.month(), time.date()];
  return writer.format(Date.UTC(year, month, day, time.hour(), time.minute(), time.second()));
}
