import { View } from 'react-native';
import { reachable } from '../../network/reachable';
import type { WebViewProps } from './types';

/** A web page inside the app. */
export const WebView = ({ url, title, style, testID }: WebViewProps) => (
  <View style={[{ flex: 1 }, style]} testID={testID}>
    {url ? (
      <iframe src={reachable(url)} title={title} style={{ flex: 1, width: '100%', border: 0 }} />
    ) : null}
  </View>
);
