/*
 * Checks the hours shown in a marker's callout and the regions of the takeaways' map. Both are
 * plain functions, so nothing is drawn; only the hours need a fixed clock.
 */
import { mapRegions } from './mapRegions';
import { todaysHours } from './todaysHours';

const slot = (service_type: string, business_date: string, open: string, close: string) => ({
  service_type,
  business_date,
  open_at: `${business_date} ${open}:00`,
  close_at: `${business_date} ${close}:00`,
});
const friday = slot('Delivery', '2026-05-01', '17:00', '23:00');
const saturday = slot('Delivery', '2026-05-02', '12:00', '22:00');
const fridayCollection = slot('Collection', '2026-05-01', '11:30', '14:00');

// At one in the night the calendar already says Saturday, but the business day is still Friday.
// Saturday's slot must therefore not show, and with that slot alone the day counts as closed.
describe("the callout's hours, at one in the night to Saturday", () => {
  beforeAll(() => void jest.useFakeTimers({ now: new Date('2026-05-02T01:00:00+01:00') }));
  afterAll(() => void jest.useRealTimers());

  test.each([
    ["are Friday's, of delivery", [saturday, fridayCollection, friday], ['5:00 PM - 11:00 PM']],
    [
      'are those of collection on a day without delivery',
      [saturday, fridayCollection],
      ['11:30 AM - 2:00 PM'],
    ],
    ['are none on a closed day', [saturday], []],
    ['are left out when unknown', undefined, undefined],
  ])('%s', (_, business_hours, lines) => {
    expect(todaysHours({ business_hours, time_zone: 'Europe/London' })).toEqual(lines);
  });
});

test('the map opens on the takeaways, else on the address, and follows the address', () => {
  const branches = [
    { id: 1, lat: '53', lng: '-1' },
    { id: 2, lat: '54', lng: '-2' },
  ];
  // Coordinates may come as text or as numbers, and 0 is a valid longitude that must not pass for
  // a missing one.
  const address = { latitude: '51.5', longitude: 0 };
  const atAddress = { latitude: 51.5, longitude: 0 };

  expect(mapRegions([], null, null, true)).toEqual({ initial: undefined, followed: undefined });
  expect(mapRegions([], address, null, true).initial).toMatchObject(atAddress);
  expect(mapRegions(branches, null, null, true).followed).toMatchObject({
    latitude: 53.5,
    longitude: -1.5,
  });
  // The two branches open the map at their middle, (53 + 54) / 2 = 53.5, while the address is
  // followed with the portrait span.
  expect(mapRegions(branches, address, { portraitZoom: 0.1 }, false)).toMatchObject({
    initial: { latitude: 53.5 },
    followed: { ...atAddress, latitudeDelta: 0.1, longitudeDelta: 0.1 },
  });
});
