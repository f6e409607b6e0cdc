/*
 * Checks what reaches the app events service by reading its recorded calls, and that a throwing
 * service doesn't disturb an order.
 */
import { appEvents } from '#/platform/services/appEvents';
import { recordedCalls } from '#/platform/services/recorder';
import { fbAddtoCart, fbOrderPlaced, fbUserId } from './FacebookEvents';

it('sends numbers as texts, and nobody without an id', () => {
  fbAddtoCart('GBP', 2);
  fbUserId(undefined);
  // A single entry proves that `fbUserId(undefined)` sent nothing; the missing order id is still
  // there, as null.
  expect(recordedCalls('app events').map(({ details }) => details)).toEqual([
    ['added to cart', { currency: 'GBP', itemCount: '2', orderId: null }],
  ]);
});

it('lets an order go on when the service fails', () => {
  jest.spyOn(appEvents, 'logEvent').mockImplementation(() => {
    throw new Error('away');
  });
  expect(() => fbOrderPlaced('GBP', 'cash', 1, 1, 12.5)).not.toThrow();
});
