/*
 * Turns spacing tokens and loose layout props into one flat style, and renders a plain view or,
 * given `onPress`, a touchable. What is a style is taken out of the props first, so that only real
 * view props reach the element through `rest`. Colours and text are left to the caller's `style`.
 */
import type { ReactNode } from 'react';
import {
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { SpacingToken, Theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

/** Padding and margin by spacing token: all round, across, up and down, or one side. */
export interface SpacingProps {
  readonly p?: SpacingToken;
  readonly px?: SpacingToken;
  readonly py?: SpacingToken;
  readonly pt?: SpacingToken;
  readonly pb?: SpacingToken;
  readonly pl?: SpacingToken;
  readonly pr?: SpacingToken;
  readonly m?: SpacingToken;
  readonly mx?: SpacingToken;
  readonly my?: SpacingToken;
  readonly mt?: SpacingToken;
  readonly mb?: SpacingToken;
  readonly ml?: SpacingToken;
  readonly mr?: SpacingToken;
}

type Place = Pick<
  ViewStyle,
  | 'height'
  | 'width'
  | 'minHeight'
  | 'minWidth'
  | 'position'
  | 'top'
  | 'bottom'
  | 'left'
  | 'right'
  | 'zIndex'
>;

/**
 * `id` is left out here because `TestIdProps` brings the one that `setTestId` reads; `hitSlop` and
 * `disabled` come from the pressable instead.
 */
type Passed = Omit<ViewProps, 'id' | 'style' | 'children'> &
  Pick<PressableProps, 'hitSlop' | 'disabled'>;

export interface BoxProps extends Passed, SpacingProps, Readonly<Place>, TestIdProps {
  readonly direction?: ViewStyle['flexDirection'];
  readonly fullHeight?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  /** Makes the whole box a button. */
  readonly onPress?: PressableProps['onPress'];
  /** Cards name theirs by a token, which the platform's view can't read. */
  readonly elevation?: unknown;
  readonly children?: ReactNode;
}

/**
 * A token that isn't given becomes undefined, not 0, so a wider one still counts: with `p` and
 * `pt`, the top follows `pt` and the other three sides follow `p`.
 */
function spacingStyle(spacing: SpacingProps, sizes: Theme['spacing']): ViewStyle {
  const size = (token: SpacingToken | undefined) => (token ? sizes[token] : undefined);
  return {
    padding: size(spacing.p),
    paddingHorizontal: size(spacing.px),
    paddingVertical: size(spacing.py),
    paddingTop: size(spacing.pt),
    paddingBottom: size(spacing.pb),
    paddingLeft: size(spacing.pl),
    paddingRight: size(spacing.pr),
    margin: size(spacing.m),
    marginHorizontal: size(spacing.mx),
    marginVertical: size(spacing.my),
    marginTop: size(spacing.mt),
    marginBottom: size(spacing.mb),
    marginLeft: size(spacing.ml),
    marginRight: size(spacing.mr),
  };
}

/** The layout kit's view: spacing by token, the rest as given. */
export function Box({
  p,
  px,
  py,
  pt,
  pb,
  pl,
  pr,
  m,
  mx,
  my,
  mt,
  mb,
  ml,
  mr,
  direction,
  fullHeight = false,
  height,
  width,
  minHeight,
  minWidth,
  position,
  top,
  bottom,
  left,
  right,
  zIndex,
  style,
  onPress,
  disabled,
  hitSlop,
  elevation: _named,
  screenName,
  id,
  webID,
  ...rest
}: BoxProps) {
  const { spacing } = useTheme();
  // Later entries win, so the caller's `style` can override every token and layout prop.
  // `fullHeight` takes precedence over `height`.
  const look = StyleSheet.flatten([
    spacingStyle({ p, px, py, pt, pb, pl, pr, m, mx, my, mt, mb, ml, mr }, spacing),
    { flexDirection: direction, height: fullHeight ? '100%' : height, width, minHeight, minWidth },
    { position, top, bottom, left, right, zIndex },
    style,
  ]);
  // Spread before `rest` below, so a prop of the same name given by the caller replaces the
  // generated one.
  const ids = setTestId(screenName, id, webID);
  // Without `onPress` there is nothing to disable or to enlarge for a finger, so `disabled` and
  // `hitSlop` are dropped here.
  if (!onPress) return <View {...ids} {...rest} style={look} />;
  return (
    <K3VTouchableOpacity
      {...ids}
      {...rest}
      disabled={disabled}
      hitSlop={hitSlop}
      onPress={onPress}
      style={look}
    />
  );
}
