import { md5 } from './sites.ts';

export const DEMO_ID = 700001;
export const BANNED_ID = 700002;
export const DEMO_EMAIL = 'demo@yumvia.test';
export const DEMO_PASSWORD = 'Dinner4Two';

export interface Customer {
  readonly id: number;
  email: string;
  first_name: string;
  last_name: string;
  phone: string;
  /** As the apps send it: the MD5 digest; absent for those who sign in by a link. */
  passwordDigest?: string;
  is_subscribed_email: 'YES' | 'NO';
  is_subscribed_sms: 'YES' | 'NO';
  is_subscribed_notification: 'YES' | 'NO';
  /** Whether the terms were agreed to. */
  consent: boolean;
  readonly banned: boolean;
}

const customer = (
  id: number,
  email: string,
  first_name: string,
  last_name: string,
  { phone = '07700900123', banned = false, passwordDigest = md5(DEMO_PASSWORD) } = {},
): Customer => ({
  id,
  email,
  first_name,
  last_name,
  phone,
  passwordDigest,
  is_subscribed_email: 'YES',
  is_subscribed_sms: 'NO',
  is_subscribed_notification: 'YES',
  consent: true,
  banned,
});

/** The people who have an account when the service starts. */
export const samplePeople = () => [
  customer(DEMO_ID, DEMO_EMAIL, 'Robin', 'Hale'),
  customer(BANNED_ID, 'banned@yumvia.test', 'Max', 'Grimm', { phone: '07700900124', banned: true }),
];

export const newCustomer = (
  id: number,
  { email = '', first_name = '', last_name = '', phone = '', passwordDigest = '' },
): Customer => ({
  ...customer(id, email, first_name, last_name, { phone, passwordDigest }),
  is_subscribed_email: 'NO',
  is_subscribed_notification: 'NO',
  consent: false,
});
