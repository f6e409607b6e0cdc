import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { askTrackingPermission } from './index';

jest.mock('expo-tracking-transparency', () => ({ requestTrackingPermissionsAsync: jest.fn() }));

it('holds the question back until the app is in front', async () => {
  const follow = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove() {} });
  const asked = askTrackingPermission();
  const tell = follow.mock.lastCall?.[1];
  tell?.('inactive');
  await Promise.resolve();
  expect(requestTrackingPermissionsAsync).not.toHaveBeenCalled();
  tell?.('active');
  await asked;
  expect(requestTrackingPermissionsAsync).toHaveBeenCalledTimes(1);
});
