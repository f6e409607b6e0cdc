/*
 * Checks the unescaping of offer banners and, for two countries, each combination of group order
 * and slot that decides which button texts show.
 */
import { getOfferBannerHtml, getOrderDisplayOptions } from './Menus';

it('unescapes banners and keeps their ids apart', () => {
  // Used twice below, so that only the index added to the id can tell the results apart.
  const banner = '&lt;a id=&quot;resp-offer&quot; href=&quot;/ordernow&quot;&gt;';
  expect(getOfferBannerHtml([banner, banner])).toEqual([
    '<a id="resp-offer0" href="/order-now">',
    '<a id="resp-offer1" href="/order-now">',
  ]);
});

describe('the menu’s information bar', () => {
  const US = 7;
  const UK = 1;
  it.each([
    [US, false, false, [true, true, false]],
    [US, true, false, [true, false, true]],
    [US, false, true, [true, true, false]],
    [US, true, true, [false, true, true]],
    [UK, false, false, [true, false, true]],
    [UK, true, false, [true, false, true]],
    [UK, false, true, [true, true, false]],
    [UK, true, true, [false, true, true]],
  ])('in country %i, group %p, slot %p shows %p', (country, group, slot, expected) => {
    // The values come in the order of the returned literal: order type, schedule, group.
    // Reordering its fields breaks this table.
    expect(Object.values(getOrderDisplayOptions(group, slot, country))).toEqual(expected);
    // A shown status forces the last two texts on and leaves the first as it was.
    const withStatus = getOrderDisplayOptions(group, slot, country, true);
    expect(Object.values(withStatus)).toEqual([expected[0], true, true]);
  });
});
