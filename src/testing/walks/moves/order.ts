import type { Move } from '../move';

/** A menu may have “Collection Deals”. */
const TYPE = /^(Delivery|Collection)\b(?! Deals)/;
const NOTES = ['No nuts please', 'Ring twice', 'Extra napkins'] as const;

export const order = {
  'chooses delivery or collection': {
    weight: 8,
    isPossible: (world) => world.place() !== 'home' && world.offers(TYPE),
    async go(world, random) {
      const label = await world.tapOne(TYPE, random);
      return { orderType: label?.startsWith('Delivery') ? 'delivery' : 'collection' };
    },
    changes: ['orderType', 'time', 'coupon', 'address'],
    isForShown: true,
  },
  'chooses a time': {
    weight: 6,
    isPossible: (world) => world.offers(/^Schedule$|^Get it by|^Ready by|^As soon as/i),
    async go(world, random) {
      await world.tap(/^Schedule$|^Get it by|^Ready by|^As soon as/i);
      if (random.happens(0.3)) await world.tap(/^Tomorrow/);
      await world.tapOne(/^\d\d:\d\d [AP]M|^As soon as/, random);
    },
    changes: ['time', 'dishes'],
    isForShown: true,
  },
  'writes notes': {
    weight: 3,
    isPossible: (world) => world.offers(/notes for the kitchen/i),
    async go(world, random) {
      await world.tap(/notes for the kitchen/i);
      const notes = random.pick(NOTES) ?? '';
      await world.type(/./, notes);
      await world.tap(/^ADD$/i);
      return { notes };
    },
    changes: ['notes'],
  },
} satisfies Record<string, Move>;
