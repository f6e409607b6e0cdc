/*
 * Draws one pressable row with a title and, while it is open, the caller's content beneath it. A
 * press only hands the row's data to the caller, who answers with a new isExpanded. The data
 * decides whether the row can open at all; one that can't has no arrow but still takes presses.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '../K3VView/K3VView';

interface Topic {
  readonly title?: string;
  readonly isDropDownAvailable?: boolean;
}

interface K3VExpandableViewProps<Data extends Topic> {
  readonly data: Data;
  readonly isExpanded?: boolean;
  /** Shown under the row while it is expanded. */
  readonly expandView?: ReactNode;
  readonly onPress?: (data: Data) => void;
  /**
   * Matters only for the title of the not-delivered topic, and its case is ignored.
   */
  readonly orderType?: string;
  readonly screenName?: string;
  readonly clickId?: string;
  readonly titleId?: string;
  readonly iconId?: string;
}

/**
 * Must stay in lower case, since the order type is lowered before it is compared.
 */
const COLLECTION = 'collection';

const useStyles = makeStyles((colors) => ({
  row: { padding: 20, flexDirection: 'row', justifyContent: 'space-between' },
  title: {
    flexShrink: 1,
    ...typography('SEMI_BOLD', 16),
    color: colors.textMain,
  },
  divider: { height: 2, width: '100%', borderBottomWidth: 1, borderBottomColor: colors.grey },
}));

/** One row of an accordion; the caller knows which row is open. */
export function K3VExpandableView<Data extends Topic>({
  data,
  isExpanded = false,
  expandView,
  onPress,
  orderType,
  screenName,
  clickId,
  titleId,
  iconId,
}: K3VExpandableViewProps<Data>) {
  const { ORDER_NOT_DELIVERED, ORDER_NOT_COLLECTED } = useTexts();
  const styles = useStyles();
  const colors = useColors();
  // The topic is known only by its title, so that title must equal the text from useTexts exactly.
  // With the order type 'Collection' and that title, the row reads ORDER_NOT_COLLECTED; a missing
  // type leaves the title alone. Only the display changes: onPress still gets `data` with its own
  // title.
  const isCollected = orderType?.toLowerCase() === COLLECTION && data.title === ORDER_NOT_DELIVERED;
  // Missing counts as false. isExpanded and expandView then have no effect, and aria-expanded is
  // left out so that the row isn't announced as one that opens.
  const opens = Boolean(data.isDropDownAvailable);
  return (
    <K3VView screenName={screenName}>
      <K3VTouchableOpacity
        screenName={screenName}
        id={clickId}
        aria-expanded={opens ? isExpanded : undefined}
        onPress={() => onPress?.(data)}
      >
        <View style={styles.row}>
          <K3VText screenName={screenName} id={titleId} style={styles.title}>
            {isCollected ? ORDER_NOT_COLLECTED : data.title}
          </K3VText>
          {opens && (
            <K3VIcon
              screenName={screenName}
              id={iconId}
              icon={isExpanded ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
              size={24}
              color={colors.black}
            />
          )}
        </View>
      </K3VTouchableOpacity>
      {opens && isExpanded && expandView}
      <View style={styles.divider} />
    </K3VView>
  );
}
