/*
 * Checks which discount offers are shown and how their conditions read. Offers of one value are
 * merged first, then the full filter runs with a fixed day and a chosen platform, and the texts
 * are compared last. Amounts, days and service types come as numbers, texts or lists, since the
 * code has to treat these alike.
 */
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { loadBuild } from '#/testing/loadBuild';
import { extractOffers, filterAdvDiscountFromSameValue } from './advancedDiscounts';
import {
  advanceDiscountBannerDescription,
  advanceServiceTypeDescription,
  getFirstTimeUserText,
  getMaxDiscountText,
  getOfferValidityText,
  getPlatformApplicability,
} from './offerTexts';

// Each offer as "service type:minimum order".
it.each([
  ['1:15 2:15', '3:15'],
  ['2:10 1:15', '1:15 2:10'],
  ['1:20 3:15', '3:15'],
  ['2:15 3:15', '3:15'],
  ['1:20 3:25', '1:20 3:25'],
  ['1:10 2:20 3:15', '1:10 2:20'],
  ['1:10 2:20 3:5', '3:5'],
  ['1:10 2:10 3:15', '3:10'],
  ['1:100 1:20 4:5', '1:20'],
])('offers of one value, %s, merge to %s', (given, expected) => {
  const offers = given.split(' ').map((offer, at) => {
    const [type, min_order] = offer.split(':');
    // 10 and "10.00" must land in the same group, so the value is compared as a number. Freezing
    // makes sorting or changing the given offers in place fail.
    return Object.freeze({ value: at === 0 ? 10 : '10.00', service_type: Number(type), min_order });
  });
  // With minimums of 10 for delivery, 20 for collection and 15 for both, the joint offer is
  // dropped, as the two single ones stay. With 10, 10 and 15 the single ones become one joint
  // offer at 10.
  const merged = filterAdvDiscountFromSameValue(Object.freeze(offers));
  expect(merged.map((one) => `${one.service_type}:${one.min_order}`).join(' ')).toBe(expected);
});

describe('on a Tuesday', () => {
  // Noon in local time keeps the day a Tuesday in whatever time zone the tests run.
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 3, 12) }));
  afterEach(() => jest.useRealTimers());

  // Tuesday is day 3, so 25 falls out, and so does 30, which names no days. 15 and 20 are each for
  // one platform, whose name may be in capitals.
  const offers: AdvancedDiscountOffer[] = [
    { value: '5', days: '2,3', service_type: 3 },
    { value: 10, days: ['3', '4'], service_type: 1 },
    { value: 15, days: '3', service_type: 3, platform: 'Web' },
    { value: 20, days: '3', service_type: 3, platform: 'MOBILE' },
    { value: 25, days: '1,2', service_type: 3 },
    { value: 30, service_type: 3 },
  ];
  // Without service types the merge leaves nothing, and the filter falls back to the unmerged
  // offers.
  const untyped = offers.map((offer) => ({ ...offer, service_type: undefined }));

  it.each([
    ['phone', offers, [20, 10, '5']],
    ['site', offers, [15, 10, '5']],
    ['site', untyped, [15, 10, '5']],
    ['site', undefined, []],
  ] as const)('the %s has its offers of the day, highest first', async (kind, given, values) => {
    // The platform has to be set before the module is imported for this row.
    loadBuild({ kind });
    const { filterAdvancedDiscountDataList } = await import('./advancedDiscounts');
    expect(filterAdvancedDiscountDataList(given).map(({ value }) => value)).toEqual(values);
  });
});

it('finds two-for-one items anywhere in the menu', () => {
  const menu = [{}, { subcat: [{}, { item: [{ offer: 'NONE' }, { offer: 'BOGOH' }] }] }];
  expect(extractOffers(menu)).toEqual({ hasBOGOF: false, hasBOGOH: true });
  expect(extractOffers()).toEqual({ hasBOGOF: false, hasBOGOH: false });
});

// The texts are made while the table is built, before the tests run. Service type 9 is unknown and
// reads as both, and an amount without a currency gives no text.
it.each([
  [advanceDiscountBannerDescription({ min_order: '12.50' }, '£'), 'On your order over £12.5'],
  [advanceDiscountBannerDescription({ min_order: 0 }, '£'), 'On your order'],
  [advanceServiceTypeDescription(2), 'On collection orders only'],
  [advanceServiceTypeDescription(9), 'On delivery and collection orders'],
  [getMaxDiscountText('5.00', '£'), 'Maximum discount £5'],
  [getMaxDiscountText(5, ''), ''],
  [getFirstTimeUserText(1, true), 'On your first order only'],
  [getFirstTimeUserText('0', false), ''],
  [getPlatformApplicability('MOBILE'), 'In the app only'],
  [getPlatformApplicability('ALL'), ''],
  [getOfferValidityText('2026-12-31 23:59:59'), 'Valid until 31 Dec 2026'],
  [getOfferValidityText('0000-00-00'), ''],
])('condition %# reads %p', (text, expected) => {
  expect(text).toBe(expected);
});
