import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { decompressApiResponse } from '#/K3VBaseModule/Utils/decompressApiResponse';
import { encodeData } from '#/K3VBaseModule/Utils/encodeData';
import { type Flavour, loadBuild } from '#/testing/loadBuild';
import { startApp } from '#/testing/startApp';
import { getApplicableDays, getCategoryBannerURL, getItemPrepTimeText } from './menuTexts';

it.each([
  ['2, 3', '09:00', '17:30:00', 'Available on Mondays, Tuesdays from 09:00 AM to 05:30 PM'],
  ['7,6,5,4,3,2,1', '00:30', '12:05', 'Available daily from 12:30 AM to 12:05 PM'],
  ['1,2,3,4,5,6,7', '9', '17:00', 'Available every day'],
  ['1,9', null, null, 'Available on Sundays'],
  ['', '09:00', '17:00', ''],
])('an offer on the days "%s" from %s to %s reads "%s"', (days, start, end, text) => {
  expect(getApplicableDays(days, start, end)).toBe(text);
});

it('names days and hours as the language does', async () => {
  await texts.loadLanguage('es');
  texts.setLanguage('es');
  const said = [getApplicableDays('2,7'), getItemPrepTimeText(200)];
  texts.setLanguage('en-gb');
  expect(said).toEqual(['Disponible los lunes, sábados', 'Se prepara en 3 horas']);
});

it('tells a preparation time only when there is one', () => {
  expect([0, '', 'null', '200'].map((minutes) => getItemPrepTimeText(minutes))).toEqual([
    null,
    null,
    null,
    'Takes 3 hours to prepare',
  ]);
});

it.each<[Flavour, number | null, object, string, string]>([
  ['market', null, { isGrocery: true }, 'Order groceries online', 'Order your groceries from Roma'],
  ['market', null, { town: null }, 'Order your takeaway online', '^$'],
  ['franchise', 1, { clientType: 'Tarnby' }, 'Order food online', 'your local Tarnby'],
  ['franchise', 1, {}, '', '^$'],
  ['customer', 1, {}, 'Order straight from us', 'Welcome to Roma in York'],
])(
  'the menu card of %s in country %s with %j',
  async (flavour, country, more, title, description) => {
    loadBuild({ flavour });
    const { getTitleAndDescriptionForMenuCard } = await import('./menuTexts');
    const card = { name: 'Roma', town: 'York', cuisines: 'Pizza', ...more };
    expect(getTitleAndDescriptionForMenuCard(country, card)).toEqual({
      title,
      description: expect.stringMatching(description),
    });
  },
);

it('a packed record reads back', () => {
  const guest = { firstName: 'Zoë', lastName: '李', phone: '07700900123' };
  expect(decompressApiResponse(encodeData(guest))).toEqual(guest);
  expect(encodeData(undefined)).toBeNull();
});

it('the back end draws the placeholder of a subcategory', async () => {
  const { service } = await startApp();
  const { host, pathname } = new URL(getCategoryBannerURL('Restaurant') ?? '');
  const answer = await service.fetch(new Request(`http://service.local/${host}${pathname}`));
  expect([pathname, answer.status]).toEqual(['/images/placeholder/subcat_noimage.png', 200]);
});
