import { asPlace } from '../choices';
import type { Move } from '../move';
import type { Random } from '../random';
import type { Spot } from '../screen';
import type { World } from '../world';
import { selfOf } from './otherDevice';

/** "Town flat 22 Piccadilly, York, YO1 9NX", and "9 Lendal, York, YO1 8AA" */
const SAVED = /^(?!Edit|Delete)[\w’ ]*\b\d+ [^,]+, [^,]+, [A-Z]{1,2}\d+ \d[A-Z]{2}$/;
const PLACE = /\b(\d+) ([^,]+), [^,]+, ([A-Z]{1,2}\d+ \d[A-Z]{2})$/;
const FORM = 'add_address_form_modal';
const PICKER = 'basket_location_request_modal';

const asChoice = (label = '') => PLACE.exec(label)?.slice(1).join(' ');

/** In his account. */
function savedOf(world: World) {
  const self = selfOf(world);
  return self ? world.app.service.backEnd.addresses.of(self) : [];
}

/** The one to which the person orders. */
const ownOf = (world: World) =>
  savedOf(world).find((one) => asPlace(one) === world.belief.of('address'));

/**
 * Presses the spot of one address in a list of them: mostly the one to which the person orders. Tells
 * whether it is that.
 */
async function pressOwn(world: World, label: RegExp, random: Random) {
  const isOwn = (spot: Spot) => asChoice(spot.label) === world.belief.of('address');
  const own = world.spots(label).find(isOwn);
  if (await world.press(own)) return true;
  await world.tapOne(label, random);
  return false;
}

async function findPlace(world: World, random: Random) {
  const postcode = random.pick(['YO1 8AA', 'YO23 1NP', 'YO1 9NX']) ?? '';
  await world.type(/postcode/i, postcode);
  await world.wait(1500);
  await world.tapOne(new RegExp(postcode), random);
  await world.wait(1500);
}

async function correct(world: World, random: Random) {
  if (random.happens(0.5)) {
    await world.tap(/^Edit address$/);
    await findPlace(world, random);
    await world.type(/number/i, String(1 + random.below(40)));
  }
  await world.type(/instructions/i, random.pick(['Ring twice', 'Use the side door']) ?? '');
}

/** Corrects one of those that are listed. An order that goes there goes with it. */
async function correctOne(world: World, label: RegExp, random: Random) {
  const before = savedOf(world).map(asPlace);
  const isOwn = await pressOwn(world, label, random);
  await correct(world, random);
  await world.tap(/^(Update|Continue\b.*)$/i);
  await world.wait(2000);
  const moved = savedOf(world)
    .map(asPlace)
    .find((place) => !before.includes(place));
  // A guest's stand on his phone alone.
  const isOrders = isOwn && selfOf(world) && world.cart();
  return isOrders ? { address: moved ?? world.belief.of('address') } : undefined;
}

/** Where an order goes, and the book of addresses. */
export const addresses = {
  'looks at the addresses for this order': {
    weight: 4,
    isPossible: (world) =>
      world.place() === 'checkout' && world.offers(/, [A-Z]{1,2}\d+ \d[A-Z]{2}.* Change$/),
    async go(world) {
      await world.tap(/, [A-Z]{1,2}\d+ \d[A-Z]{2}.* Change$/);
    },
  },
  'chooses a saved address': {
    weight: 30,
    isPossible: (world) => world.place() === PICKER && world.offers(SAVED),
    async go(world, random) {
      const label = await world.tapOne(SAVED, random);
      await world.wait(3000);
      // The page, or the next one, says what is wrong with it.
      return world.place() === 'basket' || world.place() === 'checkout'
        ? { orderType: 'delivery', address: asChoice(label) }
        : {};
    },
    changes: ['orderType', 'address', 'time'],
  },
  'edits an address on the way': {
    weight: 10,
    isPossible: (world) => world.place() === PICKER && world.offers(/^Edit: /),
    async go(world, random) {
      return correctOne(world, /^Edit: /, random);
    },
    changes: ['address', 'orderType'],
  },
  'edits an address in the book': {
    weight: 3,
    isPossible: (world) => world.offers(/^More$/) && world.offers(/^Home$/),
    async go(world, random) {
      await world.tap(/^More$/);
      await world.tap(/^Address book$/);
      await world.wait(1000);
      const wish = await correctOne(world, SAVED, random);
      await world.backTo(/^(account|home)$/);
      await world.tap(/^Home$/);
      return wish;
    },
    changes: ['address'],
  },
  'deletes an address': {
    weight: 1,
    isPossible: (world) => world.offers(/^More$/) && world.offers(/^Home$/),
    async go(world, random) {
      await world.tap(/^More$/);
      await world.tap(/^Address book$/);
      await world.wait(1000);
      await world.tapOne(/^Delete: /, random);
      await world.tap(/^(delete|yes|ok)\b(?!:)/i);
      await world.wait(2000);
      await world.backTo(/^(account|home)$/);
      await world.tap(/^Home$/);
    },
    changes: ['address'],
  },
  'deletes the address on another device': {
    weight: 2,
    isPossible: (world) => ownOf(world) !== undefined,
    async go(world) {
      const [self, address] = [selfOf(world), ownOf(world)];
      if (self && address) world.app.service.backEnd.addresses.remove(self, String(address.id));
    },
  },
  'gives another address': {
    weight: 25,
    isPossible: (world) => world.place() === 'location_search_modal',
    go: findPlace,
    changes: ['address', 'orderType'],
  },
  'fills in an address': {
    weight: 30,
    isPossible: (world) => world.place() === FORM,
    async go(world, random) {
      await world.tap(/^House$/);
      await world.type(/number/i, String(1 + random.below(40)));
      await world.type(/^Street/, 'Walmgate');
      await world.type(/^Anything else|^Instructions/, random.pick(['', 'Ring twice']) ?? '');
      await world.tap(/^(Save|Update|Continue\b.*)$/i);
      await world.wait(2000);
      if (world.place() === FORM) await world.back();
    },
    changes: ['address', 'orderType'],
  },
} satisfies Record<string, Move>;
