import { searchAt } from '../lookAround';
import type { Move } from '../move';

const LIST = /^(home|home_screen|takeaway_list_screen)$/;
const MENU = /^(menu_screen|item)$/;
const POSTCODES = ['YO1 7HH', 'YO1 8AA', 'YO23 1NP', 'LS1 6HD'] as const;

/** The ways to a takeaway. */
export const finding = {
  'searches elsewhere': {
    weight: 2,
    isPossible: (world) =>
      LIST.test(world.place()) &&
      (world.offers(/^[A-Z]{2}\d+ \d[A-Z]{2}$/) || world.offers(/^SEARCH$/)),
    async go(world, random) {
      await world.tap(/^[A-Z]{2}\d+ \d[A-Z]{2}$/);
      await searchAt(world, random.pick(POSTCODES) ?? '');
    },
    changes: ['address'],
  },
  'opens a takeaway': {
    weight: 12,
    isPossible: (world) => LIST.test(world.place()) && world.offers(world.visit.takeaways),
    async go(world, random) {
      await world.tapOne(world.visit.takeaways, random);
    },
  },
  'goes back to the list': {
    weight: 2,
    isPossible: (world) => MENU.test(world.place()),
    async go(world) {
      await world.backTo(LIST);
    },
  },
  'goes back': {
    weight: 3,
    isPossible: (world) => world.screen.routes().length > 1 && !world.screen.dialog(),
    go: (world) => world.back(),
  },
} satisfies Record<string, Move>;
