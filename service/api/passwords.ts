import * as v from 'valibot';
import { apiTokenOf } from '../accountAnswers.ts';
import { badRequest, FieldRefusal, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { countryOf } from '../data/countries.ts';
import { md5 } from '../data/sites.ts';
import type { Api } from '../endpoints.ts';
import { guardedPosts } from '../guarded.ts';
import { bodyOf, email, invalid, text } from '../input.ts';
import { CUSTOMERS_TOKEN_PATH } from './session.ts';

const typed = v.pipe(v.string(), v.nonEmpty());
const ResetBody = v.object({ password: typed, confirm_password: typed, reset_token: text });
const ChangeBody = v.object({ password: typed, new_password: typed, confirm_password: typed });

const UK = 1;

/** A forgotten password, and a changed one. These calls alone get passwords as they were typed. */
export function addPasswordEndpoints(
  api: Api,
  { captcha, inbox, people, resets, settings }: BackEnd,
) {
  const postGuarded = guardedPosts(api, captcha);
  postGuarded('/consumer/forgotpassword', '/consumer/v2/forgotpassword', async (call) => {
    const { email: address } = await bodyOf(call, v.object({ email }));
    const customer = people.byEmail(address);
    if (!customer) throw invalid('email');
    inbox.mail({
      to: customer.email,
      subject: 'Choose a new password',
      text: 'Open this link to choose a new password. It works once, within an hour.',
      path: `/reset-password/${resets.issue(customer)}`,
    });
    return success();
  });

  function checkNew(field: string, password: string, confirmation: string) {
    const { min_length, max_length } = settings.country(countryOf(UK)).password;
    if (password.length < Number(min_length) || password.length > Number(max_length)) {
      const name = field.replace('_', ' ');
      const message = `The ${name} must have ${min_length} to ${max_length} characters.`;
      throw new FieldRefusal({ [field]: [message] });
    }
    if (password !== confirmation) {
      throw new FieldRefusal({ confirm_password: ['The passwords are not the same.'] });
    }
  }

  api.post('/consumer/recoverpassword', async (call) => {
    const { password, confirm_password, reset_token } = await bodyOf(call, ResetBody);
    checkNew('password', password, confirm_password);
    resets.take(reset_token).passwordDigest = md5(password);
    return success();
  });

  api.post(CUSTOMERS_TOKEN_PATH, async (call) => {
    const customer = people.signedIn(call);
    if (call.req.query('api_token') !== apiTokenOf(customer)) throw invalid('api_token');
    const { password, new_password, confirm_password } = await bodyOf(call, ChangeBody);
    if (customer.passwordDigest !== md5(password)) {
      throw badRequest('The current password is not right.');
    }
    checkNew('new_password', new_password, confirm_password);
    customer.passwordDigest = md5(new_password);
    return success();
  });
}
