/*
 * Builds a whole placed order from a short seed, priced as of a given moment. Each dish becomes a
 * cart line with enough add-ons to meet the minimum of its groups; the cart is then priced, the
 * payment split, and newOrder makes the order. Review, cancellation and substitution are laid on
 * top of that. Nothing is stored here, so the caller has to keep the result.
 */
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import { type Group, type Item, itemNamed, type Menu } from '../data/menus/buildMenu.ts';
import type { SampleDish, SampleOrder } from '../data/sampleOrders.ts';
import { TOWNS } from '../data/towns.ts';
import { localTime, momentText } from '../hours.ts';
import { type ChosenAddOn, pathOf } from '../pricing/chosenAddOns.ts';
import { priceCart, type Till } from '../pricing/priceCart.ts';
import { knownStore } from '../requestedStore.ts';
import type { Cart, CartLine } from '../state/carts.ts';
import type { PlacedOrder } from '../state/orders.ts';
import { MINUTE } from './life.ts';
import { newOrder } from './newOrder.ts';
import { timeText } from './orderRecord.ts';
import { reviewIdOf } from './reviews.ts';

export interface MadeOrder extends PlacedOrder {
  readonly answers?: readonly CustomFieldAnswer[];
}

/** Of a group what is wished for, and else what comes with the dish or stands first. */
function chosenIn({ addOns, minimum }: Group, wished: readonly string[]) {
  // A sold-out add-on is left out even when it is wished for.
  const offered = addOns.filter(({ soldOut }) => !soldOut);
  const own = offered.filter(({ name }) => wished.includes(name));
  // Preselected ones come first; the sort is stable, so equals keep the order of the menu.
  const others = offered
    .filter((addOn) => !own.includes(addOn))
    .toSorted((one, other) => (other.preselected ?? 0) - (one.preselected ?? 0));
  // Others only fill up to the minimum: with a minimum of 2 and one wish met, one is added. Wishes
  // beyond the minimum all stay.
  return [...own, ...others.slice(0, Math.max(0, minimum - own.length))];
}

const chosen = (addOn: ChosenAddOn['addOn'], path: string | null, halves = false): ChosenAddOn => ({
  addOn,
  quantity: 1,
  modifier: 'NONE',
  position: halves ? 'WHOLE' : null,
  path,
});

/**
 * In version "2" the groups form a chain, each leading to at most one next group. Otherwise they
 * form a tree, in which each chosen add-on opens all its own groups.
 */
function addOnsFor({ version }: Menu, item: Item, wished: readonly string[]): ChosenAddOn[] {
  const inTree = (groups: readonly Group[], parent: string): ChosenAddOn[] =>
    groups.flatMap((group) =>
      chosenIn(group, wished).flatMap((addOn) => {
        // Add-ons at the top have no path. Below a parent path p, add-on 34 of group 12 gets
        // p12-34#.
        const path = parent ? `${parent}${group.id}-${addOn.id}#` : null;
        const one = chosen(addOn, path, group.halves);
        return [one, ...inTree(addOn.opens, pathOf(one))];
      }),
    );
  const inChain = (group: Group | undefined): ChosenAddOn[] => {
    if (!group) return [];
    const own = chosenIn(group, wished);
    // Only the first chosen add-on that opens something leads on, and only to its first group; if
    // none does, the group's own next one follows.
    const opened = own.find(({ opens }) => opens.length > 0)?.opens[0];
    return [
      ...own.map((addOn) => chosen(addOn, null, group.halves)),
      ...inChain(opened ?? group.next),
    ];
  };
  return version === '2' ? inChain(item.groups[0]) : inTree(item.groups, '');
}

function itemOf(menu: Menu, { name, wasSoldAs }: SampleDish): Item {
  if (!wasSoldAs) return itemNamed(menu, name);
  // No menu has this id any more.
  const item = itemNamed(menu, wasSoldAs);
  // The copy keeps the price and add-ons of the dish on the menu, while the negated id keeps it
  // from being taken for that dish.
  return { ...item, id: -item.id, name };
}

/** A sample as it was placed then, at the prices of the till. */
export function makeOrder(seed: SampleOrder, placedAt: number, till: Till): MadeOrder {
  const store = knownStore(seed.storeId);
  const { timeZone } = TOWNS[store.town];
  const menu = till.menus.of(store);
  const lines = seed.dishes.map((dish, at): CartLine => {
    const item = itemOf(menu, dish);
    return {
      id: seed.id * 100 + at,
      item,
      quantity: dish.quantity ?? 1,
      addOns: addOnsFor(menu, item, dish.with ?? []),
      comments: dish.note ?? '',
      sequence: at + 1,
    };
  });
  const slot = seed.dueAfter
    ? momentText(localTime(placedAt + seed.dueAfter * MINUTE, timeZone))
    : null;
  // The seed's cart may replace the defaults above it, but not the fields below it, which have to
  // agree with the rest of the order.
  const cart: Cart = {
    isFromSite: false,
    couponCode: '',
    usesPoints: false,
    comments: '',
    ...seed.cart,
    id: seed.id,
    store,
    service: seed.service ?? 'delivery',
    lines,
    paymentMode: seed.way === 'CASH' ? 'CASH' : 'CARD',
    customerId: seed.customerId ?? null,
    slot,
  };
  // The clock is set to the moment of placing, so whatever in the pricing asks the time gets that
  // and not today's.
  const priced = priceCart(cart, { ...till, now: () => placedAt });
  const { total, fromGiftCard: giftCard } = priced.bill;
  const { way = 'CARD', fromWallet = way === 'WALLET' ? total : 0 } = seed;
  const cash = way === 'CASH' ? total : 0;
  // The card bears what cash and wallet leave: a total of 2000 with 500 from the wallet puts 1500
  // on it.
  const paid = { cash, giftCard, wallet: fromWallet, card: total - cash - fromWallet };
  const { about, guest, hasOutsideDriver, isEvent, productId, sending, table, token } = seed;
  const kind = { about, guest, hasOutsideDriver, isEvent, productId, sending, table, token };
  const order = newOrder({ cart, priced, way, paid, ...kind }, placedAt);
  const [first] = lines;
  const reviewedAt = timeText(order, order.times.promisedAt + 60 * MINUTE);
  // A cancelled sample has its card share undecided, which chooseDestination needs; with nothing
  // on the card it is 0, and no choice is open.
  return {
    ...order,
    answers: seed.answers,
    cancelled: seed.cancelled,
    undecided: seed.cancelled ? paid.card : 0,
    review: seed.review
      ? {
          id: reviewIdOf(seed.id),
          is_ignored: 'NO',
          date: reviewedAt,
          updated_at: reviewedAt,
          ...seed.review,
        }
      : null,
    substitutions:
      seed.firstReplacedBy && first
        ? { [first.id]: { replacedBy: itemNamed(menu, seed.firstReplacedBy), refunded: 100 } }
        : {},
  };
}
