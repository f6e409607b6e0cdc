import { twoDigits } from '#/K3VBaseModule/Utils/TimeValue';

/** Of "HH:mm"; what follows the minutes doesn't count. */
export function timeToMinutes(time: string): number {
  const [hours, minutes] = time.split(':');
  return Number(hours) * 60 + Number(minutes ?? 0);
}

/** Past midnight it counts on: 1470 is "24:30". */
export const minutesToTime = (minutes: number): string =>
  `${twoDigits(Math.floor(minutes / 60))}:${twoDigits(Math.floor(minutes % 60))}`;

/** "18:30" as "06:30 PM". Lists have hundreds of times, so no calendar is asked. */
export function twelveHourTime(time: string): string {
  const [hours = '', minutes = ''] = time.split(':');
  return `${twoDigits(Number(hours) % 12 || 12)}:${minutes} ${Number(hours) < 12 ? 'AM' : 'PM'}`;
}
