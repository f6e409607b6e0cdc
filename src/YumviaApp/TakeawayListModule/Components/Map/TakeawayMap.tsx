/*
 * Draws a marker for each takeaway on a map that fills its parent. `mapRegions` works out where
 * the map opens and which region follows the address. The second is handed on only while the
 * configuration asks for it and nobody has moved the map by hand since the address last changed.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import {
  selectHomePageMapZoom,
  selectSkipLocationWithSearch,
} from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { MapViewContainer } from './MapViewContainer';
import { mapRegions } from './mapRegions';
import { mapVariant } from './mapVariant';
import { TakeawayMarker } from './TakeawayMarker';

export interface TakeawayMapProps {
  readonly locations: readonly TakeawayListItem[];
  readonly selectedId?: TakeawayListItem['id'];
  readonly onSelect: (id: TakeawayListItem['id']) => void;
  readonly onOrder: (takeaway: TakeawayListItem) => void;
  readonly zoomControl: boolean;
}

/** Fills its parent with the takeaways' markers, and follows a searched address until someone moves it. */
export function TakeawayMap({
  locations,
  selectedId,
  onSelect,
  onOrder,
  zoomControl,
}: TakeawayMapProps) {
  const address = useAppSelector(selectedAddressState);
  const zoom = useAppSelector(selectHomePageMapZoom);
  const followsAddress = useAppSelector(selectSkipLocationWithSearch);
  const theme = useAppSelector((state) => selectInitialConfigWeb(state)?.map?.theme);
  const isLandscape = useIsWide();
  // The address is wrapped in an object so that a move made while there is no address still counts
  // as a move.
  const [movedAt, setMovedAt] = useState<{ address: typeof address }>();
  // A new address lets the map follow again. Setting state while rendering makes React render
  // again at once, and by then `movedAt` is undefined, so this does not loop. Addresses are
  // compared by identity.
  if (movedAt && movedAt.address !== address) setMovedAt(undefined);
  const { initial, followed } = mapRegions(locations, address, zoom, isLandscape);

  // There is no region without takeaways or an address to take it from.
  if (!initial) return <MapPlaceholder />;
  // Only gestures are noted as moves; otherwise the map's own way to a followed region would end
  // the following.
  return (
    <MapViewContainer
      style={StyleSheet.absoluteFill}
      initialRegion={initial}
      region={followsAddress && !movedAt ? followed : undefined}
      onRegionChangeComplete={(_, { isGesture }) => isGesture && setMovedAt({ address })}
      darkStyle={theme === 'dark' ? mapVariant.dark : undefined}
      mapType="standard"
      zoomEnabled
      zoomTapEnabled
      zoomControl={zoomControl}
    >
      {locations.map((takeaway) => (
        <TakeawayMarker
          key={takeaway.id}
          takeaway={takeaway}
          isSelected={takeaway.id === selectedId}
          onSelect={onSelect}
          onOrder={onOrder}
        />
      ))}
    </MapViewContainer>
  );
}

function MapPlaceholder() {
  // A window 800 high gives a box of 720.
  const { height } = useWindowDimensions();
  return (
    <View style={StyleSheet.absoluteFill}>
      <SkeletonPlaceholder boxes={[{ height: 0.9 * height, margin: 10 }]} />
    </View>
  );
}
