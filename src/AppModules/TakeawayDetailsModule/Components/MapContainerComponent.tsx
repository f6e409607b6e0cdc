import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MapMarker } from '#/platform/ui/map';

export interface MapContainerComponentProps {
  readonly identifier?: string;
  readonly latitude: number;
  readonly longitude: number;
  /** What a screen reader calls the place. */
  readonly title?: string;
  readonly styles?: StyleProp<ViewStyle>;
  /** The pin as SVG text. */
  readonly filePath: string;
  /** Drawn in place of the pin, but for a site. */
  readonly children?: ReactNode;
  readonly tracksViewChanges?: boolean;
  readonly onPress?: () => void;
  /** Without it the marker ignores presses. */
  readonly toAllowPress?: boolean | null;
}

const SITE_SIZE = 40;
const PHONE_SIZE = 45;

/** A pin on a map of the app. */
export function MapContainerComponent({
  identifier,
  latitude,
  longitude,
  title,
  styles,
  filePath,
  children,
  tracksViewChanges = true,
  onPress,
  toAllowPress = false,
}: MapContainerComponentProps) {
  const { primaryColor } = useColors();
  const size = isWeb() ? SITE_SIZE : PHONE_SIZE;
  return (
    <MapMarker
      testID={identifier}
      coordinate={{ latitude, longitude }}
      title={title}
      icon={{ svg: filePath, width: size, height: size, color: primaryColor }}
      tracksViewChanges={tracksViewChanges}
      onPress={toAllowPress === false ? undefined : onPress}
    >
      {isWeb() || !children ? undefined : <View style={styles}>{children}</View>}
    </MapMarker>
  );
}
