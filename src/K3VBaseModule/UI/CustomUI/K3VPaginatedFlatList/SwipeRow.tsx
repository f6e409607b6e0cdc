import { type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Pressable,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { type SwipeRules, useSwipe } from './useSwipe';

/** What a screen can do with a row that may be open. */
export interface SwipeRowHandle {
  readonly closeRow: () => void;
}

interface SwipeRowProps extends SwipeRules {
  readonly hidden?: ReactNode;
  readonly closeOnRowPress?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly onBegin: () => void;
  readonly onOpen: () => void;
  /** Hands out the row's handle, and takes it back with nothing. */
  readonly register: (handle: SwipeRowHandle | undefined) => void;
  readonly children?: ReactNode;
}

export function SwipeRow({
  hidden,
  closeOnRowPress = true,
  style,
  onBegin,
  onOpen,
  register,
  children,
  ...rules
}: SwipeRowProps) {
  const [isShielded, setIsShielded] = useState(false);
  const swipe = useSwipe(rules, {
    onBegin() {
      setIsShielded(true);
      onBegin();
    },
    onOpen() {
      setIsShielded(closeOnRowPress);
      onOpen();
    },
    onClose: () => setIsShielded(false),
  });
  useEffect(() => {
    register({ closeRow: swipe.close });
    return () => register(undefined);
  }, [swipe]);

  return (
    <View style={[styles.row, style]}>
      {hidden ? (
        // Who comes here by keyboard gets to see what lies behind the row.
        <View style={StyleSheet.absoluteFill} onFocus={swipe.open} onBlur={swipe.close}>
          {hidden}
        </View>
      ) : null}
      <Animated.View
        {...(hidden ? swipe.handlers : undefined)}
        style={{ transform: [{ translateX: swipe.offset }] }}
        onTouchStart={swipe.noteTouch}
        onTouchEnd={() => closeOnRowPress && swipe.closeIfTouchedOpen()}
      >
        {children}
        {/* Neither the end of a swipe nor the press that closes the row is a press on its content. */}
        {isShielded && (
          <Pressable
            aria-hidden
            tabIndex={-1}
            style={StyleSheet.absoluteFill}
            onPress={swipe.close}
          />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ row: { overflow: 'hidden' } });
