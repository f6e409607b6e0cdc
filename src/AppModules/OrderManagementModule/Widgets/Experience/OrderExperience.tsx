import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { convertProfileResponseToAnalytics } from '#/K3VBaseModule/Analytics/ProfileAttributes';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getEmail, getUserName } from '#/K3VBaseModule/Utils/ProfileFields';
import { canOpenAddress } from '#/platform/device/openAddress';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { selectExpiryMinutes, selectReviewPage, selectThumbsDownLink } from './orderRedirects';
import { useOrderExperienceExpiryCheck } from './useOrderExperienceExpiryCheck';

export interface OrderExperienceProps {
  readonly orderId?: LooseNumber | null;
  readonly orderPlacedTime?: Text;
  readonly timeZone?: Text;
  readonly handleChatBotAction: () => void;
}

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;
const ICON_SIZE = 25;

function useThumbs({ orderId, handleChatBotAction }: OrderExperienceProps) {
  const store = useAppStore();

  async function praise() {
    const state = store.getState();
    const page = selectReviewPage(state);
    if (!page) return;
    const profile = selectProfileResponseState(state);
    logEvent(ANALYTICS_SCREENS.ORDER_STATUS, ANALYTICS_EVENTS.RATE_US, {
      name: getUserName(profile),
      emailId: getEmail(profile),
      orderID: safeStringValue(orderId),
    });
    if (!(await canOpenAddress(page))) {
      showFailedPress();
      return;
    }
    trackEvent(SEGMENT_EVENTS.RATE_APP, {
      ...convertProfileResponseToAnalytics(profile, selectCountryIso(state)),
      thumbs_up_clicked: true,
    });
    await openLink(page);
  }

  function complain() {
    const page = selectThumbsDownLink(store.getState());
    if (page) void openLink(page);
    else handleChatBotAction();
  }
  return { praise, complain };
}

/** Asks how ordering was, for a few minutes after the order. */
export function OrderExperience(props: OrderExperienceProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const minutes = useAppSelector(selectExpiryMinutes);
  const { orderPlacedTime, timeZone } = props;
  const isExpired = useOrderExperienceExpiryCheck(orderPlacedTime, timeZone ?? 'UTC', minutes);
  const { praise, complain } = useThumbs(props);
  if (isExpired || (isCustomerApp() && isWeb())) return null;
  return (
    <View style={styles.row}>
      <K3VText screenName={screenName} id={VIEW_ID.EXPERIENCE} style={styles.question}>
        {texts.HOW_WAS_YOUR_ORDERING_EXPERIENCE}
      </K3VText>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.LIKE_ICON_VIEW}
        aria-label={texts.THUMBS_UP}
        style={styles.thumb}
        onPress={() => void praise()}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.LIKE_ICON}
          icon={FONT_ICON.LIKE}
          size={ICON_SIZE}
          color={colors.green}
        />
      </K3VTouchableOpacity>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.DISLIKE_ICON_VIEW}
        aria-label={texts.THUMBS_DOWN}
        style={styles.thumb}
        onPress={complain}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.DISLIKE_ICON}
          icon={FONT_ICON.DISLIKE}
          size={ICON_SIZE}
          color={colors.red}
        />
      </K3VTouchableOpacity>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginHorizontal: 16, marginTop: 6 },
  question: { ...typography('MEDIUM', 14, 20), flex: 1, color: colors.textMain },
  thumb: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
