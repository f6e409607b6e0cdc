/*
 * Lists the rows of a receipt's bill and closes them with a divider. Price rows come first, then
 * the variable charges, then the gift card rows, and a tax note may follow; one row component
 * draws the first three. Nothing is added up here: amounts are only rounded and given a sign for
 * display.
 */
import { View } from 'react-native';
import { BasketConstants, TAX_EXEMPT_MSG_CODE } from '#/AppModules/BasketModule/BasketConstants';
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import { highlightGiftCardValue } from '#/AppModules/GiftCardModule/Utils/highlightGiftCardValue';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString, safeArray, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { selectReceiptCouponSummary, selectVariableCharges } from '../../OrderReceiptSelectors';
import { type BillRow, selectReceiptRows } from './receiptBill';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;

/**
 * Price rows arrive as entries whose flags are spread into the props, while charges and gift cards
 * are passed as a bare `row`. Everything except `row` therefore has to be optional.
 */
interface RowProps extends Partial<Omit<BillRow, 'row'>> {
  readonly row: PriceRow;
  readonly isFirst?: boolean;
}

function Row({ row, isFirst, isFreeDelivery }: RowProps) {
  const styles = useReceiptStyles();
  const { FREE } = useTexts();
  const { label, value, type, message } = row;
  const isDiscount = type === BasketConstants.DISCOUNT;
  // The order of the tests matters: a discount or a free delivery that stands first is still green
  // and does not get the `first` look.
  const look = isDiscount || isFreeDelivery ? styles.green : isFirst ? styles.first : styles.other;
  // The minus follows from the type of the row and not from its value: a discount of 2.5 gets '-'
  // before its rounded text, and other types get none added. A free delivery ignores this amount
  // and shows its message, or `FREE` where the message is empty.
  const amount = `${isDiscount ? '-' : ''}${getRoundedAmount(value)}`;
  return (
    <View style={styles.row}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.PRICE_LABEL}${label}`}
        style={[look, styles.label]}
      >
        {label}
      </K3VText>
      <K3VText screenName={screenName} id={`${VIEW_ID.PRICE_VALUE}${label}`} style={look}>
        {isFreeDelivery ? message || FREE : amount}
      </K3VText>
    </View>
  );
}

function TaxExemptNote() {
  const styles = useReceiptStyles();
  const texts = useTexts();
  const coupon = useAppSelector(selectReceiptCouponSummary);
  // `Number` accepts a code held as text too. Without a coupon it gives NaN, which equals no code,
  // so the note stays away.
  if (Number(coupon?.message_code) !== TAX_EXEMPT_MSG_CODE) return null;
  return (
    <K3VText screenName={screenName} id={VIEW_ID.TAX_EXEMPT_MESSAGE} style={styles.note}>
      {texts.formatString(texts.COUPON_TAX_EXEMPT_MSG, safeStringValue(coupon?.placeholder))}
    </K3VText>
  );
}

interface ReceiptBillProps {
  readonly currency: string;
  readonly isReceiptView: boolean;
}

/** How the total came about; the service has worked it out. */
export function ReceiptBill({ currency, isReceiptView }: ReceiptBillProps) {
  const styles = useReceiptStyles();
  const texts = useTexts();
  // Only these rows can get the `first` look, as the others are passed without `isFirst`. They are
  // also the only ones that depend on a valid currency; charges and gift cards are drawn without
  // that test.
  const rows = useAppSelector(selectReceiptRows);
  // The charges may be absent, and both the length check and the spread below need an array.
  const charges = safeArray(useAppSelector(selectVariableCharges));
  const giftCard = highlightGiftCardValue(useAppSelector(selectReceiptResponse));
  // With neither price rows nor charges, the heading and the divider are dropped as well, so no
  // empty frame is left. This stays below the selectors, since hooks may not be skipped.
  if (rows.length === 0 && charges.length === 0) return null;
  return (
    <>
      <View style={styles.bill}>
        {isReceiptView && (
          <K3VText role="heading" aria-level={2} style={styles.heading}>
            {texts.BILL_DETAILS}
          </K3VText>
        )}
        {isValidString(currency) &&
          rows.map((entry, at) => <Row key={at} {...entry} isFirst={at === 0} />)}
        {[...charges, ...giftCard].map((row, at) => (
          <Row key={at} row={row} />
        ))}
        <TaxExemptNote />
      </View>
      <K3VDivider style={styles.divider} />
    </>
  );
}
