/*
 * Renders the payment tile of a pay-by-link order: the way to pay that the store holds, a press
 * target that leads to the selection modal, and the card payment part where a saved card is used.
 * The chosen way, the order total and the wallet balance come from the store, while the offer says
 * what else can be picked and the payment object carries the busy state and the card handler.
 * Nothing here writes the chosen way; the tile follows the store when it changes.
 */
import { View } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { HeaderComponent } from '#/AppModules/QuickCheckoutModule/Components/Payment/HeaderComponent';
import { usePaymentCardStyle } from '#/AppModules/QuickCheckoutModule/Components/Payment/paymentCardStyle';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { isSavedCardPayment } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import type { LinkOffer } from '../../Screens/PayLink/linkOffer';
import type { LinkPayment } from '../../Screens/PayLink/useLinkPayment';
import { CardPaymentComponent } from './CardPaymentComponent';
import { PaymentTypeIcon } from './PaymentTypeIcon';

const screenName = SCREEN_NAME.PBL_SCREEN;
const { WALLET, CARD_FROM_LIST, PARTIAL_PAYMENT } = PAYMENT_TYPE;

interface PBLPaymentMethodOptionProps {
  readonly offer: LinkOffer;
  readonly payment: LinkPayment;
}

/** The chosen way to pay; a press changes it. */
export function PBLPaymentMethodOption({ offer, payment }: PBLPaymentMethodOptionProps) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const way = useAppSelector((state) => state.orderManagementState.pblPaymentType);
  // Both amounts pass through safeFloatValue before the subtraction below, as the selectors may
  // hand over something other than a plain number.
  const total = safeFloatValue(useAppSelector(selectPBLTotalValue));
  const balance = safeFloatValue(useAppSelector(selectWalletBalance));
  const isShared = way === PARTIAL_PAYMENT;
  // What the card has to add in a shared payment: a total of 20 with 5 in the wallet leaves 15.
  // With 25 in the wallet it would be -5, so it is used only where isShared holds.
  const remaining = total - balance;
  // With a single way on offer the row is a plain View, so there is no press target and no text
  // that promises a change.
  const canChange = offer.availablePaymentCount > 1;

  const { isLoggedUser, cardPaymentEnabled, isWalletEnabled, showBuyWithButton } = offer;
  // The modal gets the current way and the offer's flags as parameters, so it opens with what this
  // render knew.
  const change = () =>
    handleNavigation('payment_type_selection_modal', {
      selected: way,
      isUserLoggedIn: isLoggedUser,
      cardPaymentEnabled,
      isWalletEnabled,
      showBuyWithButton,
    });
  // A shared payment takes two lines, wallet first with the card's share under it, then the card.
  // Otherwise one line shows the way itself, and it stays empty while no way is set.
  const lines = isShared ? (
    <View style={styles.texts}>
      <PaymentTypeIcon paymentType={WALLET} showWalletRemaining={remaining} />
      <PaymentTypeIcon paymentType={CARD_FROM_LIST} />
    </View>
  ) : (
    <View style={styles.texts}>
      <PaymentTypeIcon paymentType={way} />
    </View>
  );
  // The card part is charged the remainder when shared and the full total otherwise: 15 or 20 in
  // the example above. The row is disabled during a payment, so the way can't be switched from
  // here under a running request.
  return (
    <View style={[styles.card, { marginBottom: 0 }]}>
      <HeaderComponent screenName={screenName} title={texts.PBL_TILE} />
      {canChange ? (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.BUTTON_VIEW}
          disabled={payment.isPaying}
          style={styles.methodRow}
          onPress={change}
        >
          {lines}
          <K3VView screenName={screenName} id={VIEW_ID.COMPONENT_VIEW}>
            <K3VText screenName={screenName} id={VIEW_ID.AMOUNT_TEXT} style={styles.change}>
              {texts.CHANGE}
            </K3VText>
          </K3VView>
        </K3VTouchableOpacity>
      ) : (
        <View style={styles.methodRow}>{lines}</View>
      )}
      {isSavedCardPayment(way) && (
        <CardPaymentComponent
          paymentType={way}
          balance={isShared ? remaining : total}
          payment={payment}
          onCardPayClick={() => payment.onCardPayClick(isLoggedUser)}
        />
      )}
    </View>
  );
}
