/*
 * Draws the gift card row and the coupon row of the basket. Each decides from the store whether it
 * is shown, and hands an OptionRow to a container that comes with the matching dialog or handler.
 * Gift cards open through navigation, while the coupon dialog is steered by state kept in the row.
 */
import { useState } from 'react';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { showGiftCardRedeem } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectCoupon } from '../../BasketSelectors';
import { CouponRowContainer } from '../../Components/Coupon/CouponRowContainer';
import { takeCouponOff } from '../../Components/Coupon/takeCouponOff';
import { GiftCardContainer } from '../../Components/GiftCard/GiftCardContainer';
import { DeleteIconText } from '../../Components/List/DeleteIconText';
import { OptionRow } from './BasketOptions';

const screenName = SCREEN_NAME.BASKET_SCREEN;

function openGiftCards() {
  handleNavigation('giftcard_popup_modal');
  trackEvent(SEGMENT_EVENTS.GIFT_CARD_ADD_BUTTON_CLICKED);
}

export function GiftCardRow() {
  // All three must hold: gift cards can be redeemed, the customer is not a participant in a group
  // order, and the new dine-in flow is off.
  const isShown = useAppSelector(
    (state) =>
      Boolean(showGiftCardRedeem(state)) &&
      !selectGroupParticipant(state) &&
      !selectIsNewDineInFlow(state),
  );
  if (!isShown) return null;
  return (
    <GiftCardContainer
      screenName={screenName}
      renderBasketComponent={(title, onPress) => <OptionRow title={title} onPress={onPress} />}
      handleOnGiftCardModal={openGiftCards}
    />
  );
}

/** Points and a coupon exclude each other. */
export function CouponRow() {
  const { COUPON_TEXT } = useTexts();
  const dispatch = useAppDispatch();
  // Opened by the row and closed by the container through onCloseHandler; nothing outside this
  // component can open the dialog.
  const [isOpen, setOpen] = useState(false);
  const coupon = useAppSelector(selectCoupon);
  // Redeemed points hide the row, which keeps a coupon from being added on top of them.
  const isShown = useAppSelector(
    (state) => !selectGroupParticipant(state) && !state.basketState.isRedeemApplied,
  );
  if (!isShown) return null;
  // Sits at the right of the row, so taking the coupon off has its own press target apart from
  // opening the dialog.
  const applied = (
    <DeleteIconText
      screenName={screenName}
      title={coupon}
      rightIconClick={() => takeCouponOff(dispatch)}
    />
  );
  return (
    <CouponRowContainer
      rendercouponComponent={() => (
        <OptionRow title={COUPON_TEXT} onPress={() => setOpen(true)} right={applied} />
      )}
      isCouponModal={isOpen}
      onCloseHandler={() => setOpen(false)}
    />
  );
}
