/*
 * Draws the text column of one payment row: the name, an expiry line for saved cards, and a note
 * for cash or the wallet. PaymentCardTexts picks the notes by payment type and passes its props on
 * to them. The notes read the rest from the store themselves and draw nothing when there is
 * nothing to say, so the caller needs no checks of its own.
 */
import { View } from 'react-native';
import { selectWalletOption } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectDualPricePercentage } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { isWalletShort } from '../../Utils/paymentAmounts';
import { selectCashWarning, selectDiscountTotal } from './cashFacts';
import type { PaymentCardProps } from './PaymentCard';
import { usePaymentCardStyle } from './paymentCardStyle';

const screenName = SCREEN_OPTIONS.PAYMENT_METHOD.route_name;

/** What paying in cash saves. */
function CashDiscount({ currency }: Pick<PaymentCardProps, 'currency'>) {
  // The saving sits inside the label's own text, which is why both forms start with a blank and
  // stand in brackets.
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const total = useAppSelector(selectDiscountTotal);
  const share = useAppSelector(selectDualPricePercentage);
  // An amount off the basket goes before the percentage, so the two are not shown together. With a
  // total of 2.5 the text ends in 2.50; a total of 0 falls through to the share.
  if (total > 0)
    return (
      <K3VText style={styles.cartDiscount}>
        {` ( ${texts.DISCOUNT} -  ${currency}${total.toFixed(2)} )`}
      </K3VText>
    );
  // The share is a fraction: 0.05 is shown as 5.00. A share of 0 or a missing one draws nothing.
  return share ? (
    <K3VText style={styles.dualPrice}>
      {` (${texts.DISCOUNT} -  ${texts.formatString(texts.PERCENT, (share * 100).toFixed(2))})`}
    </K3VText>
  ) : null;
}

/**
 * Cash counts as applicable when the prop is left out, so a row that doesn't pass it gets no
 * warning on that account.
 */
function CashWarning({ isCashApplicable = true, disabled }: PaymentCardProps) {
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  // The inline selector is made anew on each render so that it sees the current prop; its result
  // is a string or undefined, which compares by value.
  const warning = useAppSelector((state) => selectCashWarning(state, isCashApplicable));
  if (!warning) return null;
  return (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.CASH_PAYMENT_ERRORS_TEXT}
      style={[styles.warning, disabled && styles.greyed]}
    >
      {!disabled && <K3VText style={styles.warningNote}>{texts.NOTE}</K3VText>}
      {warning}
    </K3VText>
  );
}

/** What a wallet that doesn't hold enough leaves to pay. */
function WalletRest(props: PaymentCardProps) {
  const { currency, walletRemaining, selectedType } = props;
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  const isOn = useAppSelector(selectWalletOption);
  const amount = `${currency} ${walletRemaining}`;
  // The shortfall comes from the props and the switch from the store; both must hold before the
  // row speaks of a rest to pay. This branch and the one below share a view id, but one call draws
  // at most one of them.
  if (isWalletShort(props) && isOn)
    return (
      <View style={styles.rest}>
        <K3VIcon icon={FONT_ICON.INFO_ICON_UNFILLED} size={22} />
        <K3VText screenName={screenName} id={VIEW_ID.REMAINING_AMOUNT_TEXT} style={styles.restText}>
          {texts.WALLET_PAY_REMAINING_VALUE}
          <K3VText style={styles.restAmount}>{` ${amount}`}</K3VText>
        </K3VText>
      </View>
    );
  // The amount text is put together without a check, so a missing or zero remainder has to stop
  // here for partial payments.
  if (selectedType !== PAYMENT_TYPE.PARTIAL_PAYMENT || !walletRemaining) return null;
  return (
    <K3VText screenName={screenName} id={VIEW_ID.REMAINING_AMOUNT_TEXT} style={styles.restText}>
      {texts.formatString(texts.PAY_REMAINING_VALUE, amount)}
    </K3VText>
  );
}

/** The name of a way to pay, and what there is to say about it. */
export function PaymentCardTexts(props: PaymentCardProps & { readonly isInert: boolean }) {
  // Two kinds of dimming meet here: isInert fades the whole column, while disabled greys the label
  // and the cash warning.
  const { type, label, selected, disabled, cardExpiry, isCardExpired, isInert } = props;
  const styles = usePaymentCardStyle();
  const texts = useTexts();
  // The id contains the label as it is shown, so it changes whenever the label's wording does.
  const id = `${VIEW_ID.BUTTON_LABLE_TEXT}_${label}`;
  return (
    <View style={[styles.texts, isInert && styles.faded]}>
      <K3VText
        screenName={screenName}
        id={id}
        style={[styles.label, selected && styles.chosenLabel, disabled && styles.greyed]}
      >
        {label}
        {type === PAYMENT_TYPE.CASH && <CashDiscount currency={props.currency} />}
      </K3VText>
      {cardExpiry && (
        <K3VText
          screenName={screenName}
          id={id}
          style={[styles.expiry, isCardExpired && styles.expired]}
        >
          {isCardExpired ? texts.CARD_EXPIRED : `${texts.VALID_THROUGH} ${cardExpiry}`}
        </K3VText>
      )}
      {type === PAYMENT_TYPE.WALLET && <WalletRest {...props} />}
      {type === PAYMENT_TYPE.CASH && <CashWarning {...props} />}
    </View>
  );
}
