import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';

/**
 * Whether a payment runs that this page has begun: until it has ended without an order, or the user
 * is back from wherever it has led.
 */
export function useRunningPayment() {
  const isFocused = useIsFocused();
  const restartedAt = useAppSelector(({ basketState }) => basketState.restart);
  const isProcessing = useAppSelector(
    ({ orderManagementState }) => orderManagementState.showPBLOrderProcessing,
  );
  const [hasBegun, setHasBegun] = useState(false);
  useEffect(() => setHasBegun(false), [isFocused, restartedAt]);
  return { isPaying: hasBegun || isProcessing, begin: () => setHasBegun(true) };
}
