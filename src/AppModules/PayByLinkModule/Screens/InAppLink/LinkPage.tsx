import { useRef } from 'react';
import { PBL_VIEW_ID, userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { SCREEN_NAME } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { hasMarker } from '#/AppModules/QuickCheckoutModule/Utils/addressMarkers';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import type { WebViewHandle } from '#/platform/ui/webView';
import { logGivenUp } from '../../Utils/logGivenUp';

/** Tells our own script's message from those of the page. */
const DATA = 'page data: ';

/** A raw data page, such as an error of the service, is no page to pay on. */
const SEND_DATA = `{
  const data = document.querySelector('pre');
  if (data) window.ReactNativeWebView.postMessage('${DATA}' + data.innerHTML);
}`;

interface LinkPageProps {
  readonly url: string;
  /** The payment was given up, or has gone through. */
  readonly onClose: () => void;
}

/** The link's own page, for whoever can't pay its order in the app. */
export function LinkPage({ url, onClose }: LinkPageProps) {
  const texts = useTexts();
  const { getState } = useAppStore();
  const page = useRef<WebViewHandle>(null);
  // More addresses may come while the screen goes.
  const isClosed = useRef(false);

  function close() {
    isClosed.current = true;
    page.current?.stopLoading();
    onClose();
  }
  function follow(address: string) {
    if (isClosed.current) return;
    if (hasMarker(address, 'do=cancel')) {
      close();
    } else if (hasMarker(address, 'order-tracking', 'track_display.php', 'bSuccess')) {
      makeHapticFeedback(selectCountryBaseFeatureGateResponse(getState()), HapticFrom.ORDER_PLACED);
      showInfoMessage(texts.ORDER_PLACED_MSG);
      close();
    } else if (hasMarker(address, 'payment/cancelled')) {
      logGivenUp();
    }
  }
  return (
    <KeyboardAvoidWebView
      ref={page}
      screenName={SCREEN_NAME.PBL_PAGE_PAYMENT}
      id={PBL_VIEW_ID.WEBVIEW_COMPONENT_ID}
      title={texts.PAYMENT}
      url={url}
      userAgent={userAgent}
      script={SEND_DATA}
      loadingView={<PageSpinner />}
      onAddress={follow}
      onMessage={(text) => {
        if (isClosed.current || !text.startsWith(DATA)) return;
        showErrorMessage(texts.WENT_WRONG);
        close();
      }}
    />
  );
}
