/*
 * Checks with two banners on one page that a busy kitchen shows its message in both, yet sends it
 * to the log only once.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { countryOf } from '../../../../service/data/countries';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../service/data/storesAllNight';

// The last column counts the log requests. The texts are twice that, one for each banner: 2 texts
// and 1 request when busy, none of either when idle.
test.each([
  ['busy', V2_STORE_ID, 1],
  ['idle', V3_STORE_ID, 0],
])('an %s kitchen tells of a longer wait, and the error log once', async (_, storeId, times) => {
  const app = await startApp();
  app.store.dispatch(s3ConfigSuccessAction(countryOf(1)));
  await openMenu(app, storeId);
  await fillBasket(app, ['Fries']);
  const { PrepTimeBanner } = await import('./PrepTimeBanner');
  const page = await drawInApp(
    app,
    <>
      <PrepTimeBanner />
      <PrepTimeBanner />
    </>,
  );
  expect(page.queryAllByText(/busy right now.* 55 mins/)).toHaveLength(2 * times);
  // The requests are counted only after a second has passed on the app's clock.
  await page.act(() => app.pass(1000));
  const logged = app.service.local
    .requests()
    .filter(({ body }) => JSON.stringify(body ?? '').includes('busy right now'));
  expect(logged).toHaveLength(times);
});
