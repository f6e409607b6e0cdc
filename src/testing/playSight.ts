import type { AppStateStatus } from 'react-native';

/** Puts the app behind others, or back in front. */
export async function playSight(currentState: AppStateStatus) {
  const { AppState } = await import('react-native');
  const { playAppState } = await import('#/platform/device/appState');
  Object.assign(AppState, { currentState });
  playAppState(currentState);
}
