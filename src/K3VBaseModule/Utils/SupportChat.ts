/*
 * Opens live chat and order help in the way that fits the platform and the app. Live chat takes
 * one of three paths: the in-app chat of the marketplace's phone app, the widget of the web page,
 * or a web view given the chat page's address. The in-app path reads the request directly, while
 * the others first flatten it into a chat record. Order help is separate and only chooses between
 * two screens.
 */
import type { UserProfile } from '#/AppModules/ProfileModule/ProfileModels';
import { type ChatRecord, chatPageOf } from '#/platform/services/chatPage';
import { type OrUnavailable, UNAVAILABLE } from '#/platform/services/recorder';
import { reportFailure } from '#/platform/services/reportFailure';
import { openSupportChat } from '#/platform/services/supportChat';
import { webChat } from '#/platform/services/webChat';
import { SEGMENT_EVENTS } from '../Analytics/SegmentEvents';
import { trackEvent } from '../Analytics/trackEvent';
import type { FeatureGateSet } from '../AppState/AppModels';
import { AppConfig, CHATBOT_KEY } from '../Config/AppConfig';
import { getOrderHelpFeatureEnabled } from '../Config/FeatureGates/FeatureGateGetters';
import { LOCALIZATION_STRINGS } from '../Localization/LocalizationStrings';
import { showInfoMessage } from '../Messages/FlashMessages';
import { handleNavigation } from '../Navigation/NavigationService';
import { SCREEN_OPTIONS } from '../Navigation/RouteTable';
import { isYumviaApp } from './Flavour';
import { isNonEmptyString, isValidElement, isValidString } from './Guards';
import { isIOS, isWeb } from './Platform';
import { getEmail, getPhoneNumber, getProfileResponse, getUserName } from './ProfileFields';

type Id = string | number | null | undefined;

export interface LiveChatRequest {
  readonly profileResponse?: UserProfile | null;
  /**
   * Selects the new or the old set of keys, for the in-app chat as for the web widget.
   */
  readonly showNewChatbot?: boolean | null;
  readonly orderID?: Id;
  readonly taskID?: Id;
  /**
   * A valid message becomes the opening question; otherwise the localized default is asked.
   */
  readonly data?: { readonly message?: string | null } | null;
  /**
   * Read by the in-app chat alone, where a missing value counts as false.
   */
  readonly enablePreChatForms?: boolean;
  /** The caller shows the page itself and only wants its address. */
  readonly isFromOrderStatus?: boolean;
}

/**
 * Ids become strings, because the filter at the end keeps only non-empty strings. Fields without a
 * value drop out instead of being sent as undefined.
 */
function chatRecordOf({ profileResponse, orderID, taskID, data }: LiveChatRequest): ChatRecord {
  const fields = {
    ...getProfileResponse(profileResponse),
    order_id: isValidElement(orderID) ? String(orderID) : undefined,
    task_id: isValidElement(taskID) ? String(taskID) : undefined,
    item_details: isValidString(data?.message) ? data.message : undefined,
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => isNonEmptyString(value)));
}

const tellThereIsNoChat = () => showInfoMessage('Sorry unable to start Chat');

/**
 * Failures while opening the chat are handled in here, since startLiveChat doesn't wait for the
 * promise and couldn't catch them.
 */
