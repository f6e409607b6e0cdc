import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../../service/data/storesAllNight';
import { updateBasketAction } from '../BasketActions';
import {
  applyRedeemAction,
  isRedeemAppliedStatus,
  lookupCouponAction,
  selectedDriverTipsItem,
  updateDriverTips,
  updateUserPaymentMode,
} from '../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import { addOnItemButtonTappedAction, updateItemInstantly } from '../BasketLineActions';

const CART = 'consumer/cart';

async function openBasket() {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries', 'Cola']);
  return app;
}

/** As the basket's line does it; none removes the line. */
const setFries =
  (quantity: number) =>
  ({ store }: App) => {
    const fries = store.getState().basketState.viewBasketResponse?.item?.[0];
    if (!fries) throw new Error('The basket is empty');
    store.dispatch(updateItemInstantly({ id: fries.id, quantity, isDeleting: quantity === 0 }));
    store.dispatch(
      addOnItemButtonTappedAction(fries.item_id, quantity, 'ADD', fries, true, fries.addons),
    );
  };

function giveTip({ store }: App) {
  store.dispatch(selectedDriverTipsItem(10, 2));
  store.dispatch(updateDriverTips('10%'));
}

/** Typed after a press on "Other". */
function giveNoTip({ store }: App) {
  store.dispatch(selectedDriverTipsItem('Other', 4, '0'));
  store.dispatch(updateDriverTips('0'));
}

function lookUpOnBadLine({ service, store }: App) {
  service.local.setFault({ path: 'lookup/coupon', delayMs: 60_000 });
  store.dispatch(lookupCouponAction('TASTY10'));
}

function usePoints({ store }: App) {
  store.dispatch(applyRedeemAction(true));
  store.dispatch(isRedeemAppliedStatus(true));
}

/** What the basket shows beside its prices. */
function shown({ store }: App) {
  const { cartItems, couponApplied, selectedDriverTips, isRedeemApplied } =
    store.getState().basketState;
  const dishes = cartItems.map(({ quantity, item }) => `${quantity} ${item?.name}`);
  return { dishes, coupon: couponApplied, tip: selectedDriverTips?.item, isRedeemApplied };
}

async function startAgain(app: App) {
  const next = await app.restart();
  next.service.local.setFault({ path: CART });
  next.store.dispatch(appInitialSetupAction());
  await next.pass(5000);
  return next;
}

const TRY_AGAIN = 'Something went wrong. Please try again.';

it.each<[string, (app: App) => unknown, string]>([
  ['more of a dish', setFries(3), 'Not added to your basket: Fries. Please try again.'],
  ['the end of a dish', setFries(0), TRY_AGAIN],
  ['a coupon', ({ store }) => store.dispatch(lookupCouponAction('TASTY10')), TRY_AGAIN],
  ['the look-up of a coupon', lookUpOnBadLine, TRY_AGAIN],
  ['a tip', giveTip, TRY_AGAIN],
  ['a payment with points', usePoints, TRY_AGAIN],
])(
  'after a launch that ended in %s, the basket shows what the service has, and says so once',
  async (_, press, told) => {
    const app = await openBasket();
    const before = shown(app);
    app.service.local.setFault({ path: CART, mode: 'away', delayMs: 60_000 });
    press(app);
    await app.pass(1500);
    const next = await startAgain(app);
    expect([shown(next), next.banners]).toEqual([before, [told]]);
    expect((await startAgain(next)).banners).toEqual([]);
  },
);

/** The takeaway takes no cards for a while. */
async function payInCash({ store, pass }: App) {
  const useCash = (payment_mode: string) => store.dispatch(updateUserPaymentMode(payment_mode));
  useCash('CASH');
  store.dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  await pass(3000);
  useCash('CARD_FROM_LIST');
}

it.each<[string, (app: App) => unknown]>([
  ['a coupon', ({ store }) => store.dispatch(lookupCouponAction('tasty10'))],
  ['a refused coupon', ({ store }) => store.dispatch(lookupCouponAction('NOPE'))],
  ['a tip', giveTip],
  ['a tip of nothing', giveNoTip],
  ['points', usePoints],
  [
    'a tip that cash has taken off',
    async (app) => {
      giveTip(app);
      await app.pass(3000);
      await payInCash(app);
    },
  ],
])('a launch after the service has answered about %s has nothing to tell', async (_, press) => {
  const app = await openBasket();
  await press(app);
  await app.pass(5000);
  const before = shown(app);
  const next = await startAgain(app);
  expect([shown(next), next.banners]).toEqual([before, []]);
});
