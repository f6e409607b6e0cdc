import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

let mockEnd: (() => void) | undefined;
// No native player runs here.
jest.mock('#/platform/ui/animation', () => ({
  Animation: ({ onEnd }: { onEnd?: () => void }) => {
    mockEnd = onEnd;
    return null;
  },
}));

const SECOND = 1000;
const ORDER = 5;

/** The first minute of an order that was placed so many seconds ago. */
async function follow(secondsAgo: number, firstStatus = '1', heldId = ORDER, sending = 'to') {
  const app = await startApp();
  const { now } = await import('#/K3VBaseModule/Utils/TimeValue');
  const { OrderStatusAnimation } = await import('./OrderStatusAnimation');
  const orderPlacedTime = now('Europe/London')
    .subtract(secondsAgo, 'seconds')
    .format('YYYY-MM-DD HH:mm:ss');
  const setState = jest.fn();
  const widget = (status: string) => (
    <OrderStatusAnimation
      status={status}
      orderPlacedTime={orderPlacedTime}
      timeZone="Europe/London"
      orderId={ORDER}
      orderDetails={{ id: heldId, status, sending }}
      setState={setState}
      screenName="order_status_screen"
    />
  );
  const { act, ...page } = await drawInApp(app, widget(firstStatus));
  return {
    wait: (seconds: number) => act(() => app.pass(seconds * SECOND)),
    become: (status: string) => page.rerender(widget(status)),
    end: () => act(() => mockEnd?.()),
    text: () => page.queryByTestId(/order_status_description/)?.props.children,
    isAccepted: () => page.queryByText(enGb.ORDER_ACCEPTED_SUCCESS) !== null,
    isOver: () => setState.mock.calls.some(([name, value]) => name === 'showTracking' && value),
  };
}

const FIVE = [
  enGb.ORDER_STATUS_RECEIVING,
  enGb.ORDER_STATUS_MANUALLY,
  enGb.ORDER_STATUS_NOTIFICATION,
  enGb.ORDER_STATUS_DID_YOU,
  enGb.ORDER_STATUS_CROWD,
];

test('slides pass the first minute, from the second at which the page opens', async () => {
  const early = await follow(5);
  const seen = [early.text()];
  for (const pause of [5, 1, 10, 5, 10, 60]) {
    await early.wait(pause);
    seen.push(early.text());
  }
  const [first, ...others] = FIVE;
  expect(seen).toEqual([first, first, ...others, FIVE[4]]);
  expect(early.isOver()).toBe(false);
});

test.each([
  [50, FIVE[4]],
  [200, FIVE[4]],
  // The takeaway's clock is behind.
  [-90, FIVE[0]],
])('opened %i seconds after the order', async (secondsAgo, text) => {
  expect((await follow(secondsAgo)).text()).toBe(text);
});

test('whoever sits at a table asks the staff, and needn’t call', async () => {
  const page = await follow(50, '1', ORDER, 'restaurant');
  expect(page.text()).toBe(`${enGb.ORDER_NOT_ACCEPTED} ${enGb.ASK_STAFF}`);
});

test('says nothing of an order that waits for its payment, until it has been sent', async () => {
  const page = await follow(5, '0');
  await page.wait(10);
  expect(page.text()).toBeUndefined();
  page.become('1');
  expect(page.text()).toBe(FIVE[1]);
});

test('the tracker comes once the good news has been told, also if its animation never ends', async () => {
  for (const status of ['2', '2.5']) {
    const page = await follow(5);
    page.become(status);
    expect([page.isAccepted(), page.isOver()]).toEqual([true, false]);
    page.end();
    expect(page.isOver()).toBe(true);
  }
  const stuck = await follow(5);
  stuck.become('2');
  await stuck.wait(10);
  expect(stuck.isOver()).toBe(true);
});

test.each([
  ['2', ORDER, true],
  ['4', ORDER, true],
  ['0', ORDER, false],
  ['3', ORDER + 1, false],
])(
  'opened at status %s, for order %i: the tracker comes at once: %s',
  async (status, id, isOver) => {
    const page = await follow(5, status, id);
    expect([page.isAccepted(), page.isOver()]).toEqual([false, isOver]);
  },
);
