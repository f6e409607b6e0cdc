/*
 * Draws a card with one check box that switches the use of loyalty points on and off, and a line
 * of text about the points below it. The tick comes from basketState and not from local state, so
 * a refused press leaves the box as it was. A press first checks for an applied coupon, then
 * dispatches the redeem action and the flag that the box shows.
 */
import { View } from 'react-native';
import {
  applyRedeemAction,
  isRedeemAppliedStatus,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { selectLoyaltyPointMessage } from '#/AppModules/BasketModule/BasketSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { CHECKOUT_SCREEN } from '../Blocks/CheckoutCard';
import { TitleView } from '../TitleView';

/** Pays a part of the order with points. */
export function RedeemButton() {
  const shared = useCheckoutComponentStyle();
  const styles = useStyles();
  const texts = useTexts();
  // getState is for the press only: the coupon is looked up at that moment, and a change of it
  // needs no redraw here.
  const { dispatch, getState } = useAppStore();
  const isApplied = useAppSelector(({ basketState }) => basketState.isRedeemApplied);
  // Only one of the two may help to pay.
  const isCouponComing = useAppSelector(({ basketState }) => basketState.isCouponLoading);
  const servicesMessage = useAppSelector(selectLoyaltyPointMessage);
  const available = useAppSelector(
    ({ basketState }) => basketState.loyaltyPointDetails?.loyalty_point_available,
  );
  // The message from selectLoyaltyPointMessage comes first; the number of points is the fallback
  // when that is null or undefined. An empty message isn't replaced by the number, and then no
  // text is drawn. If there is no valid number either, the result is false, which hides the line
  // too.
  const message =
    servicesMessage ??
    (isValidElement(available) &&
      texts.formatString(texts.POINTS_AVAILABLE, plainFigure(available)));

  function redeemPointsClicked() {
    if (getState().basketState.couponApplied) {
      showErrorMessage(texts.COUPON_APPLIED_POINTS_CANNOT_REDEEMED);
      return;
    }
    // Both actions take the same value from the last render, so they agree: with isApplied false,
    // both get true.
    dispatch(applyRedeemAction(!isApplied));
    dispatch(isRedeemAppliedStatus(!isApplied));
  }
  return (
    <View style={[shared.section, shared.cardContainer]}>
      <TitleView title={texts.REDEEM.toUpperCase()} />
      <K3VCheckBox
        screenName={CHECKOUT_SCREEN}
        id="redeem_points_check_box"
        status={isApplied}
        disabled={isCouponComing}
        label={texts.REDEEM_POINTS}
        onPress={redeemPointsClicked}
      />
      {message ? (
        <K3VText screenName={CHECKOUT_SCREEN} id="redeem_points_text" style={styles.message}>
          {message}
        </K3VText>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  message: { ...typography('REGULAR', 13), color: colors.textGrey, marginTop: 4 },
}));
