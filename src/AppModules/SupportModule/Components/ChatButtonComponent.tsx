/*
 * Shows a button that opens a live chat with the profile, order and data from its props. A press
 * runs the caller's handler if there is one; otherwise it reads from the store which chatbot to
 * use and passes everything to startLiveChat.
 */
import { useWindowDimensions } from 'react-native';
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { type LiveChatRequest, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { device } from '#/platform/device/info';

const CHAT_BUTTON = { CLICKED: 'chat_button_clicked', TEXT: 'chat_button_text' } as const;

export interface ChatButtonComponentProps {
  readonly screenName: string;
  readonly profileResponse?: UserProfile | null;
  readonly orderId?: LiveChatRequest['orderID'];
  /** The message in it is the question with which the chat starts. */
  readonly data?: LiveChatRequest['data'];
  /** Takes the place of starting the chat. */
  readonly hanldeChatWithUsClick?: () => void;
}

/** Starts a live chat about an order. */
export function ChatButtonComponent(props: ChatButtonComponentProps) {
  // orderId is renamed because startLiveChat expects it as orderID.
  const { screenName, profileResponse, orderId: orderID, data, hanldeChatWithUsClick } = props;
  const styles = useStyles();
  const texts = useTexts();
  const { width } = useWindowDimensions();
  const store = useAppStore();

  // The choice of chatbot is read at the press and not while rendering, so it is current and a
  // change of it doesn't redraw the button.
  function startChat() {
    const showNewChatbot = selectIsNewChatBot(store.getState());
    startLiveChat({ profileResponse, orderID, data, showNewChatbot });
  }

  // On a phone the width follows the window: at 390 it is (390 - 50) / 1.9, about 179. On the web
  // and on tablets the button takes its share of the row instead.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={CHAT_BUTTON.CLICKED}
      onPress={hanldeChatWithUsClick ?? startChat}
      // Beside the button for a call.
      style={[
        styles.button,
        isWeb() || device.isTablet ? styles.filling : { width: (width - 50) / 1.9 },
      ]}
    >
      <K3VText screenName={screenName} id={CHAT_BUTTON.TEXT} style={styles.label}>
        {texts.CHAT_WITH_US}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * minHeight lets the button grow with a long or enlarged text. In filling, a flexBasis of 0 makes
 * the share independent of the label's length.
 */
const useStyles = makeStyles((colors) => ({
  button: {
    minHeight: 44,
    justifyContent: 'center',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.primaryColor,
  },
  filling: { flexGrow: 1, flexBasis: 0 },
  label: { ...typography('MEDIUM', 14, 20), color: brandText(colors), textAlign: 'center' },
}));
