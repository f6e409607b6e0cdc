/*
 * Lets a signed-in customer read and change his account: his details, his saved cards, a referral
 * and a copy or the removal of his data. Most of the handlers first find the customer from the
 * call and then check the body against him. The record that people hands out is changed in place,
 * so checks have to come before the first assignment. Unsubscribing differs: it needs no session
 * and finds its customers by the contact in the query.
 */
import * as v from 'valibot';
import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import type { AccountVerifyAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { SavedCard, UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import type { UnsubscribeAnswer } from '#/K3VBaseModule/AppState/AppModels';
import { consentIdOf, profileOf, verificationOf } from '../accountAnswers.ts';
import { FieldRefusal, json, success, unprocessable } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, email, invalid, queryOf, text } from '../input.ts';

const ProfileBody = v.object({ email, first_name: text, last_name: text, phone: text });
const ReferralBody = v.object({ code: text, order_info_id: text });
const DataBody = v.object({
  email,
  user_consent_id: text,
  type: v.picklist(['EXPORT', 'DELETE']),
});
/**
 * Six to fifteen digits with an optional plus. Space around them is allowed, which also lets a
 * plus through that the decoding of a query has turned into a space.
 */
const PHONE_NUMBER = /^\s*\+?\d{6,15}\s*$/;
/** A phone number comes in the same field. */
const ContactQuery = v.object({ email: v.union([v.pipe(text, v.regex(PHONE_NUMBER)), email]) });

/** What a customer sees and changes in his own account. */
export function addProfileEndpoints(api: Api, backEnd: BackEnd) {
  const { codes, inbox, people, savedCards } = backEnd;

  api.get('/consumer/profile', (call) =>
    json<UserProfile>(profileOf(backEnd, people.signedIn(call))),
  );

  for (const path of ['/consumer/profile', '/consumer/v3/profile']) {
    api.put(path, async (call) => {
      const customer = people.signedIn(call);
      const profile = await bodyOf(call, ProfileBody);
      // An address that nobody has falls back to the customer himself, so a free address and his
      // own both pass, and only somebody else's is refused.
      if ((people.byEmail(profile.email) ?? customer) !== customer) {
        throw new FieldRefusal({ email: ['The email has already been taken.'] });
      }
      // A number that others have too can still be taken over, once this customer has proved it
      // with a code.
      const isTaken = people.sharing(customer, profile.phone).length > 0;
      if (isTaken && !codes.hasProved(customer, profile.phone)) {
        throw unprocessable('This phone number belongs to another account.');
      }
      // Nothing is written until both checks have passed. The verification below then sees the new
      // number.
      Object.assign(customer, profile);
      return json<AccountVerified>(verificationOf(backEnd, customer, customer.phone));
    });
  }

  // Before a number is ordered with, a new one has to be proved by a code.
  api.post('/consumer/lookup/account/verify', async (call) => {
    const customer = people.signedIn(call);
    const { phone } = await bodyOf(call, v.object({ phone: text }));
    const verification = verificationOf(backEnd, customer, phone);
    // Other owners matter only while the number still has to be verified; otherwise existing is
    // false.
    const existing = verification.verify && people.sharing(customer, phone).length > 0;
    return json<AccountVerifyAnswer>({ account_verified: { ...verification, existing } });
  });

  api.get('/consumer/payment', (call) =>
    json<{ data: readonly SavedCard[] }>({ data: savedCards.listed(people.signedIn(call).id) }),
  );
  api.delete('/consumer/payment/:id', (call) => {
    // The card is removed under the customer's own id, not by the card's id alone.
    savedCards.remove(people.signedIn(call).id, call.req.param('id'));
    return success();
  });

  // A code is the end of the link that a customer gives to his friends.
  api.post('/consumer/referral', async (call) => {
    const customer = people.signedIn(call);
    const { code } = await bodyOf(call, ReferralBody);
    // The code is a customer's id as text. One's own is refused like an unknown one.
    const friend = people.all().find(({ id }) => String(id) === code);
    if (!friend || friend === customer) throw invalid('code');
    return success();
  });

  api.post('/user/request', async (call) => {
    const customer = people.signedIn(call);
    const { email: address, user_consent_id, type } = await bodyOf(call, DataBody);
    // The address and the consent id both have to belong to the caller before his data is mailed
    // or his account removed.
    if (people.byEmail(address) !== customer) throw invalid('email');
    if (user_consent_id !== String(consentIdOf(customer))) throw invalid('user_consent_id');
    if (type === 'DELETE') people.remove(customer);
    else {
      // An export goes to the address on record, as indented JSON of the same profile that the app
      // shows.
      inbox.mail({
        to: customer.email,
        subject: 'Your data',
        text: JSON.stringify(profileOf(backEnd, customer), null, 2),
      });
    }
    return success();
  });

  for (const kind of ['consumer', 'franchise', 'yumvia']) {
    api.post(`/${kind}/unsubscribe`, (call) => {
      const { email: contact } = queryOf(call, ContactQuery);
      // A number may belong to several accounts, and each of them is unsubscribed from text
      // messages; an email address has at most one. A contact that nobody has gets the same answer
      // as a known one.
      if (PHONE_NUMBER.test(contact)) {
        for (const owner of people.withPhone(contact)) owner.is_subscribed_sms = 'NO';
      } else {
        const customer = people.byEmail(contact);
        if (customer) customer.is_subscribed_email = 'NO';
      }
      return json<UnsubscribeAnswer>({ outcome: 'success', status: { type: 'ALL' } });
    });
  }
}
