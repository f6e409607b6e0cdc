import type { Customer } from '../data/people.ts';
import { DEFAULT_SWITCHES } from '../data/switches.ts';
import type { Settings } from '../settings.ts';

/** Who has asked to see the menu of a takeaway that approves its customers, and who may. */
export function createMenuAccess(settings: Settings) {
  const asked = new Map<string, { readonly email: string; readonly storeId: number }>();
  const approved = new Set<string>();
  const pair = (email: string, storeId: number) => `${email} ${storeId}`;

  const needsApproval = (storeId: number) =>
    settings
      .switches(DEFAULT_SWITCHES)
      .show_approval_list_for_stores?.some(
        ({ store_id, approval_list }) =>
          Number(store_id) === storeId && approval_list === 'ENABLED',
      );

  return {
    allows: (customer: Customer | null, storeId: number) =>
      !needsApproval(storeId) || (customer !== null && approved.has(pair(customer.email, storeId))),

    /** False when the customer has asked before. */
    ask({ email }: Customer, storeId: number) {
      const isFirst = !asked.has(pair(email, storeId));
      asked.set(pair(email, storeId), { email, storeId });
      return isFirst;
    },

    waiting: () => [...asked].flatMap(([key, request]) => (approved.has(key) ? [] : request)),

    /** What the takeaway does in its own back office. */
    approve(email: string, storeId: number) {
      approved.add(pair(email, storeId));
    },
  };
}
