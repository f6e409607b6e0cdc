import { useAppSelector } from '#/K3VBaseModule/Store/hooks';

const NONE: readonly string[] = [];

/** The free times of the chosen day; what is left of another visit doesn't count. */
export function useSlots(date: string | null) {
  const isLoading = useAppSelector((state) => state.tableReservationState.bookingSlotsLoader);
  const timeSlots = useAppSelector((state) => state.tableReservationState.timeSlots);
  const errorMsg = useAppSelector((state) => state.tableReservationState.errorMsg);
  return {
    isLoading,
    slots: date ? timeSlots : NONE,
    /** Why they couldn't be had. */
    failure: date && !isLoading ? errorMsg : '',
  };
}
