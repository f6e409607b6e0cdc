import type { Network } from './types';

export const network: Network = {
  isConnected: async () => navigator.onLine,
  follow(listener) {
    const tell = () => listener();
    addEventListener('online', tell);
    addEventListener('offline', tell);
    return () => {
      removeEventListener('online', tell);
      removeEventListener('offline', tell);
    };
  },
};
