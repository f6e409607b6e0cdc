import { readFileSync } from 'node:fs';
import { BUILD_KEY_NAMES, readBuildKeys } from './buildKeyTable';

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
