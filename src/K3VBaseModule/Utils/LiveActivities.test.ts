/*
 * Sends one running and one finished order through the function and checks which native call each
 * of them reaches.
 */
import { liveActivities } from '#/platform/device/liveActivities';
import { startLiveActivityIOS } from './LiveActivities';

jest.mock('#/platform/device/liveActivities', () => {
  // Created once, outside the returned function, so the code under test and the assertions see the
  // same mocks.
  const activities = { startLiveOrderTracking: jest.fn(), removeLiveActivity: jest.fn() };
  return { liveActivities: () => activities };
});

it('shows running orders on the lock screen, and takes finished ones away', () => {
  startLiveActivityIOS([
    { id: 5, duration: 20, status: 2 },
    { duration: 0, orderType: 'delivery' },
  ]);
  const activities = liveActivities();
  expect(activities?.startLiveOrderTracking).toHaveBeenCalledTimes(1);
  // The native method takes its values by position, so their number matters.
  expect(jest.mocked(activities?.startLiveOrderTracking)?.mock.calls[0]).toHaveLength(11);
  expect(jest.mocked(activities?.removeLiveActivity)?.mock.calls[0]?.slice(0, 3)).toEqual([
    -1,
    'delivery',
    0,
  ]);
});
