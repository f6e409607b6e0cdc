import { otpPhoneNumberAction } from '#/AppModules/AuthModule/AuthActions';
import {
  initiateReCaptchaToken,
  reCaptchaFailureToken,
  reCaptchaSuccessToken,
} from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../../../service/data/people';
import { otpLengthAction, otpLimitExceededAction, verifyOtpErrorMsgAction } from '../../OtpActions';
import { profileShowProgressAction, updateProfileAction } from '../../ProfileActions';

const route = { key: 'code', name: 'otp_screen_modal', params: { isFromReOrder: true } } as const;

/**
 * Opens the screen for a phone number with a code of six digits. Both are dispatched before the
 * drawing, so the first render finds them. A test that needs another length has to dispatch it
 * afterwards.
 */
async function draw(phone: string) {
  const app = inTheUK(await startApp());
  const { default: OTPScreen } = await import('./OTPScreen');
  app.store.dispatch(otpPhoneNumberAction(phone));
  app.store.dispatch(otpLengthAction(6));
  const screen = await drawInApp(app, <OTPScreen navigation={inFront} route={route} />);
  await screen.act(() => app.pass(0));
  return { app, ...screen };
}

it('takes the code out of its message, and shows what is wrong with it', async () => {
  const { app, act, getAllByTestId, getByText, queryByText } = await draw('07400123456');
  const { smsReader } = await import('#/platform/device/smsReader');
  // The frame and the input inside it have the same id, so several elements match; the last is the
  // innermost, which has the value.
  const value = () => getAllByTestId('AK_otp_screen_modal_otp_text_input').at(-1)?.props.value;
  // It comes before the answer that says how long it is.
  await act(async () => {
    app.store.dispatch(otpLengthAction(4));
    app.store.dispatch(profileShowProgressAction(true));
  });
  // The message comes while progress is shown and the length still says 4. The field must stay
  // empty: taking the code now would give 4829.
  act(() => smsReader.receive('48291355 is your code. In 12 minutes it ends.'));
  expect(value()).toBe('');
  await act(async () => {
    app.store.dispatch(otpLengthAction(6));
    app.store.dispatch(profileShowProgressAction(false));
  });
  // With the length at 6 the message is read again: the first six of the eight digits in 48291355
  // are taken, and the 12 of the minutes is not. The full code starts the verification without a
  // press.
  expect(value()).toBe('482913');
  expect(app.store.getState().reCaptchaState).toMatchObject({
    reCaptchaTypeOfApi: 'VERIFYOTP',
    reCaptchaParams: { phone: '07400123456', otp: '482913', country_code: 'GB' },
  });

  // A refused code is cleared, to make room for the next.
  act(() => void app.store.dispatch(verifyOtpErrorMsgAction('The code is not right.')));
  expect(value()).toBe('');
  getByText('The code is not right.');

  act(() => void app.store.dispatch(otpLimitExceededAction(true)));
  getByText('Too many tries. Please try again later.');
  expect(queryByText('Resend text')).toBeNull();
});

it('sends a code once, in whatever pieces the phone fills it in', async () => {
  const { app, act, fireEvent, getByDisplayValue } = await draw('07400123456');
  const { smsReader } = await import('#/platform/device/smsReader');
  const { RECAPTCHA_TYPES } = await import('#/AppModules/ReCaptchaModule/ReCaptchaActions');
  // Collects the params of all requests for a check so far, so that a second one for the same code
  // would show up in the list.
  const sent = () =>
    app.actions.flatMap((action) =>
      action.type === RECAPTCHA_TYPES.INITIATE_RECAPTCHA_TOKEN ? [action.reCaptchaParams] : [],
    );
  // What the field shows now; each round finds the field by it.
  let shown = '';
  for (const text of ['4', '482', '482 9', '482 913', '482913 ', '4829137']) {
    fireEvent.changeText(getByDisplayValue(shown), text);
    // The expected display: the space goes and six characters stay. "482 9" gives 4829, and
    // "4829137" gives 482913.
    shown = text.replace(' ', '').slice(0, 6);
    getByDisplayValue(shown);
  }
  // By now the full code has come three times from typing; this brings it once more, behind
  // another number. A single request must remain.
  act(() => smsReader.receive('It ends in 12 minutes: 482 913'));
  expect(sent()).toEqual([expect.objectContaining({ otp: '482913' })]);
});

