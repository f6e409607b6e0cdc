import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { AppState } from 'react-native';
import { onAppStateChange } from '../appState';

const whenInFront = () =>
  new Promise<void>((done) => {
    if (AppState.currentState === 'active') return done();
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      done();
    });
  });

/** iOS asks the person, once, whether other firms may follow him. */
export async function askTrackingPermission(): Promise<void> {
  // It drops the question of an app that is still starting.
  await whenInFront();
  await requestTrackingPermissionsAsync();
}
