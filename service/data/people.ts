import { plainNumber } from '../phoneNumbers.ts';
import { md5 } from './sites.ts';

export const DEMO_ID = 700001;
export const BANNED_ID = 700002;
export const DEMO_EMAIL = 'demo@yumvia.test';
export const DEMO_PASSWORD = 'Dinner4Two';

export const PROVIDERS = ['APPLE', 'GOOGLE', 'FACEBOOK', 'MICROSOFT'] as const;
/** A firm whose accounts people sign in with. */
export type Provider = (typeof PROVIDERS)[number];

export const providerName = (provider: Provider) =>
  provider.charAt(0) + provider.slice(1).toLowerCase();

type Answer = 'YES' | 'NO';

export interface Customer {
  readonly id: number;
  email: string;
  first_name: string;
  last_name: string;
  /** Empty for those who came by a provider and haven't given one yet. */
  phone: string;
  /** Those that a code has proved, without country and zero. */
  provedNumbers: readonly string[];
  /** As the apps send it: the MD5 digest; absent for those who sign in by a link. */
  passwordDigest?: string;
  is_subscribed_email: Answer;
  is_subscribed_sms: Answer;
  is_subscribed_notification: Answer;
  /** Whether the terms were agreed to. */
  consent: boolean;
  readonly banned: boolean;
  /** Whose account this is at the provider too. */
  readonly provider?: Provider;
}

const NEW: Omit<Customer, 'id' | 'email' | 'first_name' | 'last_name'> = {
  phone: '',
  provedNumbers: [],
  is_subscribed_email: 'NO',
  is_subscribed_sms: 'NO',
  is_subscribed_notification: 'NO',
  consent: false,
  banned: false,
};

export type NewCustomer = Pick<Customer, 'email' | 'first_name' | 'last_name'> & Partial<Customer>;

export const newCustomer = (id: number, details: NewCustomer): Customer => ({
  ...NEW,
  ...details,
  id,
});

/** Somebody who has ordered before: agreed to the terms, with a number that is proved. */
const regular = (name: string, email: string, phone: string): NewCustomer => {
  const [first_name = '', last_name = ''] = name.split(' ');
  return {
    first_name,
    last_name,
    email: `${email}@yumvia.test`,
    phone,
    provedNumbers: [plainNumber(phone)],
    passwordDigest: md5(DEMO_PASSWORD),
    is_subscribed_email: 'YES',
    is_subscribed_notification: 'YES',
    consent: true,
  };
};

/** Signs in there, and has never chosen a password here. */
const by = (provider: Provider) => ({ provider, passwordDigest: undefined });

/** Who has an address there may open the configurator in the local apps. */
export const STAFF_DOMAIN = 'staff.yumvia.test';

const SHARED_NUMBER = '07700900130';

/** The people who have an account when the service starts; their ids follow from their places. */
const SAMPLES: readonly NewCustomer[] = [
  regular('Robin Hale', 'demo', '07400123450'),
  { ...regular('Max Grimm', 'banned', '07700900124'), banned: true },
  { ...regular('Tess Wavering', 'no-consent', '07700900125'), consent: false },
  { ...regular('Mo Bright', 'mobile', '07400123456'), provedNumbers: [] },
  { ...regular('Lena Holm', 'landline', '01134960123'), provedNumbers: [] },
  regular('Jo Marsh', 'shared-old', SHARED_NUMBER),
  { ...regular('Jo Marsh', 'shared-new', SHARED_NUMBER), provedNumbers: [] },
  { ...regular('Ada Pippin', 'apple', '07700900131'), ...by('APPLE') },
  { ...regular('Gus Fairway', 'google', '07700900132'), ...by('GOOGLE') },
  { ...regular('Fay Lund', 'facebook', '07700900133'), ...by('FACEBOOK') },
  { ...regular('Milo Sand', 'microsoft', '07700900134'), ...by('MICROSOFT') },
  regular('Petra Lund', 'saver', '07700900135'),
  { ...regular('Noah Birch', 'phoneless', ''), provedNumbers: [] },
  regular('Ines Moor', 'newcomer', '07700900136'),
  regular('Otto Vale', 'regular', '07700900137'),
  { ...regular('Vera Stone', 'no-offers', '07700900138'), is_subscribed_email: 'NO' },
  regular('Ned Calder', 'british', '07400123457'),
  regular('Margaux Petit', 'foreign', '33612345678'),
  regular('Cal Short', 'wrong-number', '0740012'),
  regular('Pia Counter', 'points', '07700900142'),
  regular('Lee Way', 'leaver', '07700900143'),
  { ...regular('Sal Moss', 'staff', '07700900144'), email: `staff@${STAFF_DOMAIN}` },
  regular('Rhea Lock', 'no-points', '07700900145'),
];

const idOf = (name: string) =>
  DEMO_ID + SAMPLES.findIndex(({ email }) => email === `${name}@yumvia.test`);

/** Has much in the wallet. */
export const SAVER_ID = idOf('saver');
/** Has ordered 500 times. */
export const REGULAR_ID = idOf('regular');
/** Has gained points by 75 orders. */
export const POINTS_ID = idOf('points');
/** Takes no part in the loyalty scheme. */
export const NO_POINTS_ID = idOf('no-points');

export const samplePeople = () => SAMPLES.map((sample, at) => newCustomer(DEMO_ID + at, sample));

/** Whoever orders with one of these as a guest is refused. */
export const BANNED_GUEST = { email: 'banned-guest@yumvia.test', phone: '07700900140' };
