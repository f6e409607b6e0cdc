/*
 * Checks the rules of the pin with plain values, without rendering a map. Each test builds a pin
 * from route params and the shared surroundings, shifts it by some metres where needed, and looks
 * at the limit, the accuracy or the point that is handed on.
 */
import {
  accuracyOf,
  firstPin,
  isMoved,
  isOutside,
  type Pin,
  pinnedPoint,
  type Surroundings,
} from './pin';

const DOOR = { latitude: 53.96, longitude: -1.08 };
const COUNTRY = { latitude: 55, longitude: -3 };
/**
 * One metre in degrees of latitude.
 */
const METRE = 1 / 111_319.5;

const around: Surroundings = {
  addressFromLocation: null,
  selectedPostcode: null,
  countryCentre: COUNTRY,
  defaultCentre: COUNTRY,
  isAtTakeaway: false,
  circleRadius: '300',
  streetSpan: { latitudeDelta: 0.001, longitudeDelta: 0.001 },
};

/**
 * Eastward the same factor is used without regard to latitude, so at 53.96 degrees a step of 5
 * covers only about 3 m. The limits are therefore tested with moves to the north.
 */
const moved = (pin: Pin, north: number, east = 0): Pin => ({
  ...pin,
  point: {
    latitude: pin.start.latitude + north * METRE,
    longitude: pin.start.longitude + east * METRE,
  },
});

// The larger of the address's radius and the circle's 300 counts, so a radius of 100 doesn't
// narrow it.
test.each([
  [undefined, 300],
  [100, 300],
  [500, 500],
])('an address of radius %s may be moved %s m and no further', (radius, limit) => {
  const pin = firstPin({ viewType: 'edit', data: { ...DOOR, radius } }, around);
  expect(isOutside(moved(pin, limit))).toBe(false);
  expect(isOutside(moved(pin, limit + 1))).toBe(true);
});

test('only a move along both axes is precise, but any is handed on', () => {
  const pin = firstPin({ viewType: 'add', isFromAddresForm: true, data: DOOR }, around);
  expect([pin, moved(pin, 5), moved(pin, 5, 5)].map(isMoved)).toEqual([false, false, true]);
  expect(pinnedPoint(pin)).toEqual(DOOR);
  expect(pinnedPoint(moved(pin, 5))).not.toEqual(DOOR);
});

test('a pin that was placed with care stays precise when it is looked at again', () => {
  const params = { viewType: 'add', isFromAddresForm: true, data: DOOR };
  const pin = firstPin(params, around);
  expect(accuracyOf(pin, params)).toBe('APPROXIMATE');
  expect(accuracyOf(pin, { ...params, location_accuracy: 'PRECISE' })).toBe('PRECISE');
});

test.each([
  ['a saved address without position', { viewType: 'edit', data: { id: 1 } }],
  ['a form that shows the country', { viewType: 'add', isFromAddresForm: true, ...COUNTRY }],
  ['an entry by hand', { viewType: 'add', isManual: true }],
  ['nothing at all', {}],
])('%s can be placed anywhere, and has no position until it is', (_, params) => {
  const pin = firstPin(params, around);
  expect(pin.point).toEqual(COUNTRY);
  expect(pinnedPoint(pin)).toBeUndefined();
  const far = moved(pin, 100_000, 100_000);
  expect(isOutside(far)).toBe(false);
  expect(pinnedPoint(far)).toEqual(far.point);
});
