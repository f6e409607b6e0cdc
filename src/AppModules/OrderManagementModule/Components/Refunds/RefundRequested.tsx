/*
 * Renders the customer's own report of missing items: a heading with the request date, the reason,
 * the names of what was missing and, if there is one, the refunded amount. The reported items and
 * the refund's status come from two separate selectors, so either may be absent without hiding the
 * block.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { selectRefundRequested, selectRefundStatus } from '../../OrderReceiptSelectors';
import { getRefundAmount } from '../../Utils/refundTexts';
import { getMissingItemsName } from './getMissingItemsName';
import { RefundHeading } from './RefundHeading';
import { useRefundStyles } from './useRefundStyles';

interface RefundRequestedProps {
  readonly screenName: string;
  readonly currency: string;
}

/** What the customer reported as missing, when, and what he got back for it. */
export function RefundRequested({ screenName, currency }: RefundRequestedProps) {
  const styles = useRefundStyles();
  const { REFUND_REQUESTED, REFUND_MISSING_ITEM } = useTexts();
  // May be undefined, which is why its date and amount are read with `?.` below.
  const status = useAppSelector(selectRefundStatus);
  const names = getMissingItemsName(useAppSelector(selectRefundRequested));
  // An empty string stands for no amount to show, and it is tested twice: for the width of the
  // names and for the amount itself.
  const amount = getRefundAmount(status?.amount);
  // The names are narrowed only when an amount stands beside them. Otherwise the style entry is
  // `false` and they may use the full row.
  return (
    <View style={styles.container}>
      <RefundHeading
        screenName={screenName}
        title={REFUND_REQUESTED}
        date={status?.requested_date}
      />
      <K3VText screenName={screenName} id={VIEW_ID.REFUND_MISSING_ITEM_TEXT} style={styles.reason}>
        {REFUND_MISSING_ITEM}
      </K3VText>
      <View style={styles.row}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.REFUND_REQUESTED_ITEMS_TEXT}
          style={[styles.names, amount !== '' && styles.besideAmount]}
        >
          {names}
        </K3VText>
        {amount !== '' && (
          <K3VText
            screenName={screenName}
            id={VIEW_ID.REFUND_REQUESTED_AMOUNT_TEXT}
            style={styles.amount}
          >
            {`${currency}${amount}`}
          </K3VText>
        )}
      </View>
    </View>
  );
}
