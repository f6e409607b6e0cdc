/*
 * Draws a button with an optional icon, a title and, while loading, a spinner after the title. The
 * whole props object goes on to buttonBox together with the theme's content style, so style props
 * that aren't read here still shape the box.
 */
import {
  ActivityIndicator,
  Image,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
} from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { K3VTouchableOpacity, pressedAtOnce } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { type ButtonLook, buttonBox } from './buttonBox';
import { useButtonStyles } from './useButtonStyles';

export interface K3VButtonProps extends ButtonLook {
  readonly title?: string;
  /** False keeps the full look of a button that takes no press. */
  readonly showAsDisabled?: boolean;
  /** Shows a spinner; pass `disabled` too where a second press must not count. */
  readonly loading?: boolean;
  readonly iconStyle?: StyleProp<ImageStyle>;
}

/** The full-width button for the main action of a screen. */
export function K3VButton(props: K3VButtonProps) {
  const {
    title = '',
    onPress,
    screenName,
    id,
    disabled = false,
    showAsDisabled = true,
    loading = false,
    icon,
    iconStyle,
    uppercase,
    buttonTextStyle,
  } = props;
  const colors = useColors();
  const styles = useButtonStyles();
  // The default fills in only for undefined. A null stays null, and buttonBox then adds no
  // background colour of its own.
  const { color = colors.primaryColor } = props;
  // The spinner follows the title: a colour in buttonTextStyle wins, otherwise the theme's is
  // used. The style may be nested or missing, so it is flattened first and an empty object stands
  // in for nothing.
  const { color: titleColor = colors.buttonTextColor } = StyleSheet.flatten(buttonTextStyle) ?? {};
  return (
    <K3VTouchableOpacity
      {...pressedAtOnce}
      screenName={screenName}
      id={id}
      onPress={onPress}
      hitSlop={props.hitSlop}
      disabled={disabled}
      aria-label={props['aria-label']}
      aria-busy={loading}
      activeOpacity={0.8}
      style={[
        buttonBox({ ...props, color }, styles.contentStyle),
        disabled && showAsDisabled && styles.disabledStyle,
      ]}
    >
      {icon ? <Image source={icon} style={[styles.buttonIconStyle, iconStyle]} /> : null}
      <Text numberOfLines={2} adjustsFontSizeToFit style={[styles.textStyle, buttonTextStyle]}>
        {uppercase ? title.toUpperCase() : title}
      </Text>
      {loading && (
        <ActivityIndicator aria-hidden size={15} color={titleColor} style={styles.loader} />
      )}
    </K3VTouchableOpacity>
  );
}
