import type { StyleProp, ViewStyle } from 'react-native';

export interface WebViewProps {
  /** What opens; nothing leaves the view empty. */
  readonly url?: string | null;
  /** What a screen reader calls the page. */
  readonly title: string;
  /** The name of the browser that the page shall believe in; a browser keeps its own. */
  readonly userAgent?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
  /** Not called in a browser, which tells nobody. */
  readonly onFailed?: () => void;
}
