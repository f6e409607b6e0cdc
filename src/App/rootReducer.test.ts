import { combineReducers, type Reducer } from 'redux';
import { type RootState, sliceReducers } from './rootReducer';

const reduce = combineReducers(sliceReducers) as unknown as Reducer<RootState>;

test('an action that no slice knows leaves the very same state, so no screen draws anew', () => {
  const state = reduce(undefined, { type: 'start' });
  expect(reduce(state, { type: 'unheard_of' })).toBe(state);
});

test('an order that was placed ends its basket everywhere', () => {
  const placed = [
    { type: 'gift_card_success', payload: 'You have 5 gift card balance' },
    { type: 'prev_store_config_success', payload: { id: 7 } },
    { type: 'set_ui_preorder_slot', payload: { slot: '2026-01-05 18:30', storeID: 7 } },
    { type: 'create_basket_success', payload: { resource_id: 42 }, storeResponse: { id: 7 } },
    { type: 'order_placed_successfully' },
  ].reduce(reduce, undefined);
  expect(placed).toMatchObject({
    appState: { prevStoreConfigResponse: null },
    basketState: { createBasketResponse: null, storeID: null },
    giftCardstate: { giftCardResp: '' },
    preorderState: { chosenTime: null },
  });
});
