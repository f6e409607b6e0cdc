import type { Move } from '../move';

/** The tab counts those that run. */
const ORDERS = /^Orders( \d+)?$/;
/** "Tavola 05 Jun 2026 56.70 Track order Feedback" */
const ORDER = /^\w.* \d\d \w{3} 20\d\d\b/;

/** What has been ordered. */
export const orders = {
  'looks at his orders': {
    weight: 3,
    isPossible: (world) => world.offers(ORDERS) && world.place() !== 'order_history',
    async go(world) {
      await world.tap(ORDERS);
      await world.wait(2000);
    },
  },
  'looks how far his order is': {
    weight: 6,
    // A takeaway's own app shows it on its first page.
    isPossible: (world) => world.offers(/^Order status /),
    async go(world) {
      await world.tap(/^Order status /);
      await world.wait(2000);
    },
  },
  'opens an order': {
    weight: 6,
    isPossible: (world) => world.place() === 'order_history' && world.offers(ORDER),
    async go(world, random) {
      // Mostly the latest, and that to see how far it is.
      if (random.happens(0.7) && (await world.press(world.spots(/^Track order$/)[0]))) return;
      await world.tapOne(ORDER, random);
    },
  },
} satisfies Record<string, Move>;
