import { readFileSync } from 'node:fs';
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
