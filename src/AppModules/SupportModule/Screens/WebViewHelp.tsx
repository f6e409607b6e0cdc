/*
 * Shows a support address in a web view under the screen's own header. A script put into the page
 * posts the text of a `pre` element to the app, and if that text is JSON the screen closes, since
 * the user has been given raw data instead of a page. The back key and that message both end in
 * `close`, but only the key is logged as a back press.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { logBackPress, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import { isValidJson, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import type { WebViewHandle } from '#/platform/ui/webView';
import { ORDER_TRACKING_USER_AGENT } from '../SupportConstants';

const SCREEN = ANALYTICS_SCREENS.HELP_WEBVIEW_PAGE;

/** Tells our own script's message from those of the page. */
const DATA = 'page data: ';

/** A raw data page, such as an error of the service, gives its text to the app. */
const SEND_DATA = `{
  const data = document.querySelector('pre');
  if (data) window.ReactNativeWebView.postMessage('${DATA}' + data.innerHTML);
}`;

/** A page of support: the chat or the help centre. */
export default function WebViewHelp({ navigation, route }: ScreenProps<'help_webview_screen'>) {
  const { url, title } = route.params ?? {};
  const texts = useTexts();
  const page = useRef<WebViewHandle>(null);

  useLayoutEffect(
    () => navigation.setOptions({ headerTitle: isValidString(title) ? title : ' ' }),
    [navigation, title],
  );
  // Loading is stopped first, while the web view is still there. The result is handed on because
  // the back key's handler returns it.
  function close() {
    page.current?.stopLoading();
    return handleSafeGoBack(navigation);
  }
  const leave = useEffectEvent(() => {
    logBackPress(SCREEN);
    return close();
  });
  // Runs once per mounting, so the screen is logged once. `leave` is an effect event and still
  // uses the latest navigation.
  useEffect(() => {
    logScreen(SCREEN);
    return onHardwareBack(() => leave());
  }, []);

  // Has to stay below the hooks, which must run in each render. Without an address the screen is
  // blank, but its title is set and the back key still works.
  if (!url) return null;
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <KeyboardAvoidWebView
        ref={page}
        screenName="webview_component"
        id="webview_component"
        title={isValidString(title) ? title : texts.CHAT}
        url={url}
        userAgent={ORDER_TRACKING_USER_AGENT}
        script={SEND_DATA}
        loadingView={<PageSpinner />}
        onMessage={(text) => {
          // From `page data: {"code":404}` the prefix is cut and `{"code":404}` remains, which is
          // JSON, so the screen closes. Plain words in a `pre` element aren't JSON and leave the
          // page open, as do messages without the prefix.
          if (text.startsWith(DATA) && isValidJson(text.slice(DATA.length))) close();
        }}
      />
    </SafeAreaView>
  );
}
