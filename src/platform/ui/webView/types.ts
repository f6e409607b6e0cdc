import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** What hasn't loaded yet doesn't come any more. */
  stopLoading(): void;
}

export interface WebViewProps {
  readonly ref?: Ref<WebViewHandle>;
  /** What opens; nothing leaves the view empty. */
  readonly url?: string | null;
  /** A page of the app's own, which then passes for the one at `url`. */
  readonly html?: string;
  /** What a screen reader calls the page. */
  readonly title: string;
  /** The name of the browser that the page shall believe in; a browser keeps its own. */
  readonly userAgent?: string;
  /**
   * Runs in the page after each load; what it gives to `ReactNativeWebView.postMessage` comes to
   * `onMessage`. A browser runs it only on a local run, since it keeps other firms' pages apart.
   */
  readonly script?: string;
  /** The page's address, whenever another one loads; in a browser only on a local run. */
  readonly onAddress?: (address: string) => void;
  readonly onMessage?: (text: string) => void;
  /** Lies over the view until the first page is there. */
  readonly loadingView?: ReactNode;
  /** In a browser only on a local run. */
  readonly onFailed?: () => void;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
}
