import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { countryOf } from '../../../../service/data/countries';

it.each([
  ['Irish', 2, '(01) 234 5678', '35312345678'],
  ['Australian', 3, '(03) 5550 1234', '61355501234'],
])('an %s landline reaches the service without its zero', async (_, country, typed, sent) => {
  const app = await startApp();
  app.store.dispatch(s3ConfigSuccessAction(countryOf(country)));
  const { GuestLogin } = await import('../Screens/Profile/GuestLogin');
  const page = await drawInApp(app, <GuestLogin firstNameRef />);
  const person = {
    'First name': 'Ann',
    'Last name': 'Lee',
    'Mobile number': typed,
    Email: 'ann@lee.test',
  };
  for (const [label, text] of Object.entries(person)) {
    page.fireEvent.changeText(page.getByLabelText(label), text);
    page.fireEvent(page.getByLabelText(label), 'blur');
  }
  page.fireEvent.press(page.getByRole('button', { name: /continue/i }));
  await page.act(() => app.pass(2000));
  const [request] = app.service.local.requests('profile_status');
  expect(request?.body).toMatchObject({ mobileNo: sent });
});
