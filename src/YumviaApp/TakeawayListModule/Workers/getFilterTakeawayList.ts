import {
  selectedTAOrderTypeAction,
  updateNonBasketOrderType,
} from '#/AppModules/AddressModule/AddressActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getSchemaAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectHomeSchedulePopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  saveFilteredStoreListAction,
  saveFilteredTakeawaysAction,
  saveMapFilteredTakeawaysAction,
  setFilteredTakeawayListIdsAction,
} from '../TakeawayFilterActions';
import type { TakeawayListItem, TakeawayListPartition } from '../TakeawayListModels';
import { isTakeawayListEmpty } from '../Utils/filterTakeawayList';
import { getFilteredTakeawayList } from '../Utils/getFilteredTakeawayList';
import { sortByTodayForPVY } from '../Utils/openingTimes';
import { splitTakeaways } from './splitTakeaways';

type Takeaways = readonly TakeawayListItem[] | Missing;
type Flag = boolean | Missing;

const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

function* switchToCollection(takeAwayList: Takeaways) {
  const orderType = ORDER_TYPE.COLLECTION;
  const partition = yield* splitTakeaways({
    takeAwayList,
    checkByOrderType: true,
    orderType,
    hasMileresriction: false,
  });
  yield* put(selectedTAOrderTypeAction(orderType));
  yield* put(updateNonBasketOrderType(orderType));
  return partition;
}

/** In wide layouts "home" is the front page, and no list. */
function isListShown(isLandscapeMode: Flag) {
  const page = getCurrentPageFromNavigation();
  if (page === SCREEN_OPTIONS.HOME.route_name) return !isLandscapeMode;
  return page === LIST || page === SCREEN_OPTIONS.REGION_BASED_TA.route_name;
}

function* storeMainList(
  partition: TakeawayListPartition,
  { isLandscapeMode, isForMap }: ListToShow,
) {
  if (isListShown(isLandscapeMode) && !isTakeawayListEmpty(partition))
    yield* put(getSchemaAction(LIST, getFilteredTakeawayList(partition)));
  const shown = (yield* select(selectHomeSchedulePopup))
    ? sortByTodayForPVY(partition, yield* select(selectTimeZone))
    : partition;
  yield* put(saveFilteredTakeawaysAction(shown));
  if (isForMap) yield* put(saveMapFilteredTakeawaysAction(shown));
}

interface ListToShow {
  /** Sorted and narrowed already. */
  readonly takeAwayList: Takeaways;
  readonly checkByOrderType?: Flag;
  readonly orderType?: Text;
  /** Either of these two forbids the switch to collection. */
  readonly manualChange?: Flag;
  readonly skipsSwitch?: Flag;
  /** It is the list of grocery and gift stores. */
  readonly isNotRestaurant?: Flag;
  /** It is a brand's or a top-10 list, of which only the ids are kept. */
  readonly isOtherList?: Flag;
  /** The map of all takeaways shows it too. */
  readonly isForMap?: Flag;
  readonly isLandscapeMode?: Flag;
}

/**
 * Splits a list and stores it as the shown one; where nobody delivers, it switches to collection. That
 * can't fill a list that the filters have emptied.
 */
export function* getFilterTakeawayList(list: ListToShow) {
  const { takeAwayList, checkByOrderType, orderType, manualChange, skipsSwitch } = list;
  try {
    const asked = yield* splitTakeaways({ takeAwayList, checkByOrderType, orderType });
    const maySwitch =
      checkByOrderType && orderType === ORDER_TYPE.DELIVERY && !manualChange && !skipsSwitch;
    const isOtherTypeOnly = Boolean(takeAwayList?.length) && isTakeawayListEmpty(asked);
    const partition =
      maySwitch && isOtherTypeOnly ? yield* switchToCollection(takeAwayList) : asked;

    if (list.isOtherList) {
      const ids = getFilteredTakeawayList(partition).map(({ id }) => id);
      yield* put(setFilteredTakeawayListIdsAction(ids.filter(isValidElement)));
    } else if (list.isNotRestaurant) {
      yield* put(saveFilteredStoreListAction(partition));
    } else {
      yield* storeMainList(partition, list);
    }
  } catch (failure) {
    reportFailure(failure);
  }
}
