import { AppState, type AppStateStatus } from 'react-native';

type Listener = (state: AppStateStatus) => void;

const listeners = new Set<Listener>();

/** Calls back when the app comes to the front or leaves it; returns how to stop. */
export function onAppStateChange(listener: Listener) {
  const subscription = AppState.addEventListener('change', listener);
  listeners.add(listener);
  return () => {
    subscription.remove();
    listeners.delete(listener);
  };
}

/** Nothing is drawn there. */
export const isInBackground = () => AppState.currentState === 'background';

/** For a stand-in that plays another app. */
export function playAppState(state: AppStateStatus) {
  for (const listener of [...listeners]) listener(state);
}
