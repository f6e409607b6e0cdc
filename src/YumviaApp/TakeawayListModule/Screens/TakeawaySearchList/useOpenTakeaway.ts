import { useRef } from 'react';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { openMenuPage } from '../../TakeawayListActions';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import type { TakeawayListItem } from '../../TakeawayListModels';

/** How cards, carousels and markers open a takeaway. The worker drops another takeaway's menu. */
export function useOpenTakeaway() {
  const dispatch = useAppDispatch();
  const selectedTakeAway = useRef<LooseNumber | null>(null);
  return function handlePersistLogic(takeaway: TakeawayListItem) {
    dispatch(openMenuPage(takeaway, selectedTakeAway.current, SCREEN_NAME.TAKEAWAY_LIST_SCREEN));
    selectedTakeAway.current = takeaway.id ?? null;
  };
}
