/*
 * Draws the header buttons for live chat and notifications, each with a badge for its count. Both
 * go through CountedIcon, which handles the press target, the badge and the spoken label, while
 * CommonActions decides which are shown and what a press does. The counts are given by the parent;
 * nothing here fetches or resets them.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';

export interface CommonActionsProps {
  /** Offers the live chat to those who are signed in. */
  readonly showZendeskChat?: boolean;
  readonly showNotificationOption?: boolean;
  readonly notificationCount?: number;
  readonly chatNotificationCount?: number;
}

/** The screen part of the test ids of all headers that are drawn this way. */
export const BASE_COMPONENT = 'base_component_screen';

/**
 * What the two buttons differ in.
 */
interface CountedIconProps {
  readonly id?: string;
  /**
   * The test id of the number in the badge, which exists just while the badge is shown.
   */
  readonly countId: string;
  readonly icon: IconName;
  readonly label: string;
  /**
   * Left out, it counts as 0, and no badge is drawn.
   */
  readonly count?: number;
  readonly onPress: () => void;
}

/**
 * The count is also put into the label, because the badge is a mere number to those who can't see
 * the icon. A label of "Chat" with a count of 3 is read as "Chat, 3", and with 0 as "Chat".
 */
function CountedIcon({ id, countId, icon, label, count = 0, onPress }: CountedIconProps) {
  const styles = useStyles();
  const { black } = useColors();
  return (
    <K3VTouchableOpacity
      screenName={BASE_COMPONENT}
      id={id}
      aria-label={count > 0 ? `${label}, ${count}` : label}
      style={styles.button}
      onPress={onPress}
    >
      <K3VIcon icon={icon} size={27} color={black} />
      {count > 0 && (
        <View style={styles.badge}>
          <K3VText screenName={BASE_COMPONENT} id={countId} numberOfLines={1} style={styles.count}>
            {count}
          </K3VText>
        </View>
      )}
    </K3VTouchableOpacity>
  );
}

/** The chat and the notifications, in front of a screen's own actions. */
export function CommonActions({
  showZendeskChat = false,
  showNotificationOption = false,
  notificationCount,
  chatNotificationCount,
}: CommonActionsProps) {
  // The store itself is taken for handleZendeskChat, which needs the profile at the press and not
  // before. Selecting the profile here would draw the header again whenever it changes.
  const { getState } = useAppStore();
  const texts = useTexts();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);

  // Reads the profile and the chatbot setting from one snapshot of the state, so the two belong
  // together even if the store changes while the chat opens.
  function handleZendeskChat() {
    const state = getState();
    startLiveChat({
      profileResponse: selectProfileResponseState(state),
      showNewChatbot: selectIsNewChatBot(state),
    });
  }
  // The chat needs both a signed-in customer and the parent's wish. The notifications depend on
  // the parent alone, so they can be offered to guests too. NOTIFICATIONS is opened with
  // showBackButton, as it is reached from a header.
  return (
    <>
      {isSignedIn && showZendeskChat && (
        <CountedIcon
          countId="chat_notification_count_text"
          icon={FONT_ICON.LIVE_CHAT}
          label={texts.LIVE_CHAT}
          count={chatNotificationCount}
          onPress={handleZendeskChat}
        />
      )}
      {showNotificationOption && (
        <CountedIcon
          id="notification_icon"
          countId="notification_icon"
          icon={FONT_ICON.NOTIFICATION}
          label={texts.NOTIFICATIONS}
          count={notificationCount}
          onPress={() =>
            handleNavigation(SCREEN_OPTIONS.NOTIFICATIONS.route_name, { showBackButton: true })
          }
        />
      )}
    </>
  );
}

/**
 * The badge is placed absolutely, so it lies over the icon without moving it. It grows with the
 * number from 15 to 20 wide; at its widest, the padding of 3 on each side leaves 14 for the
 * digits, and a longer number is cut to one line. A radius of 8 is more than half of the height of
 * 15, which makes the ends round.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    width: SMALLEST_TARGET,
    height: SMALLEST_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badge: {
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: 15,
    maxWidth: 20,
    height: 15,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: colors.secondary_color,
  },
  count: { ...typography('MEDIUM', 10), color: colors.defaultWhite },
}));
