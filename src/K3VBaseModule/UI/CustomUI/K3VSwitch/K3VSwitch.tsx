/*
 * Shows a switch over a larger, invisible press area. Both report the opposite of the current
 * value through `onValueChange` and hold no state, so the caller has to pass the new `value` back.
 * The press area comes first and so lies under the switch, and it is hidden from assistive
 * technology and the tab order, which leaves one control to be found.
 */
import { Pressable, StyleSheet, Switch, type SwitchProps, View } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

interface K3VSwitchProps
  extends Omit<SwitchProps, 'id' | 'thumbColor' | 'trackColor'>,
    Omit<TestIdProps, 'webID'> {
  readonly value: boolean;
  readonly onValueChange: (value: boolean) => void;
  readonly thumbPositiveColor?: string;
  readonly trackColorIOS?: string;
  readonly trackColorAndroid?: string;
}

/** Shows `value`; it moves when the caller answers `onValueChange` with a new one. */
export function K3VSwitch({
  screenName,
  id,
  thumbPositiveColor,
  trackColorIOS,
  trackColorAndroid,
  style,
  ...rest
}: K3VSwitchProps) {
  const { primaryColor, grey, borderColor, defaultGrey, defaultWhite } = useColors();
  // The Android colour serves every platform other than iOS, browsers included.
  const track = (isIOS() ? trackColorIOS : trackColorAndroid) ?? primaryColor;
  // Takes effect off iOS only; there the thumb is white in both states.
  const thumb = rest.value ? (thumbPositiveColor ?? primaryColor) : defaultGrey;
  // Only browsers read it.
  const activeThumb = { activeThumbColor: defaultGrey };
  // The wrapper dims a disabled switch to half, except on iOS.
  return (
    <View style={[rest.disabled && !isIOS() && styles.disabled, style]}>
      <Pressable
        aria-hidden
        tabIndex={-1}
        disabled={rest.disabled}
        style={styles.around}
        onPress={() => rest.onValueChange(!rest.value)}
      />
      <Switch
        {...rest}
        {...setTestId(screenName, id)}
        {...activeThumb}
        trackColor={{ false: isIOS() ? grey : borderColor, true: track }}
        thumbColor={isIOS() ? defaultWhite : thumb}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // A finger may miss the switch by as much.
  around: { position: 'absolute', top: -12, bottom: -12, left: -4, right: -4 },
  disabled: { opacity: 0.5 },
});
