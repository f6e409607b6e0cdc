/*
 * Two tests of lists that offer more dishes for the basket: the recommendations, and the dishes of
 * a chosen deal. Both start the app, open a shop's menu and draw one component on the app's own
 * store. From there they change the basket state by dispatching or by pressing, then read back the
 * visible texts and the navigation moves that the app recorded.
 */
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { basketLoaderAction, setGroupOrderCreationAction } from '../../BasketActions';
import { updateSelectedDealItemAction } from '../../BasketLineActions';

const TAVOLA = 817431;

/**
 * The configurator runs between start and menu, so the shop opens in an app that is already
 * configured.
 */
async function openShop(storeId: number, launch?: Launch) {
  const app = inTheUK(await startApp(launch));
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await openMenu(app, storeId);
  return app;
}

async function drawRecommendations(app: App) {
  const { RecommendationViewList } = await import('./RecommendationViewList');
  const page = await drawInApp(app, <RecommendationViewList />);
  // Moves made while the shop opened and the list was drawn are dropped, so press() counts from
  // zero.
  app.moves.length = 0;
  return {
    says: () => textsOf(page.toJSON()),
    act: page.act,
    // Fires all presses back to back on the same card, then lets 500 ms of the app's time pass.
    // The result is the total of moves since drawing, not those of this call alone: 0 after the
    // locked press, then 1.
    async press(name: string, times = 1) {
      const card = page.getByText(name);
      for (let press = 0; press < times; press++) page.fireEvent.press(card);
      await page.act(() => app.pass(500));
      return app.moves.length;
    },
  };
}

test('recommends what the basket lacks, unless its group is closed', async () => {
  const app = await openShop(TAVOLA, { flavour: 'customer' });
  // Without recommendations both names become the text 'undefined', and the first expectation
  // fails.
  const [first, second] = app.store.getState().homeState.filteredOurRecommendation ?? [];
  const [inBasket, other] = [String(first?.name), String(second?.name)];
  const page = await drawRecommendations(app);
  expect(page.says()).toEqual(expect.arrayContaining([inBasket, other]));
  await page.act(() => fillBasket(app, [inBasket]));
  expect(page.says()).not.toContain(inBasket);

  const { store } = app;
  const groupOf = (status: string) =>
    setGroupOrderCreationAction({ value: true, name: 'Lunch', data: { status } });
  await page.act(async () => store.dispatch(groupOf('LOCKED')));
  expect(await page.press(other)).toBe(0);
  await page.act(async () => store.dispatch(groupOf('Active')));
  // On a slow line, the basket may still be on its way.
  await page.act(async () => store.dispatch(basketLoaderAction(true)));
  // Two quick presses may open the sheet only once, even with the loader on.
  expect(await page.press(other, 2)).toBe(1);
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal');
});

test('lists the dishes of the deal that was chosen, and leads back to the basket', async () => {
  const app = await openShop(V3_STORE_ID);
  const deal = dishNamed(app, 'Pepperoni').deals?.[0];
  const { default: ApplicableDealItemsList } = await import('./ApplicableDealItemsList');
  const page = await drawInApp(app, <ApplicableDealItemsList navigation={inFront} />);
  // No deal is chosen yet, so the button is the only text.
  expect(textsOf(page.toJSON())).toEqual(['CONTINUE']);
  await page.act(async () =>
    app.store.dispatch(updateSelectedDealItemAction({ label: deal?.name, deal_item_id: deal?.id })),
  );
  expect(textsOf(page.toJSON())).toEqual(expect.arrayContaining(['Pepperoni', 'Garden Veggie']));
  app.moves.length = 0;
  page.fireEvent.press(page.getByRole('button', { name: 'CONTINUE' }));
  expect(app.opened()).toBe('= basket');
});
