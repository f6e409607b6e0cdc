/*
 * Checks the addresses that the request builders give on a phone and on a site. Each row loads a
 * build of its kind, calls one builder by name and compares the address without its time.
 */
import { type Kind, loadBuild } from '#/testing/loadBuild';

function buildersOn(kind: Kind) {
  loadBuild({ kind, page: { host: 'www.bella.test' } });
  // Required only after loadBuild, so that the module's top-level values come from that build.
  const { appBase, LocalizationNetwork }: typeof import('./AppNetwork') = require('./AppNetwork');
  return { ...appBase, ...LocalizationNetwork };
}

/**
 * Only the changing time is cut out; "date" itself stays, so a builder that stops adding it fails
 * its row.
 */
const withoutTime = (url: string) => url.replace(/date=[\d-]+T[\d:.]+Z/, 'date');
const config = { config_base_url: 'https://api.test' };

it.each([
  ['phone', 'makeStoreConfigCall', {}, '/consumer/store?app_name=FRANCHISE&date'],
  [
    'site',
    'makeStoreConfigCall',
    {},
    '/consumer/store?app_name=FRANCHISE&date&host=bella.test&WebDevice&poc1',
  ],
  [
    'site',
    'makeStoreConfigCallWithStoreID',
    {},
    '/consumer/store?app_name=FRANCHISE&date&host=bella.test&WebDevice&poc2&storeId=NA',
  ],
  [
    'phone',
    'makeLocationInitialConfig',
    { isManualSwitch: false, host: 42 },
    'location/initial?app_name=YUMVIA&host=42',
  ],
  [
    'phone',
    'featureGateAPICall',
    { portal: 'yumvia', config },
    'https://api.test/lang/mobile/featuregate/yumvia.json?date',
  ],
  [
    'site',
    'makeGetLocalizationStrings',
    { code: 'es', config },
    'https://bella.test/lang/yumvia/es.json?date',
  ],
] as const)('on %s %s(%j) asks for %s', (kind, name, argument, url) => {
  const build = buildersOn(kind)[name] as (given: unknown) => { url: string };
  expect(withoutTime(build(argument).url)).toBe(url);
});