async function openInAppChat(request: LiveChatRequest): Promise<void> {
  const { profileResponse, orderID, taskID, data, showNewChatbot, enablePreChatForms } = request;
  const keys = AppConfig.zohoSupport;
  // Both pairs list the new key first; swapping the order would send a key that doesn't belong to
  // the chosen app key.
  const [newAccessKey, oldAccessKey] = isIOS()
    ? [keys.newAccessKeyForIOS, keys.accessKeyForIOS]
    : [keys.newAccessKeyForAOS, keys.accessKeyForAOS];
  const orderId = isValidString(orderID) ? String(orderID) : undefined;
  const message = data?.message;
  try {
    const answer = await openSupportChat({
      appKey: showNewChatbot ? keys.newAppKey : keys.appKey,
      accessKey: showNewChatbot ? newAccessKey : oldAccessKey,
      visitor: {
        name: getUserName(profileResponse),
        phone: getPhoneNumber(profileResponse),
        email: getEmail(profileResponse),
      },
      question: isValidString(message) ? message : LOCALIZATION_STRINGS.CHAT_QUESTION_TEXT,
      info: {
        ...(orderId !== undefined && { orderid: orderId, 'Order ID': orderId }),
        ...(isValidElement(taskID) && { task_id: String(taskID) }),
      },
      asksFormsFirst: enablePreChatForms ?? false,
    });
    // The chat can fail in two ways: it answers that it is unavailable, or it throws. The user
    // gets the same message for both, but only a throw is reported.
    if (answer === UNAVAILABLE) tellThereIsNoChat();
  } catch (failure) {
    reportFailure(failure);
    tellThereIsNoChat();
  }
}

/** Opens the widget of the web page; without a record only its button. */
export function openChatBot(record?: ChatRecord | null): OrUnavailable {
  // The question falls back with || so that an empty item_details also gives the default text.
  return webChat.open(
    record
      ? {
          name: `${record.first_name ?? ''} ${record.last_name ?? ''}`,
          contactNumber: record.phone,
          email: record.email,
          question: record.item_details || LOCALIZATION_STRINGS.CHAT_QUESTION_TEXT,
          info: { 'Order ID': record.order_id },
        }
      : undefined,
  );
}

/** The page's floating button goes with the screen that had it shown. */
export function hideChatButton(): void {
  if (webChat.setButton('show')) webChat.setButton('hide');
}

/** Opens a live chat: in the marketplace's phone app its own, elsewhere the web page's. */
export function startLiveChat(request: LiveChatRequest): string | undefined {
  // The script is loaded with its key first, because openChatBot further down opens the widget.
  if (isWeb()) webChat.load(request.showNewChatbot ? CHATBOT_KEY.NEW_KEY : CHATBOT_KEY.OLD_KEY);
  // This path returns before an address is built, so a caller with isFromOrderStatus gets
  // undefined here and the chat opens by itself.
  if (isYumviaApp() && !isWeb()) {
    trackEvent(SEGMENT_EVENTS.HELP_CLICKED, { method: 'live_chat' });
    openInAppChat(request);
    return undefined;
  }
  const record = chatRecordOf(request);
  const url = chatPageOf(AppConfig.CHAT_WEB_VIEW_URL, record);
  // Has to come before the lines that open something: this caller shows the page itself and would
  // otherwise get it twice.
  if (request.isFromOrderStatus) return url;
  // Off the web the address goes to the web view screen. On the web the address isn't used; the
  // widget gets the record.
  if (!isWeb()) handleNavigation(SCREEN_OPTIONS.HELP_WEBVIEW_SCREEN.route_name, { url });
  else if (openChatBot(record) === UNAVAILABLE) tellThereIsNoChat();
  return undefined;
}

/** Opens the help page of an order: the takeaway's own site when the country allows it. */
export function startHelp(
  _profile: unknown,
  storeID: Id,
  _language: unknown,
  featureGates: FeatureGateSet | null | undefined,
  orderId: Id,
  storeHost?: string | null,
  isFromOrderView = false,
): void {
  // Both the feature gate and a host are needed. If either is missing, the help screen without a
  // host opens.
  if (getOrderHelpFeatureEnabled(featureGates) && isValidString(storeHost)) {
    const { route_name } = SCREEN_OPTIONS.ORDER_HELP_WEB_VIEW;
    handleNavigation(route_name, { orderId, storeID, storeHost });
  } else {
    const { route_name } = SCREEN_OPTIONS.ORDER_HELP_VIEW;
    // Only this screen is told whether the user came from the order view.
    handleNavigation(route_name, { orderId, storeID, isFromOrderView });
  }
}
