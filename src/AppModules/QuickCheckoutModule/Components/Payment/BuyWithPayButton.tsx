/*
 * Draws the button that pays with the wallet of the device, and the mark inside it, which is
 * exported to be used alone as well. The store tells which wallet applies and whether an order is
 * being processed. While it is, a ProcessingView stands in place of the button; otherwise a press
 * hands the wallet to the caller, who does the paying. One flag switches the frame between the
 * checkout page and a bar.
 */
import { memo } from 'react';
import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { isLightColor } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';
import { type NativePayment, selectNativePayment } from '../../GatewaySelectors';
import applePay from '../../Images/apple_pay.png';
import applePayWhite from '../../Images/apple_pay_white.png';
import googlePay from '../../Images/g_pay.png';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { SCREEN_NAME, VIEW_ID } from '../../QuickCheckoutViewIds';
import { ProcessingView } from './ProcessingView';

const { APPLE_PAY } = PAYMENT_TYPE;

interface BuyWithPayComponentProps {
  readonly isApplePay: boolean;
  /**
   * Hides only the visible words. The button's aria-label still has them, together with the name
   * of the wallet, because the mark is a picture that says nothing to a screen reader.
   */
  readonly showBuyWithText?: boolean;
}

/** "Buy with", and the wallet's mark. */
export function BuyWithPayComponent({
  isApplePay,
  showBuyWithText = true,
}: BuyWithPayComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { black, white } = useColors();
  // The mark has to stand out against the button, which is filled with the theme's black. A theme
  // may make that a light colour, and then the other picture is needed. The Google mark needs no
  // second picture, as it is tinted with the theme's white like the text; the Apple mark keeps its
  // own colours.
  const appleMark = isLightColor(black) ? applePay : applePayWhite;
  return (
    <View style={styles.content}>
      {showBuyWithText && (
        <K3VText
          screenName={SCREEN_NAME.QUICK_CHECKOUT_SCREEN}
          id="main_page_subtitle_value"
          style={styles.text}
        >
          {texts.BUY_WITH}
        </K3VText>
      )}
      <Image
        source={isApplePay ? appleMark : googlePay}
        resizeMode="contain"
        style={isApplePay ? styles.appleMark : styles.googleMark}
        tintColor={isApplePay ? undefined : white}
      />
    </View>
  );
}

/**
 * The button is memoised by a shallow comparison of these props. A caller that makes a new
 * function or style object on each render gets a new render of the button each time.
 */
interface BuyWithPayButtonProps {
  /**
   * Stops the press in both places, but fades the button only outside of the checkout page. There,
   * customButtonStyle comes last in the list of styles and wins over the fading if it sets an
   * opacity too.
   */
  readonly isSwipeDisable?: boolean;
  readonly screenName: string;
  /**
   * Gets the wallet that the store names at the time of the render. Without this callback a press
   * does nothing.
   */
  readonly onBuyWithClicked?: (payment: NativePayment) => void;
  /** On the checkout page. */
  readonly isNewCheckout?: boolean;
  readonly showBuyWithText?: boolean;
  readonly customButtonStyle?: StyleProp<ViewStyle>;
}

/** Pays with the device's own wallet. Callers see to it that it is offered, and that a press counts once. */
export const BuyWithPayButton = memo(function BuyWithPayButton({
  isSwipeDisable = false,
  screenName,
  onBuyWithClicked,
  isNewCheckout = false,
  showBuyWithText = true,
  customButtonStyle,
}: BuyWithPayButtonProps) {
  const styles = useStyles();
  const texts = useTexts();
  const payment = useAppSelector(selectNativePayment);
  // Swaps the button for the progress view, so that nothing is left to press while an order is
  // being processed.
  const isPaying = useAppSelector(({ basketState }) => basketState.showOrderProcessingLoader);
  // The only test for the wallet: whatever is not APPLE_PAY gets the Google mark and the Google
  // name.
  const isApplePay = payment === APPLE_PAY;
  return (
    <View style={isNewCheckout ? styles.inCheckout : styles.inBar}>
      {isPaying ? (
        <ProcessingView
          screenName={screenName}
          style={[styles.processing, !isNewCheckout && styles.filling]}
          textStyle={styles.processingText}
        />
      ) : (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.QC_APPLE_PAY}
          aria-label={`${texts.BUY_WITH} ${isApplePay ? texts.APPLE_PAY : texts.GOOGLE_PAY}`}
          disabled={isSwipeDisable}
          style={[
            styles.button,
            isSwipeDisable && !isNewCheckout && styles.faded,
            customButtonStyle,
          ]}
          onPress={() => onBuyWithClicked?.(payment)}
        >
          <BuyWithPayComponent isApplePay={isApplePay} showBuyWithText={showBuyWithText} />
        </K3VTouchableOpacity>
      )}
    </View>
  );
});

/**
 * Fill and text use the theme's black and white as a pair, so they stay apart when a theme swaps
 * them. The button has a minimum height and not a fixed one, which lets it grow with larger text.
 * The progress view fills the full height only in a bar; on the checkout page its content decides.
 */
const useStyles = makeStyles((colors) => ({
  inBar: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 5 },
  inCheckout: {
    alignItems: isLandscapeDevice ? 'flex-start' : 'center',
    marginBottom: isLandscapeDevice ? 18 : 15,
  },
  button: {
    width: '100%',
    minHeight: 57.5,
    borderRadius: 6,
    borderWidth: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: colors.black,
    backgroundColor: colors.black,
  },
  faded: { opacity: 0.5 },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { ...typography('REGULAR', 16), color: colors.white, marginHorizontal: 5 },
  appleMark: { width: 45, height: 18, marginTop: 3 },
  googleMark: isLandscapeDevice ? { width: 70, height: 30 } : { width: 50, height: 20 },
  processing: { width: '100%', borderRadius: 6, backgroundColor: colors.black },
  filling: { height: '100%' },
  processingText: { color: colors.white, letterSpacing: 1 },
}));
