import type { LinkedReceipt } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { isNativeOrder } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { isPBLPaidOrder } from './payByLink';

/** What there is to say of an order that can't be paid, or not any more. */
export type LinkResult =
  'paid' | 'cancelled' | 'processing' | 'expiredOrder' | 'expiredLink' | 'failed';

/** "uncertain" is an order whose payment got no answer. */
export type LinkNotice = LinkResult | 'uncertain';

/** "own" is settled and belongs to whoever looks at it: he follows it as any other order. */
type LinkLook = 'loading' | 'ready' | 'own' | LinkResult;

/** Cancelled, or deleted by the takeaway. */
const CANCELLED: readonly number[] = [4.1, 4.5, 5];
const CARD_PROCESSING = 11;

type Code = LooseNumber | Missing;

/** Nothing while the order waits to be paid. */
export function settledAs(payment: Code, status: Code): LinkResult | undefined {
  const reached = safeFloatValue(status);
  if (CANCELLED.includes(reached)) return 'cancelled';
  if (reached === CARD_PROCESSING) return 'processing';
  return isPBLPaidOrder(payment, status) ? 'paid' : undefined;
}

interface Visit {
  readonly order: LinkedReceipt | null;
  /** The takeaway that payments go to. */
  readonly storeId: Code;
  /** Nobody's while signed out. */
  readonly userId: Code;
  /** The payment has just gone through. */
  readonly hasPaid: boolean;
}

export const isOwnOrder = (userId: Code, order: LinkedReceipt | null): boolean =>
  isValidString(userId) && isSameId(userId, order?.customer_id);

export const isExpiredLink = ({ message, outcome }: LinkedReceipt): boolean =>
  isValidString(message) && outcome === Constants.FAILED;

export function judgeLink({ order, storeId, userId, hasPaid }: Visit): LinkLook {
  if (!order) return 'loading';
  const { id, payment, status, error } = order;
  if (isValidString(id)) {
    const settled = settledAs(payment, status);
    if (settled)
      return isOwnOrder(userId, order) && !isNativeOrder(order.product_id) ? 'own' : settled;
    if (hasPaid) return 'paid';
    return isValidString(storeId) && isSameId(storeId, order.store_id) ? 'ready' : 'failed';
  }
  if (isExpiredLink(order)) return 'expiredOrder';
  return isValidString(error) ? 'expiredLink' : 'failed';
}