it('says so when no code was asked for, as the check was closed, and lets it be asked for again', async () => {
  const { app, act, fireEvent, getByText } = await draw('07400123456');
  const check = () => app.store.getState().reCaptchaState;
  // The check is opened for sending a code and then fails, so no code was ever asked for.
  await act(async () => {
    app.store.dispatch(initiateReCaptchaToken('SENTOTP', { phone: '07400123456' }));
    await app.pass(6000);
    app.store.dispatch(reCaptchaFailureToken());
    await app.pass(0);
  });
  getByText('Your code wasn’t sent');
  expect(check().isReCaptchaOpen).toBe(false);
  // Pressed with no wait: as nothing was sent, the countdown must not hold the user back for 30 s.
  fireEvent.press(getByText('Resend text'));
  expect(check()).toMatchObject({ isReCaptchaOpen: true, reCaptchaTypeOfApi: 'SENTOTP' });
});

describe('after an earlier code', () => {
  /** Somebody signed in has been sent one, or only its answer was lost. */
  async function withCode() {
    const { app, act, ...screen } = await draw('07400123456');
    await app.signIn();
    // Lets the check open, answers it with a token that the service itself issued, and leaves 2 s
    // for the request that follows.
    const passCheck = async () => {
      await act(() => app.pass(6000));
      const token = app.service.backEnd.captcha.issue();
      await act(async () => void app.store.dispatch(reCaptchaSuccessToken(token)));
      await act(() => app.pass(2000));
    };
    // The opposite of passCheck: the check ends without a token, so the request behind it isn't
    // made.
    const closeCheck = () =>
      act(async () => {
        await app.pass(6000);
        app.store.dispatch(reCaptchaFailureToken());
        await app.pass(0);
      });
    const ask = initiateReCaptchaToken('SENTOTP', { phone: '07400123456' });
    return { app, act, ...screen, ask, passCheck, closeCheck };
  }

  it('claims none for another number, and no call that wasn’t made', async () => {
    const { app, act, ask, passCheck, closeCheck, ...screen } = await withCode();
    // First a code really goes out by text; the rest of the test must not confuse later, unsent
    // ones with it.
    await act(async () => void app.store.dispatch(ask));
    await passCheck();
    // Second by second, each in its own act, so that React renders between the ticks of the
    // countdown.
    for (let second = 0; second < 30; second++) await act(() => app.pass(1000));
    // A call is asked for but its check is closed. The title must go on speaking of the text, the
    // last code that was sent.
    screen.fireEvent.press(screen.getByText('Call me instead'));
    await closeCheck();
    screen.getByText('We’ve texted you a code');

    // The profile now gets a different number. The code sent to the first doesn't count for it, so
    // closing this check must show that nothing was sent.
    const update = updateProfileAction(DEMO_EMAIL, '07700900130', 'Sam', 'Reed');
    await act(async () => void app.store.dispatch(update));
    await closeCheck();
    screen.getByText('Your code wasn’t sent');
  });

  it('makes room for the next try each time one is wrong', async () => {
    const { app, act, ask, passCheck, fireEvent, getByDisplayValue } = await withCode();
    // One request for a code loses its answer, so the screen has to accept tries though it never
    // heard that the code went out.
    app.service.local.setFault({ mode: 'lost', path: 'account/otp', times: 1 });
    await act(async () => void app.store.dispatch(ask));
    await passCheck();
    // Both tries end with the same message, so the clearing may not depend on its text being a new
    // one. The second round can find the field by its empty value only if the first try was
    // cleared.
    for (const code of ['000000', '000001']) {
      fireEvent.changeText(getByDisplayValue(''), code);
      await passCheck();
      expect(app.store.getState().profileState.verifyOtpErrorMsg).toBe('The code is not right.');
      getByDisplayValue('');
    }
  });
});

it('calls a fixed line, and again after 30 s only', async () => {
  // A number of a fixed line: the title speaks of a call, and the option for a text is missing.
  const { app, act, fireEvent, getByText, queryByText } = await draw('01134960123');
  getByText('We’re calling you with your code');
  expect(queryByText('Resend text')).toBeNull();
  const isAsked = () => app.store.getState().reCaptchaState.reCaptchaTypeOfApi === 'SENTOTP';
  const press = () => fireEvent.press(getByText('Call me instead'));
  // Too early: the countdown has just begun, so the press must not open the check.
  press();
  expect(isAsked()).toBe(false);
  // After 30 steps of 1 s the countdown is over, and the same press now asks for a code.
  for (let second = 0; second < 30; second++) await act(() => app.pass(1000));
  press();
  expect(isAsked()).toBe(true);
});
