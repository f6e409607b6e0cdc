import { Linking } from 'react-native';
import type { Links } from './types';

export const links: Links = {
  first: async () => (await Linking.getInitialURL()) ?? null,
  follow(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
