import { NativeModules } from 'react-native';
import type { LiveActivities } from './types';

/** Only the iOS shell has it. */
export const liveActivities = (): LiveActivities | undefined =>
  NativeModules.RNLiveOrderTracking as LiveActivities | undefined;
