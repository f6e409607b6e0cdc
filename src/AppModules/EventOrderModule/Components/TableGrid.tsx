/*
 * Lays the tables out as a grid of radio buttons whose number of columns follows the screen's
 * mode. The choice is not kept here: the parent passes `selectedId` in and hears of a press
 * through `onChoose`. The id is also given to the list as `extraData`, since the list would
 * otherwise not redraw its cells when only the choice changes.
 */
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getResponsiveFlexBasis } from '#/K3VBaseModule/Utils/ScreenModes';
import type { EVENT_TABLE_COLUMN } from '../EventOrderConstants';
import { getCurrentMode } from '../Utils/getCurrentMode';
import type { Table } from '../Utils/tables';

/**
 * Counted in cells, while a list with several columns counts its first render in rows. With 3
 * columns this gives ceil(200 / 3) = 67 rows, or up to 201 cells.
 */
const FIRST_CELLS = 200;

interface TableGridProps {
  readonly tables: readonly Table[];
  /**
   * With null or undefined no table matches, so none is marked.
   */
  readonly selectedId: number | null | undefined;
  readonly columnsByMode: typeof EVENT_TABLE_COLUMN;
  readonly screenName: string;
  readonly id: string;
  readonly 'aria-label': string;
  readonly style?: StyleProp<ViewStyle>;
  readonly onChoose: (table: Table) => void;
}

/** The restaurant's tables; a press on one is the answer. */
export function TableGrid({
  tables,
  selectedId,
  columnsByMode,
  screenName,
  id,
  'aria-label': label,
  style,
  onChoose,
}: TableGridProps) {
  const styles = useStyles();
  // The first mode that applies decides. If the result is empty, the small screen's columns are
  // used, so `columns` isn't looked up with an undefined key.
  const [mode = 'isSmallScreenMode'] = getCurrentMode(useScreenModes());
  const columns = columnsByMode[mode];
  return (
    <FlatList
      // A list can't change its columns.
      key={columns}
      role="radiogroup"
      aria-label={label}
      data={tables}
      extraData={selectedId}
      numColumns={columns}
      initialNumToRender={Math.ceil(FIRST_CELLS / columns)}
      keyExtractor={(table) => String(table.id)}
      style={[styles.grid, style]}
      renderItem={({ item }) => {
        // Compared by id, not by object, so the mark survives a reload that brings new table
        // objects.
        const isChosen = item.id === selectedId;
        return (
          <View style={[styles.cell, { flexBasis: getResponsiveFlexBasis(columns) }]}>
            <K3VTouchableOpacity
              screenName={screenName}
              id={id}
              role="radio"
              aria-checked={isChosen}
              style={[styles.table, isChosen && styles.chosen]}
              onPress={() => onChoose(item)}
            >
              <K3VText numberOfLines={2} style={[styles.name, isChosen && styles.chosenName]}>
                {item.name}
              </K3VText>
            </K3VTouchableOpacity>
          </View>
        );
      }}
    />
  );
}

/**
 * The grid takes no more height than its rows need, and shrinks when there are too many, so that a
 * long list scrolls within the space it has.
 */
const useStyles = makeStyles((colors) => ({
  grid: { flexGrow: 0, flexShrink: 1 },
  cell: { padding: 5 },
  table: {
    minHeight: 48,
    padding: 6,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.primaryColor,
  },
  chosen: { backgroundColor: colors.primaryColor },
  name: { ...typography('MEDIUM', 13), color: colors.textMain, textAlign: 'center' },
  chosenName: { color: colors.defaultWhite },
}));
