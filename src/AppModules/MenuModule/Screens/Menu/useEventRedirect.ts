import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { getEventOrderInfo } from '#/AppModules/EventOrderModule/EventOrderActions';
import {
  selectSelectedEventExpired,
  selectSelectedTableId,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A takeaway that serves events takes no order before the event and the table are chosen. */
export function useEventRedirect() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const servesEvents = useAppSelector(selectStoreConfigResponse)?.is_event_ordering_enabled;
  const isOver = useAppSelector(selectSelectedEventExpired);
  const hasTable = Boolean(useAppSelector(selectSelectedTableId));
  const isNeeded = isWeb() && isCustomerApp() && isFocused && Boolean(servesEvents);
  useEffect(() => {
    if (!isNeeded) return;
    if (isOver) {
      dispatch(getEventOrderInfo());
      handleReplace('eventorder');
    } else if (!hasTable) {
      handleNavigation('table_selection');
    }
  }, [isNeeded, isOver, hasTable, dispatch]);
}
