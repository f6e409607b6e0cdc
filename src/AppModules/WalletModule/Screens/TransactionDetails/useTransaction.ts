/*
 * Finds the transaction row for the details screen and asks the service for it when the row isn't
 * at hand. A row handed over by the route spares the request on opening; otherwise the store's row
 * counts only if its order matches the route's. Leaving the screen clears the store's row, so
 * coming back finds none of this order and loads again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useLayoutEffect } from 'react';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getTransactionType, hasGoneToCard } from '../../Utils/transferRules';
import { getTransactionDetailsAction, resetTransactionDetailAction } from '../../WalletActions';
import type { WalletTransaction } from '../../WalletModels';

/**
 * One shared object, so that the identity check below can tell "no row" from a row.
 */
const NOTHING: WalletTransaction = {};

/** The row that the route means. The state holds one row, perhaps still that of another order. */
export function useTransaction(params: Partial<ParamsOf<'transaction_details_screen'>> = {}) {
  const { orderId, amount, transactionDetail } = params;
  // An address can't carry it.
  const handed = typeof transactionDetail === 'object' ? transactionDetail : undefined;
  const { dispatch, getState } = useAppStore();
  const held = useAppSelector(({ walletState }) => walletState.transactionDetails ?? handed);
  const isFetching = useAppSelector(({ walletState }) => walletState.fetchingDetails);
  // Compared as text, since one side may be a number: 812 and '812' are the same order.
  const isOwn = (row: WalletTransaction) => String(row.order_id) === String(orderId);

  function load() {
    if (!isValidString(orderId)) return;
    const known = getState().walletState.transactionDetails;
    const row = handed ?? (isOwn(known) ? known : NOTHING);
    const type = getTransactionType(row.type, hasGoneToCard(row));
    // An empty amount also falls through to the row's, then to null. The type is null when no row
    // is known.
    dispatch(getTransactionDetailsAction(orderId, amount || row.amount || null, type));
  }

  const open = useEffectEvent(() => {
    if (!handed) load();
  });
  // Before the first frame, which would tell of a failure.
  useLayoutEffect(() => open(), []);

  const comeBack = useEffectEvent(() => {
    const { fetchingDetails, transactionDetails } = getState().walletState;
    if (!fetchingDetails && !isOwn(transactionDetails)) load();
  });
  // The callback must stay the same between renders: a new one would run the cleanup and clear the
  // row while the screen is still in front.
  useFocusEffect(
    useCallback(() => {
      comeBack();
      return () => void dispatch(resetTransactionDetailAction());
    }, [dispatch]),
  );

  const transaction = isOwn(held) ? held : NOTHING;
  const loaded = transaction === NOTHING ? 'failed' : 'filled';
  return { transaction, load, look: isFetching ? 'loading' : loaded } as const;
}
