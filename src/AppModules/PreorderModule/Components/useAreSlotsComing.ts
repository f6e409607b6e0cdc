import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsPatient } from '#/K3VBaseModule/Utils/useIsPatient';
import { selectAreSlotsAnswered } from '../PreorderSelectors';

/** The shown takeaway may turn out to take orders for later. */
export function useAreSlotsComing(): boolean {
  const isPatient = useIsPatient();
  return !useAppSelector(selectAreSlotsAnswered) && isPatient;
}
