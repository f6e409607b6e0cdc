/*
 * Renders a button, or a link when `to` is given, with the same look and content for both.
 * `buttonLook` works out sizes and colours from the shape, the hover state and the theme; the
 * result goes into `shared`, the props that either element gets. Hover and pointer position are
 * the only state: the first picks the hover colour or shows the light, the second places the
 * light.
 */
import { type ReactNode, useState } from 'react';
import type { ImageSourcePropType, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Glyph } from '../Icons/Glyph';
import type { IconName } from '../Icons/IconNames';
import { Image } from '../Image/Image';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
  pressedAtOnce,
} from '../K3VTouchableOpacity/K3VTouchableOpacity';
import type { LinkAction, LinkTarget } from '../NavLink/linkTarget';
import { NavLink } from '../NavLink/NavLink';
import { Typography } from '../Typography/Typography';
import { type ButtonShape, buttonLook } from './buttonLook';
import { HoverGradient, type PointerPlace } from './HoverGradient';

export interface ButtonProps
  extends Partial<ButtonShape>,
    Omit<K3VTouchableOpacityProps, 'style' | 'children' | 'onPress' | 'webID'> {
  readonly onPress?: LinkAction;
  /** Before the label; all there is in a button of type "icon". */
  readonly icon?: IconName | '' | null;
  readonly image?: ImageSourcePropType | null;
  readonly uppercase?: boolean;
  /** Makes the button a link, whose press is `action`. */
  readonly to?: LinkTarget;
  readonly action?: LinkAction;
  /** A light under the pointer in place of the hover colour, on sites that switch it on. */
  readonly hoverGradient?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly buttonTextStyle?: StyleProp<TextStyle>;
  /** The label; a screen reader says it for an icon too. */
  readonly children?: ReactNode;
}

/**
 * Reads the browser's position of the pointer within the layer; an event without these fields
 * gives 0, 0, the top left corner.
 */
const placeOf = (event: unknown): PointerPlace => {
  const { layerX = 0, layerY = 0 } = event as { layerX?: number; layerY?: number };
  return { x: layerX, y: layerY };
};

/** The layout kit's button and link. */
export function Button({
  variant = 'solid',
  color = 'primary',
  size = 'lg',
  type = 'button',
  radius = 'sm',
  spacing,
  icon,
  image,
  uppercase = false,
  disabled = false,
  to,
  action,
  onPress,
  hoverGradient = false,
  screenName = '',
  id,
  style,
  buttonTextStyle,
  children,
  ...rest
}: ButtonProps) {
  const colors = useColors();
  const theme = useTheme();
  const [isHovered, setIsHovered] = useState(false);
  const [pointer, setPointer] = useState<PointerPlace>({ x: 0, y: 0 });
  // The light is drawn with a CSS gradient, so pointer moves are followed on the web only;
  // elsewhere no move handler is attached.
  const hasGradient = hoverGradient && isWeb();
  const shape = { variant, color, size, type, radius, spacing };
  const look = buttonLook(shape, isHovered && !disabled && !hoverGradient, colors, theme);

  // The order matters. What stands before `rest` is a default that a caller may replace, such as
  // `hitSlop` or the label. What follows it is fixed: the test id, `disabled` and the hover
  // handlers, without which the look would no longer follow the pointer. With the defaults and no
  // screen name, `setTestId` gets "primary_solid_btn_".
  const shared = {
    ...pressedAtOnce,
    hitSlop: look.hitSlop,
    'aria-label': type === 'icon' && typeof children === 'string' ? children : undefined,
    ...rest,
    ...setTestId(`${color}_${variant}_btn_${screenName}`, id),
    disabled: Boolean(disabled),
    onHoverIn: () => setIsHovered(true),
    onHoverOut: () => setIsHovered(false),
    ...(hasGradient && {
      // Each move sets state and renders the button again, which is why this is attached only
      // where the light is wanted.
      onPointerMove: ({ nativeEvent }: { nativeEvent: unknown }) =>
        setPointer(placeOf(nativeEvent)),
    }),
    style: [
      look.box,
      disabled && { opacity: 0.5 },
      hasGradient && { overflow: 'hidden' as const },
      style,
    ],
  };
  // An icon button shows no text, so its string label goes to `aria-label` above. The image is for
  // buttons only; a link leaves it out, though the label keeps its 4 points of distance.
  const content = (
    <>
      {image && !to ? <Image source={image} width={20} height={20} /> : null}
      {icon ? <Glyph name={icon} size={look.iconSize} color={look.label.color as string} /> : null}
      {type === 'button' && (
        <Typography
          style={[
            look.label,
            Boolean(icon || image) && { marginLeft: 4 },
            uppercase && { textTransform: 'uppercase' },
            buttonTextStyle,
          ]}
        >
          {children}
        </Typography>
      )}
      {hasGradient && <HoverGradient {...pointer} isHovered={isHovered} />}
    </>
  );
  // An `action` takes the place of `onPress` on a link, so only one of the two is handed over.
  if (to) {
    return (
      <NavLink {...shared} to={to} action={action} onPress={action ? undefined : onPress}>
        {content}
      </NavLink>
    );
  }
  return (
    <K3VTouchableOpacity {...shared} activeOpacity={0.8} onPress={onPress}>
      {content}
    </K3VTouchableOpacity>
  );
}
