import { createRef } from 'react';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import {
  s3ConfigSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { countryOf } from '../../../../../service/data/countries';
import type { UserDetailHandle } from './UserDetailForm';

test('what is typed at the table is kept once it is right, and what lacks is marked', async () => {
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
  const handle = createRef<UserDetailHandle>();
  const page = await drawInApp(app, <UserDetailForm ref={handle} />);
  const guest = () => store.getState().profileState.guestUserProfile;
  const type = (label: string, text: string) =>
    page.fireEvent.changeText(page.getByLabelText(label), text);

  expect(page.queryByLabelText('Last name')).toBeNull();
  type('First name', 'J');
  expect(guest()?.first_name).toBeUndefined();
  type('First name', 'Jo');
  type('First name', 'J');
  expect(guest()?.first_name).toBe('Jo');

  for (const [text, phone, hasComplaint] of [
    ['07700 900', undefined, false],
    ['', null, true],
    ['07911 123456', '07911123456', false],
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
});
