import type { WalletMovement } from '../state/wallets.ts';
import { pastOrderGroups } from './pastOrders.ts';
import { DEMO_ID, SAVER_ID } from './people.ts';
import { findStore } from './stores.ts';

export interface WalletSeed extends WalletMovement {
  readonly daysAgo: number;
  /** How many days ago it was moved to the card, which makes another row. */
  readonly movedDaysAgo?: number;
}

type Facts = Pick<WalletSeed, 'withdrawal' | 'movedDaysAgo'>;

const ORDERS =
  pastOrderGroups()
    .find(({ customerId }) => customerId === DEMO_ID)
    ?.orders() ?? [];

/** Of the order that stands there among the demo customer's, the newest first. */
function ofOrder(place: number) {
  const order = ORDERS[place - 1];
  return { orderId: order?.id ?? 0, name: findStore(order?.storeId)?.name ?? '' };
}

const row =
  (type: WalletMovement['type']) =>
  (daysAgo: number, amount: number, place = 0, facts: Facts = {}): WalletSeed => ({
    ...(place ? ofOrder(place) : { orderId: 0, name: 'Yumvia' }),
    type,
    amount,
    daysAgo,
    ...facts,
  });

const deposit = row('wallet_deposit');
const refund = row('wallet_refund');
const payment = row('wallet_payment');
const friend = row('wallet_topup_referrer');
const friendTakenBack = row('wallet_reverse_referrer');
const MOVABLE = { withdrawal: '1' } as const;

/** In pence, the newest first. What can still be moved to the card is less than the whole. */
const OF_DEMO: readonly WalletSeed[] = [
  refund(2, 240, 3, MOVABLE),
  // It gives back what the wallet had paid.
  refund(2, 120, 3),
  friend(3, 250),
  payment(3, 500, 3),
  deposit(5, 200, 5, MOVABLE),
  friendTakenBack(7, 250),
  refund(8, 180, 7, { movedDaysAgo: 7 }),
  friend(8, 250),
  refund(10, 150, 8),
  refund(12, 90, 9),
  payment(13, 1219, 10),
  refund(14, 200, 11, { movedDaysAgo: 13 }),
  deposit(21, 100),
  friend(23, 250),
  refund(24, 50, 14),
  refund(25, 80, 15),
  refund(26, 120, 16, { movedDaysAgo: 25 }),
  refund(29, 130, 19, MOVABLE),
  // Too old by now.
  refund(31, 150, 20, MOVABLE),
  deposit(40, 100),
  friendTakenBack(47, 250),
  friend(52, 250),
  deposit(60, 50),
  friendTakenBack(71, 250),
  friend(74, 250),
  deposit(83, 50),
  friendTakenBack(90, 250),
  friend(95, 250),
  deposit(102, 50),
  friendTakenBack(110, 250),
  friend(113, 250),
  deposit(121, 50),
  deposit(150, 59),
  deposit(160, 100),
  deposit(171, 100),
  row('wallet_reverse_referree')(185, 500),
  row('wallet_topup_referree')(190, 500),
];

/** By customer; everybody else's wallet is empty. */
export const WALLET_SEEDS: readonly (readonly [
  customerId: number,
  seeds: readonly WalletSeed[],
])[] = [
  [DEMO_ID, OF_DEMO],
  [SAVER_ID, [deposit(9, 15_000)]],
];
