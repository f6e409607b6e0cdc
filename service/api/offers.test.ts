/*
 * Checks that a takeaway's offer banners fit its menu, and that the pictures of the banners and of
 * the promotion page can be fetched from the service.
 */
import type { CurrentOffer } from '#/AppModules/HomeModule/HomeModels';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { PROMOTION_PAGE } from '../pictures/promotionPage.ts';
import { startCart } from '../testCart.ts';

it('every offer banner has its picture, and all but one lead to a category of the menu', async () => {
  const { call, menu, service } = await startCart(CUSTOMER_STORE_ID);
  const path = `/consumer/offer/banner_original?storeId=${CUSTOMER_STORE_ID}`;
  const offers: readonly CurrentOffer[] = (await call('GET', path)).body.data;
  const categories = new Set([...menu().items.values()].map(({ category }) => category.name));
  const sold = offers.filter(({ category = '' }) => categories.has(category));
  // Of the four banners, three name a category that has dishes on the menu.
  expect([offers.length, sold.length]).toEqual([4, 3]);

  const pictures = [
    ...offers.map(({ image = '' }) => image),
    ...[...PROMOTION_PAGE.keys()].map((file) => `https://yumvia.test/assets/promotions/${file}`),
  ];
  for (const picture of pictures) {
    // The swap turns the picture's own host into the first part of a local path, which the service
    // under test can answer.
    const answer = await service.request(picture.replace('https://', 'http://local/'));
    // The address is compared along with the first characters, so a failure names the picture.
    expect([picture, (await answer.text()).slice(0, 4)]).toEqual([picture, '<svg']);
  }
});
