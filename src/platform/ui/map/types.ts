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

/** In pixels, from the map's edges. */
export interface Margins {
  readonly top: number;
  readonly right: number;
  readonly bottom: number;
  readonly left: number;
}

export interface MapHandle {
  animateToRegion(region: Region, milliseconds: number): void;
  /** Glides to where all the points show, as near as the margins let it. */
  fitTo(points: readonly Coordinate[], margins: Margins): void;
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
  /** A picture that no finger, key or wheel reaches; what lies around it can still be pressed. */
  readonly isStill?: boolean;
  /** In a browser the wheel scrolls the page below the map, and zooms only with Ctrl. */
  readonly leavesWheel?: boolean;
  /** What lies over the edges: fitted points keep out of it, on phones the system's signs too. */
  readonly mapPadding?: Margins;
  /** On phones: whether a press on a marker brings it into the middle. */
  readonly moveOnMarkerPress?: boolean;
  /** Buttons for zooming, in a browser. */
  readonly zoomControl?: boolean;
  readonly showsUserLocation?: boolean;
  /** On phones. */
  readonly showsMyLocationButton?: boolean;
  /** What a screen reader calls the map and its buttons. */
  readonly labels: { readonly map: string; readonly zoomIn: string; readonly zoomOut: string };
  readonly onPress?: () => void;
  /** From here on `ref` moves the map. */
  readonly onReady?: () => void;
  /** A finger, or a pressed mouse, is on the map until `onTouchEnd`. */
  readonly onTouchStart?: () => void;
  readonly onTouchEnd?: () => void;
  /** A person moves the map, by finger, pointer or key. */
  readonly onPanDrag?: () => void;
  readonly onRegionChangeComplete?: (region: Region, how: { readonly isGesture: boolean }) => void;
  /** Markers, vehicles, lines and circles. */
  readonly children?: ReactNode;
}

/** Without a picture, or when it fails, a pin of `color` is drawn. */
export interface MarkerIcon {
  /** A drawing as SVG text, with a viewBox; it takes the place of `url`. */
  readonly svg?: string;
  readonly url?: string | null;
  readonly width: number;
  readonly height: number;
  readonly color: string;
}

export interface MapMarkerProps {
  readonly testID?: string;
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
  /** On phones: false once the picture no longer changes, which spares the map work. */
  readonly tracksViewChanges?: boolean;
  /** Drawn in place of the icon, in its room. */
  readonly children?: ReactNode;
}

/** Lies flat with its middle on the coordinate, above the markers. */
export interface MapVehicleProps {
  readonly testID?: string;
  /** A change is a glide of `glideTime` milliseconds. */
  readonly coordinate: Coordinate;
  readonly glideTime: number;
  /** In degrees, clockwise from north; its drawing heads north. */
  readonly rotation: number;
  readonly title: string;
  readonly icon: MarkerIcon;
}

export interface MapLineProps {
  readonly points: readonly Coordinate[];
  readonly color: string;
  readonly width: number;
  /** Lengths of dash and gap in turn; without them the line is solid. */
  readonly dashes?: readonly number[];
}

export interface MapCircleProps {
  readonly center: Coordinate;
  /** In metres. */
  readonly radius: number;
  readonly strokeColor: string;
  readonly strokeWidth: number;
}
