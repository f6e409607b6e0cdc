import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

/**
 * For what stands above the cards: whether it was there when they appeared. Later it would push them
 * away under a finger, so it waits until the list is out of sight.
 */
export function useIsInTime(isThere: boolean, isUrgent = false): boolean {
  const isFocused = useIsFocused();
  const [isInTime, setIsInTime] = useState(isThere);
  if (isThere && !isInTime && (isUrgent || !isFocused)) setIsInTime(true);
  return isInTime;
}
