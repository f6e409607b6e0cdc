/*
 * Runs the favourites page inside a test app with a local service and a real store.
 * `openFavourites` launches the list, signs in and presses the hearts; each test then sets its own
 * faults or basket before calling `draw`, because drawing the page starts its load. The first test
 * follows a failed load, a retry and searches by name. The second opens takeaways and compares the
 * order types of the address and the basket.
 */
import type { AppAction } from '#/App/allActions';
import { setOrderTypeChoiceAction } from '#/AppModules/AddressModule/AddressActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { launchList, typeName } from '#/testing/takeawayList';
import { postFavouriteTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayFavouriteActions';
import { updateCheckedCuisines } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { updateTAOrderTypeAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { POSTCODE } from '../../../service/data/samplePlaces';

const route = { key: 'favourites', name: 'favourite_takeaway_screen', params: undefined } as const;
/**
 * Opening this one leads to the fallback screen with a web address and not to the menu, as the
 * second test expects.
 */
const ORDERED_BY_WEB_PAGE = 'Jade Pagoda Kitchen';

async function openFavourites(names: readonly string[]) {
  const app = await launchList(POSTCODE.york);
  await app.signIn();
  const stores = names.map((wanted) => app.find(({ name }) => name === wanted));
  // `find` may type the id as optional, hence the default of 0. The presses are awaited one by
  // one, so the hearts are set in the order of `names`.
  for (const { id = 0 } of stores) await app.press(postFavouriteTakeawayAction(id, 'YES'));
  const { default: Screen } = await import('./Screens/FavouriteTakeawayScreen');
  // Kept apart from the setup so that a test can change the store or the service between signing
  // in and the first load.
  const draw = async () => {
    const page = await drawInApp(app, <Screen navigation={inFront} route={route} />);
    await page.act(() => app.pass(500));
    return page;
  };
  return { app, stores, draw };
}

it('searches by name alone, and never finds a heart that was taken off', async () => {
  const { app, stores, draw } = await openFavourites(['Smash Yard', 'Kumo Roll Bar']);
  // Only one request fails: the first load ends in the failure view, and the press on the retry
  // button can succeed.
  app.service.local.setFault({ path: 'wishlist', mode: 'error', times: 1 });
  const page = await draw();
  const tellConnection = (isOn: boolean) =>
    page.act(() => void app.store.dispatch(updateConnectionStatusAction(isOn, !isOn)));
  tellConnection(false);
  expect(page.getByText(enGb.NO_INTERNET_CONNECTION)).toBeTruthy();
  tellConnection(true);
  expect(page.queryByText(enGb.NO_INTERNET_CONNECTION)).toBeNull();
  page.fireEvent.press(page.getByRole('button', { name: enGb.TRY_AGAIN }));
  await page.act(() => app.pass(500));
  // Gives one flag per store in the order of `names`. `queryByText` returns null for a missing
  // name where `getByText` would throw.
  const shown = () => stores.map(({ name }) => page.queryByText(String(name)) !== null);
  expect(shown()).toEqual([true, true]);

  // What is ticked in the main list has no say here.
  await page.act(() => app.press(updateCheckedCuisines(['Pizza'], ['FreeDelivery'])));
  const type = (text: string) => typeName(app, page, text);
  // The leading spaces and the small letter must not matter: `yar` is found in "Smash Yard" but
  // not in "Kumo Roll Bar".
  await type('  yar');
  expect(shown()).toEqual([true, false]);
  // The heart comes off the only hit while the search still stands, so the search has to run again
  // and end empty.
  await page.act(() => app.press(postFavouriteTakeawayAction(stores[0]?.id ?? 0, 'NO')));
  expect(page.getByText(enGb.NO_FAVOURITE_TA_TEXT)).toBeTruthy();
  // Both names contain an "a", so the missing "Smash Yard" proves that its removed heart is no
  // longer searched.
  await type('a');
  expect(shown()).toEqual([false, true]);
});

it('opens a takeaway under the chosen order type, and leaves a basket from elsewhere as it was', async () => {
  const { app, draw } = await openFavourites(['Riverside Pho Boat', ORDERED_BY_WEB_PAGE]);
  const elsewhere = app.find(({ name }) => name === 'Smash Yard');
  // The basket belongs to a takeaway that is not among the favourites, so any change to its store
  // or order type would come from the presses below.
  const basket = { type: BASKET_TYPE.CREATE_BASKET_SUCCESS, storeResponse: elsewhere };
  await app.press(
    { ...basket, orderType: 'delivery' } as AppAction,
    setOrderTypeChoiceAction({
      selectedOrderType: 'delivery',
      selectedPostcode: null,
      selectedAddressId: null,
      isBasketChanged: true,
    }),
  );
  const page = await draw();
  const press = async (name: string) => {
    // Emptied first, so that `opened` tells where this press led and not an earlier one.
    app.moves.length = 0;
    page.fireEvent.press(page.getByText(name));
    await page.act(() => app.pass(500));
    return app.opened();
  };

  expect(await press('Riverside Pho Boat')).toBe('menu_screen');
  expect(app.banners).toEqual(["'Riverside Pho Boat' only offers collection right now"]);
  // Delivery was chosen but the takeaway offers collection: the switch lands in
  // `nonBasketOrderType`, and the choice tied to the basket stays on delivery.
  expect(app.address()).toMatchObject({
    selectedOrderType: 'delivery',
    nonBasketOrderType: 'collection',
  });
  // Now the list itself is set to collection, and the basket must still keep delivery and its own
  // store.
  await page.act(() => app.press(updateTAOrderTypeAction({ orderType: 'collection' })));
  expect(await press(ORDERED_BY_WEB_PAGE)).toBe('takeaway_fall_back_screen');
  expect(app.store.getState().appState.takeawayFallbackUrl).toContain(ORDERED_BY_WEB_PAGE);
  expect(app.address().selectedOrderType).toBe('delivery');
  expect(app.store.getState().basketState).toMatchObject({
    orderType: 'delivery',
    storeID: elsewhere.id,
  });
});
