import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../service/data/people';
import { act } from './checkout';
import type { App } from './startApp';

/** The whole way in, where `app.signIn()` only plants the account. */
export async function signInByForm(app: App, email = DEMO_EMAIL, password = DEMO_PASSWORD) {
  await act(app, loginAction(email, password));
  await app.pass(8000);
}
