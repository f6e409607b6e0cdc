const MINUTE = 60_000;
const QUARTER = 15 * MINUTE;
const DAY = 24 * 60 * MINUTE;

const clocks = new Map<string, Intl.DateTimeFormat | undefined>();

function clockOf(zone: string): Intl.DateTimeFormat | undefined {
  if (!clocks.has(zone)) {
    let clock: Intl.DateTimeFormat | undefined;
    try {
      clock = new Intl.DateTimeFormat('en-US', {
        timeZone: zone,
        hourCycle: 'h23',
        year: 'numeric',
        month: 'numeric',
        day: 'numeric',
        hour: 'numeric',
        minute: 'numeric',
        second: 'numeric',
      });
    } catch {
      // The zone's name is unknown here.
    }
    clocks.set(zone, clock);
  }
  return clocks.get(zone);
}

export const isKnownZone = (zone: string) => clockOf(zone) !== undefined;

function readOffset(clock: Intl.DateTimeFormat, time: number): number {
  const read: Record<string, number> = {};
  for (const { type, value } of clock.formatToParts(time)) read[type] = Number(value);
  const { year = 0, month = 1, day = 1, hour = 0, minute = 0, second = 0 } = read;
  const wall = new Date(0);
  wall.setUTCFullYear(year, month - 1, day);
  // Some engines write midnight as 24.
  wall.setUTCHours(hour % 24, minute, second);
  return wall.getTime() - Math.floor(time / 1000) * 1000;
}

// Reading an offset is slow.
const offsets = new Map<string, number>();
const MOST_KEPT = 2000;

function keptOffset(zone: string, clock: Intl.DateTimeFormat, time: number): number {
  const key = `${zone} ${time}`;
  let offset = offsets.get(key);
  if (offset === undefined) {
    offset = readOffset(clock, time);
    if (offsets.size >= MOST_KEPT) offsets.clear();
    offsets.set(key, offset);
  }
  return offset;
}

const startOf = (time: number, length: number) => Math.floor(time / length) * length;

/** How far the zone's clock is ahead of UTC at that moment, in ms; without a zone, the device's. */
export function offsetAt(time: number, zone?: string): number {
  if (Number.isNaN(time)) return 0;
  const clock = zone === undefined ? undefined : clockOf(zone);
  if (!zone || !clock) return -new Date(time).getTimezoneOffset() * MINUTE;
  const day = startOf(time, DAY);
  const offset = keptOffset(zone, clock, day);
  if (offset === keptOffset(zone, clock, day + DAY)) return offset;
  // The clocks change on this day, which they do at a full quarter of an hour.
  return keptOffset(zone, clock, startOf(time, QUARTER));
}

/**
 * The moment at which the zone's clock shows `wall` (as if that were UTC). Of a time that comes
 * twice, the first; a time that is skipped is moved forward by the gap.
 */
export function momentOf(wall: number, zone?: string): number {
  const before = offsetAt(wall - DAY, zone);
  const after = offsetAt(wall + DAY, zone);
  if (before === after) return wall - before;
  for (const offset of [before, after]) {
    if (offsetAt(wall - offset, zone) === offset) return wall - offset;
  }
  return wall - before;
}
