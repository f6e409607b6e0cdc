/*
 * Drives the filter, cuisine, brand and sort screens inside a launched app, then checks the
 * takeaway list's state and the actions sent. Each test launches its own app for the same
 * postcode, draws a screen through draw, works it by role and label, and reads the state afresh
 * after each step. Where a list or a count is expected, it is mostly worked out from the launched
 * data, not written down. The recorded actions are emptied after drawing, so a count of requests
 * covers only what the test did to the page.
 */
import type { ReactElement } from 'react';
import { selectedTAOrderTypeAction } from '#/AppModules/AddressModule/AddressActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { launchList } from '#/testing/takeawayList';
import { setFilterType, updateCheckedCuisines } from '../../TakeawayFilterActions';
import { OTHER_LIST_FILTER } from '../../TakeawayListConstants';
import type { FilteredList, TakeawayListItem } from '../../TakeawayListModels';

type App = Awaited<ReturnType<typeof launchList>>;

const YORK = 'YO1 9TA';
/**
 * A charge of 0 and one of '0.00' both count as free. Without a delivery the value is
 * Number(undefined), which is NaN and never equals 0, so that takeaway isn't free.
 */
const isFree = ({ delivery }: TakeawayListItem) => Number(delivery?.charge) === 0;
const serves = (cuisine: string) => (one: TakeawayListItem) => one.cuisines?.includes(cuisine);
/**
 * Reads the state at the moment of the call; a list kept from before a press can thus be compared
 * with the one after it.
 */
const shown = (app: App) => app.list().filteredTakeaways ?? [];
/**
 * One element or none from flatMap filters the actions and also narrows their type to the sort
 * request.
 */
const sortRequests = (app: App) =>
  app.actions.flatMap((action) => (action.type === 'filter_cuisines' ? [action] : []));

/**
 * Serves both as props and as route params, so the same brand list can be given to a section, a
 * screen or a sheet.
 */
const brandList = (app: App): FilteredList => ({
  selectedFilterKey: OTHER_LIST_FILTER,
  isOtherList: true,
  otherTakeawayList: app.list().brandsFilteredTakeawaylist?.national,
});

async function draw(app: App, element: ReactElement) {
  const page = await drawInApp(app, element);
  app.actions.length = 0;
  // The step and the wait share one act, so the updates that follow a press are drawn before the
  // next expectation looks.
  const settle = (step: () => void) =>
    page.act(async () => {
      step();
      await app.pass(50);
    });
  return {
    ...page,
    press: (role: string, name: string | RegExp) =>
      settle(() => page.fireEvent.press(page.getByRole(role, { name }))),
    type: (label: string, text: string) =>
      settle(() => page.fireEvent.changeText(page.getByLabelText(label), text)),
    // Leaving is part of what is tested: the sort goes out as the page unmounts, and the wait lets
    // it be recorded before the test reads the actions.
    async close() {
      page.unmount();
      await app.pass(50);
    },
  };
}

async function drawSections(app: App, list: FilteredList = {}) {
  const { FilterTakeawayTabBar } = await import('../../Components/Filter/FilterTakeawayTabBar');
  return draw(app, <FilterTakeawayTabBar {...list} isLargeScreenMode />);
}

