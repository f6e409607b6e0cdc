import { createRef } from 'react';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { getProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import {
  s3ConfigSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { focused } from '#/testing/focused';
import { startApp } from '#/testing/startApp';
import { countryOf } from '../../../../../service/data/countries';
import type { UserDetailHandle } from './UserDetailForm';

/** At a table of an app that asks there who orders. */
async function atTable() {
  const app = await startApp();
  const { store } = app;
  const dine_in_user_detail_config = {
    first_name: true,
    last_name: false,
    phone: true,
    email: true,
  };
  store.dispatch(s3ConfigSuccessAction(countryOf(1)));
  store.dispatch(setShowDineInFlag(true));
  store.dispatch(
    setAppConfiguratorAction({ dinein_quick_order: true, dine_in_user_detail_config }),
  );
  const { default: UserDetailForm } = await import('./UserDetailForm');
  return { app, UserDetailForm };
}

test('what is typed at the table is kept once it is right, and what lacks is marked', async () => {
  const { app, UserDetailForm } = await atTable();
  const handle = createRef<UserDetailHandle>();
  const page = await drawInApp(app, <UserDetailForm ref={handle} />);
  const guest = () => app.store.getState().profileState.guestUserProfile;
  const type = (label: string, text: string) => {
    const field = page.getByLabelText(label);
    // A device cuts what is pasted.
    page.fireEvent.changeText(field, text.slice(0, field.props.maxLength));
  };

  expect(page.queryByLabelText('Last name')).toBeNull();
  type('First name', 'J');
  expect(guest()?.first_name).toBeUndefined();
  type('First name', 'Jo');
  type('First name', 'J');
  expect(guest()?.first_name).toBe('Jo');

  for (const [text, phone, hasComplaint] of [
    ['07700 900', undefined, false],
    ['0770', undefined, true],
    ['', null, true],
    ['07911 123456', '07911123456', false],
    ['+44 7911 123457', '07911123457', false],
    ['+1 207 946 0123', '07911123457', true],
  ] as const) {
    type('Mobile number', text);
    page.fireEvent(page.getByLabelText('Mobile number'), 'blur');
    expect([guest()?.phone, page.queryByText(/valid phone/i) !== null]).toEqual([
      phone,
      hasComplaint,
    ]);
  }
  page.act(() => handle.current?.showErrorOnInValidFileds());
  expect(page.getByText('Please enter a valid email address')).toBeTruthy();
  // The first complaint is about its single letter.
  expect(await focused(page)).toEqual(['First name']);
});

test('a customer’s details stay while his profile is read again, and a guest’s go as somebody signs in', async () => {
  const { app, UserDetailForm } = await atTable();
  const page = await drawInApp(app, <UserDetailForm />);
  const name = () => [
    page.getByLabelText('First name').props.value,
    app.store.getState().profileState.guestUserProfile?.first_name,
  ];
  const type = () => page.fireEvent.changeText(page.getByLabelText('First name'), 'Jo');
  type();
  expect(name()).toEqual(['Jo', 'Jo']);
  await page.act(() => app.signIn());
  expect(name()).toEqual(['', undefined]);

  type();
  await page.act(async () => {
    // As after the first dish of each basket.
    app.store.dispatch(getProfileAction());
    await app.pass(1000);
  });
  expect(name()).toEqual(['Jo', 'Jo']);
});
