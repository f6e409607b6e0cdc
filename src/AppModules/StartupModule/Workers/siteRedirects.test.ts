/*
 * Checks where a visitor is sent, and which home page is remembered, for different contents of a
 * host's two redirect files. Each test opens a fresh page through openPage, whose fake transport
 * answers by folder name, then compares the addresses the browser left for and the last value of
 * the home page cookie.
 */
import { finish, holdClock, pass } from '#/testing/clock';
import { loadBuild } from '#/testing/loadBuild';

/** A site's page at this path, whose host has these two files. */
async function openPage(path: string, domain: string, homepage: string) {
  const { left } = loadBuild({ kind: 'site', page: { host: 'tavola.test', path } });
  const { setHttpTransport } = await import('#/platform/network/http');
  setHttpTransport(
    (address) => new Response(/domain_redirections/.test(address) ? domain : homepage),
  );
  const { cookies } = await import('#/platform/storage/cookies');
  const setCookie = jest.spyOn(cookies, 'set');
  // Takes the last write, since one run may set the cookie more than once.
  const remembered = () => setCookie.mock.calls.findLast(([name]) => name === 'homePageUrl')?.[1];
  return { ...(await import('./siteRedirects')), left, remembered };
}

/**
 * Stands for a missing file: the doctype marks it as a page and not an address.
 */
const ERROR_PAGE = '<!doctype html><title>Not found</title>';

describe('a site that may have moved', () => {
  beforeEach(() => holdClock('2026-06-05T18:30:00Z'));

  // Each row holds the rule, the domain file, the homepage file, the path and the address
  // expected, where undefined means that the visitor stays.
  it.each([
    ['goes to the new address', 'new.test\n', '', '/', 'https://new.test'],
    ['keeps the address’s own scheme', 'http://new.test', '', '/', 'http://new.test'],
    ['stays where the file names itself', 'https://tavola.test/menu', 'other.test', '/', undefined],
    ['looks for a home page elsewhere', ERROR_PAGE, 'home.test', '/', 'https://home.test'],
    ['stays without files', ERROR_PAGE, ERROR_PAGE, '/', undefined],
    ['lets people end their e-mails', 'new.test', '', '/unsubscribe', undefined],
  ])('%s', async (_rule, domain, home, path, address) => {
    const page = await openPage(path, domain, home);
    await finish(page.getConfigDomainRedirectUrl('tavola.test'));
    // Nobody waits for the second file.
    await pass(0);
    expect(page.left).toEqual(address ? [address] : []);
    // Without a usable file the cookie is set to an empty string, which counts here the same as
    // never having been set.
    expect(page.remembered() || undefined).toBe(address);
  });

  it('only remembers the home page of a site that opens elsewhere', async () => {
    const page = await openPage('/', '', 'home.test');
    await finish(page.getConfigHomepageRedirectUrl('tavola.test', false));
    expect([page.left, page.remembered()]).toEqual([[], 'https://home.test']);
  });
});
