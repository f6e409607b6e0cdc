import type { FC } from 'react';
import { appInitialSetupAction, setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import type { RouteName } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { type App, startApp } from '#/testing/startApp';
import { countryOf } from '../../../../service/data/countries';
import { DEMO_EMAIL } from '../../../../service/data/people';
import { resetErrorAction } from '../AuthActions';

const BY_PASSWORD = {
  'gates.magic_link.enable': false,
  'switches.show_magic_link': false,
  'switches.show_google_recaptcha_for_app': false,
};

async function start(settings: Record<string, boolean> = {}) {
  const app = await startApp({ settings: { ...BY_PASSWORD, ...settings } });
  await loadSwitches(app);
  return app;
}

async function loadSwitches(app: App) {
  app.store.dispatch(appInitialSetupAction());
  await app.until(({ appConfiguratorState }) => appConfiguratorState.server_update);
  await app.until(({ appState }) => appState.countryBaseFeatureGateResponse?.nearBySuggestions);
}

async function open<Name extends RouteName>(
  app: App,
  Screen: FC<ScreenProps<Name>>,
  route: ScreenProps<Name>['route'],
) {
  const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
  const { fireEvent, act } = page;
  // A box below may have the same name.
  const field = (label: string) => page.getAllByLabelText(label)[0] ?? page.getByLabelText(label);
  return {
    ...page,
    field,
    type: (label: string, text: string) => fireEvent.changeText(field(label), text),
    async press(name: string, ms = 1000) {
      fireEvent.press(page.getByRole('button', { name }));
      await act(() => app.pass(ms));
    },
  };
}

const sent = (app: App, path: string) => app.service.local.requests(path);

describe('signing up', () => {
  async function openForm(settings?: Record<string, boolean>, given?: string) {
    const app = await start(settings);
    if (given) app.store.dispatch(setEnteredEmail(given));
    const { default: SignUp } = await import('./SignUp/SignUp');
    const page = await open(app, SignUp, { key: '', name: 'sign_up' });
    return { app, ...page };
  }

  it('says all that is missing, and keeps the form when the account could not be made', async () => {
    const { app, type, press, ...page } = await openForm();
    await press('AGREE & SIGN UP');
    expect(page.getAllByText(/^Please enter your|^Please enter a valid/)).toHaveLength(4);
    page.getByText('Please enter your mobile number');

    type('First name', 'ann4');
    type('Last name', 'New');
    type('Mobile number', '07400 111222');
    // Valid before its end, and open to more.
    for (const typed of ['ann@site.co', 'ann@site.co.uk']) type('Email', typed);
    type('Password', 'New4Dinner!');
    type('Confirm password', 'New4Dinner');
    await press('AGREE & SIGN UP');
    expect(page.getByText('The passwords don’t match')).toBeTruthy();
    expect(sent(app, 'register')).toHaveLength(0);

    // The press takes the focus first, and an asterisk is no symbol.
    for (const label of ['Password', 'Confirm password']) type(label, 'New4Dinner*');
    page.fireEvent(page.field('Password'), 'blur');
    await press('AGREE & SIGN UP');
    page.getByText(/a symbol such as !/);

    for (const label of ['Password', 'Confirm password']) type(label, 'New4Dinner!');
    app.service.local.setFault({ mode: 'error', path: 'register', times: 1 });
    await press('AGREE & SIGN UP');
    expect(app.banners).toHaveLength(1);
    expect(page.field('Email').props.value).toBe('ann@site.co.uk');
    await press('AGREE & SIGN UP');
    expect(app.service.backEnd.people.byEmail('ann@site.co.uk')).toMatchObject({
      first_name: 'Ann',
      phone: '07400111222',
      consent: true,
    });
    expect(sent(app, 'register')).toHaveLength(2);
  });

  it('takes no number from abroad, however its calling code is typed', async () => {
    const { app, act, field, type, press, ...page } = await openForm();
    await act(() => app.store.dispatch(s3ConfigSuccessAction(countryOf(1))));
    for (const typed of ['+12079460123', '0012079460123']) {
      type('Mobile number', '');
      for (const key of typed) type('Mobile number', field('Mobile number').props.value + key);
      page.fireEvent(field('Mobile number'), 'blur');
      expect(field('Mobile number').props.value).toBe(typed);
      await press('AGREE & SIGN UP');
      page.getByText('Please enter a valid phone number');
    }
  });

  it('takes a number with its calling code, and no key too many', async () => {
    const { act, app, field, type } = await openForm();
    await act(() => app.store.dispatch(s3ConfigSuccessAction(countryOf(9))));
    const shown = ['502 5550 1234', '5550 1234', '5550 12345'].map((text) => {
      type('Mobile number', text);
      return field('Mobile number').props.value;
    });
    expect(shown).toEqual(['50255501234', '55501234', '55501234']);
  });

  it('keeps every field that a phone fills in at one go', async () => {
    const { act, field } = await openForm();
    const [first, email] = [field('First name').props, field('Email').props];
    act(() => {
      first.onChangeText('Ann');
      email.onChangeText('ann@site.co');
    });
    expect([field('First name').props.value, field('Email').props.value]).toEqual([
      'Ann',
      'ann@site.co',
    ]);
  });

  it('asks for no password where a link has proved the address, which stays', async () => {
    const { app, type, press, ...page } = await openForm(
      { 'switches.show_magic_link': true, 'switches.phone_number_v2': true },
      'ann@site.test',
    );
    expect(page.field('Email').props).toMatchObject({
      value: 'ann@site.test',
      editable: false,
    });
    expect(page.queryByLabelText('Password')).toBeNull();
    type('First name', 'Ann');
    type('Last name', 'New');
    type('Mobile number', '0740');
    await press('AGREE & SIGN UP');
    expect(page.getByText('Please enter a valid phone number')).toBeTruthy();
    type('Mobile number', '07400111222');
    await press('AGREE & SIGN UP');
    expect(app.service.backEnd.people.byEmail('ann@site.test')?.phone).toBe('07400111222');
  });
});

it('asks on a first start how people sign in, before it goes on with an address', async () => {
  const app = await startApp({ settings: BY_PASSWORD });
  const { default: EmailVerification } = await import('../Link/Screens/EmailVerification');
  const { AccessibilityInfo } = await import('react-native');
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const page = await open(app, EmailVerification, { key: '', name: 'email_verification' });
  page.type('Email address', DEMO_EMAIL);
  await page.press('Next');
  expect([sent(app, 'lookup/email'), sent(app, 'onelink')]).toEqual([[], []]);
  await page.act(() => loadSwitches(app));
  await page.act(() => app.pass(1000));
  expect(page.getByText(/already/)).toBeTruthy();
  expect(said.mock.calls).toEqual([[expect.stringMatching(/already/)]]);
});

it('tells in the sign-in form what is wrong, until it is typed again', async () => {
  const app = await start();
  const { default: Login } = await import('./Login');
  const params = { email: ` ${DEMO_EMAIL} ` };
  const { type, press, ...page } = await open(app, Login, { key: '', name: 'login', params });
  await press('Sign in');
  expect(page.getByText('Please enter your password')).toBeTruthy();
  type('Password', 'wrong');
  await press('Sign in');
  expect(page.getByText('The email or the password is not right.')).toBeTruthy();
  type('Password', 'wrong!');
  expect(page.queryByText('The email or the password is not right.')).toBeNull();
});

it('says that a reset link is refused, but not for an earlier one, a bad password or a lost answer', async () => {
  const app = await start();
  app.store.dispatch(resetErrorAction('failed'));
  const { default: ResetPassWord } = await import('./ResetPassWord');
  const params = { token: 'no-such-link' };
  const page = await open(app, ResetPassWord, { key: '', name: 'reset_password', params });
  const refusal = () => page.queryByText(/^This link has expired/);
  expect(refusal()).toBeNull();
  page.type('Password', 'short');
  await page.press('Submit');
  expect([refusal(), app.banners.length]).toEqual([null, 1]);
  for (const label of ['Password', 'Confirm password']) page.type(label, 'New4Dinner!');
  app.service.local.setFault({ mode: 'away', path: 'recoverpassword', times: 1 });
  await page.press('Submit');
  expect([refusal(), app.banners.length]).toEqual([null, 2]);
  await page.press('Submit');
  expect(refusal()).toBeTruthy();
});

it('a page that waits for a mail claims none that wasn’t sent, when it is come back to', async () => {
  const app = await start({ 'switches.show_magic_link': true });
  const { startMagicLinkSignIn } = await import('../Link/requestLink');
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const { default: LoginWithEmail } = await import('../Link/Screens/LoginWithEmail/LoginWithEmail');
  app.service.local.setFault({ mode: 'away', path: 'onelink/link', delayMs: 5000 });
  startMagicLinkSignIn(DEMO_EMAIL);
  handleNavigation('login', { email: DEMO_EMAIL });
  await app.pass(8000);
  const route = { key: 'mail', name: 'email_confirmation', params: undefined } as const;
  const { queryByText } = await open(app, LoginWithEmail, route);
  expect(queryByText(/We’ve sent a sign-in link/)).toBeNull();
  expect(app.opened()).toMatch(/= social_login_modal$/);
});
