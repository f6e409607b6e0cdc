/*
 * Checks the way from a card in the list to a takeaway's menu and back. A press on a card, made by
 * `open`, navigates, holds the takeaway and reports the choice; `takeawayListClickAction` then
 * loads its configuration and menu. `launch` supplies three takeaways for this: two that serve
 * both ways and one that only collects. Much of the rest is about order types, of which the state
 * keeps several: one for the list, one for a takeaway without a basket and one for the basket, and
 * a change to one must not spill over into another.
 */
import type { AppAction } from '#/App/allActions';
import { setOrderTypeChoiceAction } from '#/AppModules/AddressModule/AddressActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../service/data/samplePlaces';
import {
  cancelTakeawayListClickAction,
  goBackToTAListAction,
  openMenuPage,
  takeawayListClickAction,
  updateStoreConfigResponseForViewAction,
  updateTAOrderTypeAction,
} from './TakeawayListActions';
import type { TakeawayListItem } from './TakeawayListModels';
import { setSelectedAddressAction } from './TakeawaySearchActions';

const TRACKING = 'list_takeaway_tracking';

const open = (takeaway: TakeawayListItem) => openMenuPage(takeaway, null, 'takeaway_list_screen');
/**
 * Delivery must also be open now, so that a press on such a takeaway has no reason to change the
 * order type.
 */
const servesBoth = ({ show_delivery, show_collection, store_status }: TakeawayListItem) =>
  show_delivery && show_collection && store_status?.delivery === 'open';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function launch() {
  const app = await launchList(POSTCODE.york);
  const first = app.find(servesBoth);
  // `first` and `second` are told apart by identity, as both pass the same test. `held` and `menu`
  // are functions because the state is replaced on each change, and a value read here would go
  // stale.
  return {
    ...app,
    first,
    second: app.find((takeaway) => takeaway !== first && servesBoth(takeaway)),
    collected: app.find((one) => !one.show_delivery && one.store_status?.collection === 'open'),
    held: () => app.store.getState().appState.storeConfigResponse,
    menu: () => app.store.getState().menuState.menuResponse,
  };
}

describe('a press on a card', () => {
  it('opens the menu’s route, holds the takeaway and reports the choice', async () => {
    const app = await launch();
    await app.press(open(app.first));
    // An array given to `toMatchObject` must match in length too, so a second navigation would
    // fail here.
    expect(app.moves.map(({ payload }) => payload)).toMatchObject([
      {
        name: 'menu_screen',
        params: {
          storeConfig: app.first,
          town: 'york',
          slug_name: app.first.slug_name,
          isLoading: true,
          basket_source: 'takeaway_list_screen',
        },
      },
    ]);
    // The held takeaway is the card's own object, not a copy.
    expect(app.held()).toBe(app.first);
    expect(app.asked(TRACKING).map(({ body }) => body)).toEqual([
      { config_id: app.first.id, type: 'create', filter_by: app.list().filterType },
    ]);
    expect(app.list().takeawayLiveTrackingEventID).not.toBeNull();
    expect(app.banners).toEqual([]);
  });

  it('says that a takeaway only collects, and opens it for collection', async () => {
    const app = await launch();
    // The report fails here on purpose. The single banner below is then about collection, which
    // shows that a failed report stays silent.
    app.service.local.setFault({ mode: 'error', path: TRACKING });
    await app.press(open(app.collected));
    expect(app.banners).toEqual([`'${app.collected.name}' only offers collection right now`]);
    // Only the order type of the opened takeaway turns to collection. The list keeps delivery, so
    // going back shows the same cards as before.
    expect(app.address()).toMatchObject({
      nonBasketOrderType: 'collection',
      selectedTAOrderType: 'delivery',
    });
  });

  it('ends two quick presses on the later takeaway, whose report alone counts', async () => {
    const app = await launch();
    // The first report is answered 300 ms late with the id -1, after the second one. An id above 0
    // in the end means that the late answer was dropped.
    const late = { outcome: 'success', id: -1 };
    app.service.local.setFault({
      mode: 'replaced',
      path: TRACKING,
      body: late,
      delayMs: 300,
      times: 1,
    });
    await app.press(open(app.first), open(app.second));
    // A route that is open already takes the new parameters.
    expect(app.moves.at(-1)).toMatchObject({
      type: 'NAVIGATE',
      payload: { params: { storeConfig: app.second } },
    });
    expect(app.held()).toBe(app.second);
    expect(app.list().takeawayLiveTrackingEventID).toBeGreaterThan(0);
  });

  it('leaves the order type of another takeaway’s basket alone, and finds it again there', async () => {
    const app = await launch();
    const basket = {
      type: BASKET_TYPE.CREATE_BASKET_SUCCESS,
      storeResponse: app.first,
      orderType: 'delivery',
    } as AppAction;
    // Puts one line into the basket, since the test needs a basket that is not empty. The casts
    // are needed because the two actions carry only some of their fields.
    const line = {
      type: BASKET_TYPE.DELETE_BULK_ITEM_BASKET_SUCCESS,
      payload: { cartItems: [{ id: 1 }] },
    };
    await app.press(open(app.first), basket, line as unknown as AppAction);
    await app.press(
      setOrderTypeChoiceAction({
        selectedOrderType: 'delivery',
        selectedPostcode: null,
        selectedAddressId: null,
        isBasketChanged: true,
      }),
    );
    // Taken before the visits to other takeaways and compared at the end, so any trace that they
    // leave in the basket shows.
    const { basketState } = app.store.getState();

    // One of the two only collects and the other serves both ways. Either is opened under
    // collection while the basket of `first` stays with delivery, which must be found again on the
    // return.
    for (const other of [app.collected, app.second]) {
      await app.press(updateTAOrderTypeAction({ orderType: 'collection' }), open(other));
      expect(app.address()).toMatchObject({
        selectedOrderType: 'delivery',
        nonBasketOrderType: 'collection',
      });
      await app.press(open(app.first));
      expect(app.address().selectedOrderType).toBe('delivery');
    }
    expect(app.store.getState().basketState).toEqual(basketState);
  });
});

