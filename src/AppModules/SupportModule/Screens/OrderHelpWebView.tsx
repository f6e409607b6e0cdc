/*
 * Shows the help page of one order in a web view and acts on the messages that the page posts.
 * Until the first load ends a skeleton lies over the page; a missing address or a failed load
 * brings a cover with a back button instead. Messages pass through `takeMessage`, which checks
 * where they come from before it reads them, and then leaves, starts a chat or opens a wallet
 * transfer. The hardware back key only raises a question, and the answer yes takes the same way
 * out as the cover's button.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { openWalletTransfer } from '#/AppModules/OrderManagementModule/Utils/openWalletTransfer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsNewChatBot } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { hideChatButton, startLiveChat } from '#/K3VBaseModule/Utils/SupportChat';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import type { WebViewHandle } from '#/platform/ui/webView';
import {
  ORDER_HELP_DEBUGGING_JAVASCRIPT,
  ORDER_TRACKING_USER_AGENT,
  SCREEN_NAME,
  VIEW_ID,
} from '../SupportConstants';
import { selectOrderHelpHost } from '../Utils/orderHelpAddress';
import { HelpPageSkeleton } from './HelpPageSkeleton';
import { isPageOn, useOrderHelpPage } from './useOrderHelpPage';

interface OrderHelpWebViewProps {
  /**
   * May be absent, so each use allows for that. Without it the back key counts as meant for this
   * page, since only an `isFocused` of false passes the key on.
   */
  readonly navigation?: Pick<ScreenNavigation, 'canGoBack' | 'goBack' | 'isFocused'>;
  readonly route: { readonly params?: Partial<ParamsOf<'order_help_web_view'>> };
  /** The page stands in the pane of the order's receipt, and leaves it by `closeWebHelpView`. */
  readonly isFromOrderStatus?: boolean;
  /**
   * Called only when `isFromOrderStatus` is set; otherwise leaving goes through the navigation.
   */
  readonly closeWebHelpView?: () => void;
}

/** What the help page says to the app. */
interface HelpPageMessage {
  readonly type?: string;
  readonly event?: string;
  /**
   * Passed to the chat as null when the page leaves it out.
   */
  readonly taskId?: LooseNumber | null;
  readonly message?: string | null;
  readonly orderId?: LooseNumber;
  readonly amount?: LooseNumber;
}

/**
 * Text that isn't JSON gives null, as does the JSON text `null`, and the caller drops both. A bare
 * value such as `5` gets through, but has no `event` and so sets nothing off.
 */
function messageIn(text: string): HelpPageMessage | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** The help page of an order on the site of its takeaways, which can lead back into the app. */
export default function OrderHelpWebView({
  navigation,
  route,
  isFromOrderStatus = false,
  closeWebHelpView,
}: OrderHelpWebViewProps) {
  const ownHost = useAppSelector(selectOrderHelpHost);
  // A site's address names only the order, and is all that a reload leaves.
  const params = { ...route.params, storeHost: route.params?.storeHost ?? ownHost };
  const texts = useTexts();
  const styles = useStyles();
  const store = useAppStore();
  const page = useRef<WebViewHandle>(null);
  const address = useOrderHelpPage(params);
  const [isLoaded, setIsLoaded] = useState(false);
  // Nothing sets this back to false, so the cover stays until the user leaves, even if a later
  // load works.
  const [hasFailed, setHasFailed] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  useEffect(
    () =>
      onHardwareBack(() => {
        // The key is for the screen above, to which the page may have led.
        if (navigation?.isFocused() === false) return false;
        // Only asks. Returning true marks the key as dealt with, so that the system doesn't also
        // go back while the question is open.
        setIsLeaving(true);
        return true;
      }),
    [navigation],
  );

  // The function is the effect's cleanup: it runs when the component goes away, not when it
  // appears.
  useEffect(() => hideChatButton, []);

  /** By the user's own press, which always leads somewhere. */
  function leave() {
    // The cover's button and the page's own `goBack` come here too, when the question may not be
    // open; closing it then changes nothing.
    setIsLeaving(false);
    if (isFromOrderStatus) closeWebHelpView?.();
    else handleSafeGoBack(navigation);
  }

  // The order is the one that the screen was opened for, not the `orderId` of the message. Profile
  // and chatbot setting are read from the store at this moment.
  function startChat(data: HelpPageMessage) {
    const state = store.getState();
    startLiveChat({
      profileResponse: selectUserResponse(state),
      orderID: params.orderId,
      data,
      taskID: data.taskId ?? null,
      showNewChatbot: selectIsNewChatBot(state),
    });
  }

  function takeMessage(text: string, from: string) {
    // The page may have led on to somebody else's.
    if (!isPageOn(params.storeHost, from)) return;
    const message = messageIn(text);
    // A message of type `Console` ends here, even if it names an event as well.
    if (!message || message.type === 'Console') return;
    // On a screen with nothing behind it the page's request is ignored: if `canGoBack()` gives
    // false, `goBack` from the page does nothing, while the cover's button still leads out. In the
    // receipt's pane the request is always followed.
    if (message.event === 'goBack' && (isFromOrderStatus || navigation?.canGoBack())) leave();
    if (message.event === 'goChat') startChat(message);
    if (message.event === 'goToTransferCard') {
      // Here order and amount are those of the message, not of the route, and either may be
      // undefined.
      const { orderId, amount } = message;
      openWalletTransfer(store, { orderId, amount });
    }
  }

  // Without an address no web view is drawn, so `isLoaded` could never become true and the
  // skeleton would stay for good; counting that case as lost shows the cover instead. After a
  // failed load the web view stays mounted, and the cover, drawn after it, lies on top.
  const isLost = hasFailed || address === null;
  return (
    <SafeAreaView edges={isFromOrderStatus ? [] : ['top', 'bottom']} style={styles.screen}>
      {address && (
        <KeyboardAvoidWebView
          ref={page}
          screenName={SCREEN_NAME.ORDER_HELP}
          id="web_view"
          title={texts.HELP}
          url={address}
          userAgent={ORDER_TRACKING_USER_AGENT}
          script={ORDER_HELP_DEBUGGING_JAVASCRIPT}
          playsInline
          drawsInSoftware
          onMessage={takeMessage}
          onLoadEnd={() => setIsLoaded(true)}
          onFailed={() => setHasFailed(true)}
          onErrorStatus={() => setHasFailed(true)}
          onProcessEnded={() => page.current?.reload()}
        />
      )}
      {!isLoaded && !isLost && <HelpPageSkeleton />}
      {isLost && (
        <View style={styles.cover}>
          <K3VAppBar
            screenName={SCREEN_NAME.ORDER_HELP}
            id={VIEW_ID.BACK_BUTTON}
            title={texts.HELP}
            handleLeftActionPress={leave}
          />
          <EmptyView role="alert" icon={FONT_ICON.WARNING} title={texts.SOMETHING_WENT_WRONG} />
        </View>
      )}
      <K3VModal
        isVisible={isLeaving}
        screenName={SCREEN_NAME.ORDER_HELP}
        description={texts.ORDER_HELP_WEBVIEW_EXIT_DESCRIPTION}
        descriptionTextStyle={styles.question}
        positiveButtonText={texts.YES}
        positiveButtonClicked={leave}
        negativeButtonText={texts.NO}
        negativeButtonClicked={() => setIsLeaving(false)}
        requestClose={() => setIsLeaving(false)}
      />
    </SafeAreaView>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  question: { fontSize: setFont(16) },
}));
