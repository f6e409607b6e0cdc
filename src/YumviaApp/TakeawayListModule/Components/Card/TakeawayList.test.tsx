import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import {
  countryBaseFeatureGateSuccessAction,
  s3ConfigSuccessAction,
  setAppConfiguratorAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { noteEvents } from '#/testing/places';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { STORES } from '../../../../../service/data/stores';
import { getAssociateTakeawaySuccessAction } from '../../TakeawayFavouriteActions';
import type { TakeawayListItem } from '../../TakeawayListModels';
import type { TakeawayListProps } from './TakeawayList';

const OPEN: TakeawayListItem = {
  id: 7,
  name: 'Golden Wok',
  town: 'York',
  slug_name: 'golden-wok',
  time_zone: 'Europe/London',
  rating: 4.3,
  total_reviews: 250,
  distanceInMiles: 1.2,
  show_delivery: 1,
  show_collection: 1,
  delivery_time: '35',
  collection_time: '15',
  store_status: { delivery: 'open', collection: 'open' },
  delivery: { charge: '2.50', minimum_order: '10.00' },
};

async function launch(options?: Launch) {
  const app = await startApp(options);
  const country = { id: 1, iso: 'GB', distance_type: 'miles' };
  app.store.dispatch(s3ConfigSuccessAction({ country, currency: { symbol: '£' } }));
  return app;
}

async function drawCard(app: App, first: Partial<TakeawayListProps> = {}) {
  const { TakeawayList } = await import('./TakeawayList');
  const open = jest.fn();
  const card = (props: Partial<TakeawayListProps>) => (
    <TakeawayList
      item={OPEN}
      screenName="list"
      viewType="takeaway_list"
      filterByType="delivery"
      position={2}
      handlePersistLogic={open}
      {...props}
    />
  );
  const page = await drawInApp(app, card(first));
  return {
    ...page,
    open,
    redraw: (props: Partial<TakeawayListProps>) => page.rerender(card(props)),
    press: () => page.fireEvent.press(page.getByTestId('AK_list_takeaway_detailed_press')),
    says: () => textsOf(page.toJSON()).join(' | '),
  };
}

it('says what holds for the takeaway, the order type and the search', async () => {
  const card = await drawCard(await launch());
  const shut = { store_status: {}, next_open: '2026-06-06 17:00:00' };
  const later = { preorder: 'ENABLED', preorder_hours: { delivery: { pre_order: 'yes' } } };
  const cases: [Partial<TakeawayListItem>, Partial<TakeawayListProps>, RegExp][] = [
    [
      {},
      {},
      /^Golden Wok \| 4\.3 \(200\+\) \| 1\.20 mi \| 35 mins \| Delivery: £2\.50 \| \(min\. order £10\)$/,
    ],
    [{ currency: 0 }, {}, /Delivery: €2\.50 \| \(min\. order €10\)$/],
    [{}, { filterByType: 'collection' }, /mi \| 15 mins$/],
    [{}, { filterByType: 'collection', isSearched: true }, /35 mins \| 15 mins \| Delivery/],
    [{ delivery: { charge: 0, minimum_order: 0 } }, {}, /Free delivery$/],
    [{ assign_driver_through: 'NASH' }, {}, /35 mins$/],
    [{ rating: '4.4333' }, {}, /\| 4\.4 \(200\+\)/],
    [{ total_reviews: 4 }, {}, /Golden Wok \| 1\.20/],
    [{ feedback: 'DISABLED' }, {}, /Golden Wok \| 1\.20/],
    [{ discount: 15, online_discount_min_value: '12.50' }, {}, /^15% off \| Min: £12\.50/],
    [{ store_status: {} }, {}, /^Sorry, we’re closed right now .* Closed$/],
    [{ ...shut, set_preorder_to_select_date_only: 'ENABLED' }, {}, /^Opens tomorrow \| Golden/],
    [{ ...shut, next_open: '2026-06-08 17:00:00' }, {}, /^Opens June 08, 05:00 PM/],
    [{ ...shut, ...later }, {}, /^Opens tomorrow at 5:00 PM \| Pre-order available/],
    [{ ...shut, time_zone: 'Australia/Sydney' }, {}, /^Opens 5:00 PM/],
  ];
  for (const [fields, props, expected] of cases) {
    card.redraw({ item: { ...OPEN, ...fields }, ...props });
    expect(card.says()).toMatch(expected);
  }
});

it('shows the best advanced discount, and the same-day band in place of the pre-order overlay', async () => {
  const app = await launch();
  const offer = (value: number) => ({ value, min_order: '20.00', days: '6', service_type: 3 });
  const item = {
    ...OPEN,
    discount: 5,
    advanced_discounts: [offer(10), offer(20)],
    store_status: {},
    preorder: 'ENABLED',
    preorder_hours: { delivery: { pre_order: 'yes' } },
    business_hours: [{ close_at: '2026-06-05 22:00:00' }],
  };
  const card = await drawCard(app, { item });
  expect(card.says()).toMatch(/^5% off \| Closed now/);
  card.act(() => {
    const { dispatch, getState } = app.store;
    dispatch(countryBaseFeatureGateSuccessAction({ advanced_discounts_toggle: { enable: true } }));
    dispatch(
      setAppConfiguratorAction({ ...getState().appConfiguratorState, home_schedule_popup: true }),
    );
    dispatch(setUserSelelctedPreorderSlot('2026-06-05 20:00', null));
  });
  expect(card.says()).toMatch(
    /^Up to 20% off \| Min: £20 +\| Order before 09:25 PM to get it today/,
  );
});

it('keeps its rating after a visit to a takeaway that shows none', async () => {
  const app = await launch();
  await showTakeaway(app, STORES.find((store) => store.showsReviews === false)?.id ?? 0);
  expect(app.store.getState().appState.storeConfigResponse?.feedback).toBe('DISABLED');
  expect((await drawCard(app)).says()).toContain('4.3');
});

it('opens one thing for one press, by the newest handler and without being drawn again', async () => {
  const app = await launch();
  const events = await noteEvents();
  const drawings = jest.spyOn(await import('./cardFacts'), 'getCardFacts');
  const card = await drawCard(app);
  const [newest, handleLocation] = [jest.fn(), jest.fn()];
  const trackingEventObj = { source: 'row' };
  card.redraw({ position: 5, handlePersistLogic: newest, handleLocation, trackingEventObj });
  expect(drawings).toHaveBeenCalledTimes(1);

  card.fireEvent(card.getByText('Golden Wok'), 'pointerEnter');
  expect(handleLocation).toHaveBeenCalledWith(OPEN);
  card.fireEvent.press(card.getByRole('button', { name: 'Golden Wok' }));
  card.fireEvent.press(card.getByRole('link', { name: /rated 4.3 in 250 reviews/ }));
  expect(newest.mock.calls).toEqual([[OPEN, 'delivery', 5, undefined]]);
  expect(card.open).not.toHaveBeenCalled();
  expect(app.opened()).toBe('order_review_all');
  expect(events.takeaway_select).toMatchObject({ store_id: 7, position: 6, source: 'row' });
});

it('tells a blocked customer so, and still reports the choice', async () => {
  const app = await launch();
  const events = await noteEvents();
  app.store.dispatch(
    getAssociateTakeawaySuccessAction({ 7: { id: 7, block_order_message: 'No.' } }),
  );
  const card = await drawCard(app);
  card.press();
  expect(card.open).not.toHaveBeenCalled();
  expect(app.moves).toMatchObject([
    { payload: { name: 'alert_modal', params: { description: 'No.' } } },
  ]);
  expect(Object.keys(events)).toEqual(['takeaway_select']);
});

it.each([
  ['market', 1],
  ['franchise', 2],
] as const)('in a row a %s app gives a name %i lines', async (flavour, lines) => {
  const card = await drawCard(await launch({ flavour }), { isCarousel: true });
  expect(card.getByText('Golden Wok').props.numberOfLines).toBe(lines);
});

it('leaves the site for a takeaway that has one of its own', async () => {
  const app = await launch({ kind: 'site' });
  const events = await noteEvents();
  app.store.dispatch(setInitialWebConfig({ externalLinks: { 7: { url: 'https://wok.test/' } } }));
  const card = await drawCard(app, { item: { ...OPEN, total_reviews: 0 } });
  expect(card.getByRole('link', { name: 'Golden Wok' }).props.href).toBe('https://wok.test/');
  card.press();
  expect(app.left).toEqual(['https://wok.test/']);
  expect(card.open).not.toHaveBeenCalled();
  expect(Object.keys(events)).toEqual(['takeaway_select']);
});

it('reports a press on a town’s page as such, though the menu is open by then', async () => {
  const app = await launch();
  const events = await noteEvents();
  const goTo = (name: string) => void app.moves.push({ type: 'NAVIGATE', payload: { name } });
  goTo('region_based_ta');
  const handlePersistLogic = () => goTo('menu_screen');
  (await drawCard(app, { handlePersistLogic, takeawaySelectedSection: 'new' })).press();
  expect(events).toEqual({
    location_select_takeaway: {
      takeaway_name: 'Golden Wok',
      takeaway_selected_from: 'new',
      position: 3,
    },
  });
});
