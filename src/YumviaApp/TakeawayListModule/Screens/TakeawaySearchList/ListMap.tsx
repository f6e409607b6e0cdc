import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { TakeawayMapView } from '../../Components/Map/TakeawayMapView';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { ListCard } from './ListCard';

interface ListMapProps {
  readonly hoveredLocation?: TakeawayListItem;
  readonly handlePersistLogic: (takeaway: TakeawayListItem) => void;
}

const ABOVE_LIST = { height: 280 };
const ON_TABLET = { marginLeft: 0, marginRight: 16 };

/** A franchise's branches on the map. */
export function ListMap({ hoveredLocation, handlePersistLogic }: ListMapProps) {
  const { isSmallScreenMode, isLargeScreenMode } = useScreenModes();
  const isSearchFirst = useAppSelector(selectSkipLocationWithSearch);
  const locations = useAppSelector(({ takeawayListReducer: list }) =>
    isSearchFirst ? list.allTakeawayLocations : list.filteredTakeaways,
  );
  return (
    <TakeawayMapView
      locations={locations}
      hoveredLocation={hoveredLocation}
      showAsModal={isSmallScreenMode && !isSearchFirst}
      styles={isSmallScreenMode ? ABOVE_LIST : !isLargeScreenMode && ON_TABLET}
      onMarkerPress={handlePersistLogic}
      takeAwayList={({ item, index }) => (
        <ListCard item={item} position={index} handlePersistLogic={handlePersistLogic} />
      )}
    />
  );
}
