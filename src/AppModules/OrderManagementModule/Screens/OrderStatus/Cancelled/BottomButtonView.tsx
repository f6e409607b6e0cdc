/*
 * Decides what the bar below an order may offer and what its buttons do, and leaves the drawing to
 * `OrderStatusBottomButton`. Whether cancelling is possible is worked out while drawing, whereas
 * rating reads the profile, country and store pages only at the press. Viewing the receipt is
 * passed straight on to the parent.
 */
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStorePages } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { handleReDirectToStoreReview } from '#/K3VBaseModule/Utils/DeviceActions';
import { ORDER_STATUS } from '../../../OrderManagementConstants';
import type { OrderRecord } from '../../../OrderManagementModels';
import { isCancelWindowOpen } from '../../../Utils/helpRules';
import { OrderStatusBottomButton } from './OrderStatusBottomButton';

export interface BottomButtonViewProps {
  readonly orderDetails: OrderRecord;
  readonly screenName: string;
  /** A guest follows the order by this token. */
  readonly comparedGuestUserToken?: Text;
  readonly orderId: LooseNumber | Missing;
  readonly storeID: LooseNumber | Missing;
  /** The receipt and the form for cancelling stand beside the order. */
  readonly isLandscapeWebMode: boolean;
  /**
   * The bar sets only this one flag, and only to true; hiding the form again is up to the owner of
   * the flag.
   */
  readonly handleSetState: (name: 'showCancelOrder', value: boolean) => void;
  readonly handleViewOrderClick: () => void;
}

/** The bar below an order: rate the app, cancel while that is possible, see the receipt. */
export function BottomButtonView(props: BottomButtonViewProps) {
  const { orderDetails, comparedGuestUserToken, orderId, storeID, isLandscapeWebMode } = props;
  // The store itself is taken, not selected values, so a change of profile or country doesn't draw
  // the bar again.
  const store = useAppStore();
  // A selector runs anew with each poll, and so sees the time pass.
  const cancelButtonVisible = useAppSelector(
    () => !comparedGuestUserToken && isCancelWindowOpen(orderDetails, orderDetails.time_zone),
  );

  // Reads everything from one snapshot of the state, so profile, pages and country belong
  // together. The result isn't awaited.
  function rate() {
    const state = store.getState();
    const { ios, android } = selectStorePages(state);
    const profile = selectUserResponse(state);
    void handleReDirectToStoreReview(profile, orderId, ios, android, selectCountryIso(state));
  }

  // With room beside the order the form is shown by a flag of the parent. Elsewhere it is a screen
  // of its own, which gets both ids as route parameters because it can't read these props.
  function cancel() {
    if (isLandscapeWebMode) props.handleSetState('showCancelOrder', true);
    else handleNavigation(SCREEN_OPTIONS.CANCEL_ORDER_SCREEN.route_name, { orderId, storeID });
  }

  return (
    <OrderStatusBottomButton
      screenName={props.screenName}
      orderDetails={orderDetails}
      cancelButtonVisible={cancelButtonVisible}
      isPendingOrder={String(orderDetails.status) <= ORDER_STATUS.DELIVERED}
      isLandscapeWebMode={isLandscapeWebMode}
      handleRateTheApp={rate}
      handleCancelOrderClick={cancel}
      handleViewOrderClick={props.handleViewOrderClick}
    />
  );
}
