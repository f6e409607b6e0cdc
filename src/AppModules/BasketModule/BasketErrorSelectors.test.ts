import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { startApp } from '#/testing/startApp';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { LANGUAGES } from '../../../service/data/languages';

const SHORT = 'Spend £2.00 more to checkout';
const SOLD_OUT = 'Naan is sold out';

test.each([
  [[], 'en-gb', false, undefined],
  [[SHORT, SOLD_OUT], 'fr', false, `${SHORT}\n${SOLD_OUT}`],
  [[SHORT, SOLD_OUT], 'en-gb', true, SOLD_OUT],
  [[SHORT], 'en-gb', true, undefined],
  // An error without a Spanish wording must still stop the checkout.
  [[SOLD_OUT], 'es', false, SOLD_OUT],
] as const)('the errors %j in %s, at a new location: %s', async (errors, language, isNew, text) => {
  const { store } = await startApp();
  const { selectBasketErrors } = await import('./BasketErrorSelectors');
  store.dispatch(updateLanguageSuccessAction(LANGUAGES[language]));
  store.dispatch(setIsNewUserLOcation(isNew));
  // TODO(basket): wait for the view worker, and let the back end give the errors
  store.dispatch({
    type: 'view_basket_success',
    payload: { errors, validation: [{ errorCode: 4998 }] },
  });
  expect(selectBasketErrors(store.getState())).toBe(text);
});
