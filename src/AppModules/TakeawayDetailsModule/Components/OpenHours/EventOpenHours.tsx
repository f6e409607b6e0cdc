/*
 * Draws a table of the events in the store's event order list: a header row, then one row per
 * event with its date, its name over its times, and its pre-order period. EventOpenHours reads the
 * list and hands each record to EventRow, which turns it into text through dateText and
 * preorderText. Header and rows are laid out separately, so the columns line up only because both
 * use the same cell styles in the same order.
 */
import { View } from 'react-native';
import type { EventRecord } from '#/AppModules/EventOrderModule/EventOrderModels';
import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import { isPreOrderOrder } from '#/AppModules/OrderManagementModule/Utils/deliveryCountdown';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { toTime } from '#/K3VBaseModule/Utils/TimeValue';

/** When each event is, and when it can be ordered for. */
export function EventOpenHours() {
  const styles = useStyles();
  const texts = useTexts();
  // An empty list leaves the header row standing alone, as nothing here takes its place.
  const events = useAppSelector((state) => state.eventOrderState.eventOrderList);
  // The order must match the cells in EventRow, and index 0 gets the narrow date column. Each
  // title is also its cell's key, so no two may be the same text.
  const titles = [texts.DATE, texts.EVENT, texts.PREORDER_AVAILABILTY];
  return (
    <View style={styles.table}>
      <View role="row" style={[styles.row, styles.header]}>
        {titles.map((title, position) => (
          <View
            key={title}
            role="columnheader"
            style={[styles.cell, position === 0 ? styles.date : styles.wide]}
          >
            <K3VText style={styles.title}>{title}</K3VText>
          </View>
        ))}
      </View>
      {events.map((event) => (
        <EventRow key={event.id} event={event} />
      ))}
    </View>
  );
}

function EventRow({ event }: { readonly event: EventRecord }) {
  const styles = useStyles();
  const texts = useTexts();
  // Start comes before end, joined without spaces: times formatted as 18:00 and 22:00 read
  // 18:00-22:00.
  const times = [event.event_start_time, event.event_end_time].map(getFormattedTime).join('-');
  return (
    <View role="row" style={styles.row}>
      <View role="cell" style={[styles.cell, styles.date]}>
        <K3VText style={styles.text}>
          {dateText(texts, event.event_date, DATE_FORMAT.DD_DDD_MMM)}
        </K3VText>
      </View>
      <View role="cell" style={[styles.cell, styles.wide]}>
        <K3VText style={styles.text}>
          {event.name}
          {'\n'}
          <K3VText style={styles.times}>{times}</K3VText>
        </K3VText>
      </View>
      <View role="cell" style={[styles.cell, styles.wide]}>
        <K3VText style={styles.text}>{preorderText(texts, event)}</K3VText>
      </View>
    </View>
  );
}

/**
 * Both the event's date and the pre-order dates pass through here, differing only in the pattern.
 */
const dateText = (texts: Texts, date: Text, pattern: string) =>
  texts.formatDate(toTime(date), pattern);

/**
 * The start date alone decides between a period and a dash; the end date is only printed. With
 * dates formatted as 03 May and 10 May the cell reads "03 May - 10 May".
 */
const preorderText = (texts: Texts, { preorder_start_date, preorder_end_date }: EventRecord) =>
  isPreOrderOrder(preorder_start_date)
    ? [preorder_start_date, preorder_end_date]
        .map((date) => dateText(texts, date, DATE_FORMAT.DD_MMM))
        .join(' - ')
    : '-';

/**
 * The date column keeps a fixed width and the two wide ones share what is left equally, which
 * holds from row to row whatever the text. The wide cells draw the column lines on their left, and
 * the table clips its rows to the rounded bottom corners.
 */
const useStyles = makeStyles((colors) => ({
  table: {
    borderWidth: 1,
    borderColor: colors.shadowGrey,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderColor: colors.shadowGrey },
  header: { backgroundColor: colors.iconColor },
  cell: { alignItems: 'center', justifyContent: 'center', padding: 8 },
  date: { width: 85, maxWidth: 88 },
  wide: { flex: 1, borderLeftWidth: 1, borderColor: colors.shadowGrey },
  title: { ...typography('BOLD', 13), textAlign: 'center', color: colors.white },
  text: { ...typography('REGULAR', 12), textAlign: 'center' },
  times: { ...typography('REGULAR', 9), color: colors.textGrey },
}));
