/*
 * Feeds chains of actions to the reducer and checks that an order's status, the pending and
 * previous ids and the merged details stay in step.
 */
import { orderManagementReducer } from './OrderManagementReducer';
import {
  orderDetailsSuccessAction,
  orderListSuccessAction,
  updateOrderDetailsAction,
} from './OrderResultActions';

type Action = Parameters<typeof orderManagementReducer>[1];

/**
 * The undefined start makes the reducer fall back on its own initial state, so no case inherits
 * anything from another.
 */
const after = (...actions: Action[]) =>
  actions.reduce<ReturnType<typeof orderManagementReducer> | undefined>(
    orderManagementReducer,
    undefined,
  );

const listed = orderListSuccessAction([
  { id: 8, status: '3', store: { id: 1, name: 'Curry Hut' } },
  { id: 7, status: '4' },
]);

// Order 8 starts at 3: a message with 2.5 changes nothing, 3.5 is taken, and 4 also moves its id
// to the previous ones.
test.each([
  ['2.5', '3', ['8'], ['7']],
  ['3.5', '3.5', ['8'], ['7']],
  ['4', '4', [], ['8', '7']],
])('a message that an order is at %s leaves it at %s', (sent, held, pending, previous) => {
  expect(after(listed, updateOrderDetailsAction(8, sent))).toMatchObject({
    orderListObject: { 8: { status: held } },
    pendingOrderArrayID: pending,
    previousOrderArrayID: previous,
  });
});

test('details add to what the list knows, and a full list drops what the service dropped', () => {
  const details = orderDetailsSuccessAction({
    data: { id: 8, status: '3', store: { host: 'h' }, delivery_address: { deliveryPin: 12 } },
  });
  const detailed = after(listed, details);
  expect(detailed?.orderListObject?.[8]).toMatchObject({
    store: { id: 1, name: 'Curry Hut', host: 'h' },
    deliveryPin: '12',
  });

  // The id is now text, yet it meets the same entry and keeps its pin.
  const reloaded = after(listed, details, orderListSuccessAction([{ id: '8', status: '4' }]));
  expect(reloaded?.orderListObject).toMatchObject({ 8: { status: '4', deliveryPin: '12' } });
  expect(reloaded?.orderListArrayId).toEqual(['8']);
});
