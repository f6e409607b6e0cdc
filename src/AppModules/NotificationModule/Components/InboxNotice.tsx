/*
 * Lays out a badge with an icon, a text and one button, all supplied by the caller. It holds no
 * state and reads nothing from the store, so the caller decides when it appears and what a press
 * does.
 */
import { View } from 'react-native';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import { useNotificationStyles } from '../useNotificationStyles';

/**
 * All four are required: a notice can't be shown without a way on.
 */
interface InboxNoticeProps {
  readonly icon: IconName;
  readonly text: string;
  readonly button: string;
  readonly onPress: () => void;
}

/**
 * The screen name and the ids below are fixed, so they are the same whatever the button does. Tell
 * notices apart by their text.
 */
const SCREEN = SCREEN_NAME.NOTIFICATION_LIST;

/** Stands in place of the rows, with what can be done next. */
export function InboxNotice({ icon, text, button, onPress }: InboxNoticeProps) {
  const styles = useNotificationStyles();
  const colors = useColors();
  return (
    <View style={styles.notice}>
      <View style={styles.noticeBadge}>
        <K3VIcon name={icon} size={40} color={colors.primaryColor} />
      </View>
      <K3VText style={styles.noticeText}>{text}</K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.ORDER_NOW_TOUCHABLE}
        onPress={onPress}
        style={styles.noticeButton}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.order_now_text} style={styles.noticeButtonText}>
          {button.toUpperCase()}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}
