/*
 * Wraps content in a pressable whose feedback depends on the platform. Android gets the ripple
 * alone; elsewhere a press colours the background and dims the content. `viewStyle` goes to an
 * outer view and `style` to the pressable inside it, so the highlight doesn't cover margins set
 * through `viewStyle`.
 */
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { PressArea } from '#/platform/ui/pressArea';
import { roleKeys } from '#/platform/ui/roleKeys';

interface K3VTouchableNativeFeedbackProps
  extends Omit<PressableProps, 'id' | 'style' | 'children'>,
    TestIdProps {
  /** Margins and sizes, which hold on every platform. */
  readonly viewStyle?: StyleProp<ViewStyle>;
  readonly style?: StyleProp<ViewStyle>;
  readonly activeOpacity?: number;
  /**
   * Not used on Android; elsewhere it falls back to the theme's grey.
   */
  readonly underlayColor?: string;
  readonly children?: ReactNode;
}

/** Answers a press as the platform does: a ripple on Android, a highlight elsewhere. */
export function K3VTouchableNativeFeedback({
  screenName,
  id,
  webID,
  viewStyle,
  style,
  activeOpacity = 0.7,
  underlayColor,
  role = 'button',
  children,
  ...rest
}: K3VTouchableNativeFeedbackProps) {
  const colors = useColors();
  const highlight = { backgroundColor: underlayColor ?? colors.grey };
  // The order of the spreads matters: callers may replace the key handling and the ripple through
  // `rest`, but not the test ids or the pressed style. A disabled control passes no size to
  // `PressArea`.
  return (
    <View style={viewStyle}>
      <Pressable
        role={role}
        {...roleKeys(role)}
        android_ripple={{ color: colors.mapOverlay }}
        {...rest}
        {...setTestId(screenName, id, webID)}
        style={({ pressed }) => [style, pressed && !isAndroid() && highlight]}
      >
        {({ pressed }) => (
          <View style={[styles.content, pressed && !isAndroid() && { opacity: activeOpacity }]}>
            <PressArea size={rest.disabled ? undefined : rest.hitSlop} />
            {children}
          </View>
        )}
      </Pressable>
    </View>
  );
}

/**
 * Lets the content fill a pressable that `style` makes taller than its children.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
