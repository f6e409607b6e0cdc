import { BackHandler } from 'react-native';

/** Hears Android's back key, which the navigator handles all the same; returns how to stop. */
export function onHardwareBack(listener: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    listener();
    return false;
  });
  return () => subscription.remove();
}

export const exitApp = () => BackHandler.exitApp();
