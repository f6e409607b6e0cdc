/*
 * Checks the distance formulas and what is built on them: the threshold test and the search for
 * the nearest saved address. Positions are laid out due north of one point, so the expected metres
 * can be read from the input.
 */
import { getDistanceFromLatLonInKm } from '#/K3VBaseModule/Utils/distance';
import {
  getDistanceFromLatLonInMeters,
  getNearestSavedAddress,
  isDifferentLatLongFromCurrentLocation,
} from './distances';

const HERE = { latitude: 54, longitude: -1 };
/**
 * One degree of latitude counts as 111,194.93 metres, in line with the 111.195 km expected below.
 * The latitude is text, so text coordinates are covered too.
 */
const north = (metres: number) => ({ latitude: String(54 + metres / 111_194.93), longitude: -1 });

test('the two formulas, each on its own globe', () => {
  expect(getDistanceFromLatLonInKm('0', 0, 1, '0')).toBeCloseTo(111.195);
  expect(getDistanceFromLatLonInKm(0, null, 1, 0)).toBeNull();
  expect(getDistanceFromLatLonInMeters(0, 0, 1, 0)).toBe(111_319);
  // Here the cosine comes out a little above 1.
  expect(getDistanceFromLatLonInMeters(0.015, 0, 0.015, 0)).toBe(0);
});

// The measured distance itself serves as the threshold, so rounding can't blur the check that
// equality counts as different.
test('a position at the threshold is a different one, and so is none', () => {
  const metres = Number(isDifferentLatLongFromCurrentLocation(north(50), HERE, 50, true));
  expect(metres).toBeCloseTo(50);
  expect(isDifferentLatLongFromCurrentLocation(north(50), HERE, metres)).toBe(true);
  expect(isDifferentLatLongFromCurrentLocation(HERE, null, 50, true)).toBe(true);
});

test.each([
  [[0], 0],
  [[51, 49], 49],
  [[10, 9, 30], 9],
  [[51], undefined],
])('of addresses %j metres away the near one is at %s', (distances, nearest) => {
  // Each id is also the distance in metres. The address with id -1 has no position and must not be
  // found.
  const saved = [{ id: -1 }, ...distances.map((id) => ({ id, ...north(id) }))];
  expect(getNearestSavedAddress(saved, HERE)?.address.id).toBe(nearest);
});
