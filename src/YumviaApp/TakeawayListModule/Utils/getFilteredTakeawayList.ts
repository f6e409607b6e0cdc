import type { TakeawayListItem, TakeawayListPartition } from '../TakeawayListModels';

/** The groups in the order in which they are shown. */
export const getFilteredTakeawayList = ({
  onlineTakeaways = [],
  preOrderTakeaways = [],
  closedTakeawayList = [],
}: TakeawayListPartition): readonly TakeawayListItem[] => [
  ...onlineTakeaways,
  ...preOrderTakeaways,
  ...closedTakeawayList,
];
