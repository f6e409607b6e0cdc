import { Pressable, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getDateString } from '#/K3VBaseModule/Utils/Dates';
import { SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import type { InboxNotification } from '../NotificationModels';
import { useNotificationStyles } from '../useNotificationStyles';

interface NotificationListItemProps
  extends Pick<InboxNotification, 'title' | 'message' | 'created_at'> {
  readonly icon: IconName;
  readonly onPress: () => void;
  readonly onDelete: () => void;
}

const SCREEN = SCREEN_NAME.NOTIFICATION_LIST;
// The ring of keyboard focus would be cut off at the edge of the row.
const insideRow = { outlineOffset: -4 };

export function NotificationListItem({
  title,
  message,
  created_at,
  icon,
  onPress,
  onDelete,
}: NotificationListItemProps) {
  const styles = useNotificationStyles();
  const colors = useColors();
  const texts = useTexts();
  return (
    <View style={styles.row}>
      <Pressable role="button" onPress={onPress} style={[styles.rowContent, insideRow]}>
        <View style={styles.badge}>
          <K3VIcon name={icon} size={20} color={colors.primaryColor} />
        </View>
        <View style={styles.rowTexts}>
          <View style={styles.rowTop}>
            <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_TITLE} style={styles.rowTitle}>
              {title}
            </K3VText>
            <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_DATE} style={styles.rowDate}>
              {getDateString(created_at, texts)}
            </K3VText>
          </View>
          <K3VText screenName={SCREEN} id={VIEW_ID.LIST_ITEM_DESCRIPTION} style={styles.rowMessage}>
            {message}
          </K3VText>
        </View>
      </Pressable>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.DELETE_BUTTON}
        aria-label={`${texts.APP_DELETE}: ${title || message}`}
        onPress={onDelete}
        style={[styles.rowDelete, insideRow]}
      >
        <K3VIcon name={FONT_ICON.DELETE} size={18} color={colors.textGrey} />
      </K3VTouchableOpacity>
    </View>
  );
}
