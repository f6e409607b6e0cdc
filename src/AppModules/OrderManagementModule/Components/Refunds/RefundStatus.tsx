/*
 * Shows the outcome of a refund request: a dated heading, the message that came with the refund's
 * status, and a thick divider below.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { selectRefundStatus } from '../../OrderReceiptSelectors';
import { RefundHeading } from './RefundHeading';
import { useRefundStyles } from './useRefundStyles';

/** What came of the request, in the service's own words. */
export function RefundStatus({ screenName }: { readonly screenName: string }) {
  const styles = useRefundStyles();
  const { REFUND } = useTexts();
  // The empty object lets the destructuring run without a status. All three values are then
  // undefined, and the block shows its title with an empty date and message.
  const { refund_date, amount, data } = useAppSelector(selectRefundStatus) ?? {};
  const message = isValidString(data?.message) ? data.message : '';
  // The placeholder is filled through a function so that a dollar sign in the amount is inserted
  // literally; in a plain replacement string it could be read as a pattern. Only the first
  // placeholder is replaced.
  return (
    <>
      <View style={styles.container}>
        <RefundHeading screenName={screenName} title={REFUND} date={refund_date} />
        <K3VText screenName={screenName} id={VIEW_ID.REFUND_MESSAGE_TEXT} style={styles.message}>
          {message.replace('<amount>', () => getRoundedAmount(amount))}
        </K3VText>
      </View>
      <K3VDivider style={styles.divider} />
    </>
  );
}
