import { loadBuild } from '#/testing/loadBuild';
import type * as Scripts from './pageScripts';
import type * as Data from './thirdPartyData';

/** A site's page, with the texts of the scripts that it was told to run. */
function openPage(page: { path?: string; query?: string } = {}) {
  loadBuild({ flavour: 'customer', kind: 'site', page });
  const scripts = new Map<string, string>();
  const { pageHead } = jest.requireActual('#/platform/page/pageHead');
  Object.assign(pageHead, {
    addScript: (id: string, _attributes: object, text: string) => void scripts.set(id, text),
  });
  const { handleSeo, handlecgadvertising }: typeof Scripts = require('./pageScripts');
  return { scripts, handleSeo, handlecgadvertising };
}

/** Runs a script as a page would, and answers what it left on the page. */
function run(script = '') {
  const added: { src?: string }[] = [];
  const document = {
    createElement: () => ({}),
    head: { append: (element: object) => void added.push(element) },
  };
  const window: Record<string, { queue: ArrayLike<unknown>[] }> = {};
  new Function('window', 'document', script)(window, document);
  return { added, told: window.fbq?.queue.map((words) => Array.from(words)) };
}

it('an id of the configuration stays an id, whatever it holds', () => {
  const { scripts, handleSeo } = openPage();
  const id = `1'"); throw 1; //</script>`;
  handleSeo(`GTM-1&a="'`, null, id, false);
  const pixel = run(scripts.get('facebook_pixel'));
  expect(pixel.told).toEqual([
    ['init', id],
    ['track', 'PageView'],
  ]);
  expect(scripts.get('facebook_pixel')).not.toContain('</script>');
  const [tags] = run(scripts.get('google_analytics')).added;
  expect(new URL(tags?.src ?? '').searchParams.get('id')).toBe(`GTM-1&a="'`);
});

it('a page that is drawn ahead has no tags, and a script of the owner’s own runs as it is', () => {
  const ahead = openPage({ query: '?prerendering=1' });
  ahead.handleSeo('GTM-1', null, '1', false);
  expect([...ahead.scripts.keys()]).toEqual(['facebook_pixel']);
  const { scripts, handleSeo } = openPage();
  handleSeo('/* plainGtm */ start()', null, null, false);
  expect([...scripts.values()]).toEqual(['/* plainGtm */ start()']);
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
