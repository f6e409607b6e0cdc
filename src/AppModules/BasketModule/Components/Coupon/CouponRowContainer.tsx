/*
 * Ties the coupon dialog to the basket's state. A typed code is dispatched as a lookup, and its
 * outcome comes back through the store: a coupon closes the dialog, a refusal is passed down as
 * its error text. Whether the dialog is open is held by the host, which is asked to close it
 * through onCloseHandler.
 */
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { lookupCouponAction } from '../../BasketCheckoutActions';
import { selectBasketViewResponse, selectCoupon } from '../../BasketSelectors';
import { logCouponStatus } from '../../Utils/coupons';
import { isAdvancedDiscount } from '../../Utils/discounts';
import { CouponTextFieldComponentModal } from './CouponTextFieldComponentModal';
import { takeCouponOff } from './takeCouponOff';

interface CouponRowContainerProps {
  /** The host's row, whose press opens the entry. */
  readonly rendercouponComponent: () => ReactNode;
  readonly isCouponModal: boolean;
  readonly onCloseHandler: () => void;
}

/** The basket's coupon: its row, and the dialog where a code is entered or taken off. */
export function CouponRowContainer({
  rendercouponComponent,
  isCouponModal,
  onCloseHandler,
}: CouponRowContainerProps) {
  const store = useAppStore();
  const { ENTER_VALID_COUPON } = useTexts();
  const coupon = useAppSelector(selectCoupon) ?? '';
  const refusal = useAppSelector((state) => state.basketState.lookupCouponErrorResponse);
  const languageKey = useAppSelector(selectLanguageKey);
  const isDineIn = useAppSelector(selectIsAtTable);
  const [lacksCode, setLacksCode] = useState(false);

  // The effect has to follow the coupon alone. If it depended on onCloseHandler, a host that
  // passes a new function on each render would have the dialog closed as soon as it was opened
  // over an applied coupon.
  const close = useEffectEvent(onCloseHandler);
  useEffect(() => {
    if (coupon) close();
  }, [coupon]);

  // The state is read at the moment of the call, so the event carries the value and label that the
  // basket holds right then.
  function log(event: string, code: string) {
    const state = store.getState();
    const held = selectBasketViewResponse(state)?.coupon;
    logCouponStatus(event, {
      coupon: code,
      storeId: selectStoreConfigResponse(state)?.id,
      coupon_value: held?.value,
      coupon_label: held?.label,
    });
  }
  // An empty code is answered here without a lookup. The flag is set on both paths, so a real code
  // clears the hint: "" turns it on, "fiver" turns it off and goes out as FIVER.
  function apply(typed: string) {
    setLacksCode(!typed);
    if (!typed) return;
    const code = typed.toUpperCase();
    const takeaway = selectStoreConfigResponse(store.getState());
    store.dispatch(
      lookupCouponAction(code, takeaway?.id, isAdvancedDiscount(takeaway?.discount_type)),
    );
    logEvent(ANALYTICS_SCREENS.BASKET_SCREEN, ANALYTICS_EVENTS.COUPON_APPLIED);
    log(SEGMENT_EVENTS.COUPON_APPLIED, code);
  }
  // The event is logged first, while the coupon is still held. Once it has been taken off, its
  // value and label can no longer be read from the basket.
  function remove() {
    log(SEGMENT_EVENTS.COUPON_REMOVED, coupon);
    takeCouponOff(store.dispatch);
  }
  // A refusal from the service goes before this hint, which shows where the refusal has no text.
  const ownError = lacksCode ? ENTER_VALID_COUPON : '';
  // At a table the row is left out, while the dialog stays under the host's control.
  return (
    <>
      {!isDineIn && rendercouponComponent()}
      <CouponTextFieldComponentModal
        isCouponModal={isCouponModal}
        onCloseHandler={onCloseHandler}
        coupon={coupon}
        errorText={convertMessageToAppLanguage(refusal, languageKey) || ownError}
        handleApplyCoupon={apply}
        onRemove={remove}
      />
    </>
  );
}
