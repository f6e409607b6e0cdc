import { useState } from 'react';
import { useIsOutOfSight } from '#/K3VBaseModule/Navigation/useIsOutOfSight';

/**
 * For what stands above the cards: whether it was there when they appeared. Later it would push them
 * away under a finger, so it waits until the list is out of sight.
 */
export function useIsInTime(isThere: boolean, isUrgent = false): boolean {
  const isOutOfSight = useIsOutOfSight();
  const [isInTime, setIsInTime] = useState(isThere);
  if (isThere && !isInTime && (isUrgent || isOutOfSight)) setIsInTime(true);
  return isInTime;
}
