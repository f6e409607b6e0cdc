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
import { selectBrandedTAListEnabled, selectTakeawayListLook } from '../../TakeawayListSelectors';
import { getModifiedTakeawayList, type ListRow } from '../../Utils/getModifiedTakeawayList';
import { hasGroceries } from '../../Utils/hasGroceries';

const NO_ROWS: readonly ListRow[] = [];

const isDelivery = (state: RootState) => selectSelectedTAOrderType(state) === ORDER_TYPE.DELIVERY;

function selectHasRows(state: RootState, text: string): boolean {
  const { searchedTakeawayCount, groceryList } = state.takeawayListReducer;
  if (text && searchedTakeawayCount === 0) return false;
  const look = selectTakeawayListLook(state);
  const offersGroceries =
    isDelivery(state) && !!groceryList?.length && !selectHideZedaraOptions(state);
  return look === 'filled' || (look === 'empty' && offersGroceries);
}

function selectRowInputs(state: RootState) {
  const { takeawayListReducer: list, appConfiguratorState: switches } = state;
  return {
    filteredTakeaways: list.filteredTakeaways,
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
export function useListRows(text: string, showSearch: boolean, numColumns: number) {
  const context = useScreenModes();
  const inputs = useAppSelector(selectRowInputs, shallowEqual);
  const hasRows = useAppSelector((state) => selectHasRows(state, text));
  return hasRows
    ? getModifiedTakeawayList({ ...inputs, context, showSearch, numColumns })
    : NO_ROWS;
}
