/*
 * Draws a glyph that is either plain or, given a press handler, wrapped in a button. Both forms
 * share the same drawing, but the ids, role and label move to whichever element is outermost. The
 * colour here is a value ready for use, not a name to look up.
 */
import type { StyleProp, TextProps, TextStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { Glyph } from './Glyph';
import type { IconName } from './IconNames';

export interface K3VIconProps extends TestIdProps {
  /** Wins over `name`. */
  readonly icon?: IconName | null;
  readonly name?: IconName | '';
  readonly size?: number;
  readonly color?: string;
  readonly style?: StyleProp<TextStyle>;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  /** What a screen reader says; an icon that can be pressed needs one. */
  readonly 'aria-label'?: string;
  readonly role?: TextProps['role'];
}

/** An icon in a colour of the palette. */
export function K3VIcon({
  icon,
  name,
  size = 30,
  color,
  style,
  onPress,
  disabled,
  screenName,
  id,
  webID,
  role,
  'aria-label': label,
}: K3VIconProps) {
  const { textMain } = useColors();
  const drawing = { name: icon || name, size, color: color ?? textMain, style };
  const ids = setTestId(screenName, id, webID);
  // A plain icon with a label is announced as an image unless the caller gives a role; without a
  // label the glyph stays hidden from screen readers.
  if (!onPress) {
    return <Glyph {...drawing} {...ids} aria-label={label} role={label ? (role ?? 'img') : role} />;
  }
  // The glyph inside gets no label, so it stays hidden and the button alone speaks. At the default
  // size of 30 the corner radius is 15, a circle.
  return (
    <K3VTouchableOpacity
      {...ids}
      role={role ?? 'button'}
      aria-label={label}
      disabled={disabled}
      hitSlop={slopAround(size)}
      // The ring of keyboard focus follows it.
      style={{ borderRadius: size / 2 }}
      onPress={onPress}
    >
      <Glyph {...drawing} />
    </K3VTouchableOpacity>
  );
}
