/*
 * Gives the payment page a screen of its own and ties the navigation header to it. The header's
 * back button goes to the page's handle, and the order id that the page reports comes back through
 * state into the header's right side.
 */
import { useEffect, useRef, useState } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { WebViewPayment, type WebViewPaymentHandle } from './WebViewPayment';

/** Pays on the payment provider's page. */
export default function WebViewPaymentScreen({
  navigation,
  route,
}: ScreenProps<'webview_payment'>) {
  const { params } = route;
  const texts = useTexts();
  const payment = useRef<WebViewPaymentHandle>(null);
  const [orderId, setOrderId] = useState<unknown>(null);
  // Decides instead of the ref: `WebViewPayment` sets its handle even when it draws nothing, and
  // its question couldn't be seen then.
  const hasPage = Boolean(params?.url);
  // The header's functions hold the values of the render that made them, so the options are set
  // anew when the id or the address changes.
  useEffect(() => {
    navigation.setOptions({
      title: texts.PAYMENT,
      onBackPress() {
        if (hasPage) payment.current?.handleBackPress();
        else handleSafeGoBack(navigation);
      },
      headerRight: () =>
        isValidString(orderId) && (
          <K3VText
            style={{ ...typography('REGULAR', 12), paddingRight: 12 }}
          >{`#${orderId}`}</K3VText>
        ),
    });
  }, [navigation, texts, orderId, hasPage]);
  return <WebViewPayment ref={payment} params={params} onOrder={setOrderId} />;
}
