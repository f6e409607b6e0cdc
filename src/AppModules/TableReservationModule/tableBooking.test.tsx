import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { loadBuild } from '#/testing/loadBuild';
import { showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';

it('dates a slot by its end for the takeaway, and by its start for the guest', async () => {
  loadBuild();
  const { dayOfArrival, formatSelectedDate } = await import('./Utils/bookingDates');
  const dates = (slot: string) =>
    [formatSelectedDate, dayOfArrival].map((date) => date('2026-05-31', slot).slice(5));
  expect(dates('22:00-22:30')).toEqual(['05-31', '05-31']);
  expect(dates('23:30-00:00')).toEqual(['06-01', '05-31']);
  expect(dates('00:00-00:30')).toEqual(['06-01', '06-01']);
  expect(dates('04:30-05:00')).toEqual(['05-31', '05-31']);
  expect(dates('late')).toEqual(['05-31', '05-31']);
});

it('holds a party against the takeaway’s limit, or against 99', async () => {
  loadBuild();
  const { isNoOfPeopleExceeded } = await import('./Utils/isNoOfPeopleExceeded');
  const exceeds = (limit: number | undefined) =>
    ['12', '13', '99', '100'].filter((count) => isNoOfPeopleExceeded(count, limit));
  expect([exceeds(12), exceeds(0), exceeds(undefined)]).toEqual([['13', '99', '100'], ['100'], []]);
});

const PLAIN_PHONE = {
  show_phone_number_v2_for_table_booking: false,
  show_phone_number_validation_for_table_booking: false,
};

/** The day after tomorrow is full, the one after it isn't. */
async function drawForm() {
  const app = inTheUK(await startApp({ flavour: 'customer' }));
  await showTakeaway(app, CUSTOMER_STORE_ID);
  const { tableReservationWorkers } = await import('./TableReservationSaga');
  await app.load(tableReservationWorkers);
  const { default: TableReservationScreen } = await import('./Screens/TableReservationScreen');
  const screen = await drawInApp(app, <TableReservationScreen />);
  const { act, fireEvent, getByLabelText, getByText } = screen;
  const { now } = await import('#/K3VBaseModule/Utils/TimeValue');
  const wait = () => act(() => app.pass(1000));
  return {
    ...screen,
    app,
    wait,
    async press(label: string | RegExp) {
      fireEvent.press(getByLabelText(label));
      await wait();
    },
    async pick(text: string) {
      fireEvent.press(getByText(text));
      await wait();
    },
    day: (ahead: number) => now().add(ahead, 'days').format('dddd D MMMM'),
    type: (label: string, text: string) => fireEvent.changeText(getByLabelText(label), text),
    sent: () =>
      app.service.local.requests('table_booking').filter(({ path }) => !path.endsWith('slots')),
  };
}

it('says what keeps it from booking, and keeps what was typed', async () => {
  const { app, day, getByText, pick, press, queryByText, sent, type, ...page } = await drawForm();
  const noSlots = 'We couldn’t load the free times. Please choose the date again.';
  await press(/^Choose a time/);
  expect(app.banners.splice(0)).toEqual(['Choose a day first']);
  app.service.local.setFault({ path: 'slots', mode: 'error' });
  for (const ahead of [3, 4]) {
    await press(/^Choose a date/);
    await press(day(ahead));
    getByText(noSlots);
  }
  app.service.local.setFault({});
  await press(/^Choose a date/);
  await press(day(2));
  expect(queryByText(noSlots)).toBeNull();
  getByText('No tables left on this day. Please choose another.');
  await press(/^Choose a time/);
  expect(app.banners).toEqual(['Please choose a day that has free tables']);
  type('Number of people', '13');
  type('First name', 'a');
  page.act(() => void app.store.dispatch(setAppConfiguratorAction(PLAIN_PHONE)));
  type('Mobile number', '07400');
  // The press takes the focus first.
  page.fireEvent(page.getByLabelText('Mobile number'), 'blur');
  await pick('BOOK TABLE');
  for (const error of [
    'Please enter at least 2 letters',
    'Please enter your last name',
    'Please enter a valid phone number',
    'Please enter a valid email address',
    'No tables left on this day. Please choose another.',
    'The largest group you can book for is 12',
  ])
    getByText(error);
  expect(sent()).toEqual([]);
});

it('books one table, whatever is pressed, and begins anew once it is booked', async () => {
  const { app, ...form } = await drawForm();
  const { getByLabelText, getByText, pick, press, sent, type } = form;
  type('First name', 'ada');
  type('Last name', 'marsh');
  type('Mobile number', '07400123456');
  type('Email address', 'ada@post.test');
  type('Number of people', '04');
  await press(/^Choose a date/);
  await press(form.day(3));
  await press(/^Choose a time/);
  await pick('12:00-12:30');

  const path = 'consumer/table_booking';
  const body = { outcome: 'failed', message: 'We are full that evening.' };
  app.service.local.setFault({ path, mode: 'replaced', body, times: 1 });
  await pick('BOOK TABLE');
  expect(app.banners).toEqual([body.message]);
  // Nobody can tell whether it has arrived.
  app.service.local.setFault({ path, mode: 'away', times: 1 });
  await pick('BOOK TABLE');
  expect(app.banners.slice(1)).toEqual([enGb.BOOKING_MAY_BE_MADE]);
  expect(getByLabelText('Email address').props.value).toBe('ada@post.test');

  app.service.local.setFault({ path, delayMs: 3000 });
  await pick('BOOK TABLE');
  await pick('BOOK TABLE');
  type('First name', 'Someone else');
  await form.act(() => app.pass(5000));
  getByText('Booking confirmed');
  expect(sent()).toHaveLength(3);
  expect(app.service.backEnd.bookings.all()).toMatchObject([
    { name: 'Ada Marsh', people: 4, phone: '07400123456', time: '12:00-12:30' },
  ]);
  expect(getByLabelText('Email address').props.value).toBe('');
  expect(app.store.getState().tableReservationState.tableReserved).toBe(false);
});

it.each([
  ['another page', []],
  ['a new form', ['table_booking']],
] as const)('tells who has left the form for %s that the table is booked', async (_, then) => {
  const { app, getByLabelText, type, wait } = await drawForm();
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const { postTableReservationAction } = await import('./TableReservationActions');
  const { now } = await import('#/K3VBaseModule/Utils/TimeValue');
  const day = now().add(3, 'days').format('YYYY-MM-DD');
  const guest = ['Ada', 'Marsh', day, '12:00-12:30', '07400123456', 'ada@post.test'] as const;
  app.store.dispatch(postTableReservationAction(...guest, '', '4'));
  for (const route of ['menu_screen', ...then] as const) handleNavigation(route);
  type('First name', 'Grace');
  await wait();
  expect(app.banners).toEqual(['Your table is booked. See you soon!']);
  expect(getByLabelText('First name').props.value).toBe('Grace');
});

it.each([
  ['the plain phone field', false],
  ['the one for all countries', true],
])('keeps what was typed when the tablet is turned, with %s', async (_, isForAll) => {
  const switches = { 'switches.show_phone_number_v2_for_table_booking': isForAll };
  const app = inTheUK(await startApp({ flavour: 'customer', kind: 'site', settings: switches }));
  await showTakeaway(app, CUSTOMER_STORE_ID);
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  const { MyResponsiveContext } = await import('#/K3VBaseModule/UI/Theme/ResponsiveContext');
  const { INITIAL_MODES } = await import('#/K3VBaseModule/Utils/ScreenModes');
  const { default: TableReservationScreen } = await import('./Screens/TableReservationScreen');
  const page = (mode: 'isTabletPortraitMode' | 'isTabletLandscapeMode') => (
    <MyResponsiveContext value={{ ...INITIAL_MODES, [mode]: true }}>
      <TableReservationScreen />
    </MyResponsiveContext>
  );
  const screen = await drawInApp(app, page('isTabletPortraitMode'));
  const { getByLabelText, fireEvent } = screen;
  const typed = {
    'First name': 'Ada',
    'Mobile number': '07400123456',
    'Email address': 'ada@post.test',
    'Number of people': '4',
    Comments: 'By the window',
  };
  // The phone field lays its number out.
  const shown = (label: string) =>
    String(getByLabelText(label).props.value)
      .replace('+44', '0')
      .replace(/ (?=\d)/g, '');
  for (const [label, text] of Object.entries(typed))
    fireEvent.changeText(getByLabelText(label), text);
  screen.rerender(page('isTabletLandscapeMode'));
  await screen.act(() => app.pass(1000));
  expect(screen.getByText('BOOK A TABLE')).toBeTruthy();
  expect(Object.keys(typed).map(shown)).toEqual(Object.values(typed));
});
