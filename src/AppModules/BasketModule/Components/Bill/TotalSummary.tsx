/*
 * Turns the basket's prices into the bill and its total line. `selectRows` gathers the prices,
 * lets `getPriceSummary` choose the rows and marks the subtotal, a free delivery and the tip.
 * `TotalSummary` names these rows, adds variable charges and gift cards, and hands them to
 * `BillFrame`; `TotalLine` uses the same marks to decide whether it shows and whether it links to
 * the charges. The marks for subtotal and tip compare objects by identity, so `getPriceSummary`
 * must pass on the very rows it was given, not copies.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { createSelector, createStructuredSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCurrencyFromBasket } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import {
  isPriceZero,
  isValidString,
  safeArray,
  safeFloatValue,
  safeStringValue,
} from '#/K3VBaseModule/Utils/Guards';
import { useSpokenChange } from '#/K3VBaseModule/Utils/useSpokenChange';
import { TAX_EXEMPT_MSG_CODE } from '../../BasketConstants';
import type { PriceRow } from '../../BasketModels';
import {
  selectAdminFee,
  selectBasketSubTotal,
  selectCardServiceFeeValue,
  selectCarryBag,
  selectCartDiscounts,
  selectCollectionDiscount,
  selectCouponCode,
  selectCouponSummary,
  selectDeliveryCharge,
  selectDriverTipValue,
  selectGiftCardCharger,
  selectOnlineDiscount,
  selectRedeemAmount,
  selectServiceCharge,
  selectSurcharge,
  selectTotal,
  selectVAT,
  selectVariableCharges,
} from '../../BasketPriceSelectors';
import { selectBasketViewResponse, selectCoupon } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { useTotalSummaryStyle } from '../../Styles/TotalSummaryStyle';
import { getPriceSummary, isDiscount } from '../../Utils/priceSummary';
import { BillFrame } from './BillFrame';
import { ChargesLink } from './ChargesLink';
import { TotalValueComponent } from './TotalValueComponent';

/** By the basket's own order type: that of a receipt seen before says nothing about this bill. */
const selectRows = createSelector(
  [
    selectBasketSubTotal,
    createStructuredSelector({
      vat: selectVAT,
      deliveryCharge: selectDeliveryCharge,
      carryBag: selectCarryBag,
      serviceCharge: selectServiceCharge,
      adminFee: selectAdminFee,
      surcharge: selectSurcharge,
      onlineDiscount: selectOnlineDiscount,
      collectionDiscount: selectCollectionDiscount,
      couponSummary: selectCouponSummary,
      redeemAmount: selectRedeemAmount,
      // The wrapper passes on the state alone, so the selector gets no further argument.
      cashDiscount: (state: RootState) => selectCartDiscounts(state),
      driverTips: selectDriverTipValue,
      card_service_fee: selectCardServiceFeeValue,
      total: selectTotal,
      selectedOrderType: selectOrderType,
    }),
  ],
  (subTotal, bill) =>
    getPriceSummary({ ...bill, subTotal }).map((row) => ({
      row,
      isSubTotal: row === subTotal,
      isFreeDelivery: Boolean(row.isDeliveryCharge) && safeFloatValue(row.value) === 0,
      isTip: row === bill.driverTips,
    })),
);

/** The total holds more than the dishes, and not by the customer's own wish. */
const selectHasCharges = (state: RootState): boolean =>
  safeArray(selectVariableCharges(state)).length > 0 ||
  selectRows(state).some(
    ({ row, isSubTotal, isTip }) =>
      !isSubTotal && !isTip && !isDiscount(row.type) && safeFloatValue(row.value) > 0,
  );

/** A coupon's row says in words what the code gives. */
function labelOf({ label, message, message_value }: PriceRow, coupon: string, mark: string) {
  // Only a label that holds the translated word for coupon is replaced, and only if a message came
  // with it; other rows keep their label.
  if (!label?.includes(mark) || !isValidString(message)) return label;
  // "Code <placeholder> (<message_value>)" with TASTY10 and 10% becomes "Code TASTY10 (10%)". The
  // replacements are functions because a plain text would have its dollar patterns interpreted: a
  // coupon "A$&" would bring the placeholder back in.
  return message
    .replace('<placeholder>', () => coupon)
    .replace('<message_value>', () => safeStringValue(message_value));
}

/**
 * Shared in part with `TotalLine`, which takes its `screenName` from here.
 */
interface TotalSummaryProps {
  readonly screenName: string;
  /** False where the total stands by itself. */
  readonly showsTotal?: boolean;
}

