function buildersOn(PLATFORM_WORD: 'android' | 'web', APP_TYPE: 'YUMVIA' | 'CUSTOMER' = 'YUMVIA') {
  jest.resetModules();
  Object.assign(process.env, {
    EXPO_PUBLIC_PLATFORM_WORD: PLATFORM_WORD,
    EXPO_PUBLIC_APP_TYPE: APP_TYPE,
  });
  const host = () => 'www.bella.test';
  jest.doMock('#/platform/page/browserPage', () => ({ browserPage: { host } }));
  const { appBase, LocalizationNetwork }: typeof import('./AppNetwork') = require('./AppNetwork');
  return { ...appBase, ...LocalizationNetwork };
}

const withoutTime = (url: string) => url.replace(/date=[\d-]+T[\d:.]+Z/, 'date');
const config = { config_base_url: 'https://api.test' };

it.each([
  ['android', 'makeStoreConfigCall', {}, '/consumer/store?app_name=FRANCHISE&date'],
  [
    'web',
    'makeStoreConfigCall',
    {},
    '/consumer/store?app_name=FRANCHISE&date&host=bella.test&WebDevice&poc1',
  ],
  [
    'web',
    'makeStoreConfigCallWithStoreID',
    {},
    '/consumer/store?app_name=FRANCHISE&date&host=bella.test&WebDevice&poc2&storeId=NA',
  ],
  [
    'android',
    'makeLocationInitialConfig',
    { isManualSwitch: false, host: 42 },
    'location/initial?app_name=YUMVIA&host=42',
  ],
  [
    'android',
    'featureGateAPICall',
    { portal: 'yumvia', config },
    'https://api.test/lang/mobile/featuregate/yumvia.json?date',
  ],
  [
    'web',
    'makeGetLocalizationStrings',
    { code: 'es', config },
    'https://bella.test/lang/yumvia/es.json?date',
  ],
] as const)('on %s %s(%j) asks for %s', (word, name, argument, url) => {
  const build = buildersOn(word)[name] as (given: unknown) => { url: string };
  expect(withoutTime(build(argument).url)).toBe(url);
});
