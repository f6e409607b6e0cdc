/*
 * Draws the recommendations on the customer's site with an opened menu, and follows one dish
 * through them. It checks the address on the card and the add-ons that a press hands to the sheet,
 * then that the dish's host and the order type decide whether it shows.
 */
import { filterOurRecommendationsAction } from '#/AppModules/HomeModule/HomeActions';
import { drawInApp } from '#/testing/drawInApp';
import { dishNamed, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';

it('recommends what this takeaway sells now, with the address of each dish', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await openMenu(app, CUSTOMER_STORE_ID);
  const { updateSelectedOrderType } = await import('#/AppModules/AddressModule/AddressActions');
  const { RecommendedForYouList } = await import('./RecommendedForYouList');
  const page = await drawInApp(app, <RecommendedForYouList />);

  // In the second part of its category.
  const dish = dishNamed(app, 'Funghi');
  const { host } = app.store.getState().appState.storeConfigResponse ?? {};
  // Puts a single dish into the store. `change` is spread last, so each case alters one field of
  // an otherwise fitting dish. `next_moves` starts out empty, so add-ons found after the press can
  // only come from the menu's own record.
  const recommend = (change: object) => {
    const category_id = 8174310007;
    const item = { ...dish, category_id, host, next_moves: [], ...change };
    page.act(() => app.store.dispatch(filterOurRecommendationsAction([item])));
  };
  recommend({});
  const card = page.getByRole('link');
  expect(card.props.href).toBe(`/order-now/pizza/white-pizzas/funghi/${dish.id}`);
  page.fireEvent.press(card, { preventDefault() {} });
  const { next_moves } = dish;
  // Without add-ons in the menu's dish the comparison below would prove nothing.
  expect(next_moves?.length).toBeGreaterThan(0);
  expect(app.moves.at(-1)?.payload).toMatchObject({
    params: { subCategoryName: 'white-pizzas', itemDetail: { next_moves } },
  });

  recommend({ host: 'another.test' });
  expect(page.queryByText('Funghi')).toBeNull();
  // The host fits again here, as each call starts from the whole dish, so only the missing
  // delivery hides it. The change to collection then brings it back without another call.
  recommend({ delivery: 0 });
  expect(page.queryByText('Funghi')).toBeNull();
  page.act(() => app.store.dispatch(updateSelectedOrderType({ selectedOrderType: 'collection' })));
  expect(page.queryByText('Funghi')).not.toBeNull();
});
