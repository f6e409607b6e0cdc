/*
 * Checks followDriver's steps, headings and restarts under fake timers and a fixed random value,
 * which make the number and place of the steps predictable. The follow helper stands in for a
 * React state setter: it applies each change to the marker it holds and records the result. The
 * tests feed lists with the newest place first, advance the clock and compare what was shown.
 */
import type { LatLng } from '../../Utils/trackingGeometry';
import { type DriverMarker, followDriver } from './followDriver';

/**
 * The next two places differ from this one in a single coordinate each, which gives headings of
 * about 0 and 90.
 */
const A = { latitude: 53.96, longitude: -1.08 };
const NORTH_OF_A = { latitude: 53.97, longitude: -1.08 };
const EAST_OF_A = { latitude: 53.96, longitude: -1.07 };
const AWAY = { latitude: 54.5, longitude: -2 };

/**
 * In milliseconds; the test of a replaced path counts on one step in each such span.
 */
const STEP = 2000;

beforeEach(() => {
  jest.useFakeTimers();
  // Each step goes an eighth of the leg further.
  jest.spyOn(Math, 'random').mockReturnValue(0.5);
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

function follow() {
  let marker: DriverMarker | null = null;
  const seen: DriverMarker[] = [];
  const driver = followDriver((change) => {
    marker = change(marker);
    if (marker) seen.push(marker);
  });
  return {
    ...driver,
    /** What was shown since the last call. */
    shown: () => seen.splice(0),
  };
}

/** How much of the way lies behind the marker. */
const along = (from: LatLng, to: LatLng, { coordinate }: DriverMarker) =>
  Math.hypot(coordinate.latitude - from.latitude, coordinate.longitude - from.longitude) /
  Math.hypot(to.latitude - from.latitude, to.longitude - from.longitude);

test.each([
  ['north', NORTH_OF_A, 0],
  ['due east', EAST_OF_A, 90],
])('the marker heads %s and moves on until just before the newest place', (_, to, bearing) => {
  const driver = follow();
  driver.takeIn([A]);
  expect(driver.shown()).toEqual([{ coordinate: expect.objectContaining(A), rotation: 45 }]);

  // The first step is shown within this call, before any timer runs, so it is collected
  // separately.
  driver.takeIn([to, A]);
  const [first] = driver.shown();
  jest.advanceTimersByTime(60_000);
  const steps = [first, ...driver.shown()].flatMap((step) => step ?? []);

  expect(steps.map(({ rotation }) => Math.round(rotation))).toEqual(steps.map(() => bearing));
  const parts = steps.map((step) => along(A, to, step));
  // The parts run 0.05, 0.175 and so on up to 0.925; the next would be 1.05, which ends the leg
  // after eight steps.
  expect(parts).toHaveLength(8);
  for (const [at, part] of parts.entries()) expect(part).toBeCloseTo(0.05 + at / 8, 2);
});

test('he turns at each corner that he has told since the last poll', () => {
  const corner = NORTH_OF_A;
  const end = { ...NORTH_OF_A, longitude: -1.07 };
  const driver = follow();
  driver.takeIn([A, AWAY]);
  // A is found behind the corner, so the path is end, corner, A; AWAY is older and dropped.
  driver.takeIn([end, corner, A, AWAY]);
  jest.advanceTimersByTime(60_000);
  const turns = driver.shown().map(({ rotation }) => Math.round(rotation));
  // A Set keeps the order of insertion, so this also proves the order of the turns.
  expect([...new Set(turns)]).toEqual([45, 0, 90]);
});

test('a new path ends the one before it, and so does closing the map', () => {
  const driver = follow();
  driver.takeIn([A]);
  driver.takeIn([NORTH_OF_A, A]);
  jest.advanceTimersByTime(STEP);
  const end = { ...NORTH_OF_A, longitude: -1.07 };
  driver.takeIn([end, NORTH_OF_A, A]);
  driver.shown();

  jest.advanceTimersByTime(2 * STEP);
  // Had the old timer survived, headings of 0 would be mixed in here.
  expect(driver.shown().map(({ rotation }) => Math.round(rotation))).toEqual([90, 90]);

  driver.stop();
  jest.advanceTimersByTime(60_000);
  expect(driver.shown()).toEqual([]);
});

test('whose last place is no longer listed is put where he is now', () => {
  const driver = follow();
  driver.takeIn([A]);
  driver.takeIn([NORTH_OF_A, A]);
  driver.shown();
  driver.takeIn([AWAY]);
  // The heading north is kept; 45 is only for a marker that was not shown before.
  expect(driver.shown()).toEqual([{ coordinate: expect.objectContaining(AWAY), rotation: 0 }]);
  jest.advanceTimersByTime(60_000);
  expect(driver.shown()).toEqual([]);
});
