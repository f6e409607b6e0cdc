/*
 * Checks the status derived from a store's flags and the removal of the time from a pre-order
 * message.
 */
import { getDateSpecificMessage, getStoreStatus } from './StoreStatus';

it.each([
  ['both open', { deliveryAvailable: true, collectionAvailable: true }, 'closed'],
  ['delivery', { deliveryAvailable: true }, 'delivery only'],
  ['collection', { collectionAvailable: true }, 'collection only'],
  ['a grocery', { collectionAvailable: true, isGrocery: true }, 'delivery only'],
  [
    'delivery without a menu',
    { deliveryAvailable: true, isDeliveryMenuAvailable: false },
    'closed',
  ],
])('names the status of a store: %s', (_, flags, expected) => {
  // The row's flags are spread last, so a row can switch off a menu that is otherwise available.
  const menus = { isDeliveryMenuAvailable: true, isCollectionMenuAvailable: true };
  expect(getStoreStatus({ ...menus, ...flags }).value).toBe(expected);
});

// The first message loses its object with the time and gets a wording of its own; the last one
// also loses its dangling "at".
it.each([
  ['Pre-order now for 9:30 PM', 'Preorder now for later'],
  ['Pre-order for Sat, 9:30 PM', 'Pre-order for Sat'],
  ['Opens on Monday at 10:00 AM', 'Opens on Monday'],
])('leaves the time out of "%s"', (message, expected) => {
  expect(getDateSpecificMessage(true, message)).toBe(expected);
  expect(getDateSpecificMessage(false, message)).toBe(message);
});
