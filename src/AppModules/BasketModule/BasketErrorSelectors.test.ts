import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { startApp } from '#/testing/startApp';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { LANGUAGES } from '../../../service/data/languages';
import { viewBasketSuccessAction } from './BasketResultActions';

const SHORT = 'Spend £2.00 more to checkout';
const SOLD_OUT = 'Naan is sold out';
const coded = (errorCode: number | string) => ({ errorCode, message_value: '2.00' });

test.each([
  [[], [], 'en-gb', false, undefined],
  [[SHORT, SOLD_OUT], [coded(4001)], 'fr', false, `${SHORT}\n${SOLD_OUT}`],
  [[SHORT, SOLD_OUT], [], 'en-gb', true, SOLD_OUT],
  [[SHORT], [], 'en-gb', true, undefined],
  [[SHORT], [coded('4001'), coded(1001)], 'es', false, 'Te faltan 2.00 para poder pagar'],
  // An error without a Spanish wording must still stop the checkout.
  [[SOLD_OUT], [coded(4998)], 'es', false, SOLD_OUT],
] as const)(
  'the errors %j with %j in %s, at a new location: %s',
  async (errors, validation, language, isNew, text) => {
    const { store } = await startApp();
    const { selectBasketErrors } = await import('./BasketErrorSelectors');
    store.dispatch(updateLanguageSuccessAction(LANGUAGES[language]));
    store.dispatch(setIsNewUserLOcation(isNew));
    store.dispatch(viewBasketSuccessAction({ errors, validation }));
    expect(selectBasketErrors(store.getState())).toBe(text);
  },
);

test('warnings come as texts and as records', async () => {
  const { store } = await startApp();
  const { selectBasketWarnings } = await import('./BasketErrorSelectors');
  store.dispatch(viewBasketSuccessAction({ warnings: ['Bring your ID', { message: 'Very hot' }] }));
  expect(selectBasketWarnings(store.getState())).toBe('Bring your ID\nVery hot');
});
