/*
 * Signs customers in and up by password, by a provider's token or by a wallet payment, tells
 * whether an address has an account, and ends sessions. Password and provider endpoints find or
 * add a customer in `people` and answer through `signInAnswer`. The wallet's token already names
 * its customer, so it opens a session directly.
 */
import * as v from 'valibot';
import type { EmailLookup } from '#/AppModules/AuthModule/AuthModels';
import type { TokenResponse } from '#/K3VBaseModule/Session/SessionModels';
import { signInAnswer } from '../accountAnswers.ts';
import { badRequest, FieldRefusal, json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { PROVIDERS } from '../data/people.ts';
import type { Api, Call } from '../endpoints.ts';
import { guardedPosts } from '../guarded.ts';
import { bodyOf, email, invalid, optionalText, text } from '../input.ts';

const SignInBody = v.object({ email: text, password: text });

/**
 * Consent that isn't stated counts as refused.
 */
const yesOrNo = v.optional(v.picklist(['YES', 'NO']), 'NO');
const LinkSignUpBody = v.object({
  email,
  first_name: text,
  last_name: text,
  phone: text,
  user_click_sms: yesOrNo,
  user_click_email: yesOrNo,
});
const SignUpBody = v.object({ ...LinkSignUpBody.entries, password: text });

const ONE_TAP = 'GOOGLE_ONE_TAP';
const ProviderBody = v.object({
  type: v.picklist([...PROVIDERS, ONE_TAP]),
  token: text,
  first_name: optionalText,
  last_name: optionalText,
});

/** Signing in and up by password and by provider; links have a file of their own. */
export function addSignInEndpoints(api: Api, backEnd: BackEnd) {
  const { captcha, people, providers, sessions, verifiedUsers } = backEnd;
  const postGuarded = guardedPosts(api, captcha);

  postGuarded('/consumer/login', '/consumer/v2/login', async (call) => {
    const { email: address, password } = await bodyOf(call, SignInBody);
    const customer = people.byEmail(address);
    // The password arrives already digested and is compared as it is. An account without a digest
    // is refused before the comparison, and an unknown address gets the same answer as a wrong
    // password.
    if (!customer?.passwordDigest || customer.passwordDigest !== password) {
      throw badRequest('The email or the password is not right.');
    }
    return signInAnswer(backEnd, customer);
  });

  // Makes the handler for both kinds of sign-up. With `LinkSignUpBody` there is no password field,
  // so the account gets no digest and can't be entered by password.
  const signUp = (schema: typeof SignUpBody | typeof LinkSignUpBody) => async (call: Call) => {
    const { user_click_sms, user_click_email, ...person } = await bodyOf(call, schema);
    if (people.byEmail(person.email)) {
      throw new FieldRefusal({ email: ['The email has already been taken.'] });
    }
    const added = people.add({
      email: person.email,
      first_name: person.first_name,
      last_name: person.last_name,
      phone: person.phone,
      passwordDigest: 'password' in person ? person.password : undefined,
      is_subscribed_sms: user_click_sms,
      is_subscribed_email: user_click_email,
    });
    return signInAnswer(backEnd, added);
  };
  postGuarded('/consumer/register', '/consumer/v2/register', signUp(SignUpBody));
  // The order of the two paths matters and doesn't follow their versions: the tests call the first
  // one, v4, without a captcha token.
  postGuarded('/consumer/v4/register', '/consumer/v3/register', signUp(LinkSignUpBody));

  for (const path of [
    '/consumer/social/login',
    '/consumer/social/login/v2',
    '/consumer/v3/social/login',
  ]) {
    api.post(path, async (call) => {
      const { type, token, first_name, last_name } = await bodyOf(call, ProviderBody);
      // Uses the token up, so a repeated call with it fails.
      const account = providers.take(token);
      // One-tap tokens are issued as Google's, so that type is compared as GOOGLE.
      if (account.provider !== (type === ONE_TAP ? 'GOOGLE' : type)) throw invalid('token');
      // Somebody known by the address is signed in unchanged; the names sent count just for a new
      // account. An empty name falls back to the provider's, because `||` skips empty texts too.
      const customer =
        people.byEmail(account.email) ??
        people.add({
          ...account,
          first_name: first_name || account.first_name,
          last_name: last_name || account.last_name,
        });
      return signInAnswer(backEnd, customer);
    });
  }

  postGuarded('/consumer/lookup/email', '/consumer/v2/lookup/email', async (call) => {
    const { email: address } = await bodyOf(call, v.object({ email }));
    const existing = people.byEmail(address) !== undefined;
    return json<EmailLookup>({ outcome: 'success', existing });
  });

  // Whoever has paid with the wallet of his phone has proved who he is.
  api.post('/consumer/verified/user', async (call) => {
    const { token } = await bodyOf(call, v.object({ token: text }));
    // The customer comes from the token alone, so the caller can't name another one.
    const { customerId } = verifiedUsers.take(token);
    return json<TokenResponse>({ outcome: 'success', data: sessions.openFor(customerId) });
  });

  api.post('/consumer/logout', (call) => {
    sessions.end(call.req.header('authorization'));
    return success();
  });
}
