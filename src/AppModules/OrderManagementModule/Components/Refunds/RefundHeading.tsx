/*
 * Draws the top line of a refund block: a title on one side and a date on the other. The blocks
 * for the request and for its outcome both use it, each with its own date.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { useRefundStyles } from './useRefundStyles';

interface RefundHeadingProps {
  readonly screenName: string;
  readonly title: string;
  /** On the takeaway's clock. */
  readonly date: Text;
}

/** What the block is about, and since when. */
export function RefundHeading({ screenName, title, date }: RefundHeadingProps) {
  const styles = useRefundStyles();
  const texts = useTexts();
  // The zone is named outright, so the reading doesn't rest on whichever zone the device is set
  // to.
  const time = readTime(date, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, 'UTC');
  // The raw value and the parsed time are both checked: a missing date and one that can't be
  // parsed both give an empty text rather than a wrong date.
  return (
    <View style={styles.row}>
      <K3VText screenName={screenName} id={VIEW_ID.REFUND_HEADER_TEXT} style={styles.heading}>
        {title}
      </K3VText>
      <K3VText screenName={screenName} id={VIEW_ID.REFUND_DATE_TIME_TEXT} style={styles.date}>
        {isValidString(date) && time.isValid()
          ? texts.formatDate(time, DATE_FORMAT.DD_MMM_H_MM_A)
          : ''}
      </K3VText>
    </View>
  );
}
