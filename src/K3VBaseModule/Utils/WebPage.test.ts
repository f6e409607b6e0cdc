import { isLandingHome } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { browserPage } from '#/platform/page/browserPage';
import { pageDocument } from '#/platform/page/pageDocument';
import {
  extractCSSVariables,
  getInitialConfigWeb,
  getPrerenderData,
  getUserAgent,
  isInAppBrowser,
  replaceWindowRoute,
} from './WebPage';
import { getHeaderBackgroundColor, getSeoContentForTakeawayList } from './WebSeo';

jest.mock('#/platform/build/buildKeys', () => {
  const { buildKeys } = jest.requireActual('#/platform/build/buildKeys');
  return { buildKeys: { ...buildKeys, PLATFORM_WORD: 'web' } };
});

const HOST = 'shop.test:8080';

function render(record: unknown) {
  const encoded = Buffer.from(JSON.stringify(record)).toString('base64');
  jest.spyOn(pageDocument, 'readElement').mockReturnValue(encoded);
  jest.spyOn(browserPage, 'host').mockReturnValue(HOST);
}

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

describe('what the server rendered into the page', () => {
  const store = { host: HOST, name: 'Café Ötzi' };
  const initConfig = { landing_page: '/' };

  it('is read as a record or as JSON text, in any alphabet', () => {
    render({ store, initConfig });
    expect(getPrerenderData()).toEqual({ result: initConfig, storeData: store });
    render({ store, initConfig: JSON.stringify(initConfig) });
    expect(getInitialConfigWeb()).toEqual(initConfig);
  });

  it.each([
    ['for another host', { initConfig, store: { host: 'other.test' } }],
    ['without a store', { initConfig }],
  ])('doesn’t count when it was rendered %s', (_, record) => {
    render(record);
    expect(getPrerenderData()).toEqual({ result: null, storeData: null });
    expect(getPrerenderData({ skipHostValidation: true }).result).toEqual(initConfig);
  });

  it('leaves the site without a configuration when it is damaged', () => {
    jest.spyOn(pageDocument, 'readElement').mockReturnValue('%%%');
    expect(getInitialConfigWeb()).toBeNull();
    expect(isLandingHome(null)).toBe(false);
  });
});

it('repeats a change of address at most six times while the browser shows another', () => {
  jest.useFakeTimers();
  const replace = jest.spyOn(pageDocument, 'replaceHistory');
  jest.spyOn(browserPage, 'path').mockReturnValue('/elsewhere');
  replaceWindowRoute(null, null, '/menu?a=1', true);
  jest.advanceTimersByTime(60_000);
  expect(replace).toHaveBeenCalledTimes(7);
});

it.each([
  ['Mozilla/5.0 (Windows NT 10.0) Chrome/140 Safari/537', 'Windows', false],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 18 like Mac OS X) Safari/604', 'macOS', true],
  ['Mozilla/5.0 (Linux; Android 15; wv) Chrome/140 Safari/537', 'androidWeb', true],
  ['Mozilla/5.0 (Macintosh) iOS', 'iosWeb', true],
  ['', 'Unknown', true],
])('tells the browser from "%s"', (agent, word, isInApp) => {
  jest.spyOn(browserPage, 'userAgent').mockReturnValue(agent);
  expect(getUserAgent()).toBe(word);
  expect(isInAppBrowser()).toBe(isInApp);
});

it('reads the colours of a site', () => {
  const sheet = ':root { --navColor : #fff ;--primaryColor:red; --navColor: #000; }';
  expect(extractCSSVariables(sheet)).toEqual({ navColor: '#000', primaryColor: 'red' });
  const transparent = { backgroundColor: 'rgba(0, 0, 0, 0)' };
  expect(getHeaderBackgroundColor({ navEle: transparent })).toBe('#ffffff');
  expect(
    getHeaderBackgroundColor({ navEle: transparent, HedEle: { backgroundColor: 'red' } }),
  ).toBe('red');
});

it('heads a list for search engines by what the page is about', () => {
  const headLine = (...names: Parameters<typeof getSeoContentForTakeawayList>) =>
    getSeoContentForTakeawayList(...names)?.headLine;
  expect(headLine('milton-keynes')).toBe('Takeaways in Milton Keynes');
  expect(headLine('milton-keynes', 'fish-and-chips')).toBe(
    'Fish And Chips takeaways in Milton Keynes',
  );
  expect(headLine('milton-keynes', '', 'MK9 1AA')).toBe('Takeaways in Milton Keynes, MK9 1AA');
  expect(headLine('')).toBeUndefined();
});
