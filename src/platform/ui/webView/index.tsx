import { useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { reachable, unreached } from '../../network/reachable';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

function sourceOf({ url, html }: WebViewProps) {
  if (html !== undefined) return { html, baseUrl: url ?? undefined };
  return url ? { uri: reachable(url) } : undefined;
}

/** A web page inside the app. */
export function WebView(props: WebViewProps) {
  const { ref, title, userAgent, script, onAddress, onMessage, loadingView, onFailed } = props;
  const view = useRef<NativeWebView<object>>(null);
  useImperativeHandle(ref, () => ({ stopLoading: () => view.current?.stopLoading() }), []);

  return (
    <NativeWebView
      ref={view}
      source={sourceOf(props)}
      userAgent={userAgent}
      originWhitelist={['*']}
      javaScriptEnabled
      thirdPartyCookiesEnabled
      scalesPageToFit={false}
      // An iPhone complains about a script whose last value it can't hand over.
      injectedJavaScript={script && `${script}\n;true;`}
      onNavigationStateChange={({ url }) => url && onAddress?.(unreached(url))}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data)}
      startInLoadingState={loadingView !== undefined}
      renderLoading={() => <>{loadingView}</>}
      style={props.style}
      testID={props.testID}
      aria-label={title}
      onError={onFailed}
    />
  );
}
