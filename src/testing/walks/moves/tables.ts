import { deepLinkToPage } from '#/K3VBaseModule/AppState/StartupActions';
import { TABLES } from '../../../../service/data/tables';
import { EVERYTHING, type Move } from '../move';
import type { World } from '../world';

const AT_TABLE = /^Table : /;

/** The code opens the restaurant's own app, in which a bad line would only put it off; a site would load anew. */
const canScan = ({ hasBadLine, visit }: World) =>
  !hasBadLine && visit.flavour === 'customer' && visit.kind === 'phone';

/** Of a guest in the restaurant, whose table a code there leads to. */
export const tables = {
  'scans the code of a table': {
    weight: 1.5,
    isPossible: canScan,
    async go(world, random) {
      const table = random.pick(TABLES)?.name ?? '';
      const link = `/dine-in?${new URLSearchParams({ tN: table })}`;
      world.app.store.dispatch(deepLinkToPage(link, false));
      await world.wait(3000);
      world.hasFreshBasket = false;
      return { orderType: 'restaurant', table };
    },
    changes: EVERYTHING,
  },
  'scans the code at the door': {
    weight: 1.5,
    isPossible: canScan,
    async go(world) {
      world.app.store.dispatch(deepLinkToPage('/dine-in', false));
      await world.wait(3000);
    },
    changes: ['orderType', 'address'],
  },
  'sits down at a table': {
    weight: 20,
    isPossible: (world) => world.place() === 'dine-in' && world.offers(/./),
    async go(world, random) {
      // The cart hears of it when the basket next opens, and drops what no table needs.
      world.hasFreshBasket = false;
      return { orderType: 'restaurant', table: await world.tapOne(/./, random) };
    },
    changes: EVERYTHING,
  },
  'moves to another table': {
    weight: 4,
    isPossible: (world) => world.place() === 'checkout' && world.offers(AT_TABLE),
    async go(world, random) {
      await world.tap(AT_TABLE);
      return { table: await world.tapOne(/./, random) };
    },
    changes: ['table'],
  },
} satisfies Record<string, Move>;
