/*
 * Shows the total of a receipt, followed by how it was paid and the instructions given with the
 * order. The figures and texts come from store selectors; the props only supply the currency and
 * choose the layout of the instructions. `ReceiptTotal` acts as the gate, since the other two
 * parts are rendered inside it: when it returns null, they vanish with it.
 */
import { View } from 'react-native';
import { beforeColon } from '#/K3VBaseModule/Localization/beforeColon';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString, isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import {
  selectOrderInstructions,
  selectPayment,
  selectReceiptTotal,
  selectTotalPaidByCard,
  selectTotalPaidByWallet,
} from '../../OrderReceiptSelectors';
import { getPaymentTypeBasedTotalPaidBy } from '../../Utils/paymentTexts';
import { selectReceiptRows } from './receiptBill';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;

/**
 * Merges the card and wallet totals and the payment into a single text through
 * `getPaymentTypeBasedTotalPaidBy`, so this component needs no knowledge of the separate ways to
 * pay.
 */
function PaidThrough({ currency }: { readonly currency: string }) {
  const styles = useReceiptStyles();
  const texts = useTexts();
  const payment = useAppSelector(selectPayment);
  const byCard = useAppSelector(selectTotalPaidByCard);
  const byWallet = useAppSelector(selectTotalPaidByWallet);
  const paidThrough = getPaymentTypeBasedTotalPaidBy(
    byCard,
    byWallet,
    payment,
    currency,
    false,
    texts,
  );
  // A gift card that paid it all has its own row.
  if (!paidThrough) return null;
  // The text is also appended to the view id, so the id changes along with the way the order was
  // paid.
  return (
    <View style={[styles.row, styles.paid]}>
      <K3VText screenName={screenName} id={VIEW_ID.TOTAL_LABEL} style={styles.bold}>
        {texts.PAID_THROUGH}
      </K3VText>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.TOTAL_LABEL_PAYMENT}${paidThrough}`}
        style={[styles.text, styles.paidText]}
      >
        {paidThrough}
      </K3VText>
    </View>
  );
}

/**
 * The same comments have two layouts. A receipt opened by its link puts label and text in one
 * running paragraph; otherwise a grey caption stands above larger text.
 */
function Instructions({ isReceiptView }: { readonly isReceiptView: boolean }) {
  const styles = useReceiptStyles();
  const texts = useTexts();
  const language = useAppSelector(selectLanguageKey);
  // Converted first and tested afterwards, so a conversion that gives no text also leaves out the
  // divider and the caption.
  const comments = convertMessageToAppLanguage(useAppSelector(selectOrderInstructions), language);
  if (!comments) return null;
  return (
    <>
      <K3VDivider style={styles.divider} />
      {isReceiptView ? (
        <K3VText style={styles.text}>
          <K3VText style={styles.bold}>{`${beforeColon(texts, texts.COMMENTS)} `}</K3VText>
          {comments}
        </K3VText>
      ) : (
        <>
          <K3VText style={styles.grey}>{texts.INSTRUCTIONS}</K3VText>
          <K3VText style={styles.largeText}>{comments}</K3VText>
        </>
      )}
    </>
  );
}

/**
 * The currency is used here and in the payment row; the link flag only travels on to the
 * instructions.
 */
interface ReceiptTotalProps {
  readonly currency: string;
  readonly isReceiptView: boolean;
}

/** What the order cost, how it was paid, and what was asked for with it. */
export function ReceiptTotal({ currency, isReceiptView }: ReceiptTotalProps) {
  const styles = useReceiptStyles();
  const total = useAppSelector(selectReceiptTotal);
  // Selects a boolean rather than the rows, so this component is not rendered again for a change
  // of rows that leaves the answer as it was. An empty bill has no first row and gives false.
  const startsWithSubTotal = useAppSelector((state) =>
    Boolean(selectReceiptRows(state)[0]?.isSubTotal),
  );
  // A total of zero is worth showing only when the bill opens with a subtotal. With a subtotal of
  // 12 and a discount of 12, the 0 explains itself and stays. With no subtotal in front, a 0 hides
  // the whole block, payment and instructions included.
  if (!total || (isPriceZero(total.value) && !startsWithSubTotal)) return null;
  // Built once because it serves both as the visible text and as the end of the view id, which
  // must agree.
  const amount = `${currency}${getRoundedAmount(total.value)}`;
  return (
    <>
      <View style={styles.row}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.TOTAL_LABEL}
          style={[styles.total, styles.label]}
        >
          {total.label}
          {isNonEmptyString(total.taxIncluded) && (
            <K3VText screenName={screenName} id={VIEW_ID.VAT_LABEL} style={styles.tax}>
              {` ${total.taxIncluded.trim()}`}
            </K3VText>
          )}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={`${VIEW_ID.TOTAL_VALUE}${amount}`}
          style={styles.total}
        >
          {amount}
        </K3VText>
      </View>
      <PaidThrough currency={currency} />
      <Instructions isReceiptView={isReceiptView} />
    </>
  );
}
