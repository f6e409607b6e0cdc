import type { Customer } from '../data/people.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';

/** The takeaways that each customer has marked. */
export function createFavourites() {
  const marked = new Map<Customer, readonly StoreSeed[]>();
  const of = (customer: Customer) => marked.get(customer) ?? [];

  return {
    of,
    set(customer: Customer, store: StoreSeed, isFavourite: boolean) {
      const others = of(customer).filter((other) => other !== store);
      marked.set(customer, isFavourite ? [...others, store] : others);
    },
  };
}
