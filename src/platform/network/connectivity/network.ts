import { addNetworkStateListener, getNetworkStateAsync } from 'expo-network';
import type { Network } from './types';

export const network: Network = {
  isConnected: async () => (await getNetworkStateAsync()).isConnected ?? true,
  follow(listener) {
    const subscription = addNetworkStateListener(() => listener());
    return () => subscription.remove();
  },
};
