import { ON_FILE, type OnFile, PARTNER_ACCOUNT } from '../data/partners.ts';

export interface Credentials {
  readonly username: string;
  readonly password: string;
}

/** Whether a customer's credentials at the partner are on file for a takeaway. It keeps no password. */
export function createPartnerLogins() {
  const known = new Map<string, OnFile>();
  const keyOf = (customerId: number | null, storeId: number) => `${customerId} ${storeId}`;

  return {
    onFile: (customerId: number | null, storeId: number): OnFile =>
      known.get(keyOf(customerId, storeId)) ?? ON_FILE.get(storeId) ?? 'nothing',

    /** Credentials that the partner refuses change nothing. */
    keep(customerId: number | null, storeId: number, { username, password }: Credentials) {
      const isRight =
        username === PARTNER_ACCOUNT.username && password === PARTNER_ACCOUNT.password;
      if (isRight) known.set(keyOf(customerId, storeId), 'valid');
      return isRight;
    },
  };
}
