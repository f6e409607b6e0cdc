import { addDays, clock } from '../hours.ts';

/** So many orders at one time are all that a kitchen can do, and keep it for so long. */
export const MOST_AT_ONCE = 5;
export const BUSY_MINUTES = 10;

/** From today on: the evening on which every kitchen is full from these minutes on. */
const BUSY_DAY = 2;
const BUSY = { to: [1080, 1095, 1110], collection: [1140, 1155] };

export type VolumeKind = keyof typeof BUSY;

/** Each as "YYYY-MM-DD HH:mm:ss". */
const timesOf = (kind: VolumeKind, today: string, later = 0) =>
  BUSY[kind].map((minutes) => `${addDays(today, BUSY_DAY)} ${clock(minutes + later)}:00`);

export const busyTimes = (kind: VolumeKind, today: string) => timesOf(kind, today);

export function isBusyAt(slot: string, kind: VolumeKind, today: string) {
  const ends = timesOf(kind, today, BUSY_MINUTES);
  return busyTimes(kind, today).some((from, at) => from <= slot && slot <= (ends[at] ?? ''));
}
