/*
 * Serves the captcha's client script and the page that this script opens in a frame. The page
 * reports through `tell`, and its events have the names of the client's options, such as
 * `callback` or `expired-callback`, so the client can call the option that an event names. Only
 * `challenge` is different: it makes the client show its dialog.
 */
import { html } from 'hono/html';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { inScript, standInPage, TELL } from '../standInPage.ts';
import { CAPTCHA_CLIENT, scriptAnswer } from './pageScripts.ts';

/** The firm that tells people from machines: its script, and the frame that the script opens. */
export function addCaptchaPages(api: Api, { captcha }: BackEnd) {
  api.get('/recaptcha/api.js', () => scriptAnswer(CAPTCHA_CLIENT));

  api.get('/recaptcha/challenge', () => {
    const pass = { event: 'callback', token: captcha.issue() };
    // Passing at once sends no `challenge` event, so the client's dialog stays closed and nobody
    // sees the frame.
    if (captcha.way() === 'pass') {
      return standInPage('Passed', html``, `${TELL} tell(${inScript(pass)});`);
    }
    return standInPage(
      'Are you a person?',
      html`<h1>Are you a person?</h1>
        <p>The start page makes the captcha ask.</p>
        <div class="choices">
          <button value="pass">Pass</button>
          <button value="error-callback">Fail</button>
          <button value="expired-callback">Let it expire</button>
        </div>`,
      `${TELL}
      tell({ event: 'challenge' });
      document.addEventListener('click', ({ target }) => {
        const value = target.closest('button')?.value;
        if (value) tell(value === 'pass' ? ${inScript(pass)} : { event: value });
      });
      addEventListener('keydown', ({ key }) => {
        if (key === 'Escape') tell({ event: 'close-callback' });
      });`,
    );
  });
}
