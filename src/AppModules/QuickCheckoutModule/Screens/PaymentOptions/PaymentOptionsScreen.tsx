/*
 * Lists the ways to pay that fit the current basket, one accordion row for each. `selectWays`
 * derives the list from the store's configuration, the wallet selectors and the basket, and leaves
 * the cash rules to `isCashOffered`. The screen reads the list from the store and passes each row
 * the current selection, the chosen card and `navigation`. The order of the array is the order on
 * the screen.
 */
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import {
  getCashStatusForThirdPartyDelivery,
  isCashPaymentAvailable,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectPaysByGiftCard } from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isItemsContainAlcohol } from '#/AppModules/BasketModule/Utils/legalAge';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  selectDisableCashForAlcohol,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { PaymentMethodAccordianComponent } from '../../Components/Payment/PaymentMethodAccordianComponent';
import { selectShowApplePay, selectShowGooglePay } from '../../GatewaySelectors';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import {
  isApplePayEnabled,
  isCardPaymentEnabled,
  isCashOptionEnabled,
  isGooglePayEnabled,
} from '../../Utils/paymentOptions';
import type { Way } from '../../Utils/waysToPay';

const { APPLE_PAY, GOOGLE_PAY, CARD, CASH } = PAYMENT_TYPE;

/**
 * Each condition alone is enough to remove cash: payment by gift card, cash switched off in the
 * store's configuration, barred alcohol, or a third party's driver.
 */
function isCashOffered(state: RootState): boolean {
  // Alcohol bars cash only where the setting is on, so a basket with lager can still be paid in
  // cash elsewhere.
  const hasBarredAlcohol =
    Boolean(selectDisableCashForAlcohol(state)) &&
    isItemsContainAlcohol(selectBasketViewItems(state));
  return (
    !selectPaysByGiftCard(state) &&
    isCashOptionEnabled(selectStoreConfigResponse(state)?.cash_payment) &&
    !hasBarredAlcohol &&
    !getCashStatusForThirdPartyDelivery(state).isTpiDriverEnabled
  );
}

/** The ways that the takeaway takes for this basket; the wallet's balance stands at the checkout. */
function selectWays(state: RootState): readonly Way[] {
  const cardPayment = selectStoreConfigResponse(state)?.card_payment;
  // Kept in a variable because Google Pay depends on it too: when both wallets are possible, only
  // Apple Pay is listed.
  const offersApplePay = isApplePayEnabled(cardPayment, selectShowApplePay(state));
  return [
    offersApplePay && APPLE_PAY,
    !offersApplePay && isGooglePayEnabled(cardPayment, selectShowGooglePay(state)) && GOOGLE_PAY,
    isCardPaymentEnabled(cardPayment) && CARD,
    isCashOffered(state) && CASH,
  ].filter((way) => way !== false);
}

interface PaymentOptionsScreenProps {
  readonly selected: Text;
  /** Of the screen that a choice closes. */
  readonly navigation: Pick<ScreenNavigation, 'goBack'>;
}

export function PaymentOptionsScreen({ selected, navigation }: PaymentOptionsScreenProps) {
  // The selector builds a new array on each run. `shallowEqual` compares the entries, so an
  // unchanged list doesn't cause another render.
  const ways = useAppSelector(selectWays, shallowEqual);
  const selectedCardId = useAppSelector(selectUserSelectedCardId);
  const isCashApplicable = useAppSelector(isCashPaymentAvailable);
  return ways.map((type) => (
    <PaymentMethodAccordianComponent
      key={type}
      {...{ type, selected, selectedCardId, isCashApplicable, navigation }}
    />
  ));
}
