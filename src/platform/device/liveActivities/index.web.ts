/*
 * Plays the iOS shell's module in a browser by handing each call to the recorder with its
 * arguments; `void` drops the recorder's result.
 */
import { record } from '../../services/recorder';
import type { LiveActivities } from './types';

const SERVICE = 'liveActivities';

export const liveActivities = (): LiveActivities => ({
  startLiveOrderTracking: (...order) => void record(SERVICE, 'startLiveOrderTracking', ...order),
  removeLiveActivity: (...order) => void record(SERVICE, 'removeLiveActivity', ...order),
  appIsTerminated: () => void record(SERVICE, 'appIsTerminated'),
});
