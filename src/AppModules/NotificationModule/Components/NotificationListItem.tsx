/*
 * Draws one notification as a card: an icon, title, date and message that react to a press, and a
 * delete button in the lower right corner. Everything it shows comes in through props, and
 * deletion goes back to the parent with the row's key. Memoisation compares those props one by
 * one, so it only helps while the parent passes the same callbacks between renders.
 */
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getDateString } from '#/K3VBaseModule/Utils/Dates';
import { ROW_RADIUS, SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import type { InboxNotification } from '../NotificationModels';

interface NotificationListItemProps
  extends Pick<InboxNotification, 'title' | 'message' | 'created_at'> {
  /**
   * A prop of its own, because React keeps the special key prop from the component.
   */
  readonly rowKey: string;
  readonly icon: IconName;
  readonly onPress: () => void;
  /**
   * Takes the key as an argument, so one function can serve all rows. A closure made for each row
   * would be new on every render and defeat the memo.
   */
  readonly onDelete: (rowKey: string) => void;
}

const SCREEN = SCREEN_NAME.NOTIFICATION_LIST;

/** Takes plain values, so a reload draws only the rows that have changed. */
export const NotificationListItem = memo(function NotificationListItem({
  rowKey,
  title,
  message,
  created_at,
  icon,
  onPress,
  onDelete,
}: NotificationListItemProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // The delete button is a sibling of the pressable content, not a child. A press on it therefore
  // doesn't count as a press on the notification, and no button is nested in another. Its label
  // adds the title, or the message if the title is empty, so that a screen reader can tell the
  // rows' buttons apart.
  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={onPress} style={styles.content}>
        <View style={styles.badge}>
          <K3VIcon name={icon} size={20} color={brandText(colors)} />
        </View>
        <View style={styles.texts}>
          <View style={styles.top}>
            <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_TITLE} style={styles.title}>
              {title}
            </K3VText>
            <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_DATE} style={styles.date}>
              {getDateString(created_at, texts)}
            </K3VText>
          </View>
          <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_DESCRIPTION} style={styles.message}>
            {message}
          </K3VText>
        </View>
      </Pressable>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.DELETE_BUTTON}
        aria-label={`${texts.APP_DELETE}: ${title || message}`}
        onPress={() => onDelete(rowKey)}
        style={styles.delete}
      >
        <K3VIcon name={FONT_ICON.DELETE} size={18} color={colors.textGrey} />
      </K3VTouchableOpacity>
    </View>
  );
});

// The ring of keyboard focus would be cut off at the edge of the row.
const focusable = { borderRadius: ROW_RADIUS, outlineOffset: -4 };

/**
 * The title may take at most 70% of the line, which leaves room for the date beside a long one.
 * The delete button is positioned absolutely and takes no space, so the message must keep clear of
 * it: its 32 and the content's padding of 14 end the text 46 from the inner edge.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    borderRadius: ROW_RADIUS,
    borderWidth: 1,
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  content: { ...focusable, flexDirection: 'row', gap: 12, padding: 14 },
  badge: {
    ...circle(40),
    backgroundColor: brandTint(colors),
  },
  texts: { flex: 1, gap: 4 },
  top: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 8 },
  title: { ...typography('BOLD', 16), maxWidth: '70%', flexShrink: 1, color: colors.black },
  date: { ...typography('REGULAR', 12), color: colors.textGrey },
  // Clear of the delete button in the corner.
  message: {
    ...typography('REGULAR', 14, 20),
    minHeight: 24,
    paddingRight: 32,
    color: colors.black,
  },
  delete: {
    ...focusable,
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: SMALLEST_TARGET,
    height: SMALLEST_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
