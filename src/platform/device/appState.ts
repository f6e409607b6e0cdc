import { AppState, type AppStateStatus } from 'react-native';

/** Calls back when the app comes to the front or leaves it; returns how to stop. */
export function onAppStateChange(listener: (state: AppStateStatus) => void) {
  const subscription = AppState.addEventListener('change', listener);
  return () => subscription.remove();
}
