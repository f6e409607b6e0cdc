import { useRef } from 'react';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { openMenuPage } from '../../TakeawayListActions';
import type { TakeawayListItem } from '../../TakeawayListModels';

const NEXT_ROUTES = ['menu_screen'] as const;

/** How the cards and markers of a page open a takeaway. The worker drops another takeaway's menu. */
export function useOpenTakeaway(source: string, hasCards = true) {
  const dispatch = useAppDispatch();
  const openedLast = useRef<LooseNumber | null>(null);
  usePreload(NEXT_ROUTES, hasCards);
  return function openTakeaway(takeaway: TakeawayListItem) {
    dispatch(openMenuPage(takeaway, openedLast.current, source));
    openedLast.current = takeaway.id ?? null;
  };
}
