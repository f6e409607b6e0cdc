import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { checkPBLOrderAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { onAppStateChange } from '#/platform/device/appState';

/**
 * Whoever comes back to the page of an order that waits to be paid may have paid it meanwhile: on a
 * page of the bank's, or in another tab; or somebody else has. So the page looks anew, and it offers a
 * check where a payment got no answer.
 */
export function usePaymentCheck(orderId: LooseNumber | Missing) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const wasLeft = useRef(false);
  const isUncertain = useAppSelector(
    ({ orderManagementState }) =>
      isValidElement(orderId) && isSameId(orderManagementState.uncertainPBLOrderId, orderId),
  );

  const look = useEffectEvent(() => {
    const isPaying = getState().orderManagementState.showPBLOrderProcessing;
    if (isFocused && !isPaying && isValidElement(orderId)) dispatch(checkPBLOrderAction(orderId));
  });
  useEffect(() => {
    if (wasLeft.current) look();
    wasLeft.current = !isFocused;
  }, [isFocused]);
  useEffect(() => onAppStateChange((state) => state === 'active' && look()), []);

  return {
    isUncertain,
    check() {
      if (isValidElement(orderId)) dispatch(checkPBLOrderAction(orderId, true));
    },
  };
}
