import type { StoreSeed } from '../data/storeSeeds.ts';

/** Who charges cards and wallet sheets for a takeaway; nobody for one without. */
export const gatewayOf = ({ checkout }: StoreSeed) =>
  checkout?.gateway === undefined ? 'checkout' : checkout.gateway;
