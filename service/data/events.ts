import type { EventRecord } from '#/AppModules/EventOrderModule/EventOrderModels';
import { addDays, clock } from '../hours.ts';

interface EventSeed {
  readonly name: string;
  /** From today on; yesterday is -1. */
  readonly day: number;
  /** In hours: its first time and its end. */
  readonly hours: readonly [first: number, end: number];
  readonly minutesASlot: number;
  /** What a time is called, by its hour. */
  readonly labels?: Readonly<Record<number, string>>;
  /** The first and the last day on which it takes pre-orders. */
  readonly preorders?: readonly [first: number, last: number];
}

const SITTINGS = { 18: 'First sitting', 20: 'Second sitting' };

/** One of each kind, whatever the day. */
const EVENTS: readonly EventSeed[] = [
  { name: 'Market Lunch', day: -1, hours: [12, 15], minutesASlot: 30 },
  {
    name: 'Open Kitchen',
    day: 0,
    hours: [0.25, 24],
    minutesASlot: 15,
    labels: { 8: 'Breakfast', 12: 'Lunch', 19: 'Supper' },
  },
  {
    name: 'Jazz Supper',
    day: 2,
    hours: [19, 23],
    minutesASlot: 30,
    preorders: [-6, -1],
  },
  {
    name: 'Pasta Night',
    day: 3,
    hours: [18, 22],
    minutesASlot: 30,
    labels: SITTINGS,
    preorders: [-2, 2],
  },
  {
    name: 'Truffle Feast',
    day: 12,
    hours: [18, 22],
    minutesASlot: 60,
    labels: SITTINGS,
    preorders: [5, 11],
  },
];

const FIRST_EVENT_ID = 61;
const FIRST_EVENT_STORE_ID = 9401;

function slotsOf({ hours: [first, end], labels = {}, minutesASlot }: EventSeed) {
  const count = Math.ceil(((end - first) * 60) / minutesASlot);
  return Array.from({ length: count }, (_, at) => {
    const minutes = first * 60 + at * minutesASlot;
    return { slot: clock(minutes), label: labels[Math.floor(minutes / 60)] ?? '' };
  });
}

/** The events of a restaurant, as they stand around this day. */
export const eventsAround = (today: string) =>
  EVENTS.map((seed, at): EventRecord => {
    const { day, hours, minutesASlot, name, preorders } = seed;
    const [first, last] = preorders ?? [];
    return {
      id: FIRST_EVENT_ID + at,
      event_store_id: FIRST_EVENT_STORE_ID + at,
      name,
      event_date: addDays(today, day),
      event_start_time: clock(hours[0] * 60),
      event_end_time: clock(hours[1] * 60),
      preorder_start_date: first === undefined ? '0000-00-00' : addDays(today, first),
      preorder_end_date: last === undefined ? '0000-00-00' : addDays(today, last),
      time_slot_interval: minutesASlot,
      slots: slotsOf(seed),
    };
  });
