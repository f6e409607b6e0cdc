import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { updateOrderDetailsData } from '../../OrderManagementActions';
import type { OrderRecord } from '../../OrderManagementModels';
import { getOrder } from '../../Utils/orderGetters';

interface Choice {
  readonly id: OrderRecord['id'];
  /** By a press; such a choice stays when a new order comes. */
  readonly isManual: boolean;
}

/** For how long the receipt shows only that another one is coming. */
const CHANGE_MS = 1000;

/** Which order's receipt stands beside the list. */
export function useOrderChoice(isWide: boolean) {
  const { dispatch, getState } = useAppStore();
  const [choice, setChoice] = useState<Choice | null>(null);
  const [differentOrderSelected, setDifferentOrderSelected] = useState(false);
  const change = useTimer();

  function setOrderIdClicked({ id }: OrderRecord, isManual = false, isCovered = false) {
    if (isSameId(choice?.id, id)) return;
    function choose() {
      setChoice({ id, isManual });
      setDifferentOrderSelected(true);
    }
    // Where nobody sees a receipt beside the list, the order's own page must not wait for it.
    if (isWide && !isCovered) choose();
    else startTransition(choose);
    change.start(CHANGE_MS, () => setDifferentOrderSelected(false));
  }

  const [newest, second] = useAppSelector(
    ({ orderManagementState }) => orderManagementState.orderListArrayId ?? NONE,
  );
  const isOvertaken = !choice?.isManual && isSameId(choice?.id, second);
  const wantsNewest = isCustomerApp() && isWide && Boolean(newest) && (!choice || isOvertaken);
  const chooseNewest = useEffectEvent(() => {
    const order = getOrder(getState().orderManagementState.orderListObject, newest);
    if (!order) return;
    setOrderIdClicked(order);
    dispatch(updateOrderDetailsData(order));
  });
  useEffect(() => {
    if (wantsNewest) chooseNewest();
  }, [wantsNewest]);

  return {
    chosen: useAppSelector(({ orderManagementState }) =>
      choice ? getOrder(orderManagementState.orderListObject, choice.id) : null,
    ),
    differentOrderSelected,
    setOrderIdClicked,
    clearChoice: () => setChoice(null),
  };
}

const NONE: readonly string[] = [];
