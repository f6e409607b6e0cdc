/*
 * Puts the locations of the takeaways on a map and draws a ListCard for those the map wants to
 * show. The places come from one selector, which also serves the check for whether a map is worth
 * showing, so the check and the map go by the same data. A press on a marker and a press on a card
 * end in the same handler.
 */
import type { RootState } from '#/App/rootReducer';
import { selectedAddressState } from '#/AppModules/AddressModule/AddressSelectors';
import { selectSkipLocationWithSearch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { TakeawayMapView } from '../../Components/Map/TakeawayMapView';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { lookOf } from '../../TakeawayListSelectors';
import { ListCard } from './ListCard';
import { type ListRoute, selectShownList } from './listRoute';

interface ListMapProps {
  readonly route: ListRoute;
  /**
   * Passed straight on to the map; left out while no takeaway is hovered.
   */
  readonly hoveredLocation?: TakeawayListItem;
  readonly handlePersistLogic: (takeaway: TakeawayListItem) => void;
}

/**
 * Kept outside the component so that the map gets the same object on each render.
 */
const ABOVE_LIST = { height: 280 };
const ON_TABLET = { marginLeft: 0, marginRight: 16 };

/**
 * When the search may skip the location, the map takes all known locations; otherwise it takes
 * only the filtered takeaways of the list that this route shows. Either may be missing, so readers
 * must allow for that.
 */
const selectLocations = (state: RootState, route: ListRoute) =>
  selectSkipLocationWithSearch(state)
    ? state.takeawayListReducer.allTakeawayLocations
    : selectShownList(state, route).filteredTakeaways;

/** Once nothing is on its way, a map without a place would look as if it were still loading. */
export const selectHasPlaceForMap = (state: RootState, route: ListRoute): boolean =>
  lookOf(selectShownList(state, route)) === 'loading' ||
  Boolean(selectLocations(state, route)?.length || selectedAddressState(state)?.latitude);

/** A franchise's branches on the map. */
export function ListMap({ route, hoveredLocation, handlePersistLogic }: ListMapProps) {
  const { isSmallScreenMode, isLargeScreenMode } = useScreenModes();
  const isSearchFirst = useAppSelector(selectSkipLocationWithSearch);
  const locations = useAppSelector((state) => selectLocations(state, route));
  const orderType = useAppSelector(selectSelectedTAOrderType);
  // A small screen gets a map 280 high, a medium one a margin on its right, and a large one no
  // extra style. The modal is for small screens too, but not when the search may skip the
  // location.
  return (
    <TakeawayMapView
      locations={locations}
      hoveredLocation={hoveredLocation}
      showAsModal={isSmallScreenMode && !isSearchFirst}
      styles={isSmallScreenMode ? ABOVE_LIST : !isLargeScreenMode && ON_TABLET}
      onMarkerPress={handlePersistLogic}
      takeAwayList={({ item, index }) => (
        <ListCard
          item={item}
          position={index}
          filterByType={orderType}
          handlePersistLogic={handlePersistLogic}
        />
      )}
    />
  );
}
