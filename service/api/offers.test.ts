import type { CurrentOffer } from '#/AppModules/HomeModule/HomeModels';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { PROMOTION_PAGE } from '../pictures/promotionPage.ts';
import { startCart } from '../testCart.ts';

it('every offer banner has its picture, and leads to a category of the menu', async () => {
  const { call, menu, service } = await startCart(CUSTOMER_STORE_ID);
  const path = `/consumer/offer/banner_original?storeId=${CUSTOMER_STORE_ID}`;
  const offers: readonly CurrentOffer[] = (await call('GET', path)).body.data;
  const categories = [...menu().items.values()].map(({ category }) => category.name);
  expect(offers).toHaveLength(3);
  expect(categories).toEqual(expect.arrayContaining(offers.map(({ category }) => category)));

  const pictures = [
    ...offers.map(({ image = '' }) => image),
    ...[...PROMOTION_PAGE.keys()].map((file) => `https://yumvia.test/assets/promotions/${file}`),
  ];
  for (const picture of pictures) {
    const answer = await service.request(picture.replace('https://', 'http://local/'));
    expect([picture, (await answer.text()).slice(0, 4)]).toEqual([picture, '<svg']);
  }
});
