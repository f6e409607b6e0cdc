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
      // The second tab learns of a change in the first one when it next asks.
      world.hasFreshBasket = false;
      // That the first tab has told the service the whole order says nothing of the second.
      world.takeNews();
      world.isChangedElsewhere = true;
    },
  },
} satisfies Record<string, Move>;
