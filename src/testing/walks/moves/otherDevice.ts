import { Refusal } from '../../../../service/answers';
import { pay } from '../../../../service/payments/pay';
import type { Cart } from '../../../../service/state/carts';
import { EVERYTHING, type Move } from '../move';
import type { World } from '../world';
import { followGroup, groupElsewhere, opensLinks } from './groups';

export const selfOf = ({ app }: World) => {
  const id = app.store.getState().profileState.profileResponse?.id;
  return app.service.backEnd.people.all().find((customer) => customer.id === Number(id));
};

const walletOf = (world: World) =>
  world.app.service.backEnd.wallets.balance(selfOf(world)?.id ?? 0);

/** The app can't know of it until it next asks. */
export function changeElsewhere(world: World, change: (cart: Cart) => unknown) {
  const cart = world.cart();
  if (cart) change(cart);
  world.takeNews();
  world.hasFreshBasket = false;
  world.isChangedElsewhere = true;
  // What is being paid at his bank is beyond the app.
  world.payPress = undefined;
}

/** A group that he has joined isn't his to change. */
const hasOwnLines = (world: World) =>
  Boolean(world.cart()?.lines.length) && !world.app.store.getState().basketState.groupParticipant;
const hasEmptyBasket = ({ app }: World) => app.store.getState().basketState.cartItems.length === 0;

const groupsLeft = (world: World) => {
  const self = selfOf(world);
  const all = world.app.service.backEnd.carts.all();
  const held = world.cart()?.id;
  return all.filter(
    ({ id, group, customerId }) => group && id !== held && self && customerId === self.id,
  );
};

/** Moves of somebody who uses two devices, or two tabs, for one order. */
export const otherDevice = {
  'adds more of a dish on another device': {
    weight: 2,
    isPossible: hasOwnLines,
    async go(world) {
      const { carts } = world.app.service.backEnd;
      changeElsewhere(world, (cart) => {
        const more = cart.lines.slice(0, 1).map(carts.newLine);
        carts.keep({ ...cart, lines: [...cart.lines, ...more] });
      });
    },
    changes: ['dishes'],
  },
  'empties the basket on another device': {
    weight: 0.4,
    isPossible: hasOwnLines,
    async go(world) {
      const { carts } = world.app.service.backEnd;
      changeElsewhere(world, (cart) => carts.keep({ ...cart, lines: [] }));
    },
    changes: EVERYTHING,
  },
  'chooses delivery or collection on another device': {
    weight: 0.4,
    isPossible: (world) => hasOwnLines(world) && world.cart()?.service !== 'restaurant',
    async go(world) {
      const { carts } = world.app.service.backEnd;
      changeElsewhere(world, (cart) => {
        const service = cart.service === 'delivery' ? 'collection' : 'delivery';
        carts.keep({ ...cart, service });
      });
    },
    changes: ['orderType', 'time', 'address'],
  },
  'writes notes on another device': {
    weight: 0.4,
    isPossible: hasOwnLines,
    async go(world) {
      const { carts } = world.app.service.backEnd;
      changeElsewhere(world, (cart) => carts.keep({ ...cart, comments: 'From my tablet' }));
    },
    changes: ['notes'],
  },
  'pays on another device': {
    weight: 0.4,
    isPossible: hasOwnLines,
    async go(world) {
      const { backEnd } = world.app.service;
      changeElsewhere(world, ({ id }) => {
        try {
          pay(backEnd, { orderId: String(id), way: 'CARD', customer: selfOf(world) ?? null });
        } catch (failure) {
          // As here, not every basket can be paid.
          if (!(failure instanceof Refusal)) throw failure;
        }
      });
    },
    changes: EVERYTHING,
  },
  'empties his wallet on another device': {
    weight: 1,
    isPossible: (world) => /^(basket|checkout)$/.test(world.place()) && walletOf(world) > 0,
    async go(world) {
      const { id = 0 } = selfOf(world) ?? {};
      const movement = { type: 'wallet_payment', orderId: 0, name: 'Tavola' } as const;
      world.app.service.backEnd.wallets.add(id, { ...movement, amount: walletOf(world) });
    },
    isPrelude: true,
  },
  'goes on with a group from another device': {
    weight: 1,
    // The app keeps a basket that is being filled.
    isPossible: (world) =>
      opensLinks(world) &&
      selfOf(world) !== undefined &&
      hasEmptyBasket(world) &&
      !world.hasBadLine,
    async go(world) {
      const self = selfOf(world);
      if (!self) return;
      const group = groupElsewhere(world, 'My lunch', self.id);
      await followGroup(world, group);
      // With a session that has ended meanwhile, the link leads only to the menu.
      if (!selfOf(world)) world.groupsUnheardOf.add(group.id);
    },
    changes: EVERYTHING,
  },
  'reopens a group that he has left': {
    weight: 12,
    isPossible: (world) =>
      opensLinks(world) &&
      hasEmptyBasket(world) &&
      groupsLeft(world).length > 0 &&
      !world.hasBadLine,
    async go(world, random) {
      const group = random.pick(groupsLeft(world));
      if (!group) return;
      world.reopenedCoupon = group.couponCode;
      await followGroup(world, group);
    },
    changes: EVERYTHING,
  },
} satisfies Record<string, Move>;
