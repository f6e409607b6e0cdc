/*
 * Draws the button that pays at the foot of a payment link's page, or nothing where no button
 * belongs there. The chosen way and the processing flag come from the store, the press handlers
 * from the `payment` prop. `button` turns these into a processing view, a device pay button or a
 * plain button.
 */
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { BuyWithPayButton } from '#/AppModules/QuickCheckoutModule/Components/Payment/BuyWithPayButton';
import { ProcessingView } from '#/AppModules/QuickCheckoutModule/Components/Payment/ProcessingView';
import { PBL_VIEW_ID } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { getPBLCheckoutButtonText } from '#/AppModules/QuickCheckoutModule/Utils/paymentLabels';
import {
  isSavedCardPayment,
  isSheetPayment,
} from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { LinkOffer } from './linkOffer';
import type { LinkPayment } from './useLinkPayment';

const screenName = SCREEN_NAME.PBL_SCREEN;

interface PayBarProps {
  readonly offer: LinkOffer;
  readonly payment: LinkPayment;
}

/** The foot of a payment link's page. A saved card has its button beside the CVV. */
export function PayBar({ offer, payment }: PayBarProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  const texts = useTexts();
  // Taken from the store and not from `offer.paymentType`, which is only the way the page begins
  // with; the bar has to follow a later choice.
  const way = useAppSelector((state) => state.orderManagementState.pblPaymentType);
  const isProcessing = useAppSelector((state) => state.orderManagementState.showPBLOrderProcessing);
  const total = useAppSelector((state) => safeStringValue(selectPBLTotalValue(state)));
  const { isLoggedUser, availablePaymentCount } = offer;
  // Placed after every hook, so the number of hooks stays the same when the bar comes and goes.
  // Until a way has been chosen there is nothing to label the button with.
  if (!way || availablePaymentCount === 0 || isSavedCardPayment(way)) return null;

  function button() {
    // Comes first, so a payment being processed hides the button whichever way was chosen.
    if (isProcessing)
      return (
        <K3VView screenName={screenName} id={PBL_VIEW_ID.LOTTIE_VIEW_ID}>
          <ProcessingView screenName={screenName} id={PBL_VIEW_ID.LOTTIE_TEXT_ID} />
        </K3VView>
      );
    // The pay button hands over the way that was pressed, and that one is paid, not `way` from the
    // store.
    if (isSheetPayment(way))
      return (
        <BuyWithPayButton
          isNewCheckout
          screenName={screenName}
          isSwipeDisable={payment.isPaying}
          onBuyWithClicked={(pressed) => payment.onBuyWithClicked(pressed, isLoggedUser)}
        />
      );
    // Whatever is left, such as a new card or the wallet. Here the handler gets no way and reads
    // the chosen one from the store itself. The login flag is passed because it decides whether a
    // card is paid on the web page.
    return (
      <K3VButton
        screenName={screenName}
        id={PBL_VIEW_ID.PAY_BUTTON_ID}
        title={getPBLCheckoutButtonText(texts, way, total)}
        color={primaryColor}
        disabled={payment.isPaying}
        style={styles.button}
        onPress={() => payment.onCardPayClick(isLoggedUser)}
      />
    );
  }
  return (
    <K3VView screenName={screenName} id={PBL_VIEW_ID.BOTTOM_BUTTON_VIEW_ID} style={styles.bar}>
      {button()}
    </K3VView>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    ...column,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  button: { minHeight: 52 },
}));
