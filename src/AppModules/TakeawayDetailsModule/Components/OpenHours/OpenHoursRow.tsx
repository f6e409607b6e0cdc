/*
 * Lays out one row of the opening hours table, header or day, by passing its cells to
 * OpenHoursCell. What concerns the whole row is taken from its first cell and handed to each of
 * the others, so that cell has to be the day.
 */
import { View } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { OpenHoursRowData } from '../../Utils/openHours';
import { OpenHoursCell } from './OpenHoursCell';

interface OpenHoursRowProps {
  readonly row: OpenHoursRowData;
  readonly screenName: string;
  readonly id?: string;
  readonly isLast: boolean;
}

export function OpenHoursRow({ row, screenName, id, isLast }: OpenHoursRowProps) {
  const styles = useStyles();
  const { columnData: cells, isHeader } = row;
  // Its title goes into the test ids of the row's times, and its isToday mark highlights the whole
  // row. A row without cells draws nothing.
  const [day] = cells;
  if (!day) return null;
  return (
    <View
      role="row"
      {...setTestId(screenName, id)}
      style={[styles.row, isHeader && styles.header, isLast && styles.last]}
    >
      {cells.map((cell, position) => (
        <OpenHoursCell
          key={position}
          cell={cell}
          position={position}
          cellCount={cells.length}
          dayTitle={day.titleText}
          isHeader={isHeader}
          isToday={Boolean(day.isToday)}
        />
      ))}
    </View>
  );
}

const RADIUS = 10;

/**
 * The row draws the left edge and the cells their right ones, so no line is doubled. The header's
 * background replaces the white one because its style comes later in the list.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderLeftWidth: 1,
    borderColor: colors.shadowGrey,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  header: {
    borderTopLeftRadius: RADIUS,
    borderTopRightRadius: RADIUS,
    backgroundColor: colors.textGrey,
  },
  last: { borderBottomLeftRadius: RADIUS, borderBottomRightRadius: RADIUS },
}));
