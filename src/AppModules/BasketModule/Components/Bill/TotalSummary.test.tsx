import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { lookupCouponAction } from '../../BasketCheckoutActions';

async function drawBill(app: App) {
  const { TotalSummary } = await import('./TotalSummary');
  const page = await drawInApp(app, <TotalSummary screenName="basket_screen" />);
  return { ...page, says: () => textsOf(page.toJSON()) };
}

async function withBasket(storeId: number, names: readonly string[], launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  await openMenu(app, storeId);
  await fillBasket(app, names);
  return app;
}

it('adds up', async () => {
  const app = await withBasket(V2_STORE_ID, ['Fries', 'Cola', 'Coleslaw', 'Lager']);
  app.store.dispatch(lookupCouponAction('TASTY10', V2_STORE_ID));
  await app.pass(3000);
  const page = await drawBill(app);
  console.log(page.says(), app.banners);
});
