import type { AppStore } from '#/App/createAppStore';
import { loadWallet } from '#/AppModules/WalletModule/Utils/loadWallet';
import { resetTransactionDetailAction } from '#/AppModules/WalletModule/WalletActions';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../OrderManagementModels';

interface Refund {
  readonly orderId: LooseNumber | Missing;
  readonly amount: LooseNumber | undefined;
}

/** What can go on to the card: its own part when the wallet paid the rest. */
export function transferableRefund(order: OrderRecord): Refund {
  const { id: orderId, total, total_paid_by_card: card, total_paid_by_wallet: wallet } = order;
  const isSplit = isGreaterThanFloatZero(card) && isGreaterThanFloatZero(wallet);
  return { orderId, amount: isSplit ? card : total };
}

/** Leads to the wallet's entry for a refund, from which it can be moved to the card. */
export function openWalletTransfer(store: Pick<AppStore, 'dispatch' | 'getState'>, refund: Refund) {
  store.dispatch(resetTransactionDetailAction());
  loadWallet(store);
  handleNavigation(SCREEN_OPTIONS.TRANSACTION_DETAILS_SCREEN.route_name, {
    ...refund,
    isFromCancelOrderView: true,
  });
}
