/*
 * Checks where a choice on a provider's page leads: back to a local site, to a phone app's own
 * address, or nowhere. `choose` sends what the page's form would send, and the tests read the
 * `location` header of the answer without following it.
 */
import { startService } from '../testDevice.ts';

const SITE = 'http://market-site.app.localhost:8080';

/**
 * The given fields come last, so they can replace the defaults, which are a known customer of
 * Apple.
 */
async function choose(fields: Record<string, string>) {
  const { service } = startService();
  const query = new URLSearchParams({ provider: 'APPLE', choice: 'known', ...fields });
  return service.request(`${SITE}/social.yumvia.test/social/choice?${query}`);
}

test.each([
  ['sit-yumvia.test', `${SITE}/social/`],
  ['sit-tavola.test', 'http://customer-site.app.localhost:8080/social/'],
  ['market-site.app.localhost:8080', `${SITE}/social/`],
])('a page that %s sent somebody to leads back there', async (host, start) => {
  const location = (await choose({ host })).headers.get('location') ?? '';
  expect(location.slice(0, start.length)).toBe(start);
  // The pattern also rules out `refused`, the word that takes the token's place when there is
  // none.
  expect(location.slice(start.length)).toMatch(/^[0-9a-f]{32}\?type=APPLE$/);
});

// The whole host must fit, with its port, and so must the whole redirect: the last row begins like
// an app's address and still gets nothing.
test.each<Record<string, string>>([
  { host: 'thief.test' },
  { host: 'market-site.app.localhost:8080.thief.test' },
  { host: 'market-site.app.localhost:80' },
  { redirect: 'https://thief.test/' },
  { redirect: 'https://oauth/' },
  { redirect: 'com.yumvia.app://oauth/@thief.test' },
])('a token goes to no stranger: %j', async (fields) => {
  expect((await choose(fields)).headers.get('location')).toBeNull();
});

test('a phone app hears by the address that only it answers', async () => {
  const redirect = 'com.tavola.app://oauth/';
  const location = (await choose({ redirect })).headers.get('location') ?? '';
  expect(location.slice(0, redirect.length + 1)).toBe(`${redirect}?`);
  expect(new URL(location).searchParams.get('token')).toMatch(/^[0-9a-f]{32}$/);
});

test('a new customer of Apple brings a name, a refused one a token that doesn’t hold', async () => {
  const host = 'sit-yumvia.test';
  const named = new URL((await choose({ host, choice: 'new' })).headers.get('location') ?? '');
  // The path is `/socialv1/`, the token, a slash and the data. Its first part after splitting is
  // the empty one before the first slash, so the data has index 3.
  const data = named.pathname.split('/')[3] ?? '';
  expect(JSON.parse(decodeURIComponent(data)).name).toEqual({
    firstName: 'Nico',
    lastName: 'Newham',
  });
  const refused = await choose({ host, choice: 'failed' });
  expect(refused.headers.get('location')).toBe(`${SITE}/social/refused?type=APPLE`);
});
