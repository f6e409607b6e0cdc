import type { BusinessHours, WeekHours } from '#/K3VBaseModule/AppState/StoreModels';

const WEEKDAYS = ['MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT', 'SUN'] as const;

export const MINUTES_A_DAY = 24 * 60;
/** At five o'clock a business day begins. */
export const DAY_START = 5 * 60;
const DAYS_AHEAD = 7;
const DAYS_LISTED = 2;

/** From and until, in minutes after the day's midnight; an end past 1440 lies in the next day. */
export type Slot = readonly [from: number, until: number];

/** Monday first; an empty day is a closed one. */
export type Week = readonly (readonly Slot[])[];

/** A moment on the clock of a place. */
export interface LocalTime {
  readonly date: string;
  readonly minutes: number;
}

/** Making one is slow, and a list asks for the time once for each takeaway. */
const clocks = new Map<string, Intl.DateTimeFormat>();

function clockOf(timeZone: string) {
  const zoneClock =
    clocks.get(timeZone) ??
    new Intl.DateTimeFormat('en-GB', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
    });
  clocks.set(timeZone, zoneClock);
  return zoneClock;
}

export function localTime(now: number, timeZone: string): LocalTime {
  const parts = clockOf(timeZone).formatToParts(now);
  const part = (type: string) => parts.find((candidate) => candidate.type === type)?.value ?? '0';
  return {
    date: `${part('year')}-${part('month')}-${part('day')}`,
    minutes: Number(part('hour')) * 60 + Number(part('minute')),
  };
}

export function addDays(date: string, days: number): string {
  if (days === 0) return date;
  const moved = new Date(`${date}T00:00:00Z`);
  moved.setUTCDate(moved.getUTCDate() + days);
  return moved.toISOString().slice(0, 10);
}

/** 1 for Monday to 7 for Sunday. */
export const isoWeekday = (date: string) => new Date(`${date}T00:00:00Z`).getUTCDay() || 7;

/** "HH:mm" */
export const clock = (minutes: number) => {
  const [hours, rest] = [Math.floor(minutes / 60) % 24, minutes % 60];
  return [hours, rest].map((part) => String(part).padStart(2, '0')).join(':');
};

/** "YYYY-MM-DD HH:mm:ss"; minutes past midnight go on into the next day. */
export const momentText = ({ date, minutes }: LocalTime) =>
  `${addDays(date, Math.floor(minutes / MINUTES_A_DAY))} ${clock(minutes)}:00`;

/** The moment at which a place's clock shows "YYYY-MM-DD HH:mm:ss", in milliseconds since 1970. */
export function momentAt(text: string, timeZone: string): number {
  const asUtc = Date.parse(`${text.replace(' ', 'T')}Z`);
  const ahead = (moment: number) => {
    const { date, minutes } = localTime(moment, timeZone);
    return (
      Date.parse(`${date}T00:00:00Z`) + minutes * 60_000 - Math.floor(moment / 60_000) * 60_000
    );
  };
  // The clock may have been changed between the first guess and the moment itself.
  return asUtc - ahead(asUtc - ahead(asUtc));
}

const slotsOn = (week: Week, date: string) => week[isoWeekday(date) - 1] ?? [];

/** Today's slots and those of yesterday that are still running, in minutes after today's midnight. */
function slotsAround(week: Week, date: string): Slot[] {
  const yesterday = slotsOn(week, addDays(date, -1));
  const carried = yesterday.map(
    ([from, until]): Slot => [from - MINUTES_A_DAY, until - MINUTES_A_DAY],
  );
  return [...carried, ...slotsOn(week, date)];
}

export const isOpen = (week: Week, { date, minutes }: LocalTime) =>
  slotsAround(week, date).some(([from, until]) => from <= minutes && minutes < until);

/** When it opens next, or null for one that never does. */
export function nextOpening(week: Week, { date, minutes }: LocalTime): string | null {
  for (let days = 0; days <= DAYS_AHEAD; days++) {
    const day = addDays(date, days);
    const next = slotsOn(week, day).find(([from]) => days > 0 || from > minutes);
    if (next) return momentText({ date: day, minutes: next[0] });
  }
  return null;
}

/** A business day's slots, in minutes after its midnight: what is open in the night belongs to it. */
function businessSlots(week: Week, date: string): Slot[] {
  const tomorrow = slotsOn(week, addDays(date, 1)).map(
    ([from, until]): Slot => [from + MINUTES_A_DAY, until + MINUTES_A_DAY],
  );
  const joined: Slot[] = [];
  for (const slot of [...slotsOn(week, date), ...tomorrow]) {
    const last = joined.at(-1);
    if (last?.[1] === slot[0]) joined.splice(-1, 1, [last[0], slot[1]]);
    else joined.push(slot);
  }
  return joined
    .map(
      ([from, until]): Slot => [
        Math.max(from, DAY_START),
        Math.min(until, DAY_START + MINUTES_A_DAY),
      ],
    )
    .filter(([from, until]) => from < until);
}

/**
 * The slots of this business day and the next, as the takeaway lists carry them; `nextOpening` looks
 * further. By the first one's end the apps tell what still arrives today, so the slot that is running
 * or comes next today leads.
 */
export function businessHours(week: Week, service_type: string, { date, minutes }: LocalTime) {
  const businessDate = addDays(date, minutes < DAY_START ? -1 : 0);
  const hours = Array.from({ length: DAYS_LISTED }, (_, days) =>
    addDays(businessDate, days),
  ).flatMap((day) =>
    businessSlots(week, day).map(
      ([from, until]): BusinessHours => ({
        business_date: day,
        service_type,
        open_at: momentText({ date: day, minutes: from }),
        close_at: momentText({ date: day, minutes: until }),
      }),
    ),
  );
  const now = momentText({ date, minutes });
  const midnight = momentText({ date, minutes: MINUTES_A_DAY });
  const leads = ({ open_at = '', close_at = '' }: BusinessHours) =>
    close_at > now && open_at < midnight;
  const leading = hours.find(leads);
  return leading ? [leading, ...hours.filter((slot) => slot !== leading)] : hours;
}

/** The week as the information page prints it: "11:00 - 14:30", or "MON 18:00 - TUE 02:00". */
export function weekTexts(week: Week): WeekHours {
  const days = WEEKDAYS.map((day, index) => {
    const tomorrow = WEEKDAYS[(index + 1) % WEEKDAYS.length];
    const texts = (week[index] ?? []).map(([from, until]) =>
      until > MINUTES_A_DAY
        ? `${day} ${clock(from)} - ${tomorrow} ${clock(until)}`
        : `${clock(from)} - ${until === MINUTES_A_DAY ? '23:59' : clock(until)}`,
    );
    return [day, texts.length ? texts : ['CLOSED']] as const;
  });
  return Object.fromEntries(days);
}
