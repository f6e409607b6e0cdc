/*
 * Tests the help options and the rules behind them against a fixed clock, since most of the rules
 * depend on an order's age. Orders come from one small builder whose defaults each case overrides,
 * and the tables state the outcome beside the input. Phone links are checked at the end.
 */
import { HELP_OPTIONS_TYPE as TYPE } from '#/AppModules/SupportModule/SupportConstants';
import type { OrderRecord } from '../OrderManagementModels';
import { getPhonenumberLink } from './helpContacts';
import {
  CancelOrderReasonsList,
  getOngoingOrderOptions,
  getOrderHelpViewType,
  getPreviousOrderOptions,
  isCancelBtnDisabled,
} from './helpOptions';
import {
  getRefundByWalletOrder,
  isCashOrder,
  isDeliveryTimeUpdateOrder,
  isHelpVisibleHours,
  isRefundByWalletInProgress,
  isWalletOrder,
} from './helpRules';

const LONDON = 'Europe/London';

// 00:10 in London: orders of some minutes ago were placed the day before.
beforeEach(() => void jest.useFakeTimers({ now: new Date('2026-06-05T23:10:00Z') }));
afterEach(() => void jest.useRealTimers());

/**
 * By default a delivery that is placed but not yet accepted; `rest` is spread last, so a case can
 * replace each of these fields.
 */
const at = (time: string, rest: OrderRecord = {}): OrderRecord => ({
  order_placed_on: `2026-06-${time}`,
  time_zone: LONDON,
  status: '1',
  sending: 'to',
  ...rest,
});

// Both ends of the window are exclusive: at exactly 8 and exactly 15 minutes the row is there but
// opens an answer. Being accepted, or being in the shop itself, closes the window at 10 minutes
// too.
it.each([
  ['7 minutes', 'nowhere', at('06 00:03:00')],
  ['exactly 8', 'to an answer', at('06 00:02:00')],
  ['8 and a second', 'to the form', at('06 00:01:59')],
  ['almost 15', 'to the form', at('05 23:55:01')],
  ['exactly 15', 'to an answer', at('05 23:55:00')],
  ['10, accepted', 'to an answer', at('06 00:00:00', { status: '2' })],
  ['10, in its own shop', 'to an answer', at('06 00:00:00', { sending: 'waiting' })],
])('after %s, the row for cancelling leads %s', (_, leadsTo, order) => {
  const options = getOngoingOrderOptions(order, null);
  const cancel = options?.find(({ type }) => type === TYPE.CANCEL_ORDER);
  const answers = cancel?.isDropDownAvailable ? 'to an answer' : 'to the form';
  expect(cancel ? answers : 'nowhere').toBe(leadsTo);
  // The row for cancelling is the one that goes missing, which leaves 4 of the 5 options.
  expect(options).toHaveLength(cancel ? 5 : 4);
});

it('offers help only where the order’s time can be told, and no refund that nobody waits for', () => {
  const { time_zone, ...withoutZone } = at('06 00:00:00');
  expect(getOngoingOrderOptions(withoutZone, null)).toBeUndefined();
  // The default zone stands in for the missing one. The two flags then take out ids 1 and 4,
  // though the order is 10 minutes old and could be cancelled.
  expect(getOngoingOrderOptions(withoutZone, LONDON, true, false)?.map(({ id }) => id)).toEqual([
    2, 3, 5,
  ]);
  const hasRefund = (order: OrderRecord) =>
    getPreviousOrderOptions(order).some(({ type }) => type === TYPE.REFUND_DELAYS);
  // The refund row needs both fields: the next lines change one at a time, to cash and to a status
  // that isn't cancelled, and each removes the row.
  const paidByCard = { payment: '3', status: '4.1' };
  expect(hasRefund(paidByCard)).toBe(true);
  expect(hasRefund({ ...paidByCard, payment: '0' })).toBe(false);
  expect(hasRefund({ ...paidByCard, status: '3.5' })).toBe(false);
  // The number and its text find the same name; an unknown value and null give an empty text.
  expect([4, '4', 10, null].map(getOrderHelpViewType)).toEqual([
    'cancel_order',
    'cancel_order',
    '',
    '',
  ]);
});

