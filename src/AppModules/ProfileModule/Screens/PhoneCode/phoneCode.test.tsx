import { otpPhoneNumberAction } from '#/AppModules/AuthModule/AuthActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { otpLengthAction, otpLimitExceededAction, verifyOtpErrorMsgAction } from '../../OtpActions';
import { profileShowProgressAction } from '../../ProfileActions';

const route = { key: 'code', name: 'otp_screen_modal', params: { isFromReOrder: true } } as const;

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
  const value = () => getAllByTestId('AK_otp_screen_modal_otp_text_input').at(-1)?.props.value;
  // It comes before the answer that says how long it is.
  await act(async () => {
    app.store.dispatch(otpLengthAction(4));
    app.store.dispatch(profileShowProgressAction(true));
  });
  act(() => smsReader.receive('48291355 is your code. In 12 minutes it ends.'));
  expect(value()).toBe('');
  await act(async () => {
    app.store.dispatch(otpLengthAction(6));
    app.store.dispatch(profileShowProgressAction(false));
  });
  expect(value()).toBe('482913');
  expect(app.store.getState().reCaptchaState).toMatchObject({
    reCaptchaTypeOfApi: 'VERIFYOTP',
    reCaptchaParams: { phone: '07400123456', otp: '482913', country_code: 'GB' },
  });

  act(() => void app.store.dispatch(verifyOtpErrorMsgAction('The code is not right.')));
  expect(value()).toBe('');
  getByText('The code is not right.');

  act(() => void app.store.dispatch(otpLimitExceededAction(true)));
  getByText('Too many tries. Please try again later.');
  expect(queryByText('Resend text')).toBeNull();
});

it('calls a fixed line, and again after 30 s only', async () => {
  const { app, act, fireEvent, getByText, queryByText } = await draw('01134960123');
  getByText('We’re calling you with your code');
  expect(queryByText('Resend text')).toBeNull();
  const isAsked = () => app.store.getState().reCaptchaState.reCaptchaTypeOfApi === 'SENTOTP';
  const press = () => fireEvent.press(getByText('Call me instead'));
  press();
  expect(isAsked()).toBe(false);
  for (let second = 0; second < 30; second++) await act(() => app.pass(1000));
  press();
  expect(isAsked()).toBe(true);
});
