import { readSettings } from './readSettings';
import { overlay } from './settings';

const hosts = { LIVE: 'a.test', pair: { QA: 'b.test', PROD: 'c.test' }, words: ['x'] };

it('replaces only what the deployment names', () => {
  const given = readSettings('{"webHosts":{"pair":{"PROD":"shop.co"},"words":["y","z"]}}');
  expect(overlay(hosts, given.webHosts, 'webHosts')).toEqual({
    LIVE: 'a.test',
    pair: { QA: 'b.test', PROD: 'shop.co' },
    words: ['y', 'z'],
  });
});

it.each([
  ['{"webHost":{}}', 'webHost'],
  ['{webHosts}', 'SETTINGS'],
  ['[]', 'SETTINGS'],
])('stops the start on %s, naming what is wrong', (text, named) => {
  expect(() => readSettings(text)).toThrow(named);
});

it.each([
  [{ pair: { LIVE: 'shop.co' } }, 'webHosts.pair.LIVE'],
  [{ LIVE: 5 }, 'webHosts.LIVE'],
  [{ words: 'y' }, 'webHosts.words'],
  [{ pair: null }, 'webHosts.pair'],
])('refuses the setting %j by its name', (given, named) => {
  expect(() => overlay(hosts, given, 'webHosts')).toThrow(named);
});
