import { NativeModules } from 'react-native';
import type { LiveOrderNotification } from './types';

/** Only the Android shell has it. */
export const liveOrderNotification = (): LiveOrderNotification | undefined =>
  NativeModules.K3VNativeModule as LiveOrderNotification | undefined;
