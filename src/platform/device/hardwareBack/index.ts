import { BackHandler } from 'react-native';

/** Hears Android's back key; returns how to stop. A listener that answers true has dealt with it. */
export function onHardwareBack(listener: () => unknown) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => listener() === true);
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
