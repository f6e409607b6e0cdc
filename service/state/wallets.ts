import type { WalletTransaction } from '#/AppModules/WalletModule/WalletModels';
import { notFound, unprocessable } from '../answers.ts';
import { WALLET_SEEDS, type WalletSeed } from '../data/wallets.ts';
import { localTime, momentText } from '../hours.ts';
import { asText, type Pence, sum } from '../pricing/money.ts';

const DAY = 24 * 60 * 60_000;
/** So long can money be moved to the card. */
const MOVABLE_FOR = 30 * DAY;
/** Only this country has wallets. */
const ZONE = 'Europe/London';

const CREDITS = [
  'wallet_deposit',
  'wallet_refund',
  'wallet_topup_referrer',
  'wallet_topup_referree',
] as const;
const DEBITS = [
  'wallet_payment',
  'wallet_to_card',
  'wallet_reverse_referrer',
  'wallet_reverse_referree',
] as const;
const TO_CARD = 'wallet_to_card' as const;

export interface WalletMovement {
  readonly type: (typeof CREDITS | typeof DEBITS)[number];
  /** Never negative: the type tells whether it comes or goes. */
  readonly amount: Pence;
  /** 0 when it belongs to no order. */
  readonly orderId: number;
  /** The takeaway's. */
  readonly name: string;
  /** Whether it can be moved to a card: "0" no, "1" yes, "2" it has been. */
  readonly withdrawal?: '0' | '1' | '2';
}

interface Kept extends WalletMovement {
  readonly at: number;
  /** When it went to the card. */
  readonly movedAt?: number;
}

/** What the apps know a row by. */
interface Wanted {
  readonly orderId: number;
  readonly amount?: Pence;
  readonly type?: string;
}

const isDebit = ({ type }: Kept) => DEBITS.some((debit) => debit === type);
const isMoney = ({ type }: Kept) => type === 'wallet_refund' || type === 'wallet_deposit';

const rowOf = ({ at, orderId, type, amount, name, withdrawal = '0' }: Kept) =>
  ({
    order_id: orderId,
    type,
    // As the rest of the service, it writes some amounts as numbers.
    amount: type === 'wallet_refund' ? amount / 100 : asText(amount),
    date: momentText(localTime(at, ZONE)),
    withdrawal_status: withdrawal,
    name,
  }) satisfies WalletTransaction;

/** A credit that was moved, and the row of its way to the card. */
const moved = (credit: Kept, movedAt: number): readonly [Kept, Kept] => [
  { ...credit, withdrawal: '2', movedAt },
  { ...credit, type: TO_CARD, at: movedAt, withdrawal: '0' },
];

function keptFrom(
  { daysAgo, movedDaysAgo, ...movement }: WalletSeed,
  now: number,
): readonly Kept[] {
  const credit = { ...movement, at: now - daysAgo * DAY };
  return movedDaysAgo === undefined ? [credit] : moved(credit, now - movedDaysAgo * DAY);
}

const newestFirst = (rows: readonly Kept[]) => rows.toSorted((one, other) => other.at - one.at);

/** Each customer's wallet: what came in and went out, whose sum is the balance. */
export function createWallets(now: () => number) {
  const start = now();
  // Not all at one hour; rows of the same day keep their order.
  const momentOf = (place: number) => start - place * 17 * 60_000;
  const wallets = new Map<number, readonly Kept[]>(
    WALLET_SEEDS.map(([customerId, seeds]) => [
      customerId,
      newestFirst(seeds.flatMap((seed, place) => keptFrom(seed, momentOf(place)))),
    ]),
  );
  const of = (customerId: number) => wallets.get(customerId) ?? [];
  const balance = (customerId: number): Pence =>
    sum(of(customerId).map((movement) => movement.amount * (isDebit(movement) ? -1 : 1)));

  const isMovable = ({ withdrawal, at }: Kept) => withdrawal === '1' && now() - at < MOVABLE_FOR;

  function reasonAgainst({ withdrawal }: Kept) {
    if (withdrawal === '2') return 'This money has been moved to your card already.';
    return withdrawal === '1'
      ? 'The time to move this money to your card has passed.'
      : 'This money can’t be moved to a card.';
  }

  return {
    balance,

    add(customerId: number, movement: WalletMovement) {
      wallets.set(customerId, [{ ...movement, at: now() }, ...of(customerId)]);
    },

    /** As the apps read them, the newest first. */
    rows: (customerId: number) => of(customerId).map(rowOf),

    /** One row, by what the apps know of it; once it has been moved, with the date of that. */
    row(customerId: number, { orderId, amount, type }: Wanted) {
      const rows = of(customerId).filter((row) => row.orderId === orderId && row.type !== TO_CARD);
      const alike = rows.filter((row) => amount === undefined || row.amount === amount);
      function find() {
        if (type === TO_CARD) return alike.find(({ movedAt }) => movedAt) ?? alike.find(isMoney);
        if (type) return alike.find((row) => row.type === type);
        // A link knows the order, and perhaps what the whole order had cost.
        return alike.find(isMoney) ?? rows.find(isMoney) ?? rows[0];
      }
      const found = find();
      if (!found) throw notFound('Your wallet has no such transaction.');
      const { movedAt } = found;
      if (!movedAt) return { ...rowOf(found), isMoved: false };
      const shown = { ...found, at: movedAt, type: type === TO_CARD ? TO_CARD : found.type };
      return { ...rowOf(shown), isMoved: true };
    },

    /** Takes a refund or a deposit out again, once. */
    moveToCard(customerId: number, { orderId, amount }: Required<Omit<Wanted, 'type'>>) {
      const credits = of(customerId).filter(
        (row) => isMoney(row) && orderId > 0 && row.orderId === orderId && row.amount === amount,
      );
      const credit = credits.find(isMovable) ?? credits[0];
      if (!credit) throw unprocessable('Your wallet has no such transaction.');
      if (!isMovable(credit)) throw unprocessable(reasonAgainst(credit));
      if (amount > balance(customerId)) throw unprocessable('Your wallet doesn’t hold enough.');
      const [left, way] = moved(credit, now());
      wallets.set(customerId, [way, ...of(customerId).map((row) => (row === credit ? left : row))]);
    },
  };
}

export type Wallets = ReturnType<typeof createWallets>;
