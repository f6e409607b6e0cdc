/*
 * Lays out the bottom bar of the in-app payment page: the device wallet's button, when offered,
 * and beside it the checkout button. It holds no state; the parent decides what is shown and what
 * can be pressed, and receives the presses through two callbacks.
 */
import { View } from 'react-native';
import { BuyWithPayButton } from '#/AppModules/QuickCheckoutModule/Components/Payment/BuyWithPayButton';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface CheckoutBottomButtonProps {
  /**
   * Passed on to the wallet button and the label, not to the touchable around it.
   */
  readonly screenName: string;
  /** Of CHECKOUT; the device's wallet can be pressed as long as it is offered and `isBusy` is off. */
  readonly isSwipeDisable: boolean;
  /**
   * Becomes the wallet button's own isSwipeDisable. It does not block CHECKOUT, so a parent that
   * wants both blocked during a payment must set isSwipeDisable as well.
   */
  readonly isBusy: boolean;
  /**
   * When false the wallet button is not drawn at all, and CHECKOUT stretches over the whole bar.
   */
  readonly showBuyWithButton: boolean;
  /**
   * Not called while isSwipeDisable is on, because the touchable is disabled and not merely faded.
   */
  readonly onCheckoutClicked: () => void;
  readonly onBuyWithClicked: () => void;
}

/** The foot of an in-app link's page. */
export function CheckoutBottomButton({
  screenName,
  isSwipeDisable,
  isBusy,
  showBuyWithButton,
  onCheckoutClicked,
  onBuyWithClicked,
}: CheckoutBottomButtonProps) {
  const styles = useStyles();
  const { CHECKOUT } = useTexts();
  return (
    <View style={styles.bar}>
      {showBuyWithButton && (
        <BuyWithPayButton
          isSwipeDisable={isBusy}
          screenName={screenName}
          onBuyWithClicked={onBuyWithClicked}
        />
      )}
      <View style={styles.rest}>
        <K3VTouchableOpacity
          id={VIEW_ID.ASAP_TEXT}
          disabled={isSwipeDisable}
          style={[styles.button, isSwipeDisable && styles.faded]}
          onPress={onCheckoutClicked}
        >
          <K3VText screenName={screenName} id={VIEW_ID.QC_PAY} style={styles.label}>
            {CHECKOUT.toUpperCase()}
          </K3VText>
        </K3VTouchableOpacity>
      </View>
    </View>
  );
}

/**
 * The shared column style is spread first, so the row direction and paddings named after it win
 * over whatever it sets.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    ...column,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 11,
    backgroundColor: colors.white,
  },
  // The margins of the button beside it.
  rest: { flex: 1, marginHorizontal: 5 },
  button: {
    width: '100%',
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: colors.primaryColor,
  },
  faded: { opacity: 0.5 },
  label: { ...typography('BOLD', 16), letterSpacing: 1, color: colors.buttonTextColor },
}));
