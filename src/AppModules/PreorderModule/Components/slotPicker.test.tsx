/*
 * Runs the schedule sheet in a started app with a set clock and checks which days and times it
 * offers and what it answers. A helper starts the app, shows a takeaway, waits for its preorder
 * data and only then draws the sheet, so that the tests begin with the slots in place. They read
 * the tabs and the times as one list of texts, because both are radios. The cases cover now and
 * later times, days from the calendar, answers by day alone, requests, slots taken back or
 * outdated, and baskets elsewhere.
 */
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, openMenu, plainDish, showTakeaway } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { timeOf } from '#/testing/timeOf';
import { storeBySlug } from '../../../../service/data/stores';
import {
  getPreorderSlotsFormAPISAction,
  resetPreorderSlot,
  setPreorderDataAction,
  setUserSelelctedPreorderSlot,
  slotValidationAction,
} from '../PreorderActions';

type Page = Awaited<ReturnType<typeof drawInApp>>;

/**
 * The texts within a radio are joined by spaces, so a tab reads as "Today 05 Jun". The tabs come
 * before the times.
 */
const rowsOf = (page: Page) =>
  page.getAllByRole('radio').map((radio) => {
    const texts = page.within(radio).queryAllByText(/./);
    return texts.map(({ props }) => props.children).join(' ');
  });

/** At Smash Yard, which is open from 12:00 to 03:00, on a Friday. */
async function open(time: string, { chosen, ...launch }: Launch & { chosen?: string } = {}) {
  // Later launch options are spread last and add to the set time.
  const app = await startApp({ time: `2026-06-05T${time}:00+01:00`, ...launch });
  const id = storeBySlug('smash-yard')?.id ?? 0;
  await showTakeaway(app, id);
  app.store.dispatch(getPreorderSlotsFormAPISAction({ storeId: id }));
  // The slots are worked out from this data, so both choosing and drawing wait for it.
  await app.until(({ preorderState }) => preorderState.preorderData);
  if (chosen) app.store.dispatch(setUserSelelctedPreorderSlot(chosen, id));
  const onAnswer = jest.fn();
  const { ScheduleOrder } = await import('../Screens/ScheduleOrderModal');
  const page = await drawInApp(app, <ScheduleOrder onAnswer={onAnswer} />);
  return { app, page, onAnswer, rows: () => rowsOf(page) };
}

test('an open takeaway offers now, and a later time on a day of its own', async () => {
  const { page, onAnswer, rows } = await open('20:00');
  // Three tabs, then the row for now, then the first set time, 45 minutes after the clock.
  expect(rows().slice(0, 5)).toEqual([
    'Today 05 Jun',
    'Tomorrow 06 Jun',
    'Choose From',
    expect.stringContaining('As soon as possible (in about'),
    '08:45 PM',
  ]);
  page.fireEvent.press(page.getByText('Tomorrow'));
  page.fireEvent.press(page.getByText('12:30 PM'));
  // The label is in twelve-hour form, but the answer keeps the day and the 24-hour time.
  expect(onAnswer).toHaveBeenCalledWith({ value: '2026-06-06 12:30' });
});

test('who has chosen tomorrow can go back to now, also once today has no more times', async () => {
  // Ten minutes before midnight, with a slot of the next day chosen, today is left with the row
  // for now.
  const { page, onAnswer, rows } = await open('23:50', { chosen: '2026-06-06 12:30' });
  expect(rows().slice(0, 3)).toEqual(['Today 05 Jun', 'Tomorrow 06 Jun', 'Choose From']);
  page.fireEvent.press(page.getByText('Today'));
  page.fireEvent.press(page.getByText(/^As soon as possible/));
  expect(onAnswer).toHaveBeenCalledWith(null);
});

test('a day from the calendar gets a tab and its times', async () => {
  const { page, onAnswer, rows } = await open('20:00');
  page.fireEvent.press(page.getByText('Choose From'));
  // 5 June is a Friday, so this day lies beyond tomorrow and goes to the later tab.
  page.fireEvent.press(page.getByLabelText('Wednesday 10 June'));
  expect(rows()).toContain('Choose From 10 Jun');
  page.fireEvent.press(page.getByText('12:30 PM'));
  expect(onAnswer).toHaveBeenCalledWith({ value: '2026-06-10 12:30' });
});

test('where only a day is asked for, it is the whole answer', async () => {
  const settings = { 'takeaways.smash-yard.set_preorder_to_select_date_only': 'ENABLED' };
  const { page, onAnswer } = await open('20:00', { settings });
  expect(page.queryByText('08:45 PM')).toBeNull();
  page.fireEvent.press(page.getByText('Tomorrow'));
  // The time in the answer is the day's last slot, so the pattern fixes the date and leaves the
  // time open.
  expect(onAnswer).toHaveBeenCalledWith({ value: expect.stringMatching(/^2026-06-06 /) });
});

test('a chosen time that isn’t offered any more stays in the list', async () => {
  // 12:37 isn't one of the quarter hours seen in the other tests, so it can be in the list just
  // because it was chosen.
  const { rows } = await open('20:00', { chosen: '2026-06-08 12:37' });
  expect(rows()).toEqual(expect.arrayContaining(['Choose From 08 Jun', '12:37 PM']));
});

