import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableInstance,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { PressArea } from '#/platform/ui/pressArea';
import { roleKeys } from '#/platform/ui/roleKeys';

export interface K3VTouchableOpacityProps
  extends Omit<PressableProps, 'id' | 'style' | 'children'>,
    TestIdProps {
  readonly style?: StyleProp<ViewStyle>;
  /** How much of the content shows while it is pressed. */
  readonly activeOpacity?: number;
  readonly children?: ReactNode;
  readonly ref?: Ref<PressableInstance>;
}

// Known to browsers only; phones leave it out.
const calm = { transitionProperty: 'opacity', transitionDuration: '120ms' } as object;

/**
 * For buttons: they look pressed at once. In a browser, other controls wait 50 ms, so that a list
 * that is scrolled by its rows doesn't flicker.
 */
export const pressedAtOnce = { delayPressIn: 0 } as object;

/** Dims while it is pressed. */
export function K3VTouchableOpacity({
  screenName,
  id,
  webID,
  activeOpacity = 0.5,
  role = 'button',
  focusable,
  style,
  children,
  ...rest
}: K3VTouchableOpacityProps) {
  return (
    <Pressable
      role={role}
      focusable={focusable}
      // A browser knows only this word for it.
      tabIndex={focusable === false ? -1 : undefined}
      {...roleKeys(role)}
      {...setTestId(screenName, id, webID)}
      {...rest}
      style={({ pressed }) => [calm, style, pressed && { opacity: activeOpacity }]}
    >
      {rest.hitSlop && !rest.disabled ? <PressArea size={rest.hitSlop} /> : null}
      {children}
    </Pressable>
  );
}
