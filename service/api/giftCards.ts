/*
 * Looks up a gift card by its code for an app and answers with its balance. The captcha comes
 * before the search, and a card that is tied to one takeaway is only shown to that takeaway.
 */
import * as v from 'valibot';
import type { GiftCardLookup } from '#/AppModules/GiftCardModule/GiftCardModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, optionalText, text } from '../input.ts';

const Lookup = v.object({
  cardCode: text,
  captchaResponse: optionalText,
  clientId: optionalText,
  franchiseId: optionalText,
});

/** Tells what is left on a gift card. */
export function addGiftCardEndpoints(api: Api, { captcha, purses, settings }: BackEnd) {
  function checkCaptcha(token: string) {
    const { show_google_recaptcha_for_app: onPhones, show_google_recaptcha_for_web: onSites } =
      settings.switches({});
    const isOff = onPhones === false || onSites === false;
    // A token that was sent is checked whatever the switches say. A switch that is undefined
    // doesn't count as off.
    if (token || !isOff) captcha.check(token);
  }

  api.post('/giftcard/lookup', async (call) => {
    const { cardCode, captchaResponse, clientId } = await bodyOf(call, Lookup);
    checkCaptcha(captchaResponse);
    const card = purses.giftCards.byCode(cardCode);
    if (!card) throw notFound('There is no such gift card.');
    const { code, provider, reference, storeId } = card;
    // The card has a number and the request a text, hence `String`. A card without a `storeId`
    // passes for each takeaway.
    if (storeId !== undefined && String(storeId) !== clientId) {
      throw notFound('This gift card belongs to another takeaway.');
    }
    // The balance is kept in hundredths: 1250 is answered as 12.5. Spreading undefined adds
    // nothing, so a `vantor` card's answer has no `cardCode` at all.
    return json<GiftCardLookup>({
      data: {
        currentBalance: purses.giftCards.left(code) / 100,
        ...(provider === 'vantor' ? undefined : { cardCode: code }),
        cardRefId: reference,
        giftCardServiceProvider: provider,
      },
    });
  });
}
