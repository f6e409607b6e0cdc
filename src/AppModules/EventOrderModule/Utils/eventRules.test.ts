import { startApp } from '#/testing/startApp';
import type { EventRecord } from '../EventOrderModels';
import { usableTables } from './tables';

const SLOTS = ['18:00', '18:30', '21:30'].map((slot) => ({ slot }));
const EVENING: EventRecord = {
  id: 1,
  event_store_id: 9,
  event_date: '2026-06-05',
  event_start_time: '18:00',
  event_end_time: '22:00',
  preorder_start_date: '0000-00-00',
  time_slot_interval: 30,
  slots: SLOTS,
};
const withPreorders = (preorder_start_date: string, preorder_end_date: string) => ({
  ...EVENING,
  preorder_start_date,
  preorder_end_date,
});
const AHEAD = withPreorders('2026-06-01', '2026-06-03');
const LATE = { ...EVENING, event_end_time: '01:00' };

const at = (time: string) => jest.setSystemTime(new Date(`${time}:00+01:00`));

it('an event takes orders when it should, by the takeaway’s clock', async () => {
  await startApp({ flavour: 'customer' });
  const { getEventOrderType } = await import('./getEventOrderType');
  const cases: readonly (readonly [EventRecord, string, string])[] = [
    [EVENING, '2026-06-04T23:59', 'CLOSED'],
    [EVENING, '2026-06-05T17:29', 'PRE-ORDER'],
    [EVENING, '2026-06-05T17:30', 'ORDER NOW'],
    [EVENING, '2026-06-05T21:59', 'ORDER NOW'],
    [EVENING, '2026-06-05T22:00', 'END'],
    [EVENING, '2026-06-06T10:00', 'END'],
    [{ ...EVENING, slots: [] }, '2026-06-05T19:00', 'END'],
    [AHEAD, '2026-05-31T12:00', 'CLOSED'],
    [AHEAD, '2026-06-03T23:00', 'PRE-ORDER'],
    [AHEAD, '2026-06-04T12:00', 'PREORDER_CLOSED'],
    [AHEAD, '2026-06-05T10:00', 'PRE-ORDER'],
    [AHEAD, '2026-06-05T18:00', 'ORDER NOW'],
    [AHEAD, '2026-06-05T22:30', 'END'],
    [AHEAD, '2026-06-06T10:00', 'PREORDER_CLOSED'],
    [withPreorders('2026-06-01', '2026-06-09'), '2026-06-06T10:00', 'END'],
    [LATE, '2026-06-05T23:59', 'ORDER NOW'],
    [LATE, '2026-06-06T00:00', 'END'],
  ];
  const found = cases.map(([event, time]) => {
    at(time);
    return `${time} ${getEventOrderType(event)}`;
  });
  expect(found).toEqual(cases.map(([, time, kind]) => `${time} ${kind}`));
});

it('offers only slots that can still be made', async () => {
  await startApp({ flavour: 'customer' });
  const { getFormattedSlots } = await import('./eventSlots');
  const offered = (time: string, kind: string) => {
    at(`2026-06-05T${time}`);
    return getFormattedSlots(SLOTS, kind, 15).map(({ slot, _index }) => `${_index} ${slot}`);
  };
  expect(offered('18:16', 'ORDER NOW')).toEqual(['0 21:30']);
  expect(offered('23:50', 'ORDER NOW')).toEqual([]);
  expect(offered('23:50', 'PRE-ORDER')).toHaveLength(3);
  const [slot] = getFormattedSlots([{ slot: '18:30', label: 'Gate A' }]);
  expect(slot).toMatchObject({ value: '6:30 PM', desc: '6:30 PM - Gate A' });
});

it.each([
  ['2026-06-05T21:59', '22:00', false],
  ['2026-06-05T22:00', '22:00', true],
  ['2026-06-04T23:00', '22:00', false],
  ['2026-06-06T09:00', '22:00', true],
  ['2026-06-05T23:59', '24:00', false],
  ['2026-06-06T00:00', '24:00', true],
])('at %s an event until %s is over: %s', async (time, end, isOver) => {
  const { isEventExpired } = await import('./isEventExpired');
  jest.useFakeTimers();
  at(time);
  expect(isEventExpired(end, 'Europe/London', '2026-06-05')).toBe(isOver);
  jest.useRealTimers();
});

it('lists tables as people count them, whether their figures come as texts or not', () => {
  const names = ['Table 10', 'Bar', '12B', 'Table 2', 'Garden 1', 3, 'Table'];
  const entries = names.map((name, index) => ({ id: index % 2 ? index : String(index), name }));
  expect(usableTables([...entries, null, { id: 'x', name: 'No id' }, { id: 9, name: '' }])).toEqual(
    [
      { id: 5, name: '3' },
      { id: 2, name: '12B' },
      { id: 1, name: 'Bar' },
      { id: 4, name: 'Garden 1' },
      { id: 6, name: 'Table' },
      { id: 3, name: 'Table 2' },
      { id: 0, name: 'Table 10' },
    ],
  );
});
