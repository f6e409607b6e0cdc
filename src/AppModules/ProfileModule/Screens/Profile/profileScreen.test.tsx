import {
  countryBaseFeatureGateSuccessAction,
  s3ConfigSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { countryOf } from '../../../../../service/data/countries';
import { DEMO_EMAIL } from '../../../../../service/data/people';
import { getProfileAction } from '../../ProfileActions';
import { selectIsNumberUnsaved, selectUpdateFailure } from '../../ProfileSelectors';

const UPDATE = 'v3/profile';

async function drawProfile(app: App, params = {}) {
  const { default: Profile } = await import('./ProfileScreen');
  // Collects what the screen passes to setOptions. Tests call onBackPress from here as the
  // header's back button would.
  const header: { headerRight?: () => unknown; onBackPress?: () => void } = {};
  const navigation = {
    ...inFront,
    // Merged and not replaced, since one call may set just some of the options.
    setOptions: (options: object) => void Object.assign(header, options),
    // Recorded as a move, so that app.opened() can report GO_BACK when the screen is left.
    goBack: () => void app.moves.push({ type: 'GO_BACK' }),
  };
  const route = { key: 'profile', name: 'profile', params } as const;
  const page = await drawInApp(app, <Profile navigation={navigation} route={route} />);
  await page.act(() => app.pass(2000));
  const { DeviceEventEmitter } = await import('react-native');
  return {
    ...page,
    header,
    // Raises the event that React Native uses for Android's back key, to check that it asks the
    // same question as the header.
    systemBack: () => page.act(() => DeviceEventEmitter.emit('hardwareBackPress')),
    type: (label: string, text: string) =>
      page.fireEvent.changeText(page.getByLabelText(label), text),
    shown: (label: string) => page.getByLabelText(label).props.value,
    // Waits two seconds after the press, so a save that it starts is answered before the test goes
    // on.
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

/**
 * The bodies of the update requests in order; an empty list means that nothing was sent.
 */
const sent = (app: App) => app.service.local.requests(UPDATE).map(({ body }) => body);

it('keeps what was typed when the profile is read again, and asks before it gets lost', async () => {
  const app = await signedIn();
  const page = await drawProfile(app);
  // The number is shown without its country code or leading zero.
  expect([page.shown('First name'), page.shown('Mobile number')]).toEqual(['Robin', '7400123450']);

  // The field cleans the name: the digit 3 goes, the double space becomes one and the first letter
  // is raised, giving "Mary-o'neil x". The read that follows brings Robin, which must not replace
  // it.
  page.type('First name', "mary3-o'neil  x");
  app.store.dispatch(getProfileAction());
  await page.act(() => app.pass(2000));
  expect(page.shown('First name')).toBe("Mary-o'neil x");

  // Going back with a changed name asks first. DISCARD restores the saved name and then leaves.
  page.act(() => page.header.onBackPress?.());
  await page.press('DISCARD');
  expect(page.shown('First name')).toBe('Robin');
  expect(app.opened()).toBe('GO_BACK');

  page.type('First name', 'Mary');
  page.systemBack();
  await page.press('SAVE');
  expect(sent(app)).toEqual([expect.objectContaining({ first_name: 'Mary' })]);
  expect(app.store.getState().profileState.profileResponse?.first_name).toBe('Mary');
});

it('still shows what could not be saved, with the reason, whatever is read later', async () => {
  const app = await signedIn();
  // Delays the read of the profile, so that its answer comes after the failed save below. Setting
  // the next fault does not touch the read that has already started.
  app.service.local.setFault({ path: 'consumer/profile', delayMs: 8000 });
  const page = await drawProfile(app);
  app.service.local.setFault({ path: UPDATE, mode: 'error' });
  page.type('Last name', 'Quill');
  page.act(() => page.header.onBackPress?.());
  await page.press('SAVE');
  // The fallback text appears nowhere on the page, so a missing reason makes the search below fail
  // and does not pass unnoticed.
  const reason = selectUpdateFailure(app.store.getState()) || 'no reason';
  // Looks once right after the failure and once after 8000 ms, when the delayed profile is in. The
  // typed name and the reason must outlast it.
  for (const laterMs of [0, 8000]) {
    await page.act(() => app.pass(laterMs));
    expect(page.shown('Last name')).toBe('Quill');
    page.getByText(reason);
  }
  // A failed save does not leave the screen. A later DISCARD drops both the typed name and the
  // reason.
  expect(app.opened()).toBe('profile');
  page.act(() => page.header.onBackPress?.());
  await page.press('DISCARD');
  expect(page.shown('Last name')).not.toBe('Quill');
  expect(page.queryByText(reason)).toBeNull();
});

it('holds up no order for a name that could not be saved, and forgets it once the service has it', async () => {
  const app = inTheUK(await startApp());
  const customer = app.service.backEnd.people.byEmail(DEMO_EMAIL);
  // The app sends this number with its trunk zero.
  if (customer) customer.phone = '447400123456';
  await app.signIn();
  const page = await drawProfile(app);
  app.service.local.setFault({ path: UPDATE, mode: 'error' });
  page.type('Last name', 'Quill');
  page.act(() => page.header.onBackPress?.());
  await page.press('SAVE');
  expect(selectUpdateFailure(app.store.getState())).toBeDefined();
  // The number is stored as 447400123456 and sent as 07400123456. These are one number, so the
  // failed save leaves the name unsaved but not the number.
  expect(selectIsNumberUnsaved(app.store.getState())).toBe(false);

  // Puts the name into the back end's record directly. When the next read shows it there, the
  // failure has no more ground and is forgotten.
  if (customer) customer.last_name = 'Quill';
  app.store.dispatch(getProfileAction());
  await page.act(() => app.pass(2000));
  expect(selectUpdateFailure(app.store.getState())).toBeUndefined();
});

it('keeps what is saved when the answer to an earlier read comes after it', async () => {
  const app = await signedIn();
  const body = app.store.getState().profileState.profileResponse;
  // Makes the read answer with the profile from before the save, 8000 ms late. The screen starts
  // it, Quill is saved meanwhile, and the old last name must not come back.
  app.service.local.setFault({ path: 'consumer/profile', mode: 'replaced', body, delayMs: 8000 });
  const page = await drawProfile(app);
  app.service.local.setFault({});
  page.type('Last name', 'Quill');
  page.act(() => page.header.onBackPress?.());
  await page.press('SAVE');
  await page.act(() => app.pass(8000));
  expect(page.shown('Last name')).toBe('Quill');
  // The read must still count as completed, although its outdated name is not taken over.
  expect(app.store.getState().profileState).toMatchObject({
    profileResponse: { last_name: 'Quill' },
    isProfileAPICompleted: true,
  });
});

describe('the phone number', () => {
  // All four spellings come to one national number: spaces and brackets go, +44 gives way to the
  // leading zero, the bracketed zero is not doubled, and 007400 loses one of its zeros.
  it.each([
    ['07400 123 456', '07400123456'],
    ['+44 7400 123456', '07400123456'],
    ['+44 (0)7400 123456', '07400123456'],
    ['007400 123456', '07400123456'],
  ])('typed as %s is sent as %s', async (typed, phone) => {
    const app = await signedIn();
    const page = await drawProfile(app);
    page.type('Mobile number', typed);
    page.act(() => page.header.onBackPress?.());
    await page.press('SAVE');
    expect(sent(app)).toEqual([expect.objectContaining({ phone, country_code: 'GB' })]);
  });

  it('is taken whole where all have eight digits', async () => {
    const app = await startApp();
    app.store.dispatch(s3ConfigSuccessAction(countryOf(9)));
    const { GuestLogin } = await import('./GuestLogin');
    const page = await drawInApp(app, <GuestLogin firstNameRef />);
    const field = () => page.getByLabelText('Mobile number');
    // Enters one key at a time on top of what the field shows, so any reformatting feeds into the
    // next key. Setting the whole number at once would not reveal a digit cut off on the way.
    for (const key of '55501234') page.fireEvent.changeText(field(), field().props.value + key);
    expect(field().props.value).toBe('55501234');
  });

  it.each([
    ['with fewer than six digits', '5'],
    // Without its code it would be one of London.
    ['from abroad', '+1 207 946 0123'],
    ['from abroad, with zeros for the plus,', '0049 151 23456789'],
  ])('%s is not taken', async (_, typed) => {
    const app = await signedIn();
    const page = await drawProfile(app);
    page.type('Mobile number', typed);
    page.act(() => page.header.onBackPress?.());
    await page.press('SAVE');
    // An invalid number stops the save before any request; leaving the field then has the message
    // on show.
    expect(sent(app)).toEqual([]);
    page.fireEvent(page.getByLabelText('Mobile number'), 'blur');
    page.getByText('Please enter a valid phone number');
  });

  it('from abroad, which somebody else has saved, is no change and holds up none', async () => {
    const app = inTheUK(await startApp());
    const customer = app.service.backEnd.people.byEmail(DEMO_EMAIL);
    if (customer) customer.phone = '+12079460123';
    await app.signIn();
    const page = await drawProfile(app);
    // An untouched foreign number is not a change, so going back leaves at once without the
    // question.
    page.act(() => page.header.onBackPress?.());
    expect([app.opened(), page.queryByText('DISCARD')]).toEqual(['GO_BACK', null]);
    page.type('First name', 'Mary');
    page.act(() => page.header.onBackPress?.());
    await page.press('SAVE');
    // Once the name is changed, the stored number goes along without its plus. It is not refused,
    // though the same kind of number is when typed here.
    expect(sent(app)).toEqual([expect.objectContaining({ phone: '12079460123' })]);
  });

  // In the first row the leading zero gives way to 353; in the second a missing zero is added. In
  // the third nothing is sent and the user is asked for a valid number.
  it.each([
    [2, '0871234567', { phone: '353871234567', country_code: 'IE' }],
    [1, '7400123456', { phone: '07400123456', country_code: 'GB' }],
    [1, '07700900123', undefined],
  ])('of country %s stored as %s is sent whole, or asked for anew', async (id, stored, whole) => {
    const app = await signedIn();
    const { countryOf } = await import('../../../../../service/data/countries');
    const customer = app.service.backEnd.people.byEmail(DEMO_EMAIL);
    if (customer) customer.phone = stored;
    app.store.dispatch(s3ConfigSuccessAction(countryOf(id)));
    app.store.dispatch(setAppConfiguratorAction({ phone_number_v2: true }));
    const page = await drawProfile(app);
    page.type('First name', 'Mary');
    page.act(() => page.header.onBackPress?.());
    await page.press('SAVE');
    // An undefined third column stands for no request at all.
    expect(sent(app)).toEqual(whole ? [expect.objectContaining(whole)] : []);
    if (!whole) page.getByText('Please enter a valid phone number');
  });
});

it('lets who types a number go on in the field that the late switches bring', async () => {
  const app = await signedIn();
  const page = await drawProfile(app);
  const field = () => page.getByLabelText('Mobile number');
  // The focus event matters: the switch swaps the field while it is in use, and the new one has to
  // take over the focus along with the unfinished 0740.
  page.fireEvent(field(), 'focus');
  page.type('Mobile number', '0740');
  page.act(() => void app.store.dispatch(setAppConfiguratorAction({ phone_number_v2: true })));
  expect(field().props).toMatchObject({ value: '0740', autoFocus: true });
  page.type('Mobile number', '+44 7400111222');
  page.act(() => page.header.onBackPress?.());
  await page.press('SAVE');
  expect(sent(app)).toEqual([expect.objectContaining({ phone: '07400111222' })]);
});

it('reads a new number as one of the app’s country, and gives no focus to a field that was left', async () => {
  const app = await startApp();
  await app.signIn('phoneless@yumvia.test');
  // The account has no number, so the country of the app decides how a new one is read.
  app.store.dispatch(s3ConfigSuccessAction(countryOf(2)));
  const page = await drawProfile(app);
  const field = () => page.getByLabelText('Mobile number');
  const switchTo = (phone_number_v2: boolean) =>
    page.act(() => void app.store.dispatch(setAppConfiguratorAction({ phone_number_v2 })));
  page.type('Mobile number', '0851234567');
  switchTo(true);
  // 0851234567 loses its zero and gets the code of country 2, shown as +353 85 123 4567. Typing
  // alone counts as using the field, so the new one takes the focus.
  expect(field().props).toMatchObject({ value: '+353 85 123 4567', autoFocus: true });
  switchTo(false);
  // After a blur the next swap must not pull the focus back to this field.
  page.fireEvent(field(), 'blur');
  switchTo(true);
  expect(field().props.autoFocus).toBe(false);
});

it('fills in what the last guest has typed, and sends no form with a wrong field', async () => {
  const app = inTheUK(await startApp());
  // Turns on the feature that fills in guest details, which the second form below depends on.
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
  // With all fields empty the press must not even ask for the guest's status.
  await press(first);
  expect(app.service.local.requests('profile_status')).toEqual([]);
  const typed = ['Jo', 'Marsh', '07400123456', 'banned-guest@yumvia.test'];
  // Matches each text to its label by position, so typed must keep the order of fields.
  for (const [place, label] of fields.entries())
    first.fireEvent.changeText(first.getByLabelText(label), typed[place]);
  await press(first);
  // The form is valid this time, but the service reports the guest as banned: a banner shows and
  // no guest is stored in the auth state.
  expect(app.banners).toEqual([expect.stringMatching(/can’t take orders/)]);
  expect(app.store.getState().authState.guestUser).toBeFalsy();

  // A second form is drawn in the same app. It is filled in although the guest was turned away,
  // and 07400123456 comes back as 7400123456, without its leading zero.
  const next = await drawInApp(app, <GuestLogin firstNameRef />);
  const shown = fields.map((label) => next.getByLabelText(label).props.value);
  expect(shown).toEqual(['Jo', 'Marsh', '7400123456', 'banned-guest@yumvia.test']);
});
