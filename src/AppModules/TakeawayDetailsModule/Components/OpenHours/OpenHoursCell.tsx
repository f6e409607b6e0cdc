/*
 * Draws one cell of the opening hours table in one of three forms: a title, a closed notice, or
 * one line per opening period. The flags isTime and isClosed of the cell pick the form, while its
 * place in the row sets its width and its role. Timings are read only for a time cell that is not
 * closed.
 */
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { VIEW_ID } from '../../OpenHoursConstants';
import type { OpenHoursCellData, OpenHoursTiming } from '../../Utils/openHours';

interface OpenHoursCellProps {
  readonly cell: OpenHoursCellData;
  readonly position: number;
  readonly cellCount: number;
  /** Of its row. */
  readonly dayTitle: string;
  readonly isHeader: boolean;
  readonly isToday: boolean;
}

/**
 * Shares of the row's width. Two cells weigh 0.4 and 0.8, so the day takes a third and the hours
 * two thirds; three weigh 0.2, 0.4 and 0.4, so the day takes a fifth.
 */
function weightOf(position: number, cellCount: number): number {
  const [first, others] = cellCount === 2 ? [0.4, 0.8] : [0.2, 0.4];
  return position === 0 ? first : others;
}

/**
 * The header is tested first, so the first cell of the header row is a columnheader and not a
 * rowheader.
 */
const roleOf = ({ cell, isHeader }: OpenHoursCellProps) => {
  if (isHeader) return 'columnheader';
  return cell.isFirstColumn ? 'rowheader' : 'cell';
};

/** The day, the name of an order type, or when it is open that day. */
export function OpenHoursCell(props: OpenHoursCellProps) {
  const { cell, position, cellCount, dayTitle, isHeader, isToday } = props;
  const styles = useStyles();
  const plain = isToday ? styles.today : styles.text;
  // The lines of one cell share this id, and a closed cell adds its text to it. A dayTitle of MON
  // at position 1 gives MON_pickup.
  const timeId = `${dayTitle}_${position === 1 ? VIEW_ID.PICKUP : VIEW_ID.DELIVERY}`;
  return (
    <View
      role={roleOf(props)}
      style={[styles.cell, { flexGrow: weightOf(position, cellCount) }, isHeader && styles.header]}
    >
      {!cell.isTime && (
        <K3VText
          id={`${VIEW_ID.OPEN_HOURS_HEADER_TITLE}_${cell.titleText}`}
          style={isHeader ? styles.title : plain}
        >
          {cell.titleText}
        </K3VText>
      )}
      {cell.isTime && cell.isClosed && (
        <K3VText id={`${timeId}_${cell.titleText}`} style={[plain, styles.closed]}>
          {cell.titleText}
        </K3VText>
      )}
      {cell.isTime &&
        !cell.isClosed &&
        cell.timings.map((timing, line) => (
          <K3VText key={line} id={timeId} style={plain}>
            {timeText(timing)}
          </K3VText>
        ))}
    </View>
  );
}

/**
 * Keeps a time and its am/pm mark together, and the dash with the first time. The ordinary space
 * after the dash is then where the line can break. An empty mark is filtered out, so it leaves no
 * stray space.
 */
const NO_BREAK_SPACE = '\u00a0';

/** In a narrow column the two times take a line each. */
const timeText = ({ startTime, startTimeAmPm, endTime, endTimeAmPm }: OpenHoursTiming) =>
  [
    [startTime, startTimeAmPm],
    [endTime, endTimeAmPm],
  ]
    .map((time) => time.filter(Boolean).join(NO_BREAK_SPACE))
    .join(`${NO_BREAK_SPACE}- `);

/**
 * A flexBasis of 0 lets the weights set the widths instead of the length of the text. The closed
 * style holds only a colour and has to follow the plain style in the list to override it.
 */
const useStyles = makeStyles((colors) => ({
  cell: {
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 2,
    paddingVertical: 8,
    borderRightWidth: 1,
    borderColor: colors.shadowGrey,
  },
  header: { paddingVertical: 8 },
  title: { ...typography('MEDIUM', 13), textAlign: 'center', color: colors.white },
  text: { ...typography('REGULAR', 11), textAlign: 'center', color: colors.textGrey },
  today: { ...typography('SEMI_BOLD', 11), textAlign: 'center', color: colors.textMain },
  closed: { color: colors.borderRed },
}));
