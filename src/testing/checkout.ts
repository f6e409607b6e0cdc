import { deleteCartAction } from '#/AppModules/BasketModule/BasketActions';
import {
  handleAddressValidationBeforeCheckout,
  updateUserPaymentMode,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { countryOf } from '../../service/data/countries';
import { V3_STORE_ID } from '../../service/data/storesAllNight';
import { dishNamed, fillBasket, openMenu } from './menus';
import { type App, type Launch, startApp } from './startApp';

export interface Customer {
  /** Null for somebody who isn't signed in. */
  readonly email?: string | null;
  readonly dishes?: readonly string[];
  readonly orderType?: 'collection' | 'delivery';
  readonly storeId?: number;
}

/** Dispatches, and gives the workflows time to end. */
export async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(4000);
}

/** Fills a basket, and opens the checkout. */
export async function orderMeal(
  app: App,
  { dishes = ['Fries', 'Cola'], orderType = 'collection', storeId = V3_STORE_ID }: Customer = {},
) {
  await openMenu(app, storeId);
  await fillBasket(app, dishes);
  if (orderType === 'collection') await act(app, updateChangeOrdertypeAction(orderType));
  await act(app, updateUserPaymentMode('CASH'));
  const { checkoutWorkers } = await import('#/AppModules/QuickCheckoutModule/QuickCheckoutSaga');
  await app.load(checkoutWorkers);
  app.moves.length = 0;
  return app;
}

/** Somebody is about to pay for a small meal of 4.60 in cash. */
export async function atCheckout(customer: Customer = {}, launch: Launch = {}) {
  const app = await startApp(launch);
  app.store.dispatch(s3ConfigSuccessAction(countryOf(1)));
  if (customer.email !== null) await app.signIn(customer.email);
  return orderMeal(app, customer);
}

/** Presses the pay button. */
export const payPress = (paymentType = 'CASH', cvv?: string) =>
  handleAddressValidationBeforeCheckout({ paymentType, cvv });

/** Every attempt to pay that the back end has seen, as "CASH 460 paid". */
export const attempts = (app: App) =>
  app.service.backEnd.ledger.all().map(({ way, total, outcome }) => `${way} ${total} ${outcome}`);

export const cartOf = ({ store }: App) =>
  String(store.getState().basketState.createBasketResponse?.resource_id);

/** A dish of the takeaway that is shown goes into a new basket, which takes the place of the one before. */
export async function replaceBasket(app: App, dish: string) {
  app.store.dispatch(deleteCartAction());
  await fillBasket(app, [dish]);
  return cartOf(app);
}

/** Somebody adds a dish to the cart from another device. */
export async function addElsewhere(app: App) {
  const { id } = dishNamed(app, 'Fries');
  const url = `/consumer/cart/${cartOf(app)}/item/${id}`;
  await app.send({ method: 'POST', url, data: { quantity: 1 } });
}
