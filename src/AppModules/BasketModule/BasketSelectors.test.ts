import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { startApp } from '#/testing/startApp';
import { updateBasketItemsAction } from './BasketResultActions';

test('an item with several lines counts them all, and knows its first and its last', async () => {
  const { store } = await startApp();
  const basket = await import('./BasketSelectors');
  const offer = { id: 73, item_id: 8, quantity: 2, offer: 'BOGOF' };
  store.dispatch(
    updateBasketItemsAction(
      [{ id: 71, item_id: 5, quantity: 1 }, { id: 72, item_id: 5, quantity: '2' }, offer],
      [],
    ),
  );
  const state = store.getState();
  // The menu may write its ids as texts.
  expect(basket.getQty(state, { item: { id: '5' } })).toBe(3);
  expect(basket.getQty(state, { item: { id: 9 } })).toBe(0);
  expect(basket.getQty(state, { item: offer, isFromBasketScreen: true })).toBe(1);
  expect(basket.selectCartItemsQuantity(state)).toBe(5);

  expect(basket.selectResourceID(state, 5)).toBe(71);
  expect(basket.selectLastRepeatAddOnResourceID(state, '5')).toBe(72);
  expect(basket.selectLastRepeatAddOnResourceID(state, 9)).toBeUndefined();
  expect(basket.selectBOGOFResourceID(state, { id: 8, offer: 'bogof' })).toBe(73);
  expect(basket.selectBOGOFResourceID(state, { id: 8, offer: 'BOGOH' })).toBeUndefined();
});

const COUNT = 'takeaways.tavola.special_instruction_online_count';
const SWITCH = 'takeaways.tavola.SPECIAL_INSTRUCTION_ONLINE';

test.each([
  [{ [COUNT]: '120', [SWITCH]: 'enabled' }, 120, true],
  [{ [COUNT]: 0, [SWITCH]: '' }, 250, true],
  [{ [SWITCH]: 'disabled' }, expect.any(Number), false],
])(
  'a takeaway with %j takes %s characters of instructions, if any: %s',
  async (settings, limit, takes) => {
    const { store, until } = await startApp({ flavour: 'customer', settings });
    const basket = await import('./BasketSelectors');
    store.dispatch(appInitialSetupAction());
    await until(({ appState }) => appState.storeConfigResponse);
    expect(basket.selectOrderInstructionsLimit(store.getState())).toEqual(limit);
    expect(basket.selectShowOrderInstructions(store.getState())).toBe(takes);
  },
);
