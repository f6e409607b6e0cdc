const page = { path: '/', left: [] as string[] };
const cookies: Record<string, string> = {};
const files: Record<string, string> = {};

jest.mock('#/platform/page/browserPage', () => ({
  browserPage: {
    host: () => 'tavola.test',
    path: () => page.path,
    query: () => '',
    load: (address: string) => void page.left.push(address),
  },
}));
jest.mock('#/platform/storage/cookies', () => ({
  cookies: { set: (name: string, value: string) => void Object.assign(cookies, { [name]: value }) },
}));

process.env.EXPO_PUBLIC_PLATFORM_WORD = 'web';
const { setHttpTransport } =
  require('#/platform/network/http') as typeof import('#/platform/network/http');
const redirects = require('./siteRedirects') as typeof import('./siteRedirects');

const ERROR_PAGE = '<!doctype html><title>Not found</title>';

describe('a site that may have moved', () => {
  beforeEach(() => {
    page.left = [];
    delete cookies.homePageUrl;
    setHttpTransport((address) => {
      const [folder = ''] = /[a-z]+_redirections/.exec(address) ?? [];
      return new Response(files[folder]);
    });
  });

  it.each([
    ['goes to the new address', 'new.test\n', '', '/', 'https://new.test'],
    ['keeps the address’s own scheme', 'http://new.test', '', '/', 'http://new.test'],
    ['stays where the file names itself', 'https://tavola.test/menu', 'other.test', '/', undefined],
    ['looks for a home page elsewhere', ERROR_PAGE, 'home.test', '/', 'https://home.test'],
    ['stays without files', ERROR_PAGE, ERROR_PAGE, '/', undefined],
    ['lets people end their e-mails', 'new.test', '', '/unsubscribe', undefined],
  ])('%s', async (_rule, domain, home, path, address) => {
    Object.assign(files, { domain_redirections: domain, homepage_redirections: home });
    page.path = path;
    await redirects.getConfigDomainRedirectUrl('tavola.test');
    await new Promise((done) => setTimeout(done, 10));
    expect(page.left).toEqual(address ? [address] : []);
    expect(cookies.homePageUrl || undefined).toBe(address);
  });

  it('only remembers the home page of a site that opens elsewhere', async () => {
    Object.assign(files, { domain_redirections: '', homepage_redirections: 'home.test' });
    page.path = '/';
    await redirects.getConfigHomepageRedirectUrl('tavola.test', false);
    expect([page.left, cookies.homePageUrl]).toEqual([[], 'https://home.test']);
  });
});
