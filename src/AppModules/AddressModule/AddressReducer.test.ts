import { addressReducer } from './AddressReducer';

type Action = Parameters<typeof addressReducer>[1];

const after = (...actions: Action[]) =>
  actions.reduce<ReturnType<typeof addressReducer> | undefined>(addressReducer, undefined);

const saved: Action = {
  type: 'get_address_success',
  payload: { data: [{ id: 1, is_primary: 'YES' }, { id: 2 }] },
};

const choose = (selectedAddressId: string | number, isBasketChanged?: boolean): Action => ({
  type: 'update_selected_order_type',
  payload: {
    selectedOrderType: 'collection',
    selectedPostcode: null,
    selectedAddressId,
    isBasketChanged,
  },
});

test('an order type goes to the basket only when its takeaway is the one in view', () => {
  expect(after(saved, choose('2', true))).toMatchObject({
    selectedOrderType: 'collection',
    nonBasketOrderType: 'delivery',
    deliveryAddress: { id: 2 },
  });
  expect(after(saved, choose(9))).toMatchObject({
    selectedOrderType: 'delivery',
    nonBasketOrderType: 'collection',
    deliveryAddress: null,
  });
});

test('a list has one primary address, the newest', () => {
  const added = after(saved, {
    type: 'internal_add_address',
    payload: { id: 'guest_address_3', is_primary: 'YES' },
    localGenerateLocationID: 3,
  });
  expect(added?.addressResponse?.data?.map(({ id, is_primary }) => [id, is_primary])).toEqual([
    ['guest_address_3', 'YES'],
    [1, 'NO'],
    [2, undefined],
  ]);
});

test('signing out keeps the place, but neither as an address of the account nor with its notes', () => {
  const address = { id: 42, postcode: 'YO1 7HH', delivery_instructions: 'Key under the mat' };
  const state = after(
    saved,
    { type: 'delivery_address_select', deliveryAddress: address },
    { type: 'initiate_logout_action' },
  );
  expect(state).toMatchObject({
    addressResponse: null,
    selectedAddressId: null,
  });
  expect(state?.deliveryAddress).toEqual({ id: null, postcode: 'YO1 7HH' });
});
