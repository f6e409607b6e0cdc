/*
 * Shows the order a visitor is waiting for and keeps its state fresh while the page is in front.
 * One selector finds the order for customers and guests alike, and a second decides whether asking
 * again makes sense. The hook that asks runs before the component returns null, so an order can
 * still appear on a page that began without one.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { CurrentOrderSection } from '#/AppModules/HomeModule/Screens/Home/OrderSections';
import {
  pollOrderListAction,
  refreshGuestOrderAction,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { STATUS_FETCH_TIMEOUT } from '#/AppModules/OrderManagementModule/OrderScreenConstants';
import {
  selectAwaitedOrder,
  selectGuestsAwaitedOrder,
} from '#/AppModules/OrderManagementModule/Utils/awaitedOrders';
import {
  selectGuestOrderUnderWay,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { startPoll } from '#/K3VBaseModule/Utils/startPoll';

/**
 * Defined once outside the component because three places depend on the same answer: the test for
 * news, the test for an order and the section that draws it.
 */
const selectOrder = (state: RootState) =>
  selectHasUserLoggedIn(state) ? selectAwaitedOrder(state) : selectGuestsAwaitedOrder(state);

/** There is an order to follow, or nobody could tell yet whether there is. */
function selectIsNewsDue(state: RootState): boolean {
  if (selectOrder(state)) return true;
  const { orderListFailure, guestOrder } = state.orderManagementState;
  // Signed in and without an order, a list that failed to load is the one case that leaves the
  // question open; a list that loaded has answered it.
  if (selectHasUserLoggedIn(state)) return orderListFailure;
  const own = selectGuestOrderUnderWay(state);
  // A guest's order stays unanswered while the loaded one has another id. With 12 under way and 7
  // loaded, asking goes on; once 12 itself is loaded and selectOrder still finds nothing to wait
  // for, it ends.
  return own !== undefined && !isSameId(own.orderId, guestOrder?.id);
}

/** Asks as the page comes to the front, and then for as long as there may be news. */
function useOrderNews() {
  const { dispatch } = useAppStore();
  const isFocused = useIsFocused();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const isNewsDue = useAppSelector(selectIsNewsDue);
  // An effect event sees the latest isSignedIn, so a running poll switches to the right action
  // without being restarted.
  const ask = useEffectEvent(() => {
    dispatch(isSignedIn ? pollOrderListAction() : refreshGuestOrderAction());
  });
  // isSignedIn is listed although only ask reads it, so that signing in or out asks at once and
  // not at the next turn of the poll.
  useEffect(() => {
    if (isFocused) ask();
  }, [isFocused, isSignedIn]);
  const isPolled = isFocused && isNewsDue;
  useEffect(() => {
    // What startPoll returns becomes the effect's cleanup, which React runs when the page loses
    // focus, no more news is due or the component goes. The arrow around ask is there because an
    // effect event is meant to be called from an effect, not handed on.
    if (isPolled) return startPoll(() => ask(), STATUS_FETCH_TIMEOUT);
  }, [isPolled]);
}

/** How far the order is that the visitor waits for. */
export function FrontOrder() {
  const styles = useStyles();
  const isWide = useIsWide();
  useOrderNews();
  // Selects a boolean and not the order, so progress within the same order doesn't render this
  // component again through this line.
  const hasOrder = useAppSelector((state) => selectOrder(state) !== undefined);
  if (!hasOrder) return null;
  return (
    <View style={isWide && styles.wide}>
      <CurrentOrderSection selectOrder={selectOrder} cardStyle={styles.card} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  wide: {
    width: '100%',
    maxWidth: 1200,
    alignSelf: 'center',
    paddingHorizontal: 40,
    paddingBottom: 40,
  },
  // The page has the card's own colour.
  card: { marginHorizontal: 0, borderWidth: 1, borderColor: colors.borderColor },
}));
