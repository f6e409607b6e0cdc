import type { StoreSeed } from '../data/storeSeeds.ts';
import { findStore } from '../data/stores.ts';
import type { Call } from '../endpoints.ts';
import { storeOfHost } from '../requestedStore.ts';

/** Whose order a request means to pay, by its header and its host. A site of many takeaways names none. */
export function namedTakeaways(call: Call): readonly StoreSeed[] {
  const named = call.req.header('store') ?? '';
  const stores = [
    findStore(named) ?? storeOfHost(named),
    storeOfHost(call.req.query('host') ?? ''),
  ];
  return stores.filter((store) => store !== undefined);
}
