import { lookAround } from '../lookAround';
import type { Move } from '../move';

/** Of a site, which may be open twice. */
export const tabs = {
  'goes on in another tab': {
    weight: 4,
    isPossible: ({ visit }) => visit.kind === 'site',
    async go(world) {
      // What still comes in the first one is no news for the other.
      await world.wait(3000);
      const isNew = await world.changeTab();
      if (isNew) await lookAround(world);
      // It learns of a change in the first one when it next asks.
      world.hasFreshBasket = false;
      world.isChangedElsewhere = true;
      world.takeNews();
    },
  },
} satisfies Record<string, Move>;
