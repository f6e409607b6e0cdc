/*
 * Checks which screens remain after an order is placed, with navigation mocked so that the
 * requested stack can be read.
 */
import { navigateReset } from '#/K3VBaseModule/Navigation/NavigationService';
import { resetStackAndNavigateToOrders } from './OrderNavigation';

jest.mock('#/K3VBaseModule/Navigation/NavigationService', () => ({ navigateReset: jest.fn() }));

it.each([
  ['a guest only the tracking', false, ['order_tracking']],
  ['a user his orders below it', true, ['takeaway_list_screen', 'order_tracking']],
])('leaves %s once an order is placed', (_, isUserLoggedIn, expected) => {
  resetStackAndNavigateToOrders({ cartID: 7, storeID: 3, isUserLoggedIn });
  // Takes the latest call, because both rows share one mock that isn't cleared between them.
  const [index, routes] = jest.mocked(navigateReset).mock.lastCall ?? [];
  expect(routes?.map(({ name }) => name)).toEqual(expected);
  // The index must point at the last route, which is the tracking.
  expect(index).toBe(expected.length - 1);
  expect(routes?.at(-1)?.params).toMatchObject({ orderId: 7, storeID: 3 });
});
