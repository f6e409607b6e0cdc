import { CODE, Refusal } from '../answers.ts';
import { type Customer, newCustomer, samplePeople } from '../data/people.ts';
import type { Call } from '../endpoints.ts';
import type { Sessions } from './sessions.ts';

/** Everyone with an account, and who of them is calling. */
export function createPeople(sessions: Sessions) {
  const customers: Customer[] = samplePeople();

  const byEmail = (email: string) =>
    customers.find((customer) => customer.email.toLowerCase() === email.trim().toLowerCase());

  const checkNotBanned = (customer: Customer) => {
    if (customer.banned) {
      throw new Refusal(403, CODE.BANNED, 'Your account has been blocked. Please contact support.');
    }
    return customer;
  };

  /** Refuses a call without a valid session; null for a device that isn't signed in. */
  const callerOf = (call: Call): Customer | null => {
    const id = sessions.callerOf(call.req.header('authorization'));
    if (id === null) return null;
    const customer = customers.find((candidate) => candidate.id === id);
    if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'This account does not exist.');
    return checkNotBanned(customer);
  };

  return {
    all: (): readonly Customer[] => customers,
    byEmail,
    byPhone: (phone: string) => customers.find((customer) => customer.phone === phone),
    checkNotBanned,
    callerOf,

    signedIn(call: Call): Customer {
      const customer = callerOf(call);
      if (!customer) throw new Refusal(401, CODE.NOT_REGISTERED, 'Please sign in first.');
      return customer;
    },

    add(details: Parameters<typeof newCustomer>[1]): Customer {
      const added = newCustomer(700_001 + customers.length, details);
      customers.push(added);
      return added;
    },
  };
}

export type People = ReturnType<typeof createPeople>;
