import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import type { TakeawayListItem } from '../TakeawayListModels';
import { filterTakeawayList, type PartitionRequest } from './filterTakeawayList';
import { filterTakeawayData } from './sorting';

type Takeaways = readonly TakeawayListItem[];

/** Recommendations stand in the order that the list below them begins with. */
export const filterRecommendedTakeawayByDistance = (
  recommended: Takeaways | Missing,
  defaultSortKey: Text,
): Takeaways => filterTakeawayData(defaultSortKey, safeArray(recommended));

/** Only what can be ordered now is recommended. */
export const filterRecommendedTakeawayList = (request: PartitionRequest): Takeaways =>
  filterTakeawayList(request).onlineTakeaways;