test('a day without times is no answer where only a day is asked for', async () => {
  const settings = { 'takeaways.smash-yard.set_preorder_to_select_date_only': 'ENABLED' };
  const { app, page, onAnswer, rows } = await open('20:00', { settings });
  const { preorderData, storeId, nextAvailableDaysSlots } = app.store.getState().preorderState;
  // With a step of 0 no times come out for the calendar's day. The next available days are passed
  // on unchanged.
  const stepless = { ...preorderData, timeInterval: 0 };
  await page.act(() =>
    app.store.dispatch(
      setPreorderDataAction({ preorderData: stepless, storeId, nextAvailableDaysSlots }),
    ),
  );
  page.fireEvent.press(page.getByText('Choose From'));
  page.fireEvent.press(page.getByLabelText('Wednesday 10 June'));
  expect(onAnswer).not.toHaveBeenCalled();
  // The banner is the error message, and the missing tab shows that the day before it stayed in
  // place.
  expect(app.banners).toHaveLength(1);
  expect(rows()).not.toContain('Choose From 10 Jun');
});

test('each day that is shown is asked for once, also when its first time is chosen by itself', async () => {
  const { app, page } = await open('10:00');
  const asked = () => app.service.local.requests('preorder_volume').length;
  // A second is well past the 100 milliseconds that the picker waits before it asks. By then the
  // first slot has been chosen too, which must not cause a second request.
  await page.act(() => app.pass(1000));
  expect(timeOf(app)).toBe('2026-06-05 12:30');
  expect(asked()).toBe(1);
  page.fireEvent.press(page.getByText('Tomorrow'));
  await page.act(() => app.pass(1000));
  // The count is a total: one request for today and one for tomorrow.
  expect(asked()).toBe(2);
});

test('a slot that is taken back while the days are shown gives way to the first one', async () => {
  const { app, page } = await open('10:00', { chosen: '2026-06-08 12:45' });
  // Emptying the selection starts the choice of a first slot again. At 10:00 the store is still
  // closed, so that is 12:30 today, not the old time on the 8th.
  await page.act(() => app.store.dispatch(resetPreorderSlot()));
  expect(timeOf(app)).toBe('2026-06-05 12:30');
});

// From 20:00, 2.5 hours lead to 22:30 and a first time of 11:15 PM. With 4.5 hours it is 00:30 on
// the next day, so today has become 6 June and its first time is 01:15 AM.
test.each([
  ['later that evening', 2.5, 'Today 05 Jun', '11:15 PM'],
  ['past midnight', 4.5, 'Today 06 Jun', '01:15 AM'],
])('whoever holds a time is offered none that has passed: %s', async (_, hours, today, first) => {
  const { app, page } = await open('20:00', { chosen: '2026-06-06 23:00' });
  page.unmount();
  // The hours become milliseconds: 2.5 gives 9,000,000. The sheet is unmounted meanwhile, so the
  // new one has to start from what the store holds.
  await app.pass(hours * 60 * 60 * 1000);
  // As the press that opens the picker does.
  const storeId = app.store.getState().appState.storeConfigResponse?.id;
  app.store.dispatch(slotValidationAction(storeId));
  const { ScheduleOrder } = await import('../Screens/ScheduleOrderModal');
  const later = await drawInApp(app, <ScheduleOrder onAnswer={jest.fn()} />);
  later.fireEvent.press(later.getByText('Today'));
  const rows = rowsOf(later);
  expect(rows[0]).toBe(today);
  // Finds the first row that ends in AM or PM, which skips the tabs and the row for now.
  expect(rows.find((row) => / [AP]M$/.test(row))).toBe(first);
});

// Both directions are tried, so each takeaway is once the one with the basket and once the one
// that is shown.
test.each([
  ['smash-yard', 'jade-pagoda-kitchen'],
  ['jade-pagoda-kitchen', 'smash-yard'],
])('a basket at %s doesn’t change what %s offers', async (ofBasket, slug) => {
  const app = await startApp({ time: '2026-06-05T18:00:00+01:00' });
  const { ScheduleOrder } = await import('../Screens/ScheduleOrderModal');
  async function offers() {
    const id = storeBySlug(slug)?.id ?? 0;
    await showTakeaway(app, id);
    app.store.dispatch(getPreorderSlotsFormAPISAction({ storeId: id }));
    await app.pass(2000);
    const page = await drawInApp(app, <ScheduleOrder onAnswer={jest.fn()} />);
    const rows = rowsOf(page);
    // Taken down after reading, so that the second call draws a sheet of its own.
    page.unmount();
    return rows;
  }
  const before = await offers();
  await openMenu(app, storeBySlug(ofBasket)?.id ?? 0);
  await fillBasket(app, [await plainDish(app)]);
  // Makes sure that the basket brings an order time along; without one, equal rows would prove
  // little.
  expect(app.store.getState().basketState.viewBasketResponse?.order_time).toBeDefined();
  expect(await offers()).toEqual(before);
});
