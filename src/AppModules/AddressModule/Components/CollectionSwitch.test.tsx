/*
 * Presses the switch inside a started app and checks what the press leaves in the store. Where the
 * switch should appear, a takeaway is shown first, since nothing is drawn without one that takes
 * orders to collect. drawSwitch then renders over the same app, so the results can be read from
 * its store, its action log and its lists.
 */
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { launchList } from '#/testing/takeawayList';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { POSTCODE } from '../../../../service/data/samplePlaces';
import { V3_STORE_ID } from '../../../../service/data/storesAllNight';
import { selectDeliveryAddressAction } from '../AddressActions';

async function drawSwitch(app: App, onPress?: () => void) {
  // Imported on call, so this runs only once the test has its app.
  const { CollectionSwitch } = await import('./CollectionSwitch');
  return await drawInApp(app, <CollectionSwitch screenName="add_address" onPress={onPress} />);
}

it.each([
  [{ postcode: 'YO1 9TA' }, true],
  [{ postcode: 'YO1 9TA', id: 7 }, false],
])(
  'turns the order into one to collect; with %j the location is new: %s',
  async (address, isNew) => {
    const app = await startApp();
    await showTakeaway(app, V3_STORE_ID);
    // An address without an id stands for a location not saved yet; with id 7 it counts as known.
    app.store.dispatch(selectDeliveryAddressAction(address));
    const onPress = jest.fn();
    const page = await drawSwitch(app, onPress);
    // Emptied in place, so the actions of the setup don't count below.
    app.actions.length = 0;

    // Delivery is already the selected type, so pressing it must dispatch nothing.
    page.fireEvent.press(page.getByRole('radio', { name: /Delivery/ }));
    expect(app.actions).toEqual([]);

    page.fireEvent.press(page.getByRole('radio', { name: /Collection/ }));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(app.store.getState().addressState.selectedTAOrderType).toBe('collection');
    expect(app.actions.some(({ type }) => type === 'set_new_user_location')).toBe(isNew);
  },
);

it('takes the lists below along', async () => {
  const settings = { 'country.zedara_integration_check.status': 'ENABLED' };
  const app = await launchList(POSTCODE.york, { settings });
  await showTakeaway(app, V3_STORE_ID);
  const onlyCollects = ({ show_delivery }: TakeawayListItem) => !show_delivery;
  const shown = () => [app.list().filteredTakeaways, app.list().filteredStores];
  // A list that isn't loaded would give undefined, not false, and fail here too.
  expect(shown().map((list) => list?.some(onlyCollects))).toEqual([false, false]);

  const page = await drawSwitch(app);
  page.fireEvent.press(page.getByRole('radio', { name: /Collection/ }));
  await page.act(() => app.pass(500));
  expect(shown().map((list) => list?.some(onlyCollects))).toEqual([true, true]);
});

it('is not offered without a takeaway to collect from', async () => {
  const page = await drawSwitch(await startApp());
  expect(page.queryByRole('radio')).toBeNull();
});
