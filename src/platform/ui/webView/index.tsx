import { WebView as NativeWebView } from 'react-native-webview';
import { reachable } from '../../network/reachable';
import type { WebViewProps } from './types';

/** A web page inside the app. */
export const WebView = ({ url, title, userAgent, style, testID, onFailed }: WebViewProps) => (
  <NativeWebView
    source={url ? { uri: reachable(url) } : undefined}
    userAgent={userAgent}
    originWhitelist={['*']}
    javaScriptEnabled
    thirdPartyCookiesEnabled
    scalesPageToFit={false}
    style={style}
    testID={testID}
    aria-label={title}
    onError={onFailed}
  />
);
