/*
 * Checks how the environment is chosen: from the page's host on a site, from the configurator
 * record on a phone. One page object is handed to the build and changed between assertions, so the
 * getters have to read the host at each call and not keep it from load time.
 */
import { type Flavour, type Kind, loadBuild } from '#/testing/loadBuild';

const page = { host: '', baseHost: '' };

/** The modules as a build with these keys loads them; the page's host can change afterwards. */
function load(flavour: Flavour, kind: Kind) {
  // The build has to be set up before the requires below, since the config modules read their
  // build keys while they load.
  loadBuild({ flavour, kind, page });
  return {
    ...(require('./EnvironmentGetters') as typeof import('./EnvironmentGetters')),
    ...(require('../Utils/Platform') as typeof import('../Utils/Platform')),
    ...(require('./Environments') as typeof import('./Environments')),
    ...(require('./AppConfig') as typeof import('./AppConfig')),
  };
}

describe('on a site', () => {
  const site = load('market', 'site');

  // The record passed to isNonProd says QA in each row, yet "pizza-place.co" expects false: on a
  // site the record is ignored. "preprod-pizza.co" also expects false there, because
  // pre-production counts only when asked for, as getEnvPath(true) and the gift-card shop do.
  it.each<[string, 'QA' | 'PREPROD' | null]>([
    // A hyphen of the takeaway's own doesn't make a test site a live one.
    ['pizza-place.yumvia-sit.com', 'QA'],
    ['qa-pizza.co', 'QA'],
    ['sit-yumvia.test', 'QA'],
    ['preprod-pizza.co', 'PREPROD'],
    ['qa.pizza.co', null],
    ['yumvia-sit.com.co', null],
    ['pizza-place.co', null],
    ['', null],
  ])('%s belongs to %s', (host, environment) => {
    page.host = host;
    expect(site.getEnvPath(true)).toBe(environment);
    expect(site.isNonProd({ config_env_type: 'QA' })).toBe(environment === 'QA');
    const shop = site.AppConfig.giftCardPurchase[environment ?? 'PROD'];
    expect(site.getGiftCardPurchaseUrl()).toBe(shop);
  });

  it('knows its host behind "www.", a page cache and a developer’s machine', () => {
    page.host = 'www.pizza.co';
    expect(site.getWebHost()).toBe('pizza.co');
    Object.assign(page, { host: 'page-cache.test', baseHost: 'pizza.co' });
    expect(site.getWebHost()).toBe('pizza.co');
    page.host = 'market-site.app.localhost:8080';
    expect(site.getWebHost()).toBe(site.URL.LOCAL_HOST);
    expect(site.isLowerEnvironment(site.getWebHost())).toBe(true);
    expect(site.isYumviaDomain()).toBe(true);
  });

  it('finds its files by the digest of its host', () => {
    page.host = 'pizza.co';
    expect(site.getMd5Hash('abc')).toBe('900150983cd24fb0d6963f7d28e17f72');
    expect(site.getWebInitialConfigUrl()).toMatch(
      new RegExp(`^https://[^/]+/init/config/production/franchise/${site.getMd5Hash('pizza.co')}`),
    );
    // The word QA maps to the folder "sit", whereas a host without an environment of its own gets
    // "production".
    page.host = 'qa-pizza.co';
    expect(site.getWebInitialConfigUrl()).toContain('/init/config/sit/franchise/');
  });
});

it('goes by the configurator record on a phone, also where it is held as text', () => {
  const phone = load('customer', 'phone');
  const test = '{"config_env_type":"QA"}';
  expect(phone.getVantorConfigURL(test)).toBe(phone.AppConfig.vantorConfig.QA);
  // Broken text reads as no record, so the type falls back to LIVE and the PROD address is chosen.
  expect(phone.getVantorConfigURL('{broken')).toBe(phone.AppConfig.vantorConfig.PROD);
  expect(phone.getEnvHost({ config_base_url: phone.URL.PRE_PROD_ONLINE })).toBe('preprod_host');
  expect([phone.getWebHost(), phone.directAPI, phone.isYumviaDomain()]).toEqual(['', '', false]);
});
