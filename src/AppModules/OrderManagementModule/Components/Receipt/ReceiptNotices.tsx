/*
 * Tells the customer what went differently with an order: that it was cancelled, or that part of
 * the money came back for substituted items. `ReceiptNotice` chooses by the order's status and
 * renders at most one of the two notices. The cancellation text comes from the order itself, while
 * the refund details are looked up in the receipt response held in the store. Both notices sit in
 * the same tinted box.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { convertMessageToAppLanguage } from '#/K3VBaseModule/Messages/messageTexts';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import type { OrderRecord } from '../../OrderManagementModels';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import {
  checkIfItemsSubstituted,
  getSubstitutedItemsRefundAmount,
} from '../../Utils/substitutions';
import { useRefundText } from '../../Utils/useRefundText';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;

interface NoticeProps {
  readonly currency: string;
}

/**
 * Needs a real order, not an optional one, because `ReceiptNotice` has already checked its status
 * and its reason text before rendering this.
 */
function CancelledNotice({ order, currency }: NoticeProps & { readonly order: OrderRecord }) {
  const styles = useStyles();
  const shared = useReceiptStyles();
  const colors = useColors();
  const { CANCELLED_TEXT } = useTexts();
  const language = useAppSelector(selectLanguageKey);
  // The receipt may not be in the store yet; then this is undefined and the computed message is
  // used instead.
  const inOwnWords = useAppSelector(selectReceiptResponse)?.refundedMessage;
  // Runs even when the receipt has a message of its own, since a hook has to be called in the same
  // order on each render.
  const { message } = useRefundText(order, currency, true);
  // `??` falls back only on null or undefined. An empty `refundedMessage` therefore wins over the
  // computed text, and the refund line is then left out by the check below.
  const refund = inOwnWords ?? message;
  return (
    <View style={[styles.notice, styles.column]}>
      <View style={styles.title}>
        <K3VIcon icon={FONT_ICON.BACKWARD} size={25} color={brandText(colors)} />
        <K3VText style={shared.bold}>{CANCELLED_TEXT}</K3VText>
      </View>
      <K3VText style={shared.text}>
        {convertMessageToAppLanguage(order.cancel_reason_message_v2, language)}
      </K3VText>
      {refund !== '' && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.REFUNDED_TO_WALLET_MSG_TEXT}
          style={shared.bold}
        >
          {refund}
        </K3VText>
      )}
    </View>
  );
}

/**
 * Takes no order: whether there is anything to tell is decided from the receipt in the store
 * alone.
 */
function PartialRefundNotice({ currency }: NoticeProps) {
  const styles = useStyles();
  const shared = useReceiptStyles();
  const colors = useColors();
  const texts = useTexts();
  const receipt = useAppSelector(selectReceiptResponse);
  // Without substituted items the amount is 0, so the next line covers both that case and a
  // substitution that led to no refund.
  const amount = checkIfItemsSubstituted(receipt) ? getSubstitutedItemsRefundAmount(receipt) : 0;
  if (amount <= 0) return null;
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.SUBSTITUTED_ITEM_REFUND_SUMMARY}
      style={[styles.notice, styles.title]}
    >
      <K3VIcon icon={FONT_ICON.REFUND_FILL} size={30} color={brandText(colors)} />
      <K3VText style={[shared.text, { flex: 1 }]}>
        {texts.formatString(texts.PARTIAL_REFUND_FOR_ITEMS_TEXT, `${currency}${amount}`)}
      </K3VText>
    </K3VView>
  );
}

/** What became of an order that didn't come as ordered. */
export function ReceiptNotice({
  order,
  currency,
}: NoticeProps & { readonly order: OrderRecord | undefined }) {
  const isWide = useIsWide();
  // A missing order ends up here too, because its status reads as undefined. Past this line the
  // order is known to exist and to be cancelled.
  if (order?.status !== ORDER_STATUS.CANCEL_ORDER)
    return <PartialRefundNotice currency={currency} />;
  // A cancelled order shows nothing on a wide layout or without a reason text; it does not fall
  // back to the partial refund notice.
  if (isWide || !isNonEmptyString(order.cancel_reason_message_v2)) return null;
  return <CancelledNotice order={order} currency={currency} />;
}

/**
 * `title` is used twice: for the icon line inside the cancellation notice, and as the row layout
 * of the whole partial refund notice. A change to it shows in both.
 */
const useStyles = makeStyles((colors) => ({
  notice: { padding: 12, borderRadius: 12, backgroundColor: brandTint(colors) },
  column: { rowGap: 6 },
  title: { flexDirection: 'row', alignItems: 'center', columnGap: 10 },
}));
