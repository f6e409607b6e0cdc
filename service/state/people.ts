import { CODE, Refusal } from '../answers.ts';
import {
  BANNED_GUEST,
  type Customer,
  DEMO_ID,
  type NewCustomer,
  newCustomer,
  samplePeople,
} from '../data/people.ts';
import type { Call } from '../endpoints.ts';
import { plainNumber } from '../phoneNumbers.ts';
import type { Sessions } from './sessions.ts';

const isSameEmail = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();

/** Everyone with an account, and who of them is calling. */
export function createPeople(sessions: Sessions) {
  let customers: readonly Customer[] = samplePeople();
  let nextId = DEMO_ID + customers.length;

  const byEmail = (email: string) => customers.find((one) => isSameEmail(one.email, email));

  const withPhone = (phone: string) =>
    customers.filter((one) => one.phone && plainNumber(one.phone) === plainNumber(phone));

  /** Refuses what is no valid session; null for a device that isn't signed in. */
  const withSession = (authorization: string | undefined): Customer | null => {
    const id = sessions.callerOf(authorization);
    if (id === null) return null;
    const customer = customers.find((candidate) => candidate.id === id);
    if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'This account does not exist.');
    if (customer.banned) {
      // The apps look for the first sentence when they ask for a wallet.
      const message = 'You have been suspended from placing any orders. Please contact support.';
      throw new Refusal(403, CODE.BANNED, message);
    }
    return customer;
  };
  const callerOf = (call: Call) => withSession(call.req.header('authorization'));

  return {
    all: () => customers,
    byEmail,
    withPhone,
    withSession,
    callerOf,

    /** The other accounts that have this number. */
    sharing: (customer: Customer, phone: string) =>
      withPhone(phone).filter((other) => other !== customer && !other.banned),

    signedIn(call: Call): Customer {
      const customer = callerOf(call);
      if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'Please sign in first.');
      return customer;
    },

    /** Blocked customers can't order as guests either. */
    isBannedGuest: ({ email, phone }: { readonly email: string; readonly phone: string }) =>
      [BANNED_GUEST, ...customers.filter(({ banned }) => banned)].some(
        (banned) =>
          isSameEmail(banned.email, email) || plainNumber(banned.phone) === plainNumber(phone),
      ),

    add(details: NewCustomer): Customer {
      const added = newCustomer(nextId++, details);
      customers = [...customers, added];
      return added;
    },

    remove(customer: Customer) {
      customers = customers.filter((other) => other !== customer);
    },
  };
}

export type People = ReturnType<typeof createPeople>;
