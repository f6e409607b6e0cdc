/*
 * Reports the phone's connection through expo-network, once or at each change; a state that the
 * system leaves open counts as connected.
 */
import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { Connectivity } from './types';

export const connectivity: Connectivity = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected ?? true,
  follow(listener) {
    const subscription = addNetworkStateListener(({ isConnected }) =>
      listener(isConnected ?? true),
    );
    return () => subscription.remove();
  },
};
