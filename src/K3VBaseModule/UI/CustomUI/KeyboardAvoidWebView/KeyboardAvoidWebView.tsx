/*
 * Fills its parent with a web page and pads it from below while the keyboard is open. The test id
 * is spread last, so it wins over the page's own props.
 */
import { KeyboardAvoidingView } from 'react-native';
import { WebView, type WebViewProps } from '#/platform/ui/webView';
import { setTestId } from '../../Theme/setTestId';

interface KeyboardAvoidWebViewProps extends Omit<WebViewProps, 'testID'> {
  readonly screenName?: string;
  readonly id?: string;
}

/** A web page inside the app that ends above the keyboard. */
export const KeyboardAvoidWebView = ({ screenName, id, ...page }: KeyboardAvoidWebViewProps) => (
  <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
    <WebView {...page} {...setTestId(screenName, id)} />
  </KeyboardAvoidingView>
);
