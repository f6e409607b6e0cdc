/**
 * True only when switched on and the type is "restaurant", in any letter case.
 */
export const isNewDineInFlowChecker = (
  orderType: string | null | undefined,
  isSwitchedOn: boolean | null | undefined,
): boolean => Boolean(isSwitchedOn) && orderType?.toLowerCase() === 'restaurant';
