import type { WalletTransaction } from '#/AppModules/WalletModule/WalletModels';
import { WALLET_SEEDS } from '../data/wallets.ts';
import { asText, type Pence, sum } from '../pricing/money.ts';

const MINUTE = 60_000;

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

type Kept = WalletMovement & { readonly at: number };

const isDebit = ({ type }: Kept) => DEBITS.some((debit) => debit === type);

const rowOf = ({ at, orderId, type, amount, name, withdrawal = '0' }: Kept) =>
  ({
    order_id: orderId,
    type,
    amount: asText(amount),
    date: new Date(at).toISOString().slice(0, 19).replace('T', ' '),
    withdrawal_status: withdrawal,
    name,
  }) satisfies WalletTransaction;

/** Each customer's wallet: what came in and went out, whose sum is the balance. */
export function createWallets(now: () => number) {
  const wallets = new Map<number, readonly Kept[]>(
    Object.entries(WALLET_SEEDS).map(([customerId, seeds]) => [
      Number(customerId),
      seeds.map(({ minutesAgo, ...movement }) => ({
        ...movement,
        at: now() - minutesAgo * MINUTE,
      })),
    ]),
  );
  const of = (customerId: number) => wallets.get(customerId) ?? [];

  return {
    balance: (customerId: number): Pence =>
      sum(of(customerId).map((movement) => movement.amount * (isDebit(movement) ? -1 : 1))),

    add(customerId: number, movement: WalletMovement) {
      wallets.set(customerId, [{ ...movement, at: now() }, ...of(customerId)]);
    },

    /** As the apps read them, the newest first. */
    rows: (customerId: number) => of(customerId).map(rowOf),
  };
}

export type Wallets = ReturnType<typeof createWallets>;
