/*
 * Checks what a build accepts and what it makes of it, with the repository's own `.env.example` as
 * the working base. Most tests change one or two values of that example, or hand over a small set
 * of keys, and expect an error whose text contains the given words. The others look at results:
 * the page's head, the links a phone app answers, the languages of its questions and the warning
 * about built-in hosts. Files are read by relative path, so the tests have to run from the
 * project's root.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { BUILD_KEY_NAMES, readBuildKeys } from './buildKeyTable';
import { readNativeSettings } from './nativeSettings';
import { withHead } from './pageHead';
import { siteKeysOf } from './pageKeys';
import { pagePolicy } from './pagePolicy';
import { phoneQuestions } from './phoneQuestions';
import { warnOfTestHosts } from './testHosts';

test.each([
  [{ APP_TYPE: 'YUMVA' }, 'Build key APP_TYPE is "YUMVA"; allowed: YUMVIA, FRANCHISE, CUSTOMER'],
  [{ APP_TYPE: '' }, 'Build key APP_TYPE is missing; allowed: YUMVIA, FRANCHISE, CUSTOMER'],
  [{ PLATFORM_WORD: 'Web' }, 'Build key PLATFORM_WORD is "Web"; allowed: android, ios, web'],
])('a wrong key stops the start with what is allowed: %j', (given, message) => {
  // Given values go before the environment, so these rows fail the same way whatever is set on the
  // machine.
  expect(() => readBuildKeys(given)).toThrow(message);
});

test('the example names every key', () => {
  const example = readFileSync('.env.example', 'utf8');
  // The optional `#` lets a commented-out key count as named.
  const named = [...example.matchAll(/^#?EXPO_PUBLIC_(\w+)=/gm)].map(([, name]) => name);
  // Sorting works in place, hence the copy of the shared array. A key named twice in the example
  // fails here too.
  expect(named.sort()).toEqual([...BUILD_KEY_NAMES].sort());
});

const example = parseEnv(readFileSync('.env.example', 'utf8'));

test('the example, as it is, builds a site and a phone app', () => {
  const keys = siteKeysOf(example);
  expect(keys).toMatchObject({ APP_TYPE: 'YUMVIA', PLATFORM_WORD: 'web' });
  expect(readNativeSettings(keys, example)).toMatchObject({
    id: 'com.yumvia.app',
    updates: { enabled: false },
  });
});

test.each([
  [{ APP_TYP: 'YUMVIA' }, 'EXPO_PUBLIC_APP_TYP is unknown'],
  [{ APP_TYPE: 'SHOP' }, 'APP_TYPE is "SHOP"'],
  [{ SETTINGS: '{"apiAddresses":{"LIFE":"https://a.com"}}' }, 'apiAddresses has "LIFE"'],
  [{ LOCAL_SERVICE: 'http://127.0.0.1:4000' }, 'LOCAL_SERVICE is for local runs'],
  [{ APP_TYPE: '' }, 'Copy .env.example to .env'],
  [{ APP_TYPE: 'CUSTOMER', APP_NAME: 'Tavola' }, 'STORE_ID is missing'],
  [{ APP_TYPE: 'FRANCHISE', APP_NAME: 'Munchara' }, 'FRANCHISE_ID is missing'],
  [{ APP_TYPE: 'FRANCHISE', FRANCHISE_ID: '19' }, 'APP_NAME is missing'],
])('no site is built with %j', (given, message) => {
  // The row's names get their prefix and are laid over the example: `APP_TYP` becomes
  // `EXPO_PUBLIC_APP_TYP`, and all other values stay as they are.
  const set = Object.entries(given).map(([name, value]) => [`EXPO_PUBLIC_${name}`, value]);
  expect(() => siteKeysOf({ ...example, ...Object.fromEntries(set) })).toThrow(message);
});

test.each(['https://a;b.com', 'https://a"b.com', 'https://$host', 'www.a.com'])(
  'no policy names the host %s',
  (host) => {
    const SETTINGS = JSON.stringify({ links: { moreScriptHosts: [host] } });
    // The host is put in after `siteKeysOf` has run, so it is `pagePolicy` itself that has to
    // refuse it.
    const keys = { ...siteKeysOf(example), SETTINGS };
    expect(() => pagePolicy('', keys)).toThrow(`SETTINGS has "${host}"`);
  },
);

test('previews of a site show its first picture, if it has one', () => {
  const headWith = (locationBanner: string) => {
    const SETTINGS = JSON.stringify({ links: { locationBanner } });
    const page = readFileSync('public/index.html', 'utf8');
    return withHead(page, { ...siteKeysOf(example), SETTINGS });
  };
  expect(headWith('https://a.com/b.jpg')).toContain('og:image" content="https://a.com/b.jpg"');
  // Shows that the head was written, so the lack of a picture in the next check is not just the
  // lack of a head.
  expect(headWith('')).toContain('og:title" content="Yumvia"');
  expect(headWith('')).not.toMatch(/og:image|as: 'image'/);
});

test('no two flavours answer the same links', () => {
  const claimed = (['YUMVIA', 'FRANCHISE', 'CUSTOMER'] as const).flatMap((APP_TYPE) => {
    // Each flavour is given the franchise's host; if more than one claimed it, it would appear
    // twice below.
    const keys = { APP_TYPE, FRANCHISE_HOST: 'munchara.test' };
    const { scheme, linkHosts } = readNativeSettings(keys, {});
    return [scheme, ...linkHosts];
  });
  expect(claimed).toContain('munchara.test');
  // A set drops repeats and keeps the order, so the two are equal only if no scheme or host occurs
  // twice.
  expect(claimed).toEqual([...new Set(claimed)]);
});

// In the first row `a.com` passes and only the entry with a scheme is named. The second row brings
// a certificate, so the address alone is at fault; the third has a good address and lacks the
// certificate.
test.each([
  [{ NATIVE_LINK_HOSTS: 'a.com, https://b.com' }, 'NATIVE_LINK_HOSTS has "https://b.com"'],
  [{ NATIVE_UPDATE_URL: 'http://a.com', NATIVE_UPDATE_CERTIFICATE: 'a.pem' }, 'an https address'],
  [{ NATIVE_UPDATE_URL: 'https://a.com' }, 'NATIVE_UPDATE_CERTIFICATE'],
  [{ NATIVE_UPDATE_MANDATORY: 'yes' }, 'true or false'],
])('no phone app is built with %j', (environment, message) => {
  expect(() => readNativeSettings({ APP_TYPE: 'CUSTOMER' }, environment)).toThrow(message);
});

// `2100000001` is all digits and still refused, so the build number has an upper bound besides its
// form.
test.each([
  [{ BUILD_NUMBER: '0802R1' }, 'a whole number'],
  [{ BUILD_NUMBER: '2100000001' }, 'a whole number'],
  [{ PRIMARY_APP_COLOR: 'red' }, 'six hex digits'],
])('no phone app is built with the key %j', (keys, message) => {
  expect(() => readNativeSettings({ APP_TYPE: 'CUSTOMER', ...keys }, {})).toThrow(message);
});

test('a phone asks its questions in every language of the app', () => {
  const writing = (code: string) => {
    // `maximize` fills in the likely script, so "en-gb" becomes "en-Latn". Regions drop out, while
    // two scripts of one language stay apart.
    const { language, script } = new Intl.Locale(code).maximize();
    return `${language}-${script}`;
  };
  const tables = readdirSync('src/K3VBaseModule/Localization/Tables');
  // "en-gb.ts" gives "en-gb"; a table ending in "-flowers" counts for the language it belongs to.
  const spoken = tables.map((file) => writing(file.replace(/(-flowers)?\.ts$/, '')));
  const asked = Object.keys(phoneQuestions('Tavola')).map(writing);
  // Equal sets work both ways: a new table without questions fails, and so do questions without a
  // table.
  expect(new Set(asked)).toEqual(new Set(spoken));
});

test('a build tells which settings still name built-in hosts', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const directions = { google: 'maps.example.com', apple: 'maps.example.com' };
  // `directions` lacks one entry and `fileStore` is given, while `apiAddresses` is left out, so
  // the warning has to name a single entry, nothing and a whole group in turn.
  warnOfTestHosts(JSON.stringify({ directions, fileStore: { LIVE: 'a.co', SIT: 'b.co' } }));
  const [lines] = warn.mock.lastCall ?? [];
  // The line breaks on both sides pin the whole line: `googleUK` is the only entry reported for
  // `directions`.
  expect(lines).toContain('\n  directions: googleUK\n');
  expect(lines).toContain('\n  apiAddresses\n');
  expect(lines).not.toMatch(/fileStore|paymentGateways/);
});
