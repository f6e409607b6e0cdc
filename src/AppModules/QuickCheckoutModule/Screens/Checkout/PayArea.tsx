/*
 * Builds the foot of the checkout: a notice about alcohol, one button to pay and the order number.
 * PayArea chooses between the sheet button and the common one, and words the title from the way to
 * pay, the amount and the partner login. Both buttons call the same onPay, so what a press leads
 * to is decided by the caller and not here.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import {
  selectBasketLoader,
  selectBasketViewItems,
} from '#/AppModules/BasketModule/BasketSelectors';
import { isItemsContainAlcohol } from '#/AppModules/BasketModule/Utils/legalAge';
import { getCountryById } from '#/K3VBaseModule/Config/CountryData';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  selectCountryId,
  selectCountryIso,
  selectCurrencyFromBasket,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectDisableCashForAlcohol,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { callDialPad } from '#/K3VBaseModule/Utils/DeviceActions';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero, isSameId } from '#/K3VBaseModule/Utils/Guards';
import { getFormattedTAPhoneNumber } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { selectIsAlcoholOrderWithCashPayment, selectWayOfPress } from '../../CheckoutSelectors';
import { CHECKOUT_SCREEN } from '../../Components/Blocks/CheckoutCard';
import { BuyWithPayButton } from '../../Components/Payment/BuyWithPayButton';
import { PayButtonCommon } from '../../Components/Payment/PayButton';
import { usePaymentCardStyle } from '../../Components/Payment/paymentCardStyle';
import { isSheetPayment } from '../../Utils/paymentOptions';
import { selectAmountToPay, selectLacksPartner } from './checkoutFacts';

/**
 * The items are searched only when the store's setting is on; with the setting off the basket may
 * hold alcohol and still bring no notice.
 */
const selectHasAlcohol = (state: RootState): boolean =>
  Boolean(selectDisableCashForAlcohol(state)) &&
  isItemsContainAlcohol(selectBasketViewItems(state));

/** As it is dialled from where the customer is. */
function selectTakeawayPhone(state: RootState) {
  const takeaway = selectStoreConfigResponse(state);
  const country = getCountryById(state.landingState.countryList, takeaway?.country_id);
  // Compares the customer's country with the takeaway's: ids 1 and 2 make the call one from
  // abroad, two equal ids a domestic one. The formatter gets this together with the customer's ISO
  // code.
  const isAbroad = !isSameId(selectCountryId(state), country?.id);
  return getFormattedTAPhoneNumber(takeaway?.phone, selectCountryIso(state), isAbroad);
}

function AlcoholNotice() {
  const styles = useStyles();
  const texts = useTexts();
  const hasAlcohol = useAppSelector(selectHasAlcohol);
  // True when the chosen payment is cash and the basket doesn't allow it. The notice then offers
  // the takeaway's number to call, in place of the general consent text.
  const isStuck = useAppSelector(selectIsAlcoholOrderWithCashPayment);
  const phone = useAppSelector(selectTakeawayPhone);
  // The hooks above have to run in any case, so the notice can only be dropped here.
  if (!hasAlcohol) return null;
  return (
    <K3VText
      screenName={CHECKOUT_SCREEN}
      id="consent_for_orders_contain_alcohol"
      style={styles.notice}
    >
      {isStuck ? (
        <>
          {texts.CONSENT_FOR_CASH_PAYMENT_NOT_AVAILABLE_1}
          <K3VText role="link" style={styles.phone} onPress={() => void callDialPad(phone)}>
            {` ${phone ?? ''} `}
          </K3VText>
          {texts.CONSENT_FOR_CASH_PAYMENT_NOT_AVAILABLE_2}
        </>
      ) : (
        texts.CONSENT_FOR_ORDERS_CONTAIN_ALCOHOL
      )}
    </K3VText>
  );
}

/** The foot of the checkout: what is paid, and the press that pays it. */
export function PayArea({ onPay }: { readonly onPay: () => void }) {
  const styles = useStyles();
  const shared = usePaymentCardStyle();
  const texts = useTexts();
  const mode = useAppSelector(selectPaymentMode);
  const way = useAppSelector(selectWayOfPress);
  const amount = useAppSelector(selectAmountToPay);
  const currency = useAppSelector(selectCurrencyFromBasket);
  // Outranks the way to pay: while the partner login is missing, even a sheet payment gets the
  // common button, titled LOGIN_TO_PAY.
  const lacksPartner = useAppSelector(selectLacksPartner);
  const cartId = useAppSelector(selectBasketID);
  // Either loader is enough to block the swipe: the basket may be updating, or the order may be
  // under way.
  const isBusy = useAppSelector(
    (state) =>
      Boolean(selectBasketLoader(state)) || Boolean(state.basketState.showOrderProcessingLoader),
  );
  // A way of null counts as free whatever the amount is, and so does an amount of zero with a way
  // chosen. Both read COMPLETE_ORDER, with no price in the title.
  const isFree = way === null || isPriceZero(amount);
  // With "£" and an amount left of 12 the title is PAY, a space, then "£" directly followed by the
  // rounded 12. The amount is what remains after the wallet's part, not the basket's total.
  const title = isFree
    ? texts.COMPLETE_ORDER
    : `${texts.PAY} ${currency}${getRoundedAmount(amount)}`;
  return (
    <View>
      <AlcoholNotice />
      {isSheetPayment(way) && !lacksPartner ? (
        <BuyWithPayButton
          isNewCheckout
          screenName={CHECKOUT_SCREEN}
          isSwipeDisable={isBusy}
          onBuyWithClicked={onPay}
        />
      ) : (
        <PayButtonCommon
          type={mode}
          title={lacksPartner ? texts.LOGIN_TO_PAY : title}
          buttonStyle={shared.payButton}
          onPress={onPay}
        />
      )}
      {cartId ? (
        <K3VText screenName={CHECKOUT_SCREEN} id="order_no_text" style={styles.order}>
          {`# ${cartId}`}
        </K3VText>
      ) : null}
    </View>
  );
}

/**
 * The phone link names its own font and colour, so the number stands out within the running text
 * of the notice.
 */
const useStyles = makeStyles((colors) => ({
  notice: { ...typography('REGULAR', 12), marginBottom: 10, color: colors.textMain },
  phone: { ...typography('BOLD', 12), color: colors.blue },
  order: {
    ...typography('REGULAR', 12),
    marginTop: 8,
    textAlign: 'center',
    color: colors.textGrey,
  },
}));
