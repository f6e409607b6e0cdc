import { useRef } from 'react';
import {
  ActivityIndicator,
  type RefreshControlProps,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { usePullGesture } from './usePullGesture';

const SIZE = 40;
const REST = 60;

/** A browser has none: a disc follows the pull, as on Android. The scrolled content comes as its child. */
export function RefreshControl({
  refreshing,
  enabled = true,
  onRefresh,
  tintColor,
  style,
  testID,
  children,
}: RefreshControlProps) {
  const frame = useRef<ViewInstance>(null);
  const pulled = usePullGesture(frame, enabled && !refreshing, () => onRefresh?.());
  const top = refreshing ? REST : pulled;
  return (
    <View ref={frame} testID={testID} style={[style, styles.frame]}>
      {children}
      {top > 0 && (
        <View style={[styles.disc, { transform: [{ translateY: top }] }]}>
          <ActivityIndicator animating={refreshing} hidesWhenStopped={false} color={tintColor} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: -SIZE,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: SIZE / 2,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.3)',
  },
});
