import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewHandle {
  /** What hasn't loaded yet doesn't come any more. */
  stopLoading(): void;
  reload(): void;
  /** To the page before, as a browser's "back" does. */
  goBack(): void;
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
  /**
   * The page's address, when another one begins to load and again when it is there; in a browser
   * only on a local run.
   */
  readonly onAddress?: (address: string) => void;
  /**
   * Asked before the page goes to another address; false keeps it where it is. A browser asks for
   * the links of pages that it lets the app see, which are `html` and those of a local run.
   */
  readonly onLoadRequest?: (address: string) => boolean;
  /** The second is the address of the page that says it; a browser tells only the origin of another firm's. */
  readonly onMessage?: (text: string, from: string) => void;
  /** Lies over the view until the first page is there. */
  readonly loadingView?: ReactNode;
  /** A page is there, or its load has failed. */
  readonly onLoadEnd?: () => void;
  /** In a browser only on a local run. */
  readonly onFailed?: () => void;
  /** The page came with a status of 400 or above; in a browser only on a local run. */
  readonly onErrorStatus?: (status: number) => void;
  /** A phone short of memory has ended the page, which stays blank until it loads again. */
  readonly onProcessEnded?: () => void;
  /** A video of the page plays where it stands, not over the whole screen. */
  readonly playsInline?: boolean;
  /** Android draws the page without the graphics chip. */
  readonly drawsInSoftware?: boolean;
  /** Android makes a page for large screens as narrow as the view. */
  readonly scalesToFit?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
}
