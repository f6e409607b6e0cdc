import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isLocalRun } from '../../build/buildKeys';
import { reachable, unreached } from '../../network/reachable';
import type { WebViewProps } from './types';

export type { WebViewHandle, WebViewProps } from './types';

/** What a phone's web view gives to its pages. */
const bridgeFrom = (source: Window) => ({
  postMessage(text: unknown) {
    const { origin } = source.location;
    const message = new MessageEvent('message', { source, origin, data: String(text) });
    setTimeout(() => window.dispatchEvent(message));
  },
});

/** Evaluated, as on a phone: a page may forbid the scripts that stand in it. */
function runIn({ defaultView }: Document, script: string) {
  if (!defaultView) return;
  // Not by a script: a site's own pages may evaluate none.
  Object.assign(defaultView, { ReactNativeWebView: bridgeFrom(defaultView) });
  defaultView.setTimeout(script);
}

function wholeAddress(address: string, base: string) {
  try {
    return new URL(address, base).href;
  } catch {
    return address;
  }
}

/** Links go by what the app answers; those to a place on the same page aren't asked about. */
function askForLinks(
  page: Document,
  base: string | null | undefined,
  mayGo: (to: string) => boolean,
) {
  page.addEventListener('click', (event) => {
    const link = (event.target as Element | null)?.closest('a[href]');
    const address = link?.getAttribute('href') ?? '';
    if (!link || address.startsWith('#')) return;
    if (!mayGo(unreached(wholeAddress(address, base ?? page.baseURI)))) event.preventDefault();
  });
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
    return {
      stopLoading,
      reload: () => page()?.location.reload(),
      goBack: () => page()?.defaultView?.history.back(),
    };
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

  const mayGo = useEffectEvent((address: string) => props.onLoadRequest?.(address) ?? true);
  /** As phones do, when a page begins to load and when it is there. */
  const tellAddress = useEffectEvent((from: Document) => onAddress?.(unreached(from.URL)));
  const begun = useRef<Document>(null);
  function takeBeginning() {
    const next = page();
    if (!next || next === begun.current) return;
    begun.current = next;
    tellAddress(next);
  }
  function takeLoad() {
    setHasLoaded(true);
    const loaded = page();
    if (loaded) {
      takeBeginning();
      // Its window goes with it, and the next page is in the frame a moment later.
      loaded.defaultView?.addEventListener('pagehide', () => void setTimeout(takeBeginning));
      tellAddress(loaded);
      const status = statusOf(loaded);
      if (status >= 400) props.onErrorStatus?.(status);
      if (script) runIn(loaded, script);
      askForLinks(loaded, html === undefined ? null : url, mayGo);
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
