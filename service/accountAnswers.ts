import type { AccountVerified, SignInResponse } from '#/AppModules/AuthModule/AuthModels';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { json } from './answers.ts';
import type { BackEnd } from './backEnd.ts';
import type { Customer } from './data/people.ts';
import { numberParts, wayTo } from './phoneNumbers.ts';

export const apiTokenOf = ({ id }: Customer) => `customer-${id}`;

export const profileOf = ({ orders, purses }: BackEnd, customer: Customer): UserProfile => ({
  id: customer.id,
  first_name: customer.first_name,
  last_name: customer.last_name,
  email: customer.email,
  phone: customer.phone,
  ...numberParts(customer.phone),
  is_subscribed_email: customer.is_subscribed_email,
  is_subscribed_sms: customer.is_subscribed_sms,
  is_subscribed_notification: customer.is_subscribed_notification,
  // Who has never ordered has nothing to recommend.
  referralLink:
    orders.countOf(customer.id) > 0 ? `https://yumvia.test/?referral=${customer.id}` : null,
  api_token: apiTokenOf(customer),
  default_payment_mode: { payment_mode: 'cash' },
  has_password: customer.passwordDigest !== undefined,
  loyalty_point_available: purses.points(customer.id),
  no_of_transactions: orders.countOf(customer.id),
});

/** Of the record that the terms were agreed to. */
export const consentIdOf = ({ id }: Customer) => 500_000 + id;

/** Whether a number is still to be proved by a code, and how the code gets there. */
export const verificationOf = ({ codes }: BackEnd, customer: Customer, phone: string) =>
  ({
    outcome: 'success',
    existing: false,
    verify: phone !== '' && !codes.hasProved(customer, phone),
    type: wayTo(phone),
  }) satisfies AccountVerified;

/** A new session. A blocked customer gets one too, and is refused wherever he goes with it. */
export const signInAnswer = (backEnd: BackEnd, customer: Customer) =>
  json<SignInResponse>({
    ...profileOf(backEnd, customer),
    account_verified: verificationOf(backEnd, customer, customer.phone),
    ...backEnd.sessions.openFor(customer.id),
  });
