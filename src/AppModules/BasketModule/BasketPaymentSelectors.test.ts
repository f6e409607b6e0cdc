import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { type Launch, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { COLLECTION_MENU_STORE_ID } from '../../../service/data/storesAllNight';
import { updateStoreIdIntoBasket } from './BasketActions';
import { selectedDriverTipsItem, updateUserPaymentMode } from './BasketCheckoutActions';

/** A takeaway's own app, with the takeaway and the country as the service has them. */
async function launch(options: Launch = {}) {
  const app = await startApp({ flavour: 'customer', ...options });
  const selectors = await import('./BasketPaymentSelectors');
  app.store.dispatch(appInitialSetupAction());
  await app.until(({ appState }) => appState.storeConfigResponse && appState.s3ConfigResponse);
  await app.pass(3000);
  const ask = <Answer>(selector: (state: ReturnType<typeof app.store.getState>) => Answer) =>
    selector(app.store.getState());
  return { ...app, selectors, ask };
}

it('asks for a tip until one is chosen, whatever the chips are called', async () => {
  const keys = { STORE_ID: String(COLLECTION_MENU_STORE_ID) };
  const { ask, selectors, store } = await launch({ keys });
  const asksAfter = (...chip: Parameters<typeof selectedDriverTipsItem>) => {
    store.dispatch(selectedDriverTipsItem(...chip));
    return ask(selectors.selectIsDriverTipMandatorySelector);
  };
  expect(asksAfter(null)).toBe(true);
  expect(asksAfter('Autre', 4)).toBe(true);
  expect(asksAfter('Autre', 4, '2.50')).toBe(false);
  expect(asksAfter('Sin propina', 0)).toBe(false);
  expect(asksAfter(10, 2)).toBe(false);
  expect(ask(selectors.selectInstantCheckoutOptionEnabled)).toBe(false);

  store.dispatch(updateUserPaymentMode('CASH'));
  expect(asksAfter(null)).toBe(false);
});

const APPLE = 'switches.show_apple_pay_for_app';
const GOOGLE = 'switches.show_google_pay_for_app';

test.each<[Launch['kind'], Launch['settings'], boolean]>([
  ['phone', { [APPLE]: false }, true],
  ['phone', { 'switches.show_google_pay_from_version': '99.1' }, false],
  ['phone', { [GOOGLE]: false }, false],
  ['iphone', { [GOOGLE]: false }, true],
  ['iphone', { [APPLE]: false }, false],
])('the basket of a %s with %j can be paid in one step: %s', async (kind, settings, isOffered) => {
  const { ask, selectors, store } = await launch({ kind, settings });
  store.dispatch(updateStoreIdIntoBasket(CUSTOMER_STORE_ID));
  expect(ask(selectors.selectInstantCheckoutOptionEnabled)).toBe(isOffered);
});
