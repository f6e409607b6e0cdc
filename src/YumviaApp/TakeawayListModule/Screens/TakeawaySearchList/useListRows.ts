import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectIsZedaraEnabled,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectHideZedaraOptions } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { lookOf, selectBrandedTAListEnabled, selectGroceryList } from '../../TakeawayListSelectors';
import {
  getModifiedTakeawayList,
  type ListAssemblyRequest,
  type ListRow,
} from '../../Utils/getModifiedTakeawayList';
import { hasGroceries } from '../../Utils/hasGroceries';
import { type ListRoute, selectHasOwnBranches, selectShownList } from './listRoute';

const NO_ROWS: readonly ListRow[] = [];

const isDelivery = (state: RootState) => selectSelectedTAOrderType(state) === ORDER_TYPE.DELIVERY;

function selectHasRows(state: RootState, route: ListRoute, text: string): boolean {
  const list = selectShownList(state, route);
  if (text && list.searchedTakeawayCount === 0) return false;
  const look = lookOf(list);
  const offersGroceries =
    !selectHasOwnBranches(state, route) &&
    isDelivery(state) &&
    !!selectGroceryList(state)?.length &&
    !selectHideZedaraOptions(state);
  return look === 'filled' || (look === 'empty' && offersGroceries);
}

function selectRowInputs(state: RootState, route: ListRoute): ListAssemblyRequest {
  const { takeawayListReducer: list, appConfiguratorState: switches } = state;
  const { filteredTakeaways } = selectShownList(state, route);
  // The rows between the takeaways are of the searched place.
  if (selectHasOwnBranches(state, route)) return { filteredTakeaways };
  return {
    filteredTakeaways,
    animatedCuisineBanner: selectS3Response(state)?.animated_cuisines_banner,
    showAnimatedCuisinesList: switches.show_animated_cuisines_list,
    cuisines: list.cuisinesArray,
    groceriesPosition: selectS3Response(state)?.groceries_position,
    showNearByGrocery:
      isDelivery(state) && hasGroceries(selectIsZedaraEnabled(state), list.filteredStores),
    showBrandedtakeaways: selectBrandedTAListEnabled(state),
    brandsNameList: list.brandsNameList,
    brandsFilteredTakeawaylist: list.brandsFilteredTakeawaylist,
    brandedTakeawaysListPosition: switches.branded_takeaways_position,
    brandedTakeawaysListPositionWeb: switches.branded_takeaways_position_web,
  };
}

/** The takeaways to show, with the banner and the carousels between them. */
export function useListRows(
  route: ListRoute,
  text: string,
  showSearch: boolean,
  numColumns: number,
) {
  const context = useScreenModes();
  const inputs = useAppSelector((state) => selectRowInputs(state, route), shallowEqual);
  const hasRows = useAppSelector((state) => selectHasRows(state, route, text));
  return hasRows
    ? getModifiedTakeawayList({ ...inputs, context, showSearch, numColumns })
    : NO_ROWS;
}
