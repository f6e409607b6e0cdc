/*
 * Checks which way to pay the basket settles on, given wallet, cards, basket total and the user's
 * own pick. The table test puts each input into the store by hand and then asks for the decision,
 * while the last test goes through a real menu and a first dish.
 */
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { fillBasket, openMenu, showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import {
  getCardDetailsSuccessAction,
  getProfileSuccessAction,
} from '../ProfileModule/ProfileActions';
import { getWalletBalanceSuccessAction } from '../WalletModule/WalletActions';
import { updatePaymentModeInCheckoutAction, updateUserPaymentMode } from './BasketCheckoutActions';
import { viewBasketSuccessAction } from './BasketResultActions';

const GOOD = { id: 7, expiry_date: '0940' };
/**
 * The rows with default card 8 point at this expired card, so another one has to be found: 7.
 */
const EXPIRED = { id: 8, expiry_date: '0124' };

// Each row holds the title, the wallet balance, the user's pick, the default card and the expected
// result. Against a total of 15.00 a balance of 20 covers everything, while 5 leaves 10.00 to a
// card.
test.each([
  ['the wallet takes over once it covers the total', 20, 'NEW_CARD', 8, ['WALLET', 'WALLET', true]],
  [
    'the wallet pays a part, and the first good card the rest',
    5,
    null,
    8,
    ['CARD_FROM_LIST', null, true, 7],
  ],
  [
    'a wallet that no longer covers the total goes on with a part',
    5,
    'WALLET',
    7,
    ['CARD_FROM_LIST', null, true, 7],
  ],
  ['cash leaves the wallet out', 20, 'CASH', 7, ['CASH', 'CASH', false]],
])('%s', async (_, balance, pick, card_id, [mode, left, isWalletOn, card]) => {
  const app = await startApp();
  await app.signIn();
  await showTakeaway(app, V3_STORE_ID);
  const { profileResponse } = app.store.getState().profileState;
  const default_payment_mode = { payment_mode: 'card', card_id };
  // The order counts: the last action works out the mode from what the ones before it have stored.
  for (const action of [
    countryBaseFeatureGateSuccessAction({ yumvia_wallet: { status: 'ENABLED' } }),
    getProfileSuccessAction({ ...profileResponse, default_payment_mode }),
    getCardDetailsSuccessAction([EXPIRED, GOOD]),
    getWalletBalanceSuccessAction(balance),
    viewBasketSuccessAction({ total: { value: '15.00' } }),
    updateUserPaymentMode(pick),
    updatePaymentModeInCheckoutAction(),
  ])
    app.store.dispatch(action);
  await app.pass(100);
  // Rows that name no card leave user_selected_card_id out of the comparison.
  expect(app.store.getState().basketState).toMatchObject({
    payment_mode: mode,
    user_payment_mode: left,
    walletOption: isWalletOn,
    ...(card && { user_selected_card_id: card }),
  });
});

test('the first dish is priced for the only way to pay', async () => {
  // Card payment is off from the start, so CASH must be settled by the time the first dish is
  // priced, and no card fee may appear.
  const settings = { 'takeaways.night-owl-pizza.card_payment': 'NO' };
  const app = await startApp({ settings });
  await openMenu(app, V2_STORE_ID);
  await fillBasket(app, ['Fries']);
  await app.pass(2000);
  const { payment_mode, viewBasketResponse } = app.store.getState().basketState;
  expect([payment_mode, viewBasketResponse?.card_service_fee]).toEqual(['CASH', undefined]);
});
