/*
 * Checks how a deployment's JSON is laid over the built-in settings: names left out keep their
 * values, and a malformed text is refused with a message that says where.
 */
import { BUILT_IN_SETTINGS } from './builtInSettings';
import { readSettings } from './readSettings';

it('replaces only what the deployment names', () => {
  const { serviceHosts, webHosts } = BUILT_IN_SETTINGS;
  const given = {
    serviceHosts: { social: { PROD: 'https://shop.co' } },
    webHosts: { PRODUCT_WORDS: ['shop'] },
  };
  // PROD changes two levels down while its neighbour QA stays, but the list of words is replaced
  // whole.
  expect(readSettings(JSON.stringify(given))).toEqual({
    ...BUILT_IN_SETTINGS,
    serviceHosts: { ...serviceHosts, social: { ...serviceHosts.social, PROD: 'https://shop.co' } },
    webHosts: { ...webHosts, PRODUCT_WORDS: ['shop'] },
  });
});

it.each([
  ['{webHosts}', 'SETTINGS is not valid JSON'],
  ['[]', 'SETTINGS is of the wrong kind'],
  ['{"webHost":{}}', 'SETTINGS has "webHost"'],
  ['{"serviceHosts":{"social":{"LIVE":"a"}}}', 'serviceHosts.social has "LIVE"; allowed: QA, PROD'],
  ['{"fileStore":{"LIVE":5}}', 'fileStore.LIVE is of the wrong kind'],
  ['{"webHosts":{"PRODUCT_WORDS":"shop"}}', 'PRODUCT_WORDS is of the wrong kind; wanted: list'],
  ['{"fileStore":null}', 'fileStore is of the wrong kind'],
])('refuses %s, naming what is wrong', (text, named) => {
  // Given a string, `toThrow` asks only that the message contains it, so each case states just the
  // telling part.
  expect(() => readSettings(text)).toThrow(named);
});
