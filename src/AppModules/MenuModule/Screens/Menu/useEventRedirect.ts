import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import {
  getEventOrderInfo,
  resetEventOrderDetails,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import {
  selectRedirectEventOrderEnabled,
  selectSelectedEventExpired,
  selectSelectedTableId,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/**
 * On its site, a takeaway that serves events takes no order before the event and the table are
 * chosen. The phone app sells without one too, so there an event that is over is only dropped.
 * Guests who sit at a table of the restaurant order there and now.
 */
export function useEventRedirect() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const servesEvents = useAppSelector(selectRedirectEventOrderEnabled);
  const hasEvent = useAppSelector(selectSelectedEventOrderFlow);
  const isOver = useAppSelector(selectSelectedEventExpired);
  const hasTable = Boolean(useAppSelector(selectSelectedTableId));
  const isAtTable = useAppSelector(IsDineInEnabled);
  const isInFront = isCustomerApp() && isFocused && servesEvents && !isAtTable;
  const isNeeded = isInFront && isWeb();
  const isDropped = isInFront && !isWeb() && hasEvent && isOver;
  useEffect(() => {
    if (!isNeeded) return;
    if (isOver) {
      dispatch(getEventOrderInfo());
      handleReplace('eventorder');
    } else if (!hasTable) {
      handleNavigation('table_selection');
    }
  }, [isNeeded, isOver, hasTable, dispatch]);
  useEffect(() => {
    if (isDropped) dispatch(resetEventOrderDetails());
  }, [isDropped, dispatch]);
}
