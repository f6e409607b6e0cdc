/*
 * Draws a checkbox with an optional label, both inside one press target. It keeps no state: the
 * caller passes `status` and has to change it in onPress for the mark to follow. One checked flag
 * drives the icon, its colour, its test id and what screen readers are told, so these can't
 * disagree.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import {
  K3VTouchableOpacity,
  type K3VTouchableOpacityProps,
} from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface K3VCheckBoxProps
  extends Omit<TestIdProps, 'webID'>,
    Pick<K3VTouchableOpacityProps, 'ref' | 'accessibilityHint'> {
  /**
   * Judged by truthiness, so 1 or a non-empty string checks the box, even the string 'false'.
   */
  readonly status?: unknown;
  readonly onPress?: () => void;
  readonly disabled?: boolean;
  readonly label?: string | null;
  readonly size?: number;
  readonly style?: StyleProp<ViewStyle>;
  /**
   * Reaches the icon only while the box is checked; unFillCheckBoxStyle takes its place while it
   * isn't.
   */
  readonly checkBoxStyle?: StyleProp<TextStyle>;
  readonly unFillCheckBoxStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the label's default style instead of adding to it, so the font and the gap to the
   * icon must come with it.
   */
  readonly textstyle?: StyleProp<TextStyle>;
  readonly focusable?: boolean;
  /** What a screen reader says where no label shows. */
  readonly 'aria-label'?: string;
}

/**
 * This and the next form the icon's id. With the id 'terms' it is 'checked_terms' or
 * 'un_checked_terms', so the id changes with the state.
 */
const CHECKED = 'checked';
const UN_CHECKED = 'un_checked';
const LABEL_TEXT = 'label_text';

const useCheckBoxStyle = makeStyles((colors) => ({
  orderTypeViewStyle: { flexDirection: 'row', alignItems: 'center', paddingLeft: 5 },
  checkBoxTextStyle: {
    color: colors.black,
    ...typography('MEDIUM', 16),
    paddingLeft: 8,
    flexShrink: 1,
  },
  checkBoxUnFillStyle: { color: colors.textGrey },
  disabled: { opacity: 0.5 },
}));

export function K3VCheckBox({
  status,
  onPress,
  disabled = false,
  label,
  size = 30,
  style,
  checkBoxStyle,
  unFillCheckBoxStyle,
  textstyle,
  focusable = true,
  screenName,
  id = '',
  'aria-label': spoken,
  ...rest
}: K3VCheckBoxProps) {
  const styles = useCheckBoxStyle();
  const colors = useColors();
  // A disabled box shows and is announced as unchecked whatever its status: true together with
  // disabled gives the empty icon and aria-checked false.
  const isChecked = Boolean(status) && !disabled;
  // Taken out of the caller's style because the label sets its colour last. That way a disabled
  // label turns grey even over a textstyle with a colour of its own, and an enabled one keeps that
  // colour.
  const color = StyleSheet.flatten(textstyle)?.color ?? colors.black;
  return (
    <K3VTouchableOpacity
      {...rest}
      screenName={screenName}
      id={id}
      style={style}
      onPress={onPress}
      disabled={disabled}
      focusable={focusable}
      hitSlop={slopAround(size)}
      role="checkbox"
      aria-checked={isChecked}
      aria-label={spoken ?? label ?? undefined}
    >
      <View style={[styles.orderTypeViewStyle, disabled && styles.disabled]}>
        <K3VIcon
          screenName={screenName}
          id={`${isChecked ? CHECKED : UN_CHECKED}_${id}`}
          icon={isChecked ? FONT_ICON.CHECKBOX_CHECKED : FONT_ICON.CHECKBOX_UNCHECKED}
          size={size}
          style={
            isChecked
              ? [{ color: colors.primaryColor }, checkBoxStyle]
              : [styles.checkBoxUnFillStyle, unFillCheckBoxStyle]
          }
        />
        {label ? (
          <K3VText
            screenName={screenName}
            id={LABEL_TEXT}
            style={[
              textstyle ?? styles.checkBoxTextStyle,
              { color: disabled ? colors.textGrey : color },
            ]}
          >
            {label}
          </K3VText>
        ) : null}
      </View>
    </K3VTouchableOpacity>
  );
}
