/*
 * Plays the Android shell's module in a browser by handing the orders' JSON to the recorder.
 */
import { record } from '../../services/recorder';
import type { LiveOrderNotification } from './types';

export const liveOrderNotification = (): LiveOrderNotification => ({
  triggerLiveOrderPushNotification: (orders) =>
    void record('liveOrderNotification', 'triggerLiveOrderPushNotification', orders),
});
