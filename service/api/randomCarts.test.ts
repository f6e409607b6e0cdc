/*
 * Drives carts at four takeaways through random but repeatable steps and checks the bill after
 * each one. A seeded generator makes the choices, so a failing cart fails again in the next run.
 * Each step adds a dish, changes a line or updates the cart, often with values that have to be
 * refused. The basket is then read back: its amounts must add up, and a refused step must have
 * left it untouched.
 */
import type { BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import { COUPONS } from '../data/coupons.ts';
import type { AddOn, Group, Menu } from '../data/menus/buildMenu.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import { V2_STORE_ID, V3_5_STORE_ID, V3_STORE_ID } from '../data/storesAllNight.ts';
import { amountsIn, pence, startCart } from '../testCart.ts';

const CARTS = 8;
const STEPS = 15;
/**
 * Prices as a client might send them. They go along with each change, and the bill is compared
 * with the menu, so a service that believed them would fail.
 */
const FAKE = { price: '0.01', menu_price: '0.01', total: '0.01' };

/** The same choices on every run. */
function createDice(seed: number) {
  let state = seed;
  const below = (limit: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
  // The type asks for at least one value. Arguments are evaluated before the draw, so choices
  // nested in them use up numbers even when they are not taken.
  const oneOf = <Value>(...values: readonly [Value, ...Value[]]) =>
    values[below(values.length)] ?? values[0];
  return { below, oneOf };
}
type Dice = ReturnType<typeof createDice>;

/** Something that each group of a dish allows. */
function chooseAddOns({ version }: Menu, groups: readonly Group[], { below, oneOf }: Dice) {
  const pick = ({ addOns, minimum, maximum }: Group) => {
    const left = addOns.filter(({ soldOut }) => !soldOut);
    // A maximum of 0 is read here as up to three. With a minimum of 1, a maximum of 3 and five
    // add-ons left, the count falls between 1 and 3.
    const most = Math.min(left.length, maximum || 3);
    const count = minimum + below(most - minimum + 1);
    // Taking each pick out of the list keeps an add-on from being chosen twice.
    return Array.from({ length: count }, () => left.splice(below(left.length), 1)).flat();
  };
  const sent = ({ id, opens }: AddOn, parent_path: string | null) => ({
    ...FAKE,
    id,
    parent_path,
    position: oneOf('LEFT', 'RIGHT', 'WHOLE'),
    modifier: opens.length > 0 ? 'NONE' : oneOf('NONE', 'NO', 'LESS'),
  });
  // Version 2 asks one group after another: the first picked add-on that opens a group decides the
  // next one, otherwise the group's own successor does. The chain ends where there is none.
  const chain = (group: Group | undefined): object[] => {
    if (!group) return [];
    const picked = pick(group);
    const next = picked.find(({ opens }) => opens.length > 0)?.opens[0] ?? group.next;
    return [...picked.map((addOn) => sent(addOn, null)), ...chain(next)];
  };
  const tree = (asked: readonly Group[], parent: string): object[] =>
    asked.flatMap((group) =>
      pick(group).flatMap((addOn) => {
        // An add-on of the dish itself has no path. Below add-on 5, choosing 9 in group 3 gives
        // "5#3-9#", and a choice inside that one continues the same text.
        const path = parent ? `${parent}${group.id}-${addOn.id}#` : null;
        return [sent(addOn, path), ...tree(addOn.opens, path ?? `${addOn.id}#`)];
      }),
    );
  return version === '2' ? chain(groups[0]) : tree(groups, '');
}

/**
 * One change to the cart, with good and bad values mixed: unknown codes, a negative tip, a gift
 * card called toString, or a time from 10 to 19 June.
 */
function changeOf({ below, oneOf }: Dice) {
  return oneOf<object>(
    { coupon_code: oneOf('', ...COUPONS.map(({ code }) => code)) },
    { driver_tip: oneOf<string | number>(0, '10%', '12.5%', '2.35', 99.99, 100, '-1') },
    { payment_mode: oneOf('CARD', 'CASH', 'WALLET', 'SHELLS') },
    { redeem: oneOf('0', '1') },
    {
      gift_card: oneOf(
        {},
        { cardCode: 'YV05-GIFT-CARD-0005' },
        { cardCode: 'YV25-GIFT-CARD-0025' },
        { cardCode: 'toString' },
      ),
    },
    { sending: oneOf('to', 'collection'), postcode: oneOf('YO1 7HH', 'YO41 1AA', 'LS6 3AB') },
    { pre_order_time: oneOf(null, `2026-06-1${below(10)} 1${below(10)}:30:00`) },
  );
}

function checkBill(basket: BasketRecord, menu: Menu) {
  const { item = [], sub_total, total } = basket;
  const amounts = amountsIn(basket);
  // Summed in whole pence, so the comparison is exact.
  expect(amounts.reduce((sum, amount) => sum + amount, 0)).toBe(pence(total));
  expect(pence(total)).toBeGreaterThanOrEqual(0);
  // Amounts are text in the basket, so a negative one shows up as a quote followed by a minus.
  expect(JSON.stringify(basket)).not.toMatch(/"-|NaN|Infinity/);

  const lines = item.map((line) => {
    const { price = 0, happyHour } = menu.items.get(Number(line.item_id)) ?? {};
    // The price of a line must be one of the menu's two, the usual or the happy hour one.
    expect([price, happyHour?.price]).toContain(Number(line.menu_price));
    const addOns = (line.addons ?? []).map((one) => Number(one.price) * Number(one.quantity));
    // Add-ons count per dish: a price of 8 with two add-ons of 0.50, ordered three times, makes
    // 27.
    return addOns.reduce((sum, one) => sum + one, Number(line.price)) * Number(line.quantity);
  });
  expect(lines.reduce((sum, line) => sum + line, 0)).toBeCloseTo(Number(sub_total?.value ?? 0), 5);
}

it.each([
  ['every charge', V2_STORE_ID],
  ['gifts and deals', V3_STORE_ID],
  ['discounts', V3_5_STORE_ID],
  ['a price for cash', CUSTOMER_STORE_ID],
])('any basket adds up at a takeaway with %s', async (_, storeId) => {
  for (let seed = 1; seed <= CARTS; seed++) {
    // Each takeaway gets its own series of choices for the same seed.
    const dice = createDice(seed * 7919 + storeId);
    const { below, oneOf } = dice;
    const { call, cart, change, menu, service, update, view } = await startCart(storeId, {
      isSignedIn: seed % 2 === 0,
      by: oneOf('delivery', 'collection'),
    });
    service.local.setSetting('takeaways.tavola.DUAL_PRICE', 'ENABLED');
    const dishes = [...menu().items.values()];
    let before: BasketRecord = await view();

    for (let step = 0; step < STEPS; step++) {
      const line = Number(before.item?.[below(before.item.length)]?.id ?? 1);
      const dish = dishes[below(dishes.length)];
      const add = () =>
        call('POST', `${cart}/item/${dish?.id}`, {
          ...FAKE,
          quantity: oneOf('1', '2', '3', '0', '1e30'),
          addons: chooseAddOns(menu(), dish?.groups ?? [], dice),
        });
      // Three of the six entries add a dish, so baskets tend to fill. These are functions, and
      // only the chosen one runs and draws further numbers.
      const { status } = await oneOf(
        add,
        add,
        add,
        () => change(line, { ...FAKE, quantity: oneOf('0', '1', '4', '2.5', '1e12') }),
        () => update({ ...FAKE, ...changeOf(dice) }),
        () => update({ ...FAKE, ...changeOf(dice) }),
      )();
      const after: BasketRecord = await view();
      expect([200, 404, 422]).toContain(status);
      // A refusal has to be complete: no part of the change may remain in the basket.
      if (status !== 200) expect(after).toEqual(before);
      checkBill(after, menu());
      before = after;
    }
  }
});
