import { twoDigits } from '#/K3VBaseModule/Utils/TimeValue';
/** Of "HH:mm"; what follows the minutes doesn't count. */
export function timeToMinutes(time: string): number {
  const [hours, minutes] = time.split(':');
  return Number(hours) * 60 + Number(minutes ?? 0);
}

/** Past midnight it counts on: 1470 is "24:30". */
export const minutesToTime = (minutes: number): string =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(Math.floor(minutes % 60))}`;
