/*
 * Checks that the totals foretold after a tap equal those the test service then answers with. A
 * small cart helper keeps the lines and totals of the last answer, and each add or change starts
 * from them, so the calls must be awaited one after another. A fixed case with nested add-ons and
 * a run over paired offers cover the prices that are hardest to foretell.
 */
import { addOnsNamed, startCart } from '../../../../service/testCart';
import type { BasketLine, BasketUpdateAnswer, LocalTap } from '../BasketModels';
import { addonPriceWithItemPriceSum, manipulateBasketResponse } from './basketAmounts';
import { getCartItemsFromBasketResponse } from './cartEntries';
import { calculateLocalItemQuantityAndPrice, cartItemQuantityAndTotal } from './localTotals';

/** A cart whose every change is foretold by the app and then priced by the service. */
async function openCart() {
  const cart = await startCart();
  const menu = cart.menu();
  let lines: readonly BasketLine[] = [];
  let state: Parameters<typeof calculateLocalItemQuantityAndPrice>[0] = {
    cartItems: [],
    localCartItemQuantityAndPrice: null,
  };

  async function check(tap: LocalTap, request: Promise<{ readonly body: BasketUpdateAnswer }>) {
    // This runs before the answer is awaited, because the state it reads is replaced by that
    // answer just below.
    const foretold = calculateLocalItemQuantityAndPrice(state, tap);
    const basket = manipulateBasketResponse((await request).body?.basket);
    lines = basket?.item ?? [];
    state = {
      cartItems: getCartItemsFromBasketResponse(lines),
      localCartItemQuantityAndPrice: cartItemQuantityAndTotal(basket),
    };
    // An emptied cart has to be null on both sides, not a pair of zeros.
    expect(foretold).toEqual(state.localCartItemQuantityAndPrice);

    // The prices shown on the lines must also add up to the subtotal, or the user would see a bill
    // that contradicts itself.
    const shown = lines.map(({ addons, totalPrice, quantity }) =>
      Number(addonPriceWithItemPriceSum(addons, totalPrice, quantity)),
    );
    const sum = shown.reduce((total, price) => total + price, 0);
    expect(sum.toFixed(2)).toBe(state.localCartItemQuantityAndPrice?.totalPrice ?? '0.00');
  }

  return {
    async add(name: string, quantity = 1, ...names: string[]) {
      const chosen = addOnsNamed(menu, ...names);
      const addOns = chosen.map((one) => {
        // The chosen add-ons are given the price from the menu here, since the local calculation
        // needs one.
        const addOn = [...menu.addOns.values()].find(({ id }) => id === one.id);
        return { ...one, price: addOn?.price };
      });
      const item = [...menu.items.values()].find((one) => one.name === name);
      const itemDetails = { id: item?.id, price: item?.price, offer: item?.offer };
      const request = cart.add(name, { quantity: String(quantity), addons: chosen });
      await check({ itemDetails, addOns, quantity }, request);
    },
    async change(at: number, quantity: number) {
      // The position refers to the last answer, so it shifts once a line before it is gone.
      const line = lines[at];
      if (!line) throw new Error(`There is no line ${at}`);
      // From the basket the quantity is the new count of the line, whereas in add it is how many
      // more to take.
      const tap = { itemDetails: line, addOns: line.addons, fromBasket: true, quantity };
      await check(tap, cart.change(Number(line.id), { quantity: String(quantity) }));
    },
  };
}

// The zero comes twice at the end because the second line moves up to position 0 when the first is
// gone.
test('each tap shows at once what the service will charge', async () => {
  const { add, change } = await openCart();
  await add('Fries', 2);
  await add('Margherita', 2, '10 inch', 'Classic', 'Olives', 'Ham');
  await change(1, 3);
  await change(0, 1);
  await change(0, 0);
  await change(0, 0);
});

// One unit costs 5.00 + 2 × 1.00 + 1 × 2.00 = 9.00, so going from one to two turns 9.00 into
// 18.00. Multiplying the nested add-on by its parent's quantity again would make it 11.00.
test("a line's nested add-ons are priced for all of those above them already", () => {
  const addons = [
    { item_addon_id: 10, price: '1.00', quantity: 2 },
    { item_addon_id: 20, price: '2.00', quantity: 1, parent_path: '10#3-20#' },
  ];
  const line = { item_id: 5, price: '5.00', quantity: 1, offer: 'NONE', addons };
  const totals = calculateLocalItemQuantityAndPrice(
    { cartItems: [], localCartItemQuantityAndPrice: { totalPrice: '9.00', totalQuantity: 1 } },
    { itemDetails: line, addOns: addons, fromBasket: true, quantity: 2 },
  );
  expect(totals).toEqual({ totalPrice: '18.00', totalQuantity: 2 });
});

// The removals happen at counts of three, two and one, so both a unit without a partner and half
// of a pair are taken away.
test.each(['Garlic Bread', 'Onion Rings'])('so do the pairs of "%s"', async (name) => {
  const { add, change } = await openCart();
  await add(name);
  await add(name);
  await add(name);
  await change(1, 0);
  await change(1, 0);
  await change(0, 0);
});
