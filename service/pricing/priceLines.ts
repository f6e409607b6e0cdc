import { addOnPrice, type Item } from '../data/menus/buildMenu.ts';
import { type ChosenAddOn, isLeftOut, pathOf } from './chosenAddOns.ts';
import { halfOf, type Pence, sum, toPence } from './money.ts';

export interface Line {
  readonly id: number;
  readonly item: Item;
  readonly quantity: number;
  readonly addOns: readonly ChosenAddOn[];
}

export interface PricedAddOn {
  readonly chosen: ChosenAddOn;
  /** What the menu asks for one. */
  readonly menuPrice: Pence;
  /** To be taken as often as it was chosen. */
  readonly price: Pence;
}

export interface PricedLine<Kind extends Line = Line> {
  readonly line: Kind;
  readonly menuPrice: Pence;
  /** Of one unit, without its add-ons. */
  readonly price: Pence;
  readonly addOns: readonly PricedAddOn[];
  /** The second unit of an offer, which is free or half the price. */
  readonly isSecond: boolean;
  /** Of all units, with their add-ons. */
  readonly total: Pence;
}

export interface LineRules {
  /** Units of an offer pair with any of its kind, not only within their subcategory. */
  readonly pairsAcrossMenu: boolean;
  /** "HH:mm" on the takeaway's clock, when the order is wanted: some dishes have a happy hour. */
  readonly time: string;
}

const hasOffer = ({ offer }: Item) => offer === 'BOGOF' || offer === 'BOGOH';
export const isGift = ({ category }: Item) => category.course === 'gift';

/** Every second unit of an offer has another price, and one gift is free: such a line holds one. */
export const holdsOneUnit = (item: Item) => hasOffer(item) || isGift(item);

function priceOf({ price, happyHour }: Item, time: string): Pence {
  const [from = '', until = ''] = happyHour?.hours ?? [];
  return toPence(happyHour && from <= time && time < until ? happyHour.price : price);
}

function priceAddOns({ item, addOns }: Line): PricedAddOn[] {
  const counts = new Map(addOns.map((one) => [pathOf(one), one.quantity]));
  // A nested one is had once for each of those above it.
  const timesAbove = (one: ChosenAddOn) => {
    const steps = pathOf(one).split('#').slice(0, -2);
    return steps.reduce((product, _, last) => {
      const above = `${steps.slice(0, last + 1).join('#')}#`;
      return product * (counts.get(above) ?? 1);
    }, 1);
  };
  return addOns.map((chosen) => {
    const menuPrice = toPence(addOnPrice(item, chosen.addOn));
    const isOnHalf = chosen.position === 'LEFT' || chosen.position === 'RIGHT';
    const price = isOnHalf ? halfOf(menuPrice) : menuPrice;
    return { chosen, menuPrice, price: isLeftOut(chosen) ? 0 : price * timesAbove(chosen) };
  });
}

const totalOf = (addOns: readonly PricedAddOn[]): Pence =>
  sum(addOns.map(({ price, chosen }) => price * chosen.quantity));

function priceLine<Kind extends Line>(line: Kind, time: string): PricedLine<Kind> {
  const price = priceOf(line.item, time);
  const addOns = priceAddOns(line);
  const total = (price + totalOf(addOns)) * line.quantity;
  return { line, menuPrice: price, price, addOns, isSecond: false, total };
}

function asSecond<Kind extends Line>(full: PricedLine<Kind>): PricedLine<Kind> {
  const isFree = full.line.item.offer === 'BOGOF';
  const total = isFree ? 0 : halfOf(full.total);
  const addOns = full.addOns.map((addOn) => ({
    ...addOn,
    price: isFree ? 0 : Math.floor(addOn.price / 2),
  }));
  // The odd pennies of the add-ons go to the dish, so that the parts make up the half.
  return { ...full, isSecond: true, total, addOns, price: total - totalOf(addOns) };
}

/** The cheaper of two is the second one. */
function secondsAmong(lines: readonly PricedLine[], { pairsAcrossMenu }: LineRules) {
  const seconds = new Set<number>();
  const waiting = new Set<string>();
  for (const { line } of lines.toSorted((one, other) => other.total - one.total)) {
    const { offer, subcategory } = line.item;
    if (!hasOffer(line.item)) continue;
    const kind = `${offer} ${pairsAcrossMenu ? '' : subcategory.id}`;
    if (waiting.delete(kind)) seconds.add(line.id);
    else waiting.add(kind);
  }
  return seconds;
}

/** What each line costs. */
export function priceLines<Kind extends Line>(
  lines: readonly Kind[],
  rules: LineRules,
): PricedLine<Kind>[] {
  const full = lines.map((line) => priceLine(line, rules.time));
  const seconds = secondsAmong(full, rules);
  return full.map((priced) => (seconds.has(priced.line.id) ? asSecond(priced) : priced));
}
