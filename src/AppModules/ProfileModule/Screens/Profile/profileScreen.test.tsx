import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { getProfileAction } from '../../ProfileActions';

const UPDATE = 'v3/profile';

async function drawProfile(app: App, params = {}) {
  const { default: Profile } = await import('./ProfileScreen');
  const header: { headerRight?: () => unknown; onBackPress?: () => void } = {};
  const navigation = {
    ...inFront,
    setOptions: (options: object) => void Object.assign(header, options),
    goBack: () => void app.moves.push({ type: 'GO_BACK' }),
  };
  const route = { key: 'profile', name: 'profile', params } as const;
  const page = await drawInApp(app, <Profile navigation={navigation} route={route} />);
  await page.act(() => app.pass(2000));
  const { DeviceEventEmitter } = await import('react-native');
  return {
    ...page,
    header,
    systemBack: () => page.act(() => DeviceEventEmitter.emit('hardwareBackPress')),
    type: (label: string, text: string) =>
      page.fireEvent.changeText(page.getByLabelText(label), text),
    shown: (label: string) => page.getByLabelText(label).props.value,
    async press(label: string) {
      page.fireEvent.press(page.getByText(label));
      await page.act(() => app.pass(2000));
    },
  };
}

async function signedIn() {
  const app = inTheUK(await startApp());
  await app.signIn();
  return app;
}

const sent = (app: App) => app.service.local.requests(UPDATE).map(({ body }) => body);

it('keeps what was typed when the profile is read again, and asks before it gets lost', async () => {
  const app = await signedIn();
  const page = await drawProfile(app);
  expect([page.shown('First name'), page.shown('Mobile number')]).toEqual(['Robin', '7400123450']);

  page.type('First name', "mary3-o'neil  x");
  app.store.dispatch(getProfileAction());
  await page.act(() => app.pass(2000));
  expect(page.shown('First name')).toBe("Mary-o'neil x");

  page.act(() => page.header.onBackPress?.());
  await page.press('DISCARD');
  expect(page.shown('First name')).toBe('Robin');
  expect(app.opened()).toBe('GO_BACK');

  page.type('First name', 'Mary');
  page.systemBack();
  await page.press('SAVE');
  expect(sent(app)).toEqual([expect.objectContaining({ first_name: 'Mary' })]);
  expect(app.store.getState().profileState.liveProfileData?.first_name).toBe('Mary');
});

it('still shows what could not be saved, with the reason', async () => {
  const app = await signedIn();
  const page = await drawProfile(app);
  app.service.local.setFault({ path: UPDATE, mode: 'lost' });
  page.type('Last name', 'Quill');
  page.act(() => page.header.onBackPress?.());
  await page.press('SAVE');
  expect(page.shown('Last name')).toBe('Quill');
  page.getByText(app.store.getState().profileState.profileUpdateErrorMessage || 'no reason');
  expect(app.opened()).toBe('profile');
});

describe('the phone number', () => {
  it.each([
    ['07400 123 456', '07400123456'],
    ['+44 7400 123456', '07400123456'],
  ])('typed as %s is sent as %s', async (typed, phone) => {
    const app = await signedIn();
    const page = await drawProfile(app);
    page.type('Mobile number', typed);
    page.act(() => page.header.onBackPress?.());
    await page.press('SAVE');
    expect(sent(app)).toEqual([expect.objectContaining({ phone, country_code: 'GB' })]);
  });
});

it('fills in what the last guest has typed, and sends no form with a wrong field', async () => {
  const app = inTheUK(await startApp());
  app.store.dispatch(
    countryBaseFeatureGateSuccessAction({ enable_guest_details_auto_fill: { enable: true } }),
  );
  const { GuestLogin } = await import('./GuestLogin');
  const fields = ['First name', 'Last name', 'Mobile number', 'Email'];
  const first = await drawInApp(app, <GuestLogin firstNameRef />);
  const press = async (page: typeof first) => {
    page.fireEvent.press(page.getByRole('button', { name: /continue/i }));
    await page.act(() => app.pass(2000));
  };
  await press(first);
  expect(app.service.local.requests('profile_status')).toEqual([]);
  const typed = ['Jo', 'Marsh', '07400123456', 'banned-guest@yumvia.test'];
  for (const [place, label] of fields.entries())
    first.fireEvent.changeText(first.getByLabelText(label), typed[place]);
  await press(first);
  expect(app.banners).toEqual([expect.stringMatching(/can’t take orders/)]);
  expect(app.store.getState().authState.guestUser).toBeFalsy();

  const next = await drawInApp(app, <GuestLogin firstNameRef />);
  const shown = fields.map((label) => next.getByLabelText(label).props.value);
  expect(shown).toEqual(['Jo', 'Marsh', '7400123456', 'banned-guest@yumvia.test']);
});
