import type { ReactNode, Ref } from 'react';
import { Image, type PressableInstance, Text, View } from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { type ButtonLook, buttonBox } from '../K3VButton/buttonBox';
import { useButtonStyles } from '../K3VButton/useButtonStyles';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

interface RefButtonProps extends ButtonLook {
  /** An element is drawn as it is, as for a word beside a price. */
  readonly title?: ReactNode;
  readonly ref?: Ref<PressableInstance>;
}

/** A button whose title may be any element, and which can be reached by reference. */
export function RefButton({ ref, ...props }: RefButtonProps) {
  const { title = '', icon, uppercase, buttonTextStyle } = props;
  const colors = useColors();
  const styles = useButtonStyles();
  const { color = colors.primaryColor } = props;
  return (
    <K3VTouchableOpacity
      ref={ref}
      screenName={props.screenName}
      id={props.id}
      onPress={props.onPress}
      disabled={props.disabled}
      aria-label={props['aria-label']}
      activeOpacity={0.8}
      style={buttonBox({ ...props, color }, styles.contentStyle)}
    >
      {icon ? <Image source={icon} style={styles.buttonIconStyle} /> : null}
      {typeof title === 'string' ? (
        <Text style={[styles.textStyle, buttonTextStyle]}>
          {uppercase ? title.toUpperCase() : title}
        </Text>
      ) : (
        <View style={buttonTextStyle}>{title}</View>
      )}
    </K3VTouchableOpacity>
  );
}
