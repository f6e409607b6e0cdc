import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { type Build, loadBuild } from '#/testing/loadBuild';
import { getTakeawayAddress } from './getTakeawayAddress';
import { getHygienicRatingValueAndId, getRatingText } from './hygieneTexts';

const PARTS = {
  storeConfigNumber: '5',
  storeConfigStreet: 'Micklegate',
  storeConfigTown: 'York',
  storeConfigPostcode: 'YO1 6JH',
};

it.each([
  [PARTS, '5 Micklegate, York, YO1 6JH'],
  [{ ...PARTS, storeConfigStreet: '', storeConfigPostcode: null }, '5 York, '],
  [
    { storeConfigAddress: { street: 'Main St', town: 'Naas', region: 'Kildare' } },
    'Main St, Naas, Kildare, ',
  ],
  [{ storeConfigAddress: 'in one text' }, ''],
])('writes %j as %j', (parts, line) => expect(getTakeawayAddress(parts)).toBe(line));

it('knows the hygiene ratings by their numbers only', () => {
  expect([5, 6, '5'].map((value) => getRatingText(value, texts))).toEqual(['Very good', '', '']);
  expect([5, 6].map((value) => getHygienicRatingValueAndId(value, texts))).toEqual([
    '5Very good',
    '6',
  ]);
});

it.each<[Build['kind'], string[], number[], string]>([
  ['phone', [], [], 'https://google-maps.test/maps/dir/?api=1&destination=1,2&travelmode'],
  ['phone', [], [3, 4], '&origin=3,4&destination=1,2&travelmode'],
  ['iphone', ['comgooglemaps://'], [3, 4], 'comgooglemapsurl://google-maps.test/maps?f=d'],
  ['iphone', ['maps://'], [3, 4], 'https://apple-maps.test/?dirflg=d&saddr=3,4&daddr=1,2'],
  ['iphone', ['maps://'], [], 'maps:0,0?q=1,2'],
])('shows the way on %s with %j from %j', async (kind, apps, [latitude, longitude], address) => {
  loadBuild({ kind });
  const opened: string[] = [];
  jest.doMock('#/platform/device/openAddress', () => ({
    canOpenAddress: async (scheme: string) => apps.includes(scheme),
    openAddress: async (target: string) => opened.push(target) > 0,
  }));
  const { showMap } = await import('./showMap');
  await showMap(1, 2, latitude, longitude);
  expect(opened).toEqual([expect.stringContaining(address)]);
});