describe('the load of a takeaway', () => {
  it('points requests at it and brings its menu, which only another takeaway drops', async () => {
    const app = await launch();
    // `open` alone does not load the menu; the click action that follows it does.
    await app.press(open(app.first), takeawayListClickAction(app.first));
    await app.until((state) => state.menuState.menuResponse);
    const { getConfiguration } = await import('#/K3VBaseModule/Config/Configuration');
    expect(getConfiguration(app.store.getState()).basket_store_id).toBe(app.first.id);
    expect(app.actions).toContainEqual(
      expect.objectContaining({
        storeConfigId: expect.objectContaining({ storeId: app.first.id }),
      }),
    );
    // Opening the same takeaway again keeps the loaded menu, while opening another must drop it,
    // or the new page would show the wrong dishes.
    await app.press(open(app.first));
    expect(app.menu()).toBeTruthy();
    await app.press(open(app.second));
    expect(app.menu()).toBeFalsy();
  });

  it('stops when it is cancelled', async () => {
    const app = await launch();
    // Without a path the fault slows every request, so the cancel arrives before the load can
    // finish. The ten seconds after it give a load that had gone on ample time to show.
    app.service.local.setFault({ delayMs: 2000 });
    await app.press(open(app.first), takeawayListClickAction(app.first));
    await app.press(cancelTakeawayListClickAction());
    await app.pass(10_000);
    expect(app.menu()).toBeFalsy();
  });

  it('fails visibly when the configuration that it needs can’t be had', async () => {
    const app = await launch();
    app.service.local.setFault({ mode: 'error', path: 'consumer/store' });
    // Only the id is given, so the load depends on fetching the configuration, which the fault
    // refuses.
    await app.press(takeawayListClickAction({ config_id: app.first.id }));
    expect(app.store.getState().uiState.menuUIState).toBe(UI_STATE_TYPES.FAILURE);
    expect(app.banners).toEqual([expect.stringContaining('Something went wrong')]);
  });
});

describe('going back to the list', () => {
  const POSITION = { latitude: 53.96, longitude: -1.08 };
  const SAVED = {
    id: 1,
    house_number: '1',
    address_line1: 'A',
    address_line2: '',
    postcode: 'YO1 9TA',
  };

  // The second address has a postcode and a house number as well, yet both rows expect the lookup
  // to go by latitude and longitude.
  it.each([
    ['a searched place', POSITION],
    ['a saved address', { ...SAVED, ...POSITION }],
  ])('looks %s up by its position', async (_, address) => {
    const app = await launchList();
    await app.press(setSelectedAddressAction(address), goBackToTAListAction());
    expect(app.actions).toContainEqual(
      expect.objectContaining({
        ...POSITION,
        redirectTAList: true,
        fromLocationFetchScreen: false,
      }),
    );
    expect(app.opened()).toMatch(/^= takeaway_list_screen/);
  });

  it('asks for a place when none is known', async () => {
    const app = await launchList();
    // With the address set to null there is no position to look up, so the user is asked instead.
    await app.press(setSelectedAddressAction(null), goBackToTAListAction());
    expect(app.opened()).toBe('= location_search_modal');
  });
});

describe('a takeaway’s slots, once loaded', () => {
  it.each([
    ['turn its menu to the only order type that it serves', false, 'collection'],
    ['leave the order type of its basket alone', true, 'delivery'],
  ])('%s', async (_, hasBasket, orderType) => {
    const app = await launch();
    const { defaultorderTypeSetting } = await import(
      '#/AppModules/MenuModule/Workers/defaultorderTypeSetting'
    );
    await app.press(updateStoreConfigResponseForViewAction(app.collected));
    // The basket gets the id of the very takeaway being viewed. Then the order type is the
    // basket's affair and stays with delivery, although this takeaway only collects.
    if (hasBasket)
      await app.press({
        type: BASKET_TYPE.UPDATE_STORE_ID_INTO_BASKET,
        payload: app.collected.id ?? null,
      });
    await app.run(defaultorderTypeSetting, { nextAvailableSlots: null });
    expect(app.address().nonBasketOrderType).toBe(orderType);
  });
});
