/*
 * Checks that addresses which name a screen reach the app, at its start and while it runs, and
 * that the returns of sign-in pages don't.
 */
import type { Linking } from 'react-native';
import { loadBuild } from '#/testing/loadBuild';

jest.mock('../info', () => ({ device: { bundleId: 'com.luigi.app' } }));

const SETTINGS = '{"signIn":{"facebook":{"clientId":"1234"}}}';
const IOS_CLIENT_ID = '56-ab.apps.googleusercontent.com';

// The second address holds a sign-in return in its middle; only the beginning counts.
it.each([
  ['yumvia://basket', true],
  ['https://yumvia.test/fb1234://authorize', true],
  ['fb1234://authorize/?#access_token=secret', false],
  ['com.luigi.app://oauth/?code=secret', false],
  ['com.googleusercontent.apps.56-ab:/oauth2callback?code=secret', false],
])('%s names a screen: %s', async (url, isLink) => {
  loadBuild({ kind: 'iphone', keys: { SETTINGS, IOS_CLIENT_ID } });
  const phone: typeof Linking = require('react-native').Linking;
  jest.spyOn(phone, 'getInitialURL').mockResolvedValue(url);
  const listen = jest.spyOn(phone, 'addEventListener');
  // Imported only now, because the module works out the sign-in returns as it loads and must find
  // the keys given to `loadBuild`.
  const { links } = await import('./index');
  expect(await links.first()).toBe(isLink ? url : null);

  const listener = jest.fn();
  links.follow(listener);
  // Plays the system's event to the listener that `follow` registered.
  listen.mock.calls[0]?.[1]({ url });
  expect(listener.mock.calls).toEqual(isLink ? [[url]] : []);
});
