/*
 * Compares the minutes since a code was sent with the limit from the feature gates.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { getOTPModelHours } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { getCurrentMoment, getDifferenceTimeInMinuts } from '#/K3VBaseModule/Utils/Dates';
import { type TimeInput, toTime } from '#/K3VBaseModule/Utils/TimeValue';

/** Whether the one-time code that was sent then can still be typed in. */
export function isVisibleOTPModel(
  gates: FeatureGateSet | null | undefined,
  sentAt: TimeInput | null | undefined,
): boolean {
  if (!sentAt) return false;
  const minutes = getDifferenceTimeInMinuts(toTime(sentAt), getCurrentMoment());
  // The limit itself still counts as in time; an unknown difference, or a limit that isn't a
  // number, gives false.
  return minutes !== undefined && minutes <= Number(getOTPModelHours(gates));
}
