/*
 * Checks that a refused payment is recognised in whichever form the service puts it: by a status,
 * in words, with a bare reason or by fields. For each form and way to pay, the takeaway closes
 * just before the press, and the app must give the reason, set a new time and let the next press
 * pay. Further tests feed single bodies to the confirmation, and make sure that a failed outcome
 * of other requests isn't taken for a refused payment.
 */
import { updateUserPaymentMode } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, payPress } from '#/testing/checkout';
import type { App } from '#/testing/startApp';
import { speak } from '#/testing/walks/dialect';
import { pressInSheet } from '#/testing/walletSheet';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Changes nothing, since the service refuses by a status unless told otherwise.
 */
const byStatus = (_: App) => {};
const inWords = (app: App) => speak(app, ['refuses in words']);
/** The same refusals, written anew from their reasons. */
const rewritten = (write: (reason: string) => Response) => (app: App) => {
  // Has to be switched on as well, because the rewriting below knows a refusal by the text this
  // way of speaking produces.
  inWords(app);
  const { fetch } = app.service;
  app.service.fetch = async (request: Request) => {
    const answer = await fetch(request);
    // A body can be read only once, so a copy is read and the answer itself can still be passed on
    // whole.
    const text = await answer.clone().text();
    // Compares the raw start of the text, so it depends on the outcome being the first key of the
    // body.
    return text.startsWith('{"outcome":"failed"') ? write(JSON.parse(text).message) : answer;
  };
};
/**
 * Answers with status 200, so only the body can tell that the payment failed.
 */
const withReasonAlone = rewritten((message) => Response.json({ message }));
const byFields = rewritten((reason) =>
  Response.json({ errors: { store: [reason] } }, { status: 422 }),
);

it.each([
  ['by fields', byFields],
  ['by a status', byStatus],
  ['in words', inWords],
  ['with its reason alone', withReasonAlone],
])(
  'a payment that is refused %s has its order looked at anew, and the next one pays',
  async (_, say) => {
    // Each way gets an app of its own, as the takeaway is closed and an order paid in every round.
    for (const way of ['CASH', 'CARD_FROM_LIST', 'WALLET', 'GOOGLE_PAY']) {
      const app = await atCheckout();
      pressInSheet(app, 'Pay');
      const { updateStoreID } = await import(
        '#/YumviaApp/TakeawayListModule/Workers/updateStoreID'
      );
      await app.run(updateStoreID, { storeID: V3_STORE_ID });
      await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
      const choose =
        way === 'GOOGLE_PAY'
          ? updateUserPaymentMode(way)
          : handlePaymentOptionClick({ paymentType: way, cardId: 7001 });
      say(app);
      const closed = { delivery: 'closed', collection: 'closed' };
      // Closed only after the store and the cards have loaded, so the app learns of it through the
      // refusal.
      app.service.local.setSetting('takeaways.ouse-bridge-pizza-grill.store_status', closed);
      await act(app, choose, payPress(way, '123'));
      // The way is compared along with the banners just so that a failure names it.
      expect([way, app.banners]).toEqual([
        way,
        [
          'Sorry, we are closed at the moment.',
          'Your order isn’t placed yet, and is now set for: Today, 7:00 PM. Pay again if that suits you.',
        ],
      ]);
      // The takeaway is still closed, but the order is now set for 7:00 PM and goes through. The
      // count of banners stays at two, so nothing new was said.
      await act(app, choose, payPress(way, '123'));
      expect([way, attempts(app).at(-1), app.banners.length]).toEqual([
        way,
        expect.stringMatching(/ 460 paid$/),
        2,
      ]);
    }
  },
);

const NO = 'We are closed.';

// An empty list of faults must not hide the message beside it, and a missing reason falls back to
// the app's general text.
it.each([
  ['beside an empty list of faults', { outcome: 'failed', message: NO, errors: [] }, NO],
  ['by its fields', { outcome: 'failed', errors: { store: [NO] } }, NO],
  ['in capitals', { outcome: 'FAILED', message: NO }, NO],
  ['without a reason', { outcome: 'failed', message: null }, enGb.PAYMENT_FAILED],
])('says why a payment was refused %s', async (_, body, reason) => {
  const app = await atCheckout();
  app.service.local.setFault({ path: '/confirm', mode: 'replaced', body });
  await act(app, payPress());
  expect(app.banners).toEqual([reason]);
});

it('takes an outcome with a meaning of its own for no refusal', async () => {
  const app = await atCheckout();
  // The same words would refuse a payment at the confirmation; from these two requests they must
  // neither stop the order nor raise a banner.
  const body = { outcome: 'failed', message: 'There is none.' };
  // Takeaways without rules for their dishes, and customers without a wallet.
  for (const path of ['item/tag/order', 'wallet/balance'])
    app.service.local.setFault({ path, mode: 'replaced', body });
  await act(app, getWalletBalanceAction(), payPress());
  expect([attempts(app), app.banners]).toEqual([['CASH 460 paid'], []]);
});
