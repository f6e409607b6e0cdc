import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { LatePreviousOrders } from '#/AppModules/OrderManagementModule/Components/PreviousOrders/LatePreviousOrders';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import {
  selectRecentOrders,
  selectRecentTakeawayOrders,
  selectShowPreviousOrderItem,
} from '../../MenuSelectors';
import { filterCurrentTakeAwayOrder } from '../../Utils/itemLists';

/**
 * Until the answer for this takeaway comes, the orders of the one before may be held, and those here are
 * known from the latest of all.
 */
const selectOrdersHere = createSelector(
  [
    selectRecentTakeawayOrders,
    (state: RootState) => selectRecentOrders(state)?.data,
    (state: RootState) => selectStoreConfigResponse(state)?.id,
  ],
  (recent, latest, storeId) => filterCurrentTakeAwayOrder(recent ?? latest, storeId),
);

/** What the customer had here before; some apps show it as a category of the menu instead. */
export function OrdersHere() {
  const isCategory = useAppSelector(selectShowPreviousOrderItem);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const orders = useAppSelector(selectOrdersHere);
  const isWide = useIsWide();
  const styles = useStyles();
  if (isCategory || !isSignedIn || orders.length === 0) return null;
  return (
    <LatePreviousOrders
      screenName="menu_screen"
      takeAwayRecentOrder={orders}
      widgetStyle={isWide ? styles.block : styles.narrow}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  block: { padding: 16, borderRadius: 10, backgroundColor: colors.white },
  narrow: { paddingHorizontal: 12, paddingTop: 12 },
}));