interface TotalLineProps extends Pick<TotalSummaryProps, 'screenName'> {
  readonly style?: StyleProp<ViewStyle>;
  /** Leads to the charges in the total, where they are out of view. */
  readonly onChargesPress?: () => void;
}

/** What the basket comes to; nothing while that says nothing. */
export function TotalLine({ screenName, style, onChargesPress }: TotalLineProps) {
  const total = useAppSelector(selectTotal);
  // Undefined when the summary is empty, which counts as no subtotal below.
  const isSubTotalFirst = useAppSelector((state) => selectRows(state)[0]?.isSubTotal);
  // True with any variable charge, or with a row above zero that is neither subtotal, tip nor
  // discount. A free delivery therefore doesn't count.
  const hasCharges = useAppSelector(selectHasCharges);
  // A zero is shown only under a bill that opens with its subtotal: dishes of 3.00 paid in full by
  // gift card end in a total of 0.00, while a zero without such a row is hidden.
  if (!total || (isPriceZero(total.value) && !isSubTotalFirst)) return null;
  return (
    <View style={style}>
      <TotalValueComponent
        screenName={screenName}
        label={total.label}
        value={total.value}
        vatIncludedText={total.taxIncluded}
        note={
          onChargesPress &&
          hasCharges &&
          !isPriceZero(total.value) && (
            <ChargesLink screenName={screenName} onPress={onChargesPress} />
          )
        }
      />
    </View>
  );
}

/** The bill of the basket: the app chooses and names its rows, the service has worked them out. */
export function TotalSummary({ screenName, showsTotal = true }: TotalSummaryProps) {
  const styles = useTotalSummaryStyle();
  const texts = useTexts();
  // The selector is memoised and gives the same array until one of its prices changes; built
  // afresh here, the list would redraw the bill at every change of the store.
  const summary = useAppSelector(selectRows);
  const hasCurrency = useAppSelector((state) => isValidString(selectCurrencyFromBasket(state)));
  // The code from the price selectors goes first, then the one of `selectCoupon`; the empty text
  // keeps `labelOf` supplied with a string.
  const coupon = useAppSelector((state) => selectCouponCode(state) || selectCoupon(state) || '');
  const charges = safeArray(useAppSelector(selectVariableCharges));
  const giftCard = useAppSelector(selectGiftCardCharger);
  const couponRow = useAppSelector((state) => selectBasketViewResponse(state)?.coupon);
  const total = useAppSelector(selectTotal);
  // Stands here and not in `TotalLine`, so a changed total is passed on even where `showsTotal` is
  // false. The text is empty while there is no total.
  useSpokenChange(total ? `${total.label} ${getRoundedAmount(total.value)}` : '');

  // Without a currency in the basket the summary rows are held back; variable charges are not.
  const rows = (hasCurrency ? summary : []).map(({ row, isSubTotal, isFreeDelivery }) => ({
    label: labelOf(row, coupon, texts.COUPON),
    value: row.value,
    type: row.type,
    subTotal: isSubTotal,
    isDeliveryChargeZero: isFreeDelivery,
  }));
  // Gift cards don't count: with neither rows nor charges they are left out as well.
  const hasRows = rows.length > 0 || charges.length > 0;
  // Cut down to three fields, as `BillFrame` spreads each row into the props of its component.
  const more = [...charges, ...giftCard].map(({ label, value, type }) => ({ label, value, type }));
  // `Number` lets a code sent as text match too. Without a coupon it gives NaN, which equals
  // nothing, so the note stays away.
  const isTaxExempt = Number(couponRow?.message_code) === TAX_EXEMPT_MSG_CODE;
  // The heading goes by the summary and not by `rows`, so it stands even while a missing currency
  // holds the rows back. A total that isn't wanted is passed as undefined, since false would still
  // draw the dividing line.
  return (
    <BillFrame
      screenName={screenName}
      hasHeading={summary.length > 0 || charges.length > 0}
      rows={hasRows ? [...rows, ...more] : []}
      note={
        isTaxExempt && (
          <K3VText
            screenName={screenName}
            id={VIEW_ID.TAX_EXEMPT_MESSAGE}
            style={styles.taxExemptMessageStyle}
          >
            {texts.formatString(
              texts.COUPON_TAX_EXEMPT_MSG,
              safeStringValue(couponRow?.placeholder),
            )}
          </K3VText>
        )
      }
      total={showsTotal ? <TotalLine screenName={screenName} /> : undefined}
    />
  );
}
