/*
 * Registers the calls around an account: signing in, up and out, the profile, proving a phone
 * number, saved cards and unsubscribing. A handler reads its input through a valibot schema, looks
 * the customer up in `people`, and answers with `json` or `success`; a refusal is thrown instead
 * of returned. Sign-in and registration both end in `signIn`, which joins the profile with a newly
 * opened session. Handlers change the customer's record in place and compare records by identity,
 * so they rely on `people` handing out the same object for the same customer.
 */
import * as v from 'valibot';
import type { AccountVerified, SignInResponse } from '#/AppModules/AuthModule/AuthModels';
import type { AccountVerifyAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { SavedCard, UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import type { UnsubscribeAnswer } from '#/K3VBaseModule/AppState/AppModels';
import { CODE, FieldRefusal, json, Refusal, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, email, optionalText, queryOf, text } from '../input.ts';

const SignInBody = v.object({ email: text, password: text });
const ProfileBody = v.object({ email, first_name: text, last_name: text, phone: text });
/**
 * Built from the entries of `ProfileBody`, so a field added there is asked for at registration
 * too. An account made without a password can't use the login below, which refuses a customer who
 * has none.
 */
const SignUpBody = v.object({ ...ProfileBody.entries, password: optionalText });
const EmailQuery = v.object({ email });

/** The second one has expired. */
const SAVED_CARDS: readonly SavedCard[] = [
  { id: 7001, card_type: 'VISA', last_4_digits: '4242', expiry_date: '0929', is_primary: 'YES' },
  { id: 7002, card_type: 'MASTERCARD', last_4_digits: '5100', expiry_date: '0124' },
];

/**
 * Names its fields one by one, so that `passwordDigest` and whatever else the record holds stay
 * out of the answer.
 */
export const profileOf = (customer: Customer): UserProfile => ({
  id: customer.id,
  first_name: customer.first_name,
  last_name: customer.last_name,
  email: customer.email,
  phone: customer.phone,
  is_subscribed_email: customer.is_subscribed_email,
  is_subscribed_sms: customer.is_subscribed_sms,
  is_subscribed_notification: customer.is_subscribed_notification,
  referralLink: `https://yumvia.test/refer/${customer.id}`,
  api_token: `customer-${customer.id}`,
  default_payment_mode: { payment_mode: 'cash' },
});

export function addAccountEndpoints(api: Api, { people, sessions }: BackEnd) {
  // The ban is checked before `openFor` runs, so a customer refused there gets no session. The
  // session's fields are spread last and win over a profile field of the same name.
  const signIn = (customer: Customer) =>
    json<SignInResponse>({
      ...profileOf(customer),
      account_verified: { verify: true, type: 'EMAIL' },
      ...sessions.openFor(people.checkNotBanned(customer).id),
    });

  for (const path of ['/consumer/login', '/consumer/v2/login']) {
    api.post(path, async (call) => {
      const { email, password } = await bodyOf(call, SignInBody);
      const customer = people.byEmail(email);
      if (!customer?.passwordDigest || customer.passwordDigest !== password) {
        // An unknown email, an account without a password and a wrong password get the same
        // answer, which doesn't tell them apart.
        throw new Refusal(400, CODE.BAD_REQUEST, 'The email or the password is not right.');
      }
      return signIn(customer);
    });
  }

  for (const version of ['', '/v2', '/v3', '/v4']) {
    api.post(`/consumer${version}/register`, async (call) => {
      const { password, ...profile } = await bodyOf(call, SignUpBody);
      // Nothing is awaited between this check and `add`, so two registrations of one email at the
      // same time can't both pass it.
      if (people.byEmail(profile.email)) {
        throw new FieldRefusal({ email: ['The email has already been taken.'] });
      }
      return signIn(people.add({ ...profile, passwordDigest: password }));
    });
  }

  api.post('/consumer/logout', (call) => {
    sessions.end(call.req.header('authorization'));
    return success();
  });

  api.get('/consumer/profile', (call) => json<UserProfile>(profileOf(people.signedIn(call))));

  for (const path of ['/consumer/profile', '/consumer/v3/profile']) {
    api.put(path, async (call) => {
      // Comes before the body is read: who isn't signed in is refused for that, whatever he sent.
      const customer = people.signedIn(call);
      const profile = await bodyOf(call, ProfileBody);
      const other = people.byPhone(profile.phone);
      // A customer who keeps his number finds himself here, and that is no conflict.
      if (other && other !== customer) {
        throw new Refusal(422, CODE.UNPROCESSABLE, 'This phone number belongs to another account.');
      }
      Object.assign(customer, profile);
      return json<AccountVerified>({ outcome: 'success', existing: false, verify: true });
    });
  }

  // Before a number is ordered with, a new one has to be proved by a code.
  api.post('/consumer/lookup/account/verify', async (call) => {
    const customer = people.signedIn(call);
    const { phone } = await bodyOf(call, v.object({ phone: text }));
    // His own number gives `existing: false, verify: false`; a number nobody has gives `false,
    // true`; another customer's gives `true, true`.
    const owner = people.byPhone(phone);
    return json<AccountVerifyAnswer>({
      account_verified: {
        outcome: 'success',
        existing: owner !== undefined && owner !== customer,
        verify: owner !== customer,
        type: 'SMS',
      },
    });
  });

  api.get('/consumer/payment', (call) => {
    // Called only for its refusal; the cards are the same for whoever is signed in.
    people.signedIn(call);
    return json<{ data: readonly SavedCard[] }>({ data: SAVED_CARDS });
  });

  for (const kind of ['consumer', 'franchise', 'yumvia']) {
    api.post(`/${kind}/unsubscribe`, (call) => {
      const customer = people.byEmail(queryOf(call, EmailQuery).email);
      // Needs no sign-in, and an unknown email gets the same answer as a known one.
      if (customer) customer.is_subscribed_email = 'NO';
      return json<UnsubscribeAnswer>({ outcome: 'success', status: { type: 'ALL' } });
    });
  }
}
