/*
 * Shows the payment page in a web view and reads the outcome from the addresses that the view
 * reports. `follow` looks for markers in each address and either leaves the screen or marks the
 * payment as successful in the store. Leaving stops the page, clears the processing flag and goes
 * back; the same clean-up runs when the screen unmounts in another way.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import {
  setPBLOrderProcessing,
  setPBLSuccessStatus,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { PBL_VIEW_ID, userAgent } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { hasMarker } from '#/AppModules/QuickCheckoutModule/Utils/addressMarkers';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import type { WebViewHandle } from '#/platform/ui/webView';
import { PBLSuccessScreen } from '../Components/PBLSuccessScreen';
import { logGivenUp } from '../Utils/logGivenUp';

/** The page of a payment link, or of a bank, on which its order is paid. */
export default function PBLWebViewPayment({
  navigation,
  route,
}: ScreenProps<'pbl_web_view_screen'>) {
  const { url, cartID } = route.params ?? {};
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const page = useRef<WebViewHandle>(null);
  // More addresses may come while the screen goes.
  const isLeaving = useRef(false);

  useEffect(() => navigation.setOptions({ headerTitle: texts.PAYMENT }), [navigation, texts]);

  function closeWebView() {
    page.current?.stopLoading();
    dispatch(setPBLOrderProcessing(false));
  }
  function leave() {
    // Set before anything else, so an address reported while the page is being stopped is already
    // ignored by `follow`.
    isLeaving.current = true;
    closeWebView();
    handleSafeGoBack(navigation);
  }
  const close = useEffectEvent(closeWebView);
  // Clears the processing flag also when the user goes back by the header or a gesture. After
  // `leave` this clean-up can run a second time, so `closeWebView` has to bear being repeated.
  useEffect(() => () => close(), []);

  /** Every page reports twice: the first time the payment is marked, the second time this closes. */
  function follow(address: string) {
    if (isLeaving.current) return;
    // Tested before the plain 'cancel', whose text is contained in this marker. In the other order
    // such an address could take the quiet branch, with no message and no log.
    if (hasMarker(address, 'payment/cancelled')) {
      logGivenUp();
      leave();
      // A refused card ends here, too.
      showFailedPress(texts.PAYMENT_FAILED);
    } else if (hasMarker(address, 'cancel')) {
      leave();
    } else if (hasMarker(address, `orders/${cartID}/success`, 'order-tracking')) {
      // Taken before the dispatch below, so `pblPaymentSuccess` still tells what was known before
      // this report. For cartID 512 a first 'orders/512/success' finds false and only marks the
      // payment; the next one finds true and leaves.
      const state = getState();
      const gates = selectCountryBaseFeatureGateResponse(state);
      makeHapticFeedback(gates, HapticFrom.ORDER_PLACED);
      if (state.orderManagementState.pblPaymentSuccess) leave();
      dispatch(setPBLSuccessStatus(true));
    }
  }
  // Stands after the hooks, which have to run in the same order on every render.
  if (!url) return <PBLSuccessScreen result="failed" />;
  return (
    <SafeAreaView edges={['bottom']} style={{ flex: 1 }}>
      <K3VStatusBar />
      <KeyboardAvoidWebView
        ref={page}
        screenName="pbl_web_view_screen"
        id={PBL_VIEW_ID.WEBVIEW_COMPONENT_ID}
        title={texts.PAYMENT}
        url={url}
        userAgent={userAgent}
        loadingView={<PageSpinner />}
        onAddress={follow}
      />
    </SafeAreaView>
  );
}
