import {
  type Body,
  bodyOf,
  CODE,
  FieldRefusal,
  json,
  Refusal,
  required,
  textOf,
} from '../answers.ts';
import type { Api, BackEnd } from '../backEnd.ts';
import type { Customer } from '../data/people.ts';

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

const profileOf = (customer: Customer) => ({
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
  default_payment_mode: 'CASH',
});

function checkedEmail(body: Body) {
  const { email } = required(body, 'email');
  if (!EMAIL.test(email)) {
    throw new FieldRefusal({ email: ['The email must be a valid email address.'] });
  }
  return email;
}

export function addAccountEndpoints(api: Api, { people, sessions }: BackEnd) {
  const signIn = (customer: Customer) =>
    json({
      ...profileOf(customer),
      account_verified: { verify: true, type: 'EMAIL' },
      ...sessions.openFor(people.checkNotBanned(customer).id),
    });

  for (const path of ['/consumer/login', '/consumer/v2/login']) {
    api.post(path, async (call) => {
      people.callerOf(call);
      const { email, password } = required(await bodyOf(call), 'email', 'password');
      const customer = people.byEmail(email);
      if (!customer?.passwordDigest || customer.passwordDigest !== password) {
        throw new Refusal(400, CODE.BAD_REQUEST, 'The email or the password is not right.');
      }
      return signIn(customer);
    });
  }

  for (const version of ['', '/v2', '/v3', '/v4']) {
    api.post(`/consumer${version}/register`, async (call) => {
      people.callerOf(call);
      const body = await bodyOf(call);
      const email = checkedEmail(body);
      const { phone, ...name } = required(body, 'first_name', 'last_name', 'phone');
      if (people.byEmail(email)) {
        throw new FieldRefusal({ email: ['The email has already been taken.'] });
      }
      return signIn(people.add({ ...name, email, phone, passwordDigest: textOf(body.password) }));
    });
  }

  api.post('/consumer/logout', (call) => {
    sessions.end(call.req.header('authorization'));
    return json({ outcome: 'success' });
  });

  api.get('/consumer/profile', (call) => json(profileOf(people.signedIn(call))));

  for (const path of ['/consumer/profile', '/consumer/v3/profile']) {
    api.put(path, async (call) => {
      const customer = people.signedIn(call);
      const body = await bodyOf(call);
      const email = checkedEmail(body);
      const { first_name, last_name, phone } = required(body, 'first_name', 'last_name', 'phone');
      const other = people.byPhone(phone);
      if (other && other !== customer) {
        throw new Refusal(422, CODE.UNPROCESSABLE, 'This phone number belongs to another account.');
      }
      Object.assign(customer, { email, first_name, last_name, phone });
      return json({ outcome: 'success', existing: false, verify: true });
    });
  }

  for (const kind of ['consumer', 'franchise', 'yumvia']) {
    api.post(`/${kind}/unsubscribe`, async (call) => {
      people.callerOf(call);
      const email = checkedEmail({ email: call.req.query('email') });
      const customer = people.byEmail(email);
      if (customer) customer.is_subscribed_email = 'NO';
      return json({ outcome: 'success', status: { type: 'ALL' } });
    });
  }
}
