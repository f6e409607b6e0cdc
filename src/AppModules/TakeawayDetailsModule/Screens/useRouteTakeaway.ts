import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { fetchTakeawayDetails, type TakeawayRoute } from '../TakeawayDetailsActions';
import { checkIfSameMenuParamsReceivedForStore } from '../Utils/checkIfSameMenuParamsReceivedForStore';

export type TakeawayLook = 'opening' | 'loading' | 'missing' | 'found' | 'failed';

function selectLook(state: RootState): TakeawayLook {
  const { takeawayDetailsUIState } = state.uiState;
  if (takeawayDetailsUIState === UI_STATE_TYPES.LOADING) return 'loading';
  if (takeawayDetailsUIState === UI_STATE_TYPES.FAILURE) return 'missing';
  return selectStoreConfigResponse(state) ? 'found' : 'failed';
}

/** Whether the held takeaway is surely the one that the route means. */
function selectIsHeld(state: RootState, { params = {} }: TakeawayRoute): boolean {
  const held = selectStoreConfigResponse(state);
  if (!held || isCustomerApp()) return Boolean(held);
  const id = params.storeId ?? params.storeID;
  if (isValidString(id)) return isSameId(id, held.id);
  return (
    isValidString(params.slug_name) && checkIfSameMenuParamsReceivedForStore(held, { ...params })
  );
}

/**
 * Makes the takeaway that a page's route means the held one: as the page opens, for each new route,
 * and when the user comes back from a page above that has shown another. Until then `look` keeps
 * that other one out of the page.
 */
export function useRouteTakeaway(route: TakeawayRoute) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const look = useAppSelector(selectLook);
  const isHeld = useAppSelector((state) => selectIsHeld(state, route));
  const heldId = useAppSelector((state) => selectStoreConfigResponse(state)?.id);
  /** The route for which the page has asked; before that, the state tells of the one before. */
  const [asked, setAsked] = useState<TakeawayRoute>();
  const [ownId, setOwnId] = useState<LooseNumber>();
  const isAsked = asked === route;
  const isOther = !isCustomerApp() && ownId !== undefined && !isSameId(ownId, heldId);

  const ask = useEffectEvent((next: TakeawayRoute) => {
    setOwnId(undefined);
    setAsked(next);
    dispatch(fetchTakeawayDetails(next));
  });
  const open = useEffectEvent((next: TakeawayRoute) => {
    // What is held can be read meanwhile.
    if (isHeld) return afterFrame(() => ask(next));
    ask(next);
  });
  useLayoutEffect(() => open(route), [route]);

  const comeBack = useEffectEvent(() => {
    if (isOther)
      dispatch(fetchTakeawayDetails({ ...route, params: { ...route.params, storeId: ownId } }));
  });
  useLayoutEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  const isFound = isAsked && look === 'found';
  useEffect(() => {
    if (isFocused && isFound) setOwnId(heldId);
  }, [isFocused, isFound, heldId]);

  function shownLook(): TakeawayLook {
    if (!isAsked) return isHeld ? 'found' : 'opening';
    return isOther && !isFocused ? 'loading' : look;
  }
  return {
    look: shownLook(),
    /** False while only the takeaway itself is known to be the page's, not its photos and rating. */
    isAsked,
    retry: () => dispatch(fetchTakeawayDetails(route)),
  };
}
