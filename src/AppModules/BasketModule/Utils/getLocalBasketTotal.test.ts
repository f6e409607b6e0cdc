/*
 * Swaps the basket's delivery charge of 2.50 for another address's and checks the resulting total.
 */
import { getLocalBasketTotal } from './getLocalBasketTotal';

const basket = {
  total: { value: '25.00' },
  sub_total: { value: '22.50' },
  delivery_charge: { value: '2.50' },
};

// The sub-total of 22.50 is above 20 but not above 22.50, so only the first row is free.
test.each([
  [{ charge: '3.00', free_delivery_above: 20 }, 22.5],
  [{ charge: '3.00', free_delivery_above: '22.50' }, 25.5],
  [{ charge: 0.1 }, 22.6],
  [null, 22.5],
])('delivered by %j the total is %s', (delivery, total) => {
  expect(getLocalBasketTotal(basket, delivery)).toBe(total);
});
