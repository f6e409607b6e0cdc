import { useEffect, useState } from 'react';
import { useTimer } from './useTimer';

const PATIENCE_MS = 20_000;

/** For the place of what most likely comes: what hasn't come by then loses it. */
export function useIsPatient() {
  const [isPatient, setIsPatient] = useState(true);
  const { start } = useTimer();
  useEffect(() => start(PATIENCE_MS, () => setIsPatient(false)), [start]);
  return isPatient;
}
