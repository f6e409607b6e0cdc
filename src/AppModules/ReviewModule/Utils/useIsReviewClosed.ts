import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectReviewEditDay } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isMoreThanOneDay } from '#/K3VBaseModule/Utils/Dates';

/** Whether an order was delivered too long ago for its review to be given or changed. */
export function useIsReviewClosed(deliveryTime: Text): boolean {
  // The time goes on, which the compiler can't see.
  'use no memo';
  const days = Number(useAppSelector(selectReviewEditDay));
  return isMoreThanOneDay(deliveryTime ?? '', days);
}
