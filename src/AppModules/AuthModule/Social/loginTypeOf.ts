import { LOGIN_TYPE, type LoginType } from '../AuthConstants';

/** The kind of sign-in that an address or the last run names. */
export const loginTypeOf = (name: string | null | undefined): LoginType | null =>
  Object.values(LOGIN_TYPE).find((kind) => kind === name) ?? null;
