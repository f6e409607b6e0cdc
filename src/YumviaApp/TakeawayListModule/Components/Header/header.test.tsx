import type { ComponentProps } from 'react';
import { getAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { showUpdateDialogAction } from '#/K3VBaseModule/UIState/UIStateActions';
import { drawInApp } from '#/testing/drawInApp';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../../../service/data/samplePlaces';
import {
  getTakeawayListByPostcodeAction,
  setShowNewLocationTooltip,
} from '../../TakeawaySearchActions';
import type { DynamicHeaderWrapper } from './DynamicHeaderWrapper';

type App = Awaited<ReturnType<typeof launchList>>;
type Props = Partial<ComponentProps<typeof DynamicHeaderWrapper>>;

const HEIGHT = 100;
const FRANCHISE_SITE = { flavour: 'franchise', kind: 'site' } as const;

async function drawHeader(app: App, props: Props = {}) {
  const { Animated, StyleSheet } = await import('react-native');
  const { DynamicHeaderWrapper: Header } = await import('./DynamicHeaderWrapper');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const offset = new Animated.Value(0);
  const page = await drawInApp(
    app,
    <MyResponsiveContext value={{ ...INITIAL_MODES, isSmallScreenMode: true }}>
      <Header
        scroll_y={offset}
        dynamicHeaderHeight={{ current: HEIGHT }}
        takeawayList={2}
        filterList={null}
        cuisinesSelected={null}
        textInputValue=""
        showSearch={false}
        isUserLoggedIn={false}
        isSimpleTakeawayListing={false}
        isSkipLocationWithSearch={false}
        handleSetState={jest.fn()}
        handleClearIcon={jest.fn()}
        handleTextChanged={jest.fn()}
        handleBackButton={jest.fn()}
        handleSearchIcon={jest.fn()}
        {...props}
      />
    </MyResponsiveContext>,
  );
  return {
    ...page,
    pass: (ms: number) => page.act(() => app.pass(ms)),
    press: (name: string | RegExp) => page.fireEvent.press(page.getByRole('button', { name })),
    scrollTo: (y: number) => page.act(() => offset.setValue(y)),
    textColor: () => StyleSheet.flatten(page.getByTestId(/_post_code_./).props.style).color,
  };
}

it('has the colours of its place only at the top of a list with takeaways', async () => {
  const app = await launchList();
  await app.press(getTakeawayListByPostcodeAction({ postCode: POSTCODE.leeds }));
  const header = await drawHeader(app);
  const colors = [HEIGHT, HEIGHT + 1, 0].map((y) => {
    header.scrollTo(y);
    return header.textColor();
  });
  expect(colors).toEqual(['#FFFFFF', '#111111', '#FFFFFF']);

  const empty = await drawHeader(app, { takeawayList: 0, isUserLoggedIn: true });
  expect(empty.textColor()).toBe('#111111');
  expect(empty.getAllByRole('button')).toHaveLength(1);
});

it('leads to the location search and the filters, and not to favourites that are not there', async () => {
  const app = await launchList();
  const chosen = { cuisinesSelected: ['Pizza', 'Thai'], filterList: ['Offer'] };
  const header = await drawHeader(app, { ...chosen, isUserLoggedIn: true });
  header.press('Choose address');
  header.press('Filter, 3');
  header.press('Favourites, 0');
  expect(app.opened()).toBe('location_search_modal filter_Screen');
  expect(app.banners).toEqual(['Tap the heart on a takeaway to save it here']);
});

it('tells a customer at a new place so after a while, until that is dismissed', async () => {
  const app = await launchList(POSTCODE.york);
  await app.signIn();
  await app.press(getAddressAction(), setShowNewLocationTooltip(true));
  const { NewLocationTooltip } = await import('./NewLocationTooltip');
  const page = await drawInApp(app, <NewLocationTooltip screenName="list" top={80} isFocused />);
  await page.act(() => app.pass(1100));
  expect(page.queryByText(/Somewhere new/)).toBeNull();
  await page.act(() => app.pass(200));
  // The question about the last order comes first, and so does an update.
  for (const ask of [showQuickReviewFeedbackAction, showUpdateDialogAction])
    for (const isAsked of [true, false]) {
      await page.act(async () => {
        app.store.dispatch(ask(isAsked));
        await app.pass(1300);
      });
      expect(page.queryByText(/Somewhere new/) === null).toBe(isAsked);
    }
  page.fireEvent.press(page.getByText(/Somewhere new/));
  expect(app.list().showNewLocationTooltip).toBe(false);
});

/** A chain lists all its branches, and searches among them. */
async function searchBranches() {
  const app = await launchList(undefined, FRANCHISE_SITE);
  const header = await drawHeader(app, {
    isSimpleTakeawayListing: true,
    isSkipLocationWithSearch: true,
  });
  const field = () => header.getByLabelText('Town or postcode');
  return { app, header, field };
}

it('searches a picked place or the position without leaving the list, and clears to all branches', async () => {
  const { app, header, field } = await searchBranches();

  header.fireEvent.changeText(field(), POSTCODE.leeds);
  await header.pass(1000);
  header.fireEvent.press(header.getByTestId(/places_item_line_one_0/));
  await header.pass(1000);
  const nearLeeds = app.list().takeawayList?.length ?? 0;
  expect(nearLeeds).toBeGreaterThan(0);
  expect(field().props.value).toContain('Leeds');
  expect(header.queryByTestId(/address_container/)).toBeNull();

  header.press('Current location');
  await header.pass(1000);
  expect(field().props.value).toContain('York');
  expect(app.opened()).not.toContain('GO_BACK');

  header.press('Clear');
  await header.pass(1000);
  expect(field().props.value).toBe('');
  expect(app.list().takeawayList?.length).toBeGreaterThan(nearLeeds);
});

it('takes the first place that the whole text finds, as Enter is pressed', async () => {
  const { app, header, field } = await searchBranches();
  async function enter(...texts: string[]) {
    for (const text of texts) header.fireEvent.changeText(field(), text);
    header.fireEvent(field(), 'submitEditing');
    await header.pass(2000);
  }
  await enter('qqqq');
  expect(app.banners).toEqual(['No places found']);
  await enter('Y', 'York', POSTCODE.leeds);
  expect(field().props.value).toContain('Leeds');
  expect(app.list().takeawayList?.length).toBeGreaterThan(0);
});
