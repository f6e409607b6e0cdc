import { readFileSync } from 'node:fs';
import { config } from '#/K3VBaseModule/Navigation/Linking/ScreenPaths';
import { urlWithoutSecrets } from '#/K3VBaseModule/Network/redact';
import { isPassedOn, PASSED_ON } from './passedOn';

const HOSTING = readFileSync('docs/hosting.md', 'utf8');

/** Of the locations that fit by their pattern, a host takes the first. */
const locations = [...HOSTING.matchAll(/^ {2}location ~ (\S+) \{(.*?)^ {2}\}/gms)];
const passesOn = (path: string) =>
  locations.find(([, pattern = '']) => new RegExp(pattern).test(path))?.[2]?.includes('proxy_pass');

/** Each path with something in its gaps, and a folder with a file. */
const asked = PASSED_ON.map((path) => path.replace(/\{\w+\}/g, '12').replace(/\/$/, '/a/b.json'));
const OWN = ['/', '/api', '/locations', '/cuisines/pizza', '/order-tracking/12/12', '/assets/a.js'];

it('hosts are told to pass on what is asked of them, and nothing of their own', () => {
  expect(asked.filter((path) => !passesOn(path))).toEqual([]);
  expect(OWN.filter(passesOn)).toEqual([]);
  // The local back end holds the apps to the same.
  expect([asked.every(isPassedOn), OWN.some(isPassedOn)]).toEqual([true, false]);
});

/** The address as the host's log keeps it: nginx takes the first pattern that fits. */
function loggedAs(address: string) {
  const [, table = ''] = /^map \$request_uri \$address \{(.*?)^\}/ms.exec(HOSTING) ?? [];
  const patterns = [...table.matchAll(/~\*?(\S+)\s+\$1;/g)].map(
    ([, one = '']) => new RegExp(one, 'i'),
  );
  return patterns.map((pattern) => pattern.exec(address)?.[1]).find((kept) => kept !== undefined);
}

it('no log keeps a key that a page has in its address', () => {
  const paths = Object.values(config()).map(
    (path) => `/${typeof path === 'string' ? path : path.path}`,
  );
  const withKey = paths.filter((path) => path.includes(':token'));
  expect(withKey).not.toEqual([]);
  for (const path of withKey) {
    const page = path.replace(/:token.*/, '');
    const address = path.replace(/:\w+\??/g, 'KEY');
    expect([loggedAs(address), urlWithoutSecrets(address)]).toEqual([page, page]);
  }
  expect(loggedAs('/order-tracking/12/34?c&token=KEY')).toBe('/order-tracking/12/34');
});
