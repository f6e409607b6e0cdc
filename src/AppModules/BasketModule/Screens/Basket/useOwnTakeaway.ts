import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { AppStore } from '#/App/createAppStore';
import { selectMenuItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { setPrevToCurrentStoreAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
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
 * An address, a link, a guest's form or the browser's back button can lead to an order while another
 * takeaway is shown. Answers whether one was.
 */
export function showOwnTakeaway({ dispatch, getState }: AppStore): boolean {
  const state = getState();
  const storeId = selectStoreIdOfCart(state);
  const own = selectBasketStoreConfig(state);
  const shownId = selectStoreConfigResponse(state)?.id;
  if (!own || !isSameStore(storeId, own.id) || !isNotSameStore(storeId, shownId)) return false;
  dispatch(setPrevToCurrentStoreAction(own));
  dispatch(takeawayListClickAction(own));
  return true;
}

/** A reload leaves no menu, from which gifts, deals and a line's choices come. */
function loadMissingMenu({ dispatch, getState }: AppStore) {
  const shown = selectStoreConfigResponse(getState());
  if (shown && !selectMenuItemsObject(getState())) dispatch(takeawayListClickAction(shown));
}

/** Comes before all else that the basket does, since that goes by the shown takeaway. */
export function useOwnTakeaway(visit: BasketVisit) {
  const isFocused = useIsFocused();
  const come = useEffectEvent(() => {
    if (!mayStay(visit)) return;
    const isChanged = !visit.params.isFromReOrder && showOwnTakeaway(visit.store);
    if (!isChanged) loadMissingMenu(visit.store);
  });
  useEffect(() => (isFocused ? afterFrame(() => come()) : undefined), [isFocused]);
}
