import { useEffect, useEffectEvent } from 'react';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { getEventOrderInfo } from '../EventOrderActions';
import { selectSelectedEventType } from '../EventOrderSelectors';

/** Takes the place of a page that has no event to go on with. */
export function useOpenEvents() {
  const { dispatch } = useAppStore();
  return function openEvents() {
    dispatch(getEventOrderInfo());
    handleReplace('eventorder');
  };
}

/** For the pages that follow the list of events: opened by their address, they lead back to it. */
export function useNeedsEvent() {
  const { getState } = useAppStore();
  const openEvents = useOpenEvents();
  const check = useEffectEvent(() => {
    if (!selectSelectedEventType(getState())) openEvents();
  });
  useEffect(() => check(), []);
}
