import { useEffect, useEffectEvent, useRef } from 'react';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { selectGroupOrderStatus } from '../../BasketGroupSelectors';
import { selectBasketViewItems, selectIsCartFetching } from '../../BasketSelectors';
import { isBasketFreeze } from '../../Utils/basketStatus';
import { handleCheckoutClicked } from './checkout';
import { handleBackCheckout } from './leaveBasket';
import type { BasketVisit } from './visit';

/** Runs `handler` whenever the value is another one than before, but not for the first. */
function useChange<Value>(value: Value, handler: (value: Value) => void) {
  const last = useRef(value);
  const run = useEffectEvent(handler);
  useEffect(() => {
    if (last.current === value) return;
    last.current = value;
    run(value);
  }, [value]);
}

/** What the basket does when something changes under it; `onFrozen` when its group closes. */
export function useBasketEvents(visit: BasketVisit, onFrozen: () => void) {
  const { store, params } = visit;

  useChange(
    useAppSelector((state) => state.basketState.autoPresentQC),
    (isPresented) => isPresented && handleCheckoutClicked(visit),
  );
  useChange(useAppSelector(selectOrderType), () => {
    const storeId = selectStoreConfigResponse(store.getState())?.id;
    if (params.isFromReOrder) store.dispatch(slotValidationAction(storeId));
  });

  // Somebody else's group
  const isMember = useAppSelector(
    (state) => Boolean(selectGroupParticipant(state)) && Boolean(selectGroupOrdering(state)),
  );
  const isBare = useAppSelector(
    (state) => !selectBasketViewItems(state)?.length && !selectIsCartFetching(state),
  );
  const leave = useEffectEvent(() => handleBackCheckout(visit));
  useEffect(() => {
    if (isMember && isBare) leave();
  }, [isMember, isBare]);
  const isFrozen = isBasketFreeze(useAppSelector(selectGroupOrderStatus));
  const stop = useEffectEvent(onFrozen);
  useEffect(() => {
    if (isMember && isFrozen) stop();
  }, [isMember, isFrozen]);
}
