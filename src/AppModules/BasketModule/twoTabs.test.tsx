import { basketOf, openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { dishNamed, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V2_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';
import { addOnItemButtonTappedAction } from './BasketLineActions';

const names = (app: App) => basketOf(app)?.item?.map(({ name }) => name);

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Both are open before the first dish. */
async function openTabs(inSecond = V3_STORE_ID) {
  const first = inTheUK(await startApp({ kind: 'site' }));
  const files = [
    (await import('./BasketSaga')).basketWorkers,
    (await import('../MenuModule/MenuSaga')).menuWorkers,
  ];
  await first.load(...files);
  await openMenu(first, V3_STORE_ID);
  const dish = dishNamed(first, 'Fries');
  const second = inTheUK(await first.openTab());
  await openMenu(second, inSecond);
  return {
    first,
    second,
    async addInFirst() {
      const store = first.store.getState().appState.storeConfigResponse;
      const add = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
      first.store.dispatch({ ...add, store });
      await first.pass(5000);
      expect(names(first)).toEqual(['Fries']);
    },
  };
}

it('a dish joins the basket that another tab has begun', async () => {
  const { second, addInFirst } = await openTabs();
  await addInFirst();
  await (await openDish(second, 'Cola')).press();
  expect([names(second), second.banners]).toEqual([['Fries', 'Cola'], []]);
  expect(names(await second.restart())).toEqual(['Fries', 'Cola']);
});

describe('a time', () => {
  const slot = '2026-06-05 20:15';
  const timeOf = ({ store }: App) => store.getState().basketState.basketPreorderSlot;

  async function choose(app: App, storeId: number) {
    const { getPreorderSlotFromAPI } = await import(
      '../PreorderModule/Workers/getPreorderSlotFromAPI'
    );
    await app.run(getPreorderSlotFromAPI, { storeConfigId: { storeId } });
    app.store.dispatch(setUserSelelctedPreorderSlot(slot, storeId));
  }

  it('that was chosen here for another takeaway holds for the new basket', async () => {
    const { second, addInFirst } = await openTabs(V2_STORE_ID);
    await choose(second, V2_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Coleslaw')).press();
    expect([names(second), timeOf(second)]).toEqual([['Coleslaw'], slot]);
  });

  it('that doesn’t go with the other tab’s basket makes room for its own, and that is said', async () => {
    const { second, addInFirst } = await openTabs();
    await choose(second, V3_STORE_ID);
    await addInFirst();
    await (await openDish(second, 'Cola')).press();
    expect([names(second), timeOf(second)]).toEqual([['Fries', 'Cola'], null]);
    expect(second.banners).toEqual(['Your order is now set for As soon as possible.']);
  });
});

it('a dish doesn’t wait for a storage that hangs', async () => {
  const { second } = await openTabs();
  const { storage } = await import('#/platform/storage/records');
  jest.spyOn(storage, 'read').mockReturnValue(new Promise(() => {}));
  await (await openDish(second, 'Cola')).press();
  expect(names(second)).toEqual(['Cola']);
});

it('a dish of another takeaway replaces it, and says so', async () => {
  const { second, addInFirst } = await openTabs(V2_STORE_ID);
  await addInFirst();
  await (await openDish(second, 'Coleslaw')).press();
  expect([names(second), second.banners]).toEqual([
    ['Coleslaw'],
    [`Your basket from ${knownStore(V3_STORE_ID).name} was replaced`],
  ]);
});

it('an order type that was chosen in one tab holds in the other', async () => {
  const { first, second, addInFirst } = await openTabs();
  await addInFirst();
  await (await openDish(second, 'Cola')).press();
  first.store.dispatch(updateChangeOrdertypeAction('collection'));
  await first.pass(5000);
  await (await openDish(second, 'Fries')).press();
  const { basketState } = second.store.getState();
  expect(second.banners).toEqual(['As in your other tab, your order is for collection']);
  expect([names(second), basketState.orderType]).toEqual([
    ['Fries', 'Cola', 'Fries'],
    'collection',
  ]);
});
