/*
 * Decides whether an order gets the help page's host, by checking its type, payment, status and
 * channel together. One failed check gives undefined, and the state is then not read.
 */
import type { RootState } from '#/App/rootReducer';
import { BasketConstants } from '#/AppModules/BasketModule/BasketConstants';
import { selectOrderHelpHost } from '#/AppModules/SupportModule/Utils/orderHelpAddress';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_TYPE } from '../OrderManagementConstants';
import type { OrderReceipt } from '../OrderManagementModels';

const CASH = '0';

type PlacedOrder = Pick<OrderReceipt, 'sending' | 'payment' | 'status' | 'online_offline'>;

/** The page of help knows orders that were paid online and accepted, and are brought. */
export function helpHostOf(order: PlacedOrder | Missing, state: RootState): string | undefined {
  // The empty record lets a missing order run through the same checks.
  const { sending, payment, status, online_offline } = order ?? {};
  // Payment is compared as text, so '0' counts as unpaid here.
  const isPaid = isNonEmptyString(payment) && payment !== CASH;
  // Status '1' fails, '2' passes.
  const isAccepted = safeIntValue(status) > 1;
  const isOnline = online_offline === BasketConstants.ONLINE;
  const isKnown = sending !== ORDER_TYPE.COLLECTION && isPaid && isAccepted && isOnline;
  return isKnown ? selectOrderHelpHost(state) : undefined;
}
