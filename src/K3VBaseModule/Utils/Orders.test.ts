/*
 * Checks the server's short word for delivery and how an add-on's count, number or text, is
 * written.
 */
import { formatAddonsItem, getOrderTrackingOrdertype } from './Orders';

it('reads an order as the server writes it', () => {
  expect(getOrderTrackingOrdertype('to')).toBe('delivery');
  expect(formatAddonsItem({ name: 'Cheese', quantity: 2 })).toBe('2x Cheese');
  expect(formatAddonsItem({ name: 'Cheese', quantity: '1' })).toBe('Cheese');
});
