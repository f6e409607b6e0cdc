/*
 * Checks which basket items are reported as lacking a partner, and which message is chosen for
 * them. Each row of the table gives a cart, the pairing mode and the number of items expected
 * back.
 */
import { LOCALIZATION_STRINGS as texts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { getBOGOFStatus, getOfferMessage } from './offers';

/**
 * Each place given becomes one entry with a single unit in that subcategory.
 */
const inCart = (offer: string, ...places: readonly number[]) =>
  places.map((subcat) => ({ quantity: 1, item: { offer, subcat } }));

test.each([
  ['one by itself', inCart('BOGOF', 1), '', 1],
  ['two of a kind', [{ quantity: 2, item: { offer: 'BOGOF' } }], '', 0],
  ['two of one subcategory', inCart('BOGOF', 1, 1), '', 0],
  ['two of different ones', inCart('BOGOF', 1, 2), '', 2],
  ['these, pairing over the menu', inCart('BOGOF', 1, 2), 'FULL', 0],
  ['three, pairing over the menu', inCart('BOGOF', 1, 2, 3), 'FULL', 3],
  ['two different offers', [...inCart('BOGOH', 1), ...inCart('BOGOF', 1)], 'FULL', 2],
  ['no offer', inCart('NONE', 1), '', 0],
])('%s', (_, cart, bogofType, lacking) => {
  // No lack is told by null and not by an empty list, hence the fallback to 0.
  expect(getBOGOFStatus(cart, bogofType)?.length ?? 0).toBe(lacking);
});

test('the message is that of the first offer', () => {
  // BOGOH comes first in the cart, yet the message is BOGOF's, because the status lists BOGOF
  // first.
  const lacking = getBOGOFStatus([...inCart('BOGOH', 1), ...inCart('BOGOF', 1)], 'FULL');
  expect(getOfferMessage(lacking)).toBe(texts.BOGOF_CONTENT);
  expect(getOfferMessage({ offer: 'BOGOH' }, true, true)).toBe(texts.BOGOH_TEXT_ON_POPUP);
  expect(getOfferMessage(null)).toBe('');
});
