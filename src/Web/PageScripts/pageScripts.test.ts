import { BUILT_IN_SETTINGS } from '#/platform/build/builtInSettings';
import { loadBuild } from '#/testing/loadBuild';
import type * as Scripts from './pageScripts';
import type * as Data from './thirdPartyData';

interface Page {
  fbq?: { queue: ArrayLike<unknown>[] };
  vpr?: { q: ArrayLike<unknown>[] };
}

/** A site's page, with the texts of the scripts that it was told to run, and the addresses of the others. */
function openPage(page: { path?: string; query?: string } = {}) {
  loadBuild({ flavour: 'customer', kind: 'site', page });
  const window = globalThis as Page;
  delete window.fbq;
  delete window.vpr;
  const scripts: string[] = [];
  const fetched: string[] = [];
  Object.assign(jest.requireActual('#/platform/page/pageHead').pageHead, {
    addScript: (_id: string, _attributes: object, text: string) => void scripts.push(text),
  });
  Object.assign(jest.requireActual('#/platform/page/loadScript'), {
    loadScript: async (address: string) => void fetched.push(address),
  });
  const { handleSeo, handlecgadvertising }: typeof Scripts = require('./pageScripts');
  const told = () =>
    [...(window.fbq?.queue ?? []), ...(window.vpr?.q ?? [])].map((words) => Array.from(words));
  return { scripts, fetched, told, handleSeo, handlecgadvertising };
}

it('each firm’s script is fetched once, and finds in its queue what it was told before it came', () => {
  const { scripts, fetched, told, handleSeo, handlecgadvertising } = openPage();
  for (const id of [`GTM-1&a="'`, 'GTM-2']) {
    handleSeo(id, null, id, false);
    handlecgadvertising('12.5', 'GBP', '');
  }
  const { tagManagerScript, pixelScript, advertisingScript } = BUILT_IN_SETTINGS.links;
  const [tags, ...others] = fetched;
  expect(tags).toMatch(tagManagerScript);
  expect(new URL(tags ?? '').searchParams.get('id')).toBe(`GTM-1&a="'`);
  expect(others).toEqual([pixelScript, advertisingScript]);
  expect(told()).toEqual([
    ['init', `GTM-1&a="'`],
    ['track', 'PageView'],
    ['veritonic_id', 'LOCALADV'],
    ['gdpr', ''],
    ['lead', { value: 12.5, currency: 'GBP', type: 'subscriber', category: 'newsletter' }],
  ]);
  expect(scripts).toEqual([]);
});

it('a page that is drawn ahead has no tags, and a script of the owner’s own runs as it is', () => {
  const ahead = openPage({ query: '?prerendering=1' });
  ahead.handleSeo('GTM-1', null, '1', false);
  expect(ahead.fetched).toEqual([BUILT_IN_SETTINGS.links.pixelScript]);
  const { scripts, fetched, handleSeo } = openPage();
  handleSeo('/* plainGtm */ start()', null, null, false);
  expect([scripts, fetched]).toEqual([['/* plainGtm */ start()'], []]);
});

it.each([
  [`<script>load('GTM-AB12')</script>`, 'GTM-AB12'],
  ['<script>nothing</script>', null],
  ['/* plainGtm */ <script>', '/* plainGtm */ <script>'],
  ['GTM-CD34', 'GTM-CD34'],
  ['null', null],
])('finds the container of tags in %s', (tag_manager, gtm) => {
  loadBuild({ flavour: 'customer', kind: 'site' });
  const { getThirdPartyData }: typeof Data = require('./thirdPartyData');
  expect(getThirdPartyData(null, { tag_manager }).gtm).toBe(gtm);
});
