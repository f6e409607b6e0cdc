/*
 * Shows a signed-in customer the orders under way and the recent ones, or nothing. The pending ids
 * come from the order state and the recent orders from the home page's response, so the two can
 * arrive at different times; useIsInTime has a say in whether they still appear.
 */
import { LatePreviousOrders } from '#/AppModules/OrderManagementModule/Components/PreviousOrders/LatePreviousOrders';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { useIsInTime } from './useIsInTime';

/** The customer's orders above the takeaways: those under way, and the latest ones. */
export function ListOrders() {
  const isWide = useIsWide();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const pending = useAppSelector((state) => state.orderManagementState.pendingOrderArrayID);
  const recent = useAppSelector((state) => state.yumviaHomeState.recentOrdersResponse?.data);
  // A missing list and an empty one both mean that no order is under way.
  const isUnderWay = Boolean(pending?.length);
  // An order that is under way is worth a jump.
  const isInTime = useIsInTime(isUnderWay || Boolean(recent?.length), isUnderWay);
  // One kind of order is enough: no pending ids and 2 recent orders still draw the widget. Signing
  // out hides it even if the store still holds orders.
  if (!isSignedIn || !isInTime || !(isUnderWay || recent?.length)) return null;
  return (
    <LatePreviousOrders
      screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
      takeAwayRecentOrder={recent}
      pendingOrderArrayID={pending}
      cardStyle={isWide && { paddingHorizontal: 8 }}
      widgetStyle={{ marginTop: 12, marginBottom: 0, paddingBottom: 0, paddingHorizontal: 16 }}
    />
  );
}
