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
      // That the other one has told the whole order says nothing of this one.
      world.takeNews();
      world.isChangedElsewhere = true;
    },
  },
} satisfies Record<string, Move>;
