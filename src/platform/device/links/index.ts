import { Linking } from 'react-native';
import { settings } from '../../build/settings';
import type { Links } from './types';

export const links: Links = {
  first: async () => (await Linking.getInitialURL()) ?? null,
  follow(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      // A sign-in provider's page leads back by it, and whoever opened that page waits for it.
      if (!url.startsWith(settings.signIn.redirectUrl)) listener(url);
    });
    return () => subscription.remove();
  },
};
