/*
 * Stands in for the map in a browser until the code that draws it has been fetched. `MapView`
 * loads that module and hands it down through a context, from which markers, vehicles, lines and
 * circles take their real components. Without the module they draw nothing.
 */
import { createContext, use, useEffect, useState } from 'react';
import { View } from 'react-native';
import type {
  MapCircleProps,
  MapLineProps,
  MapMarkerProps,
  MapVehicleProps,
  MapViewProps,
} from './types';

/**
 * Only a type, which is gone when the code runs, so it doesn't pull the module into the first
 * load.
 */
type BrowserMap = typeof import('./browser');

const Loaded = createContext<BrowserMap | null>(null);

/** The map's code is fetched when a map first shows. Until then, or without it, its room is kept. */
export function MapView({ style, ...props }: MapViewProps) {
  const [loaded, setLoaded] = useState<BrowserMap | null>(null);
  useEffect(() => {
    // A failed fetch is swallowed and leaves `loaded` null, so the plain background stays. Coming
    // back online tries again; once the module is there, a further import yields the same object
    // and changes nothing.
    const load = () => import('./browser').then(setLoaded, () => {});
    load();
    window.addEventListener('online', load);
    return () => window.removeEventListener('online', load);
  }, []);
  const backgroundColor = props.darkStyle ? '#242f3e' : '#f2efe9';
  return (
    <View style={[{ backgroundColor, overflow: 'hidden' }, style]}>
      <Loaded value={loaded}>{loaded && <loaded.TileMap {...props} />}</Loaded>
    </View>
  );
}

export function MapMarker(props: MapMarkerProps) {
  const loaded = use(Loaded);
  return loaded && <loaded.Marker {...props} />;
}

export function MapCircle(props: MapCircleProps) {
  const loaded = use(Loaded);
  return loaded && <loaded.Circle {...props} />;
}

export function MapVehicle(props: MapVehicleProps) {
  const loaded = use(Loaded);
  return loaded && <loaded.Vehicle {...props} />;
}

export function MapLine(props: MapLineProps) {
  const loaded = use(Loaded);
  return loaded && <loaded.Line {...props} />;
}
