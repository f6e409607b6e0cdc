/*
 * Decides where a press on a transaction leads and what a long press copies. Rows without an order
 * do nothing but log the press. For the others, the country's wallet-to-card flag chooses between
 * the transaction's details and the order itself.
 */
import { useMemo } from 'react';
import type { AppStore } from '#/App/createAppStore';
import { showOrderTrackingWithOrderIDOnly } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectWalletToCardFlag } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { hasOrder } from '../../Utils/transactionTexts';
import {
  getTransactionDetailsSuccessAction,
  resetTransactionDetailAction,
} from '../../WalletActions';
import { WALLET_TYPE } from '../../WalletConstants';
import type { WalletTransaction } from '../../WalletModels';

const { ORDER_TRACKING, TRANSACTION_DETAILS_SCREEN, VIEW_ORDER } = SCREEN_OPTIONS;

/**
 * The element type allows undefined, so that a row without a type can be looked up; it is simply
 * not found.
 */
const OF_REFERRER: readonly (string | undefined)[] = [
  WALLET_TYPE.WALLET_TOPUP_REFERRER,
  WALLET_TYPE.WALLET_REVERSE_REFERRER,
];
/** Somebody else's order earned it. */
const isOfReferrer = ({ type }: WalletTransaction) => OF_REFERRER.includes(type);

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

function openDetails({ dispatch }: Store, row: WalletTransaction) {
  // The details open on the row, without a request.
  dispatch(resetTransactionDetailAction());
  // The row must be in the store before the navigation: the details screen compares the store's
  // row with the order of its route and loads if they differ.
  dispatch(getTransactionDetailsSuccessAction(row));
  handleNavigation(TRANSACTION_DETAILS_SCREEN.route_name, {
    transactionDetail: row,
    orderId: row.order_id,
  });
}

/**
 * Opens nothing for a referrer's row. A known order opens on its own screen; an unknown one is
 * handed on by ID alone.
 */
function openOrder({ dispatch, getState }: Store, row: WalletTransaction, isWide: boolean) {
  const { order_id: orderId } = row;
  if (isOfReferrer(row) || orderId === undefined) return;
  // Keyed by the order ID as text. The list may not be there yet, which counts as an unknown
  // order.
  const order = getState().orderManagementState.orderListObject?.[String(orderId)];
  if (!order) {
    dispatch(showOrderTrackingWithOrderIDOnly(orderId, isWide));
    return;
  }
  const route = isWide ? ORDER_TRACKING : VIEW_ORDER;
  handleNavigation(route.route_name, { orderId: order.id, storeID: order.store?.id });
}

/** What a press and a long press on a row do; the same functions as long as the layout stays. */
export function useRowPresses() {
  const store = useAppStore();
  const isWide = useIsWide();
  // The flag and the orders are read from the store at the time of the press, so they are up to
  // date without being dependencies.
  return useMemo(
    () => ({
      open(row: WalletTransaction) {
        logEvent(ANALYTICS_SCREENS.WALLET_PAGE, ANALYTICS_EVENTS.TRANSACTION_DETAILS_CLICKED);
        if (!hasOrder(row)) return;
        if (selectWalletToCardFlag(store.getState())) openDetails(store, row);
        else openOrder(store, row, isWide);
      },
      copyOrderId(row: WalletTransaction) {
        // Someone else's order ID is not copied, just as openOrder doesn't open it.
        if (hasOrder(row) && !isOfReferrer(row)) void copyToClipboard(String(row.order_id));
      },
    }),
    [store, isWide],
  );
}
