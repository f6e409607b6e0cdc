import { addOrRemoveItemToBasketAction } from './BasketLineActions';
import { basketReducer } from './BasketReducer';
import { type BasketState, initialBasketState } from './BasketState';
import type { CustomField } from './CustomFieldModels';

type Action = Parameters<typeof basketReducer>[1];

const after = (state: Partial<BasketState>, ...actions: Action[]) =>
  actions.reduce(basketReducer, { ...initialBasketState, ...state });

const tap = (quantityType: 'ADD' | 'MINUS', id: number, quantity = 1) =>
  addOrRemoveItemToBasketAction(
    id,
    quantity,
    quantityType,
    { id, misc: { prep_time: id * 10 } },
    false,
  );

test('taps move the cart before the service answers', () => {
  const full = after({}, tap('ADD', 1), tap('ADD', 2), tap('ADD', 2, 2));
  expect(full.cartItems.map(({ id, quantity }) => [id, quantity])).toEqual([
    [1, 1],
    [2, 2],
  ]);
  expect(full.maxPrepTime).toBe(20);

  const fewer = after(full, tap('MINUS', 1), tap('MINUS', 2), tap('MINUS', 3));
  expect(fewer.cartItems.map(({ id, quantity }) => [id, quantity])).toEqual([[2, 1]]);
});

test('a cart from an earlier order counts each item once and keeps a reference for each line', () => {
  const line = { item_id: 5, offer: 'NONE', price: '4.00' };
  const state = after(
    {},
    {
      type: 'update_cart_from_re_order',
      payload: [
        {
          ...line,
          id: 71,
          quantity: 1,
          sequence: 3,
          addons: [{ item_addon_id: 8, name: 'Chilli' }],
        },
        { ...line, id: 72, quantity: '2', sequence: 4 },
        { ...line, id: 73, item_id: 3, quantity: 1 },
      ],
      addOns: [{ item_addon_id: 8, modifier: 'EXTRA' }],
    },
  );
  expect(state.cartItems).toMatchObject([
    { id: 3, quantity: 1 },
    { id: 5, quantity: 3 },
  ]);
  expect(state.resourceIDs).toMatchObject([
    { resourceID: 71, id: 5, addOns: [{ id: 8, modifier: 'EXTRA' }] },
    { resourceID: 72, id: 5, addOns: [] },
    { resourceID: 73, id: 3 },
  ]);
  expect(state.sequence).toBe(4);
});

test('a line that the app does not know takes only its own item off', () => {
  const line = { id: 99, item_id: 2 };
  const state = after(
    { resourceIDs: [{ resourceID: 71, id: 1 }] },
    tap('ADD', 1),
    tap('ADD', 2),
    addOrRemoveItemToBasketAction(2, 0, 'MINUS', line, true),
  );
  expect(state.cartItems.map(({ id }) => id)).toEqual([1]);
});

test.each([
  [{ offer: 'NONE', quantity: 2 }, [1]],
  [{ quantity: 3 }, []],
  [{ offer: 'BOGOF', quantity: 1 }, [2]],
  [{ offer: 'NONE', quantity: 3, addons: [{ id: 8 }] }, [0]],
])('of three, the deleted line %j leaves %j', (line, left) => {
  const deleted = after({}, tap('ADD', 5, 3), {
    type: 'delete_item_basket_success',
    payload: { id: 71, item_id: 5, ...line },
  });
  expect(deleted.cartItems.map(({ quantity }) => quantity)).toEqual(left);
});

test('a basket tells what it saves', () => {
  const state = after(
    {},
    {
      type: 'view_basket_success',
      payload: {
        coupon: { value: '1.50' },
        online_discount: { value: '' },
        redeem: true,
        redeem_amount: { value: '2.00' },
        item: [
          { offer: 'BOGOF', price: '0.00', menu_price: '6.00' },
          { offer: 'bogoh', price: '3.00', bogoFree: 1 },
          { offer: 'NONE', price: '9.00', menu_price: '9.00' },
        ],
      },
    },
  );
  expect(state.totalSavingsAmount).toBe(12.5);
});

test('a time chosen for another takeaway leaves the basket alone', () => {
  const choose = (storeID: number): Action => ({
    type: 'set_ui_preorder_slot',
    payload: { slot: '2026-01-05 18:30', storeID, fromAFP: false },
  });
  expect(after({ storeID: 7 }, choose(8)).basketPreorderSlot).toBeNull();
  expect(after({ storeID: 7 }, choose(7)).basketPreorderSlot).toBe('2026-01-05 18:30');
});

test("the takeaway's questions must be answered, also those that an answer reveals", () => {
  const asked = after(
    {},
    {
      type: 'get_custom_fields_success',
      payload: {
        custom_fields: [
          {
            id: 1,
            type: 'radio',
            required: true,
            isEnabled: true,
            options: [
              { id: 2, label: 'Yes', template_fields: [{ id: 3, isRequiredEnabled: true }] },
            ],
          },
        ],
        template_fields: [{ id: 3, type: 'text', isEnabled: true, minimumLength: 5 }],
      },
    },
    { type: 'set_custom_fields_error' },
  );
  expect(Object.keys(asked.customFieldErrors)).toEqual(['1']);

  const revealed = asked.custom_fields?.map((field) => ({
    ...field,
    isVisible: true,
    value: 'abc',
    options: field.options?.map((option) => ({ ...option, isSelected: true })),
  }));
  const short = after({ custom_fields: revealed }, { type: 'set_custom_fields_error' });
  expect(short.customFieldErrors).toEqual({ '1::2::3': expect.stringContaining('5') });
});

test('a question that "0" leaves to the customer needs no answer', () => {
  const sent = '[{ "id": 1, "type": "text", "required": "0", "isEnabled": "1" }]';
  const custom_fields: CustomField[] = JSON.parse(sent);
  const payload = { custom_fields, template_fields: null };
  const asked = after({}, { type: 'get_custom_fields_success', payload });
  expect(asked.custom_fields).toMatchObject([{ required: false, isEnabled: true }]);
  expect(asked.isFieldsMandatory).toBe(false);
});
