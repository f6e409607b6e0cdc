/*
 * Tests the web page helpers and the search engine texts as they behave in a browser. The build is
 * set to the web for the whole run, while each test replaces what the page or the browser reports,
 * such as the rendered element, the host, the path or the user agent, and then calls the real
 * helpers. Those replacements are undone after each test, so none depends on the order of the
 * others.
 */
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

// jest lifts this call above the imports, so the helpers load with the web build. The factory
// fetches the real module itself, as it runs before the imports are ready; the other keys keep
// their values.
jest.mock('#/platform/build/buildKeys', () => {
  const { buildKeys } = jest.requireActual('#/platform/build/buildKeys');
  return { buildKeys: { ...buildKeys, PLATFORM_WORD: 'web' } };
});

const HOST = 'shop.test:8080';

/**
 * Encodes the record the way getPrerenderData decodes it: JSON, as UTF-8 bytes, in base64. The
 * browser's host is set to HOST, so a record counts or not by its own store's host.
 */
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
  // The accented letters take two bytes each in UTF-8. They would come out as two wrong letters
  // each if the decoder stopped after atob.
  const store = { host: HOST, name: 'Café Ötzi' };
  const initConfig = { landing_page: '/' };

  it('is read as a record or as JSON text, in any alphabet', () => {
    render({ store, initConfig });
    expect(getPrerenderData()).toEqual({ result: initConfig, storeData: store });
    // Here the configuration is JSON inside JSON and has to be parsed a second time.
    render({ store, initConfig: JSON.stringify(initConfig) });
    expect(getInitialConfigWeb()).toEqual(initConfig);
  });

  it.each([
    ['for another host', { initConfig, store: { host: 'other.test' } }],
    ['without a store', { initConfig }],
  ])('doesn’t count when it was rendered %s', (_, record) => {
    render(record);
    expect(getPrerenderData()).toEqual({ result: null, storeData: null });
    // The same record is readable once the host isn't compared, which shows that the host alone
    // had ruled it out.
    expect(getPrerenderData({ skipHostValidation: true }).result).toEqual(initConfig);
  });

  it('leaves the site without a configuration when it is damaged', () => {
    // This isn't base64, so decoding throws; getInitialConfigWeb turns that into null, where
    // getPrerenderData would let it through.
    jest.spyOn(pageDocument, 'readElement').mockReturnValue('%%%');
    expect(getInitialConfigWeb()).toBeNull();
    expect(isLandingHome(null)).toBe(false);
  });
});

// The first call is attempt 0. Attempts 0 to 5 each lead to another after 1 + 2 seconds, and
// attempt 6 stops because it is above 5. That makes 1 + 6 = 7 calls within about 19 seconds, so a
// minute of fake time covers them all.
it('repeats a change of address at most six times while the browser shows another', () => {
  jest.useFakeTimers();
  const replace = jest.spyOn(pageDocument, 'replaceHistory');
  jest.spyOn(browserPage, 'path').mockReturnValue('/elsewhere');
  replaceWindowRoute(null, null, '/menu?a=1', true);
  jest.advanceTimersByTime(60_000);
  expect(replace).toHaveBeenCalledTimes(7);
});

// The first matching platform word wins, so the order of that list matters: Android is found
// before Linux, and iOS before Mac. The iPhone's text has "Mac OS X" but no "iOS", hence macOS. An
// empty text names no browser and so counts as in-app.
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

const CHROME = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/142.0.0.0';
const ON_IPHONE = 'Mozilla/5.0 (iPhone; CPU iPhone OS 18_6 like Mac OS X) AppleWebKit/605.1.15';

// The rows that expect false name Safari or Firefox and hold no in-app word. Most of the others
// name Safari too, so it is a word such as wv, FBAV, Line or iPhone that decides.
it.each([
  ['Firefox', 'Mozilla/5.0 (X11; Linux x86_64; rv:145.0) Gecko/20100101 Firefox/145.0', false],
  [
    'Firefox, Android',
    'Mozilla/5.0 (Android 15; Mobile; rv:145.0) Gecko/145.0 Firefox/145.0',
    false,
  ],
  ['Chrome', `Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${CHROME} Safari/537.36`, false],
  ['Chrome, Android', `Mozilla/5.0 (Linux; Android 10; K) ${CHROME} Mobile Safari/537.36`, false],
  [
    'Edge',
    `Mozilla/5.0 (Windows NT 10.0; Win64; x64) ${CHROME} Safari/537.36 Edg/142.0.0.0`,
    false,
  ],
  [
    'Safari',
    'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.6 Safari/605.1.15',
    false,
  ],
  [
    'Samsung',
    'Mozilla/5.0 (Linux; Android 10; K) AppleWebKit/537.36 (KHTML, like Gecko) SamsungBrowser/28.0 Chrome/130.0.0.0 Mobile Safari/537.36',
    false,
  ],
  // A page gets no messages on an iPhone, whatever its browser.
  [
    'Firefox, iPhone',
    `${ON_IPHONE} (KHTML, like Gecko) FxiOS/145.0 Mobile/15E148 Safari/605.1.15`,
    true,
  ],
  [
    'a WebView',
    'Mozilla/5.0 (Linux; Android 14; Pixel 7 Build/UP1A; wv) AppleWebKit/537.36 (KHTML, like Gecko) Version/4.0 Chrome/142.0.0.0 Mobile Safari/537.36',
    true,
  ],
  [
    'a social app',
    `Mozilla/5.0 (Linux; Android 14; Pixel 7) ${CHROME} Mobile Safari/537.36 [FB_IAB/FB4A;FBAV/500.0.0.0;]`,
    true,
  ],
  [
    'a chat',
    `Mozilla/5.0 (Linux; Android 14; Pixel 7) ${CHROME} Mobile Safari/537.36 Line/14.0.0`,
    true,
  ],
  ['a social app, iPhone', `${ON_IPHONE} (KHTML, like Gecko) Mobile/15E148 Instagram 350.0`, true],
])('takes messages where the browser stands by itself: %s', (_, agent, isInApp) => {
  jest.spyOn(browserPage, 'userAgent').mockReturnValue(agent);
  expect(isInAppBrowser()).toBe(isInApp);
});

// A property set twice keeps its last value, and blanks around name and value are dropped. A
// transparent bar is passed over for the next element's colour, then for white.
it('reads the colours of a site', () => {
  const sheet = ':root { --navColor : #fff ;--primaryColor:red; --navColor: #000; }';
  expect(extractCSSVariables(sheet)).toEqual({ navColor: '#000', primaryColor: 'red' });
  const transparent = { backgroundColor: 'rgba(0, 0, 0, 0)' };
  expect(getHeaderBackgroundColor({ navEle: transparent })).toBe('#ffffff');
  expect(
    getHeaderBackgroundColor({ navEle: transparent, HedEle: { backgroundColor: 'red' } }),
  ).toBe('red');
});

// An empty cuisine counts as none, so the postcode is used next; an empty town gives no texts at
// all.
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
