import type { Move } from '../move';
import { SHORT_LIST } from '../shortList';

const LIST = /^(home|takeaway_list_screen)$/;
const MENU = /^(menu_screen|item)$/;
const POSTCODES = ['YO1 7HH', 'YO1 8AA', 'YO23 1NP', 'LS1 6HD'] as const;

const TAKEAWAYS = new RegExp(`^(${SHORT_LIST.join('|')})$`);

/** The ways to a takeaway. */
export const finding = {
  'searches elsewhere': {
    weight: 2,
    isPossible: (world) => LIST.test(world.place()) && world.offers(/^[A-Z]{2}\d+ \d[A-Z]{2}$/),
    async go(world, random) {
      await world.tap(/^[A-Z]{2}\d+ \d[A-Z]{2}$/);
      const postcode = random.pick(POSTCODES) ?? '';
      await world.type(/postcode/i, postcode);
      await world.wait(1000);
      await world.tap(new RegExp(`^${postcode}`));
    },
    changes: ['address'],
  },
  'opens a takeaway': {
    weight: 12,
    isPossible: (world) => LIST.test(world.place()) && world.offers(TAKEAWAYS),
    async go(world, random) {
      await world.tapOne(TAKEAWAYS, random);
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
    isPossible: (world) => world.screen.routes().length > 1,
    go: (world) => world.back(),
  },
} satisfies Record<string, Move>;
