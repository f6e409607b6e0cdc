/*
 * Checks that stage, order type and business type each change the wording.
 */
import { getOrderStatusWithText } from './OrderStatusDisplay';

it('words the stages of an order', () => {
  const texts = [
    getOrderStatusWithText(2, 'delivery', 'Restaurant'),
    getOrderStatusWithText(2, 'delivery', 'grocery'),
    getOrderStatusWithText(3, 'delivery', 'grocery'),
    getOrderStatusWithText(3, 'collection', 'grocery'),
    getOrderStatusWithText(3.5, 'collection', 'grocery'),
  ];
  // The null of the last call counts as the fifth value.
  expect(new Set(texts).size).toBe(5);
  expect(texts.at(-1)).toBeNull();
});
