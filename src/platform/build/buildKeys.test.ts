import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { BUILD_KEY_NAMES, readBuildKeys } from './buildKeyTable';
import { readNativeSettings } from './nativeSettings';
import { siteKeysOf } from './pageKeys';

test.each([
  [{ APP_TYPE: 'YUMVA' }, 'Build key APP_TYPE is "YUMVA"; allowed: YUMVIA, FRANCHISE, CUSTOMER'],
  [{ APP_TYPE: '' }, 'Build key APP_TYPE is missing; allowed: YUMVIA, FRANCHISE, CUSTOMER'],
  [{ PLATFORM_WORD: 'Web' }, 'Build key PLATFORM_WORD is "Web"; allowed: android, ios, web'],
])('a wrong key stops the start with what is allowed: %j', (given, message) => {
  expect(() => readBuildKeys(given)).toThrow(message);
});

test('the example names every key', () => {
  const example = readFileSync('.env.example', 'utf8');
  const named = [...example.matchAll(/^#?EXPO_PUBLIC_(\w+)=/gm)].map(([, name]) => name);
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
  ['APP_TYP', 'YUMVIA', 'EXPO_PUBLIC_APP_TYP is unknown'],
  ['APP_TYPE', 'SHOP', 'APP_TYPE is "SHOP"'],
  ['SETTINGS', '{"apiAddresses":{"LIFE":"https://a.com"}}', 'apiAddresses has "LIFE"'],
  ['LOCAL_SERVICE', 'http://127.0.0.1:4000', 'LOCAL_SERVICE is for local runs'],
])('no site is built with %s=%s', (name, value, message) => {
  expect(() => siteKeysOf({ ...example, [`EXPO_PUBLIC_${name}`]: value })).toThrow(message);
});

test('no two flavours answer the same links', () => {
  const claimed = (['YUMVIA', 'FRANCHISE', 'CUSTOMER'] as const).flatMap((APP_TYPE) => {
    const keys = { APP_TYPE, FRANCHISE_HOST: 'munchara.test' };
    const { scheme, linkHosts } = readNativeSettings(keys, {});
    return [scheme, ...linkHosts];
  });
  expect(claimed).toContain('munchara.test');
  expect(claimed).toEqual([...new Set(claimed)]);
});

test.each([
  [{ NATIVE_LINK_HOSTS: 'a.com, https://b.com' }, 'NATIVE_LINK_HOSTS has "https://b.com"'],
  [{ NATIVE_UPDATE_URL: 'http://a.com', NATIVE_UPDATE_CERTIFICATE: 'a.pem' }, 'an https address'],
  [{ NATIVE_UPDATE_URL: 'https://a.com' }, 'NATIVE_UPDATE_CERTIFICATE'],
  [{ NATIVE_UPDATE_MANDATORY: 'yes' }, 'true or false'],
])('no phone app is built with %j', (environment, message) => {
  expect(() => readNativeSettings({ APP_TYPE: 'CUSTOMER' }, environment)).toThrow(message);
});
