/*
 * Puts the sign-in provider pages, the one-tap client script and the captcha pages on the one api,
 * passing the back end to both helpers.
 */
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { addCaptchaPages } from '../signIn/captchaPages.ts';
import { ONE_TAP_CLIENT, scriptAnswer } from '../signIn/pageScripts.ts';
import { addProviderPages } from '../signIn/providerPages.ts';

/** What other firms show while somebody signs in. */
export function addSignInPages(api: Api, backEnd: BackEnd) {
  addProviderPages(api, backEnd);
  api.get('/one-tap/client.js', () => scriptAnswer(ONE_TAP_CLIENT));
  addCaptchaPages(api, backEnd);
}
