/*
 * Checks the texts that the basket's error and warning selectors give, on the store of a started
 * app. Each run dispatches a basket answer and compares the selected text. For errors, the
 * language and the new-location flag are set beforehand, since both change the outcome.
 */
import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { startApp } from '#/testing/startApp';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { LANGUAGES } from '../../../service/data/languages';
import { viewBasketSuccessAction } from './BasketResultActions';

/**
 * Says 'checkout' where the app's English wording says 'check out', so the first row with code
 * 4001 shows which of the two came out.
 */
const SHORT = 'You need to spend £2.00 more to checkout';
const TOO_FAR = 'Sorry, we are unable to deliver to this address';
const SOLD_OUT = 'Naan is sold out';
/**
 * Takes the code as a number or as text, as '4001' must work like 4001. The value fills the gap in
 * the translated wordings.
 */
const coded = (errorCode: number | string) => ({ errorCode, message_value: '£2.00' });

// At a new location the minimum-spend text is left out, even without a code, while other errors
// stay.
test.each([
  [[], [], 'en-gb', false, undefined],
  [[SHORT], [coded(4001)], 'en-gb', false, 'You need to spend £2.00 more to check out'],
  [['Any words'], [coded(4001)], 'fr', false, 'Ajoutez £2.00 de plus pour pouvoir commander'],
  // A text without a code is said too, and one that isn't shown has no say by its code either.
  [
    [TOO_FAR, SHORT, SOLD_OUT],
    [coded(2001), coded(4001)],
    'zh',
    false,
    `抱歉，我们送不到此地址\n再点 £2.00 即可结账\n${SOLD_OUT}`,
  ],
  [[SHORT, SOLD_OUT], [coded(4001)], 'es', true, SOLD_OUT],
  [[SHORT, SOLD_OUT], [], 'en-gb', true, SOLD_OUT],
  [[SHORT], [], 'en-gb', true, undefined],
  [[SHORT], [coded('4001'), coded(1001)], 'es', false, 'Te faltan £2.00 para poder pagar'],
  // An error without a Spanish wording must still stop the checkout.
  [[SOLD_OUT], [coded(4998)], 'es', false, SOLD_OUT],
] as const)(
  'the errors %j with %j in %s, at a new location: %s',
  async (errors, validation, language, isNew, text) => {
    const { store } = await startApp();
    const { selectBasketErrors } = await import('./BasketErrorSelectors');
    const { LOCALIZATION_STRINGS } = await import(
      '#/K3VBaseModule/Localization/LocalizationStrings'
    );
    // The wordings are loaded before the language is switched to; the store is then told of the
    // same language separately.
    await LOCALIZATION_STRINGS.loadLanguage(language);
    LOCALIZATION_STRINGS.setLanguage(language);
    store.dispatch(updateLanguageSuccessAction(LANGUAGES[language]));
    store.dispatch(setIsNewUserLOcation(isNew));
    store.dispatch(viewBasketSuccessAction({ errors, validation }));
    // With nothing to say the selector must give undefined, not an empty string.
    expect(selectBasketErrors(store.getState())).toBe(text);
  },
);

test('warnings come as texts and as records', async () => {
  const { store } = await startApp();
  const { selectBasketWarnings } = await import('./BasketErrorSelectors');
  store.dispatch(viewBasketSuccessAction({ warnings: ['Bring your ID', { message: 'Very hot' }] }));
  // Both forms end up as plain lines, in the order of the answer.
  expect(selectBasketWarnings(store.getState())).toBe('Bring your ID\nVery hot');
});
