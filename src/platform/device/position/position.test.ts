import { devicePosition } from './index';

jest.mock('expo-location', () => ({ __esModule: true, LocationAccuracy: { High: 4 } }));

const OPTIONS = {
  isHighAccuracy: true,
  showsOwnDialog: false,
  triesWhenOff: true,
  timeoutMs: 5000,
  maximumAgeMs: 10,
};

function phone(facts: { isOn: boolean; granted: boolean; find: () => Promise<unknown> }) {
  Object.assign(jest.requireMock('expo-location'), {
    hasServicesEnabledAsync: async () => facts.isOn,
    getForegroundPermissionsAsync: async () => facts,
    getLastKnownPositionAsync: async () => null,
    getCurrentPositionAsync: facts.find,
  });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const fails = () => Promise.reject(new Error('In the system’s own words'));

test.each([
  [{ isOn: false, granted: true, find: fails }, 2, 'Location services disabled.'],
  [{ isOn: true, granted: false, find: fails }, 1, 'Location permission not granted.'],
  [
    { isOn: true, granted: true, find: () => new Promise(() => {}) },
    3,
    'Location request timed out.',
  ],
])('a phone with %j tells why it has no fix', async (facts, code, message) => {
  phone(facts);
  const outcome = devicePosition.fix(OPTIONS).catch((failure) => failure);
  await jest.advanceTimersByTimeAsync(OPTIONS.timeoutMs);
  expect(await outcome).toMatchObject({ code, message });
});

test('a cancelled watch ends on the device too, even before it has begun', async () => {
  const remove = jest.fn();
  const onMove = jest.fn();
  const started = Promise.withResolvers<{ remove: () => void }>();
  let move = (_place: string) => {};
  Object.assign(jest.requireMock('expo-location'), {
    watchPositionAsync(_: unknown, tell: typeof move) {
      move = tell;
      return started.promise;
    },
  });

  const watch = devicePosition.watch(onMove);
  move('home');
  watch.cancel();
  move('away');
  started.resolve({ remove });
  await jest.advanceTimersByTimeAsync(0);

  expect(onMove.mock.calls).toEqual([['home']]);
  expect(remove).toHaveBeenCalledTimes(1);
});
