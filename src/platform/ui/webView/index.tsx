import { useImperativeHandle, useReducer, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { reachable, unreached } from '../../network/reachable';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

function sourceOf({ url, html }: WebViewProps) {
  if (html !== undefined) return { html, baseUrl: url ?? undefined };
  // Android would run such an address as a script.
  return url && !/^javascript:/i.test(url) ? { uri: reachable(url) } : undefined;
}

/** A web page inside the app. */
export function WebView(props: WebViewProps) {
  const { ref, title, userAgent, script, onAddress, onMessage, loadingView, onFailed } = props;
  const { onLoadRequest } = props;
  const view = useRef<NativeWebView<object>>(null);
  // Android can't use a view again whose process has ended.
  const isDead = useRef(false);
  const [life, beginAnew] = useReducer((count: number) => count + 1, 0);
  useImperativeHandle(ref, () => ({
    stopLoading: () => view.current?.stopLoading(),
    goBack: () => view.current?.goBack(),
    reload() {
      if (isDead.current) beginAnew();
      else view.current?.reload();
      isDead.current = false;
    },
  }));

  return (
    <NativeWebView
      key={life}
      ref={view}
      source={sourceOf(props)}
      userAgent={userAgent}
      originWhitelist={['*']}
      javaScriptEnabled
      thirdPartyCookiesEnabled
      scalesPageToFit={props.scalesToFit ?? false}
      // An iPhone complains about a script whose last value it can't hand over.
      injectedJavaScript={script && `${script}\n;true;`}
      onNavigationStateChange={({ url }) => url && onAddress?.(unreached(url))}
      onShouldStartLoadWithRequest={onLoadRequest && (({ url }) => onLoadRequest(unreached(url)))}
      onMessage={({ nativeEvent }) => onMessage?.(nativeEvent.data, unreached(nativeEvent.url))}
      startInLoadingState={loadingView !== undefined}
      renderLoading={() => <>{loadingView}</>}
      style={props.style}
      testID={props.testID}
      aria-label={title}
      allowsInlineMediaPlayback={props.playsInline}
      androidLayerType={props.drawsInSoftware ? 'software' : 'none'}
      onLoadEnd={() => props.onLoadEnd?.()}
      // Always given: without it the address goes to the console.
      onError={() => onFailed?.()}
      onHttpError={({ nativeEvent }) => props.onErrorStatus?.(nativeEvent.statusCode)}
      onContentProcessDidTerminate={() => props.onProcessEnded?.()}
      onRenderProcessGone={() => {
        isDead.current = true;
        props.onProcessEnded?.();
      }}
    />
  );
}