describe('sort and filter', () => {
  it('narrows at once by the new choices, and resets them all', async () => {
    const app = await launchList(YORK);
    const all = shown(app);
    const page = await drawSections(app);
    expect(page.queryByText('Reset all')).toBeNull();

    await page.press('checkbox', 'Free delivery');
    expect(shown(app).map(({ id }) => id)).toEqual(all.filter(isFree).map(({ id }) => id));
    // The choices of two sections must both hold: what remains is free to deliver and serves
    // pizza, not one or the other.
    await page.press('checkbox', 'Pizza');
    expect(shown(app)).toHaveLength(all.filter(isFree).filter(serves('Pizza')).length);
    expect(page.getAllByRole('checkbox', { checked: true })).toHaveLength(2);

    await page.press('radio', 'Customer rating');
    await page.press('button', 'Reset all');
    // Compares ids in order, so a sort left over from the radio would show here as well as a
    // forgotten checkbox.
    expect(shown(app).map(({ id }) => id)).toEqual(all.map(({ id }) => id));
    expect(page.queryByText('Reset all')).toBeNull();
  });

  it('ends on a narrow page with the way to as many takeaways as the choices leave', async () => {
    const app = await launchList(YORK);
    const all = shown(app);
    const { default: Screen } = await import('./FilterScreen');
    const goBack = jest.fn();
    const route = { key: 'one', name: 'filter_Screen', params: {} } as const;
    const navigation = { ...inFront, goBack, canGoBack: () => true };
    const page = await draw(app, <Screen navigation={navigation} route={route} />);
    // The number is part of the button's name, so finding the button already checks the count.
    expect(page.getByRole('button', { name: `Show ${all.length} takeaways` })).toBeTruthy();
    await page.press('checkbox', 'Free delivery');
    await page.press('button', `Show ${all.filter(isFree).length} takeaways`);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  it('sorts when it closes, under collection by collection time; unchanged, it sends nothing', async () => {
    const app = await launchList(YORK);
    await app.press(selectedTAOrderTypeAction('collection'));
    // Opened and closed without a choice, the page must not ask for the list again.
    await (await drawSections(app)).close();
    expect(sortRequests(app)).toEqual([]);

    const page = await drawSections(app);
    await page.press('radio', 'Delivery time');
    await page.press('radio', 'Delivery fee');
    expect(sortRequests(app)).toEqual([]);
    await page.close();
    // toMatchObject also compares the length of an array: two presses and one closing make exactly
    // one request.
    expect(sortRequests(app)).toMatchObject([{ filterType: 'Collection_time' }]);
    expect(app.list().filterType).toBe('Delivery_time');
  });

  it("sorts a brand's list on closing, also by the key that the main list has", async () => {
    const app = await launchList(YORK);
    // The main list already has the key that is chosen below for the brand. A comparison with the
    // main list's key would find nothing changed and send nothing.
    await app.press(setFilterType('Rating'));
    const page = await drawSections(app, brandList(app));
    await page.press('radio', 'Customer rating');
    await page.close();
    expect(sortRequests(app)).toMatchObject([{ filterType: 'Rating', isOtherList: true }]);
  });
});

describe('all cuisines', () => {
  async function drawCuisines(app: App, params = {}) {
    const { Cuisine } = await import('../../Components/Cuisine/Cuisine');
    const route = { key: 'one', name: 'cuisine_screen_modal', params } as const;
    return draw(app, <Cuisine navigation={inFront} route={route} />);
  }

  it('counts ticks only with "apply", and knows a cuisine by its slug', async () => {
    const app = await launchList(YORK);
    await app.press(updateCheckedCuisines(['fish-and-chips']));
    // This page is closed without "Apply", so its tick on Pizza must be lost.
    const left = await drawCuisines(app);
    await left.press('checkbox', 'Pizza');
    await left.close();
    expect(app.list().selectedCuisines).toEqual(['fish-and-chips']);

    const page = await drawCuisines(app);
    // The saved slug fish-and-chips shows as a ticked "Fish & Chips", and this press takes the
    // tick away. That is why only Indian is left after "Apply".
    await page.press('checkbox', 'Fish & Chips');
    await page.type('Search cuisines', 'zzz');
    expect(page.getByText(/Nothing found/)).toBeTruthy();
    await page.type('Search cuisines', 'ind');
    await page.press('checkbox', 'Indian');
    await page.press('button', 'Apply');
    expect(app.list().selectedCuisines).toEqual(['Indian']);
    expect(shown(app).length).toBeGreaterThan(0);
    expect(shown(app).every(serves('Indian'))).toBe(true);
  });

  it("resets only the cuisines of a brand's list, and nothing of the main one", async () => {
    const app = await launchList(YORK);
    // The first update sets the main list's choices, the second those of the brand's list.
    // Different values in each make a reset of the wrong one visible.
    await app.press(
      updateCheckedCuisines(['Indian'], ['Offer']),
      updateCheckedCuisines(['Pizza'], ['4StarAbove'], true, OTHER_LIST_FILTER),
    );
    const page = await drawCuisines(app, { ...brandList(app), filterTypeValue: OTHER_LIST_FILTER });
    await page.press('button', 'Reset all');
    // The brand's 4StarAbove stays, as this page resets cuisines and no other filter.
    expect(app.list()).toMatchObject({
      selectedCuisines: ['Indian'],
      filterList: ['Offer'],
      selectedFilterValues: { selectedCuisines: [], filterList: ['4StarAbove'] },
    });
  });
});

describe("a brand's list", () => {
  it('applies its chips again when a search is cleared', async () => {
    const app = await launchList(YORK);
    const { default: Screen } = await import(
      '#/AppModules/BrandModule/Screens/BrandedTakeawayList'
    );
    const route = { key: 'one', name: 'brands', params: { brandName: 'national' } } as const;
    const page = await draw(app, <Screen navigation={inFront} route={route} />);
    await page.press('checkbox', 'Free delivery');
    const free = app.list().filteredTakeawayListIds;
    expect(free?.length).toBeLessThan(brandList(app).otherTakeawayList?.length ?? 0);

    await page.press('button', 'Search');
    await page.type('Search for a takeaway', 'zzz');
    expect(app.list().filteredTakeawayListIds).toEqual([]);
    // A lone blank counts as a cleared search, and the list must return to the free deliveries,
    // not to all of the brand's takeaways.
    await page.type('Search for a takeaway', ' ');
    expect(app.list().filteredTakeawayListIds).toEqual(free);
  });

  it('goes back one screen after a double press on a sort option', async () => {
    const app = await launchList(YORK);
    const { default: Sheet } = await import('./SortByOptionsModal');
    const goBack = jest.fn();
    const route = { key: 'one', name: 'sorting_options_modal', params: brandList(app) } as const;
    const page = await draw(app, <Sheet navigation={{ ...inFront, goBack }} route={route} />);
    await page.press('radio', 'Customer rating');
    // goBack is a mock, so the sheet is still drawn and the second press does reach it.
    await page.press('radio', 'Customer rating');
    // Leaves time for a delayed second step back, which the count below would show.
    await page.act(() => app.pass(500));
    expect(goBack).toHaveBeenCalledTimes(1);
    expect(app.list().selectedFilterValues.sortType).toBe('Rating');
    expect(app.list().filteredTakeawayListIds?.length).toBeGreaterThan(0);
  });
});
