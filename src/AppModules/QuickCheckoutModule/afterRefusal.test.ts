import { getPreorderSlotsFormAPISAction } from '#/AppModules/PreorderModule/PreorderActions';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, addElsewhere, atCheckout, attempts, payPress } from '#/testing/checkout';
import { fillBasket } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { countryOf } from '../../../service/data/countries';
import { DEMO_ID } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { handlePaymentOptionClick } from './QuickCheckoutActions';

/** The pay button takes no press. */
const isPaying = ({ store }: App) => {
  const { basketLoader, showOrderProcessingLoader } = store.getState().basketState;
  return basketLoader || showOrderProcessingLoader;
};
const close = ({ service }: App) =>
  service.local.setSetting('takeaways.ouse-bridge-pizza-grill.store_status', {
    delivery: 'closed',
    collection: 'closed',
  });
const CLOSED = expect.stringMatching(/closed/);
const OFFER = enGb.PAYMENT_TIME_NOW.replace('{0}', 'Today, 7:00 PM');
const press = payPress('CARD_FROM_LIST', '123');

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody pays by a saved card, and is refused once; what is read anew then takes long. */
async function refused(how: (app: App) => unknown) {
  const app = await atCheckout();
  const { updateStoreID } = await import('#/YumviaApp/TakeawayListModule/Workers/updateStoreID');
  await app.run(updateStoreID, { storeID: V3_STORE_ID });
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: 'CARD_FROM_LIST', cardId: 7001 }));
  app.service.local.setFault({ path: 'consumer/payment', delayMs: 6000 });
  app.service.local.setFault({ path: 'consumer/store', delayMs: 1000 });
  how(app);
  await act(app, press);
  return app;
}

const byBank = ({ service }: App) =>
  service.local.setFault({
    path: '/payment',
    mode: 'error',
    status: 422,
    message: 'No.',
    times: 1,
  });

it('the pay button waits for nothing that is read anew, and the next press is checked as a whole', async () => {
  const REFUSALS: readonly [string, (app: App) => unknown, unknown][] = [
    ['another device adds a dish', addElsewhere, enGb.PAYMENT_TOTAL_CHANGED],
    ['the takeaway closes', close, OFFER],
    [
      'another device deletes the card',
      ({ service }) => service.backEnd.savedCards.remove(DEMO_ID, '7001'),
      'This card could not be found.',
    ],
  ];
  for (const [name, change, says] of REFUSALS) {
    const app = await refused(byBank);
    expect([name, app.banners, isPaying(app)]).toEqual([name, ['No.'], false]);
    await change(app);
    await act(app, press);
    expect([name, app.banners, isPaying(app)]).toEqual([name, ['No.', says], false]);
    expect(attempts(app)).not.toContain('CARD 460 paid');
  }
});

it('nor does it wait for the basket', async () => {
  const app = await refused((now) => {
    byBank(now);
    now.service.local.setFault({ path: 'consumer/cart', delayMs: 6000 });
  });
  await app.pass(4000);
  expect([app.banners, isPaying(app)]).toEqual([['No.'], false]);
});

it('a late answer moves no order that is being paid by the next press', async () => {
  const app = await refused(byBank);
  app.service.local.setFault({ path: '/payment', delayMs: 10_000 });
  app.store.dispatch(press);
  await app.pass(4000);
  close(app);
  await app.pass(30_000);
  expect(app.banners).toEqual(['No.', CLOSED, expect.anything()]);
  expect(app.service.backEnd.ledger.all()).toMatchObject([{ outcome: 'refused', slot: null }]);
});

describe('when the takeaway has just closed', () => {
  async function refusedAsClosed() {
    const app = await atCheckout();
    const { updateStoreID } = await import('#/YumviaApp/TakeawayListModule/Workers/updateStoreID');
    await app.run(updateStoreID, { storeID: V3_STORE_ID });
    app.service.local.setFault({ path: 'consumer/store', delayMs: 1000 });
    close(app);
    app.store.dispatch(payPress());
    await app.pass(600);
    expect(app.banners).toEqual([CLOSED]);
    return app;
  }

  it('whoever presses again at once is offered the next time, which the press after that pays', async () => {
    const app = await refusedAsClosed();
    await act(app, payPress());
    expect([app.banners, attempts(app)]).toEqual([[CLOSED, OFFER], ['CASH 460 refused']]);
    await act(app, payPress());
    expect(attempts(app)).toEqual(['CASH 460 refused', 'CASH 460 paid']);
  });

  it('a page that comes to the front again, and notices first, offers it in the same words', async () => {
    const app = await refused(close);
    expect(app.banners).toEqual([CLOSED]);
    const askForTimes = getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID });
    app.store.dispatch(askForTimes);
    app.store.dispatch(getStoreConfig(countryOf(1)));
    await app.pass(1200);
    app.store.dispatch(askForTimes);
    await app.pass(300);
    expect(app.banners).toEqual([CLOSED, OFFER]);
    await app.pass(30_000);
    expect(app.banners).toHaveLength(2);
  });
});

it('tells nobody of what he changes himself meanwhile', async () => {
  const app = await refused(byBank);
  await fillBasket(app, ['Cola']);
  await app.pass(30_000);
  expect(app.banners).toEqual(['No.']);
});

it('stays busy from the next press on, however soon that comes', async () => {
  const app = await refused(byBank);
  byBank(app);
  await act(app, press);
  expect([app.banners, isPaying(app)]).toEqual([['No.', 'No.'], false]);
  app.service.local.setFault({ path: 'item/tag', delayMs: 5000 });
  app.store.dispatch(press);
  for (let waited = 0; waited < 4500; waited += 500) {
    await app.pass(500);
    expect([waited, isPaying(app)]).toEqual([waited, true]);
  }
  await app.pass(4000);
  expect(attempts(app)).toEqual(['CARD 460 paid']);
});
