import { badRequest } from '../answers.ts';
import type { Customer, Provider } from '../data/people.ts';
import { createOneTimeTokens } from './oneTimeTokens.ts';

const MINUTE = 60_000;

/** Somebody's account at a provider, as its sign-in page tells of it. */
export interface ProviderAccount {
  readonly provider: Provider;
  readonly email: string;
  readonly first_name: string;
  readonly last_name: string;
}

/** What the apps get from a provider's page, and trade for a session. */
export const createProviderTokens = (now: () => number) =>
  createOneTimeTokens<ProviderAccount>(now, {
    lifetimeMs: 10 * MINUTE,
    refuse: () => badRequest('This sign-in is no longer valid. Please try again.'),
  });

/** Of the links that a forgotten password brings. */
export const createResetTokens = (now: () => number) =>
  createOneTimeTokens<Customer>(now, {
    lifetimeMs: 60 * MINUTE,
    refuse: (lapse) =>
      badRequest(
        lapse === 'unknown' ? 'The reset link is not valid.' : 'The reset link has expired.',
      ),
  });

/** Given to whoever has paid with the wallet of his phone, for the account that he has here. */
export const createVerifiedUserTokens = (now: () => number) =>
  createOneTimeTokens<{ readonly customerId: number }>(now, {
    lifetimeMs: 60 * MINUTE,
    refuse: () => badRequest('This token is no longer valid.'),
  });
