import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLocalRun } from '../../build/buildKeys';
import { reachable, unreached } from '../../network/reachable';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

/** What a phone's web view gives to its pages. */
const BRIDGE = `window.ReactNativeWebView = {
  postMessage: (text) => parent.postMessage(String(text), '*'),
};`;

function runIn(page: Document, script: string) {
  const element = page.createElement('script');
  element.textContent = `${BRIDGE}\n${script}`;
  page.documentElement.append(element);
  element.remove();
}

function statusOf({ defaultView }: Document) {
  const [load] = defaultView?.performance.getEntriesByType('navigation') ?? [];
  return load && 'responseStatus' in load ? Number(load.responseStatus) : 0;
}

/** A web page inside the app. */
export function WebView(props: WebViewProps) {
  const { ref, url, html, title, script, onAddress, loadingView, onFailed, style, testID } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [hasLoaded, setHasLoaded] = useState(false);
  // A browser shows it only for pages of the app's own origin, as those of a local run are.
  const page = () => frame.current?.contentDocument;
  useImperativeHandle(ref, () => {
    const stopLoading = () => page()?.defaultView?.stop();
    return { stopLoading, reload: () => page()?.location.reload() };
  });

  const takeMessage = useEffectEvent(({ source, data, origin }: MessageEvent<unknown>) => {
    const isOwn = source !== null && source === frame.current?.contentWindow;
    if (isOwn && typeof data === 'string')
      props.onMessage?.(data, unreached(page()?.URL ?? origin));
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => takeMessage(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  function takeLoad() {
    setHasLoaded(true);
    const loaded = page();
    if (loaded) {
      onAddress?.(unreached(loaded.URL));
      const status = statusOf(loaded);
      if (status >= 400) props.onErrorStatus?.(status);
      if (script) runIn(loaded, script);
    } else if (isLocalRun) onFailed?.(); // The browser's own error page.
    props.onLoadEnd?.();
  }

  return (
    <View style={[{ flex: 1 }, style]} testID={testID}>
      {url || html ? (
        <iframe
          ref={frame}
          src={url && html === undefined ? reachable(url) : undefined}
          srcDoc={html}
          title={title}
          onLoad={takeLoad}
          style={{ flex: 1, width: '100%', border: 0 }}
        />
      ) : null}
      {loadingView && !hasLoaded ? (
        <View style={StyleSheet.absoluteFill}>{loadingView}</View>
      ) : null}
    </View>
  );
}
