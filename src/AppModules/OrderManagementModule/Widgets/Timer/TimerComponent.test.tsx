/*
 * Tests what the timer displays and what it tells a screen reader, for countdowns, dates and
 * pre-orders. A helper starts an app, puts a store configuration in place and draws a timer whose
 * due time is given in seconds from now. Tests then move the app's clock or redraw the same timer
 * with new props, so what carries over from one drawing to the next is tested too.
 */
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import type { TimerComponentProps } from './TimerComponent';

/**
 * Makes a takeaway promise days instead of times; spread into a store wherever a test needs that.
 */
const BY_DAY = { set_preorder_to_select_date_only: 'ENABLED' };

/** The timer of an order that is due so many seconds from now, on a clock far from the device's. */
async function draw(
  store: TimerComponentProps['store'] = { id: 5 },
  opened: TimerComponentProps['store'] = null,
) {
  const app = await startApp();
  // The configuration of the takeaway opened last, which may differ from the store that the order
  // carries.
  app.store.dispatch({ type: 'store_config_success', payload: opened });
  const { now } = await import('#/K3VBaseModule/Utils/TimeValue');
  const { TimerComponent } = await import('./TimerComponent');
  // The due time is written as Sydney's wall clock without an offset, so the countdown is right
  // only if the component applies the zone as well.
  const zone = 'Australia/Sydney';
  const timer = (seconds: number, more: Partial<TimerComponentProps> = {}) => (
    <TimerComponent
      id={1}
      delivery_time={now(zone).add(seconds, 'seconds').format('YYYY-MM-DD HH:mm:ss')}
      time_zone={zone}
      pre_order_time={null}
      status="2"
      store={store}
      showTimerForPreorder
      {...more}
    />
  );
  const page = await drawInApp(app, timer(3600));
  const text = () => page.getByTestId(/timer_text_1/).props.children;
  return {
    text,
    spoken: () => page.getByTestId(/timer_text_1/).props['aria-label'],
    wait: (seconds: number) => page.act(() => app.pass(seconds * 1000)),
    // The extra props are spread last, so a delivery_time among them replaces the one worked out
    // from the seconds.
    redraw(seconds: number, more?: Partial<TimerComponentProps>) {
      page.rerender(timer(seconds, more));
      return text();
    },
  };
}

// Waiting 100 seconds on 01:30 passes the due time, and the display stops at 00:00. 49 hours are
// two days and one hour, shown as 02 Days. A missing or zero date then leaves that last text
// standing.
test('it counts down on the takeaway’s clock, and anew from a new time', async () => {
  const { text, wait, redraw } = await draw();
  expect(text()).toBe('01:00:00');
  await wait(1);
  expect(text()).toBe('59:59');
  expect(redraw(90)).toBe('01:30');
  await wait(100);
  expect(text()).toBe('00:00');
  expect(redraw(49 * 3600)).toBe('02 Days');
  for (const delivery_time of [null, '0000-00-00 00:00:00'])
    expect(redraw(0, { delivery_time })).toBe('02 Days');
});

test('a screen reader hears what the time is for, but not before a date', async () => {
  const { spoken, redraw } = await draw();
  redraw(90, { spokenLabel: 'Expected in' });
  expect(spoken()).toBe('Expected in 01:30');
  // The store now promises days, so the text is a date and the spoken label is dropped.
  redraw(91, { spokenLabel: 'Expected in', store: { id: 5, ...BY_DAY } });
  expect(spoken()).toBeUndefined();
});

// The rows cover the order's own store, an opened one with another id, which is ignored, and an
// opened one with the same id, which wins even though one id is a number and the other a string.
test.each([
  ['its own word', { id: 5, ...BY_DAY }, null, 'Tomorrow'],
  ['the word of another one', { id: 5 }, { id: 6, ...BY_DAY }, '01:00:00'],
  ['its newest word', { id: 5 }, { id: '5', ...BY_DAY }, 'Tomorrow'],
])('a takeaway promises days or times by %s', async (_, ofOrder, opened, expected) => {
  const { text } = await draw(ofOrder, opened);
  expect(text()).toBe(expected);
});

test('of an order for later it shows the customer’s time, and once that is accepted the takeaway’s', async () => {
  const { redraw } = await draw();
  // The two times differ so that the text shows which was used: 6 PM is the customer's wish, 7:30
  // PM the takeaway's time.
  const times = { pre_order_time: '2099-06-06 18:00:00', delivery_time: '2099-06-06 19:30:00' };
  expect(redraw(0, { ...times, status: '1' })).toBe('Sat 06 Jun 6 PM');
  expect(redraw(0, { ...times, status: '2', time_zone: 'Europe/London' })).toBe(
    'Sat 06 Jun 7:30 PM',
  );
});