// The expected value is true when the buttons may be pressed. Reason 1 has no text field and wants
// no text; reason 3 needs one, and the word "null" doesn't count as text.
it.each([
  [undefined, 'typed', false],
  [1, '', true],
  [1, 'typed', false],
  [3, '', false],
  [3, 'null', false],
  [3, 'typed', true],
])('with reason %s and the text "%s" an order can be cancelled: %s', (id, text, isEnabled) => {
  const reason = CancelOrderReasonsList().find((one) => one.id === id);
  expect(isCancelBtnDisabled(text, reason)).toBe(isEnabled);
});

it('covers an order until its last whole hour is over', () => {
  const isCovered = (placedOn: string, hours: unknown = 72) =>
    isHelpVisibleHours(
      { order_help_cx_toggle: { enable: true }, order_help_cx_duration: { hours } },
      placedOn,
      LONDON,
    );
  // Placed at 23:11, the order is 72 hours and 59 minutes old, which counts as 72 whole hours. One
  // minute earlier makes it 73, which is over the limit.
  expect(isCovered('2026-06-02 23:11:00')).toBe(true);
  expect(isCovered('2026-06-02 23:10:00')).toBe(false);
  expect(isCovered('2026-06-02 23:11:00', 'many')).toBe(true);
});

it('tells who paid, and whether the wallet still waits for its refund', () => {
  const paid = (card?: string, wallet?: string) => ({
    total_paid_by_card: card,
    total_paid_by_wallet: wallet,
  });
  // With no `payment` field the totals decide, and both must be zero: a missing wallet total isn't
  // taken for zero.
  expect([paid('0.00', '0.00'), paid('0.00')].map(isCashOrder)).toEqual([true, false]);
  expect(
    [paid('0', '5.00'), paid('1.00', '5.00'), paid(undefined, '5.00')].map(isWalletOrder),
  ).toEqual([true, false, false]);

  const refund = (destination: number | string, refund_status_id: string) => [
    { id: 7, refund_request_log: { destination, refund_status_id } },
  ];
  // Null means that the order isn't listed as a wallet refund at all; false means that it is, but
  // isn't in progress.
  const state = (orders: readonly OrderRecord[]) => {
    const listed = getRefundByWalletOrder({ id: 7 }, orders);
    return listed && isRefundByWalletInProgress(listed);
  };
  expect(state(refund(3, '2'))).toBe(true);
  expect(state(refund(3, '4'))).toBe(false);
  // A destination of '3' as text is still found in the list, but the check for progress compares
  // strictly with the number.
  expect(state(refund('3', '2'))).toBe(false);
  expect(state(refund(1, '2'))).toBeNull();
});

it('knows whether a takeaway that was asked for a new time has answered', () => {
  const order = { data: { id: 7, status: '2' } };
  // The id is a text here and a number in the order, and they must still match.
  const asked = { orderId: '7', requestedTime: '2026-06-06 00:00:00' };
  const answered = { ...asked, isDeliveryTimeUpdated: true, updated_delivery_time: '00:30' };
  // The pair holds the answer for a pending request first, then the one for an answered request.
  const look = (request: typeof asked) =>
    [true, false].map((isPending) => isDeliveryTimeUpdateOrder([request], order, isPending));
  expect(look(asked)).toEqual([true, false]);
  expect(look(answered)).toEqual([false, true]);
});

it('dials a number from anywhere, and leaves alone what is none', () => {
  const dialled = ['01904 960001', '+44 1904 960001', 'ask inside', null].map((number) =>
    getPhonenumberLink(number, 'GB'),
  );
  expect(dialled).toEqual(['+441904960001', '+441904960001', 'ask inside', null]);
});
