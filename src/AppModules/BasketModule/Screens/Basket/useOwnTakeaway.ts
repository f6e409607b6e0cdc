import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { selectMenuItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { setPrevToCurrentStoreAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectStoreIdOfOrder } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { isNotSameStore, isSameStore } from '../../Utils/basketStore';
import { mayStay } from './leaveBasket';
import type { BasketVisit } from './visit';

/**
 * An address, a link or the browser's back button can lead to the basket while another takeaway is
 * shown. And a reload leaves no menu, from which gifts, deals and a line's choices come.
 */
function showOwnTakeaway(visit: BasketVisit) {
  const { dispatch, getState } = visit.store;
  const state = getState();
  const storeId = selectStoreIdOfOrder(state);
  const own = selectBasketStoreConfig(state);
  const shown = selectStoreConfigResponse(state);
  const isOther =
    !visit.params.isFromReOrder &&
    isSameStore(storeId, own?.id) &&
    isNotSameStore(storeId, shown?.id);
  if (isOther) dispatch(setPrevToCurrentStoreAction(own));
  const takeaway = isOther ? own : shown;
  if (takeaway && (isOther || !selectMenuItemsObject(state)))
    dispatch(takeawayListClickAction(takeaway));
}

/** Comes before all else that the basket does, since that goes by the shown takeaway. */
export function useOwnTakeaway(visit: BasketVisit) {
  const isFocused = useIsFocused();
  const come = useEffectEvent(() => {
    if (mayStay(visit)) showOwnTakeaway(visit);
  });
  useEffect(() => (isFocused ? afterFrame(() => come()) : undefined), [isFocused]);
}
