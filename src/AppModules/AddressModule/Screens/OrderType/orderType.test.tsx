import { drawInApp, inFront } from '#/testing/drawInApp';
import { fillBasket, loadMenu, plainDish, showTakeaway } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';

async function open(launch: Launch = {}) {
  const app = await startApp({ flavour: 'customer', ...launch });
  await showTakeaway(app, CUSTOMER_STORE_ID);
  await loadMenu(app);
  const goBack = jest.fn();
  const { default: Modal } = await import('./OrderTypeSelectionModal');
  const route = { key: 'k', name: 'order_type_selection_modal' } as const;
  const draw = () => drawInApp(app, <Modal navigation={{ ...inFront, goBack }} route={route} />);
  return { app, draw, goBack };
}

test('a choice changes the menu, and the basket with it', async () => {
  const { app, draw, goBack } = await open();
  await fillBasket(app, [await plainDish(app)]);
  const page = await draw();
  page.fireEvent.press(page.getByRole('radio', { name: 'Collection' }));
  await page.act(() => app.pass(2000));
  expect(goBack).toHaveBeenCalledTimes(1);
  const { addressState, basketState, menuState } = app.store.getState();
  expect(addressState.selectedOrderType).toBe('collection');
  expect(basketState.orderType).toBe('collection');
  expect(menuState.orderTypeUpdate).toMatchObject({ isOrderTypeUpdated: true });
});

test('a takeaway that only collects says so, and one that is closed can’t be chosen', async () => {
  const settings = { 'takeaways.tavola.show_delivery': 0 };
  const { draw } = await open({ settings });
  const page = await draw();
  expect(page.getByText('We don’t deliver, but you’re welcome to collect')).toBeTruthy();
  expect(page.getAllByRole('radio')).toHaveLength(1);
});

test('only an address that is accepted while it is open closes it', async () => {
  const { app, draw, goBack } = await open();
  const { deliveryLookupSuccessAction } = await import('../../AddressResultActions');
  const accept = () => app.store.dispatch(deliveryLookupSuccessAction({ outcome: 'success' }));
  accept();
  expect(app.store.getState().addressState.postCodeLookupApiStatus).toBe('SUCCESS');
  const page = await draw();
  expect(goBack).not.toHaveBeenCalled();
  await page.act(async () => void accept());
  expect(goBack).toHaveBeenCalledTimes(1);
});
