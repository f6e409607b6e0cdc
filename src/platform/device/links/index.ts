import { Linking } from 'react-native';
import { buildKeys } from '../../build/buildKeys';
import { settings } from '../../build/settings';
import { signInReturnsOf } from '../../build/signInReturns';
import { device } from '../info';
import type { Links } from './types';

const signInReturns = Object.values(
  signInReturnsOf(settings.signIn, buildKeys, device.bundleId),
).filter(Boolean);

/** Whoever opened a sign-in page waits for its return, which holds a key and names no screen. */
const isLink = (url: string) => !signInReturns.some((start) => url.startsWith(start));

export const links: Links = {
  async first() {
    const url = await Linking.getInitialURL();
    // The system may have ended the app while the page was open.
    return url && isLink(url) ? url : null;
  },
  follow(listener) {
    const subscription = Linking.addEventListener('url', ({ url }) => {
      if (isLink(url)) listener(url);
    });
    return () => subscription.remove();
  },
};
