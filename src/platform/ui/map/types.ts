import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface Coordinate {
  readonly latitude: number;
  readonly longitude: number;
}

/** A centre, and how many degrees are seen around it. */
export interface Region extends Coordinate {
  readonly latitudeDelta: number;
  readonly longitudeDelta: number;
}

export type MapType = 'standard' | 'hybrid';

export interface MapHandle {
  animateToRegion(region: Region, milliseconds: number): void;
}

export interface MapStyleRule {
  readonly featureType?: string;
  readonly elementType?: string;
  readonly stylers: readonly { readonly color: string }[];
}

export interface MapViewProps {
  readonly ref?: Ref<MapHandle>;
  readonly style?: StyleProp<ViewStyle>;
  readonly initialRegion: Region;
  /** The map moves there whenever it changes. */
  readonly region?: Region | null;
  readonly mapType?: MapType;
  /** On phones; without one the system's own map is drawn. */
  readonly provider?: string | null;
  /** Makes the map dark: a phone's by these rules, a browser's by its dark tiles. */
  readonly darkStyle?: readonly MapStyleRule[];
  readonly zoomEnabled?: boolean;
  readonly zoomTapEnabled?: boolean;
  readonly scrollEnabled?: boolean;
  /** Buttons for zooming, in a browser. */
  readonly zoomControl?: boolean;
  readonly showsUserLocation?: boolean;
  /** On phones. */
  readonly showsMyLocationButton?: boolean;
  /** What a screen reader calls the map and its buttons. */
  readonly labels: { readonly map: string; readonly zoomIn: string; readonly zoomOut: string };
  readonly onPress?: () => void;
  /** A person moves the map, by finger, pointer or key. */
  readonly onPanDrag?: () => void;
  readonly onRegionChangeComplete?: (region: Region, how: { readonly isGesture: boolean }) => void;
  /** Markers and circles. */
  readonly children?: ReactNode;
}

/** Without a picture, or when it fails, a pin of `color` is drawn. */
export interface MarkerIcon {
  readonly url?: string | null;
  readonly width: number;
  readonly height: number;
  readonly color: string;
}

export interface MapMarkerProps {
  readonly coordinate: Coordinate;
  readonly title?: string;
  /** Stands with its foot on the coordinate. */
  readonly icon: MarkerIcon;
  readonly onPress?: () => void;
  readonly onPointerEnter?: () => void;
  /** Open above the marker while it is given. */
  readonly callout?: ReactNode;
  /** Behind the callout, in a browser: its words follow the app's theme, not the map's. */
  readonly calloutColor?: string;
}

export interface MapCircleProps {
  readonly center: Coordinate;
  /** In metres. */
  readonly radius: number;
  readonly strokeColor: string;
  readonly strokeWidth: number;
}
