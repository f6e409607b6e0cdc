import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { rewriteTime } from '#/K3VBaseModule/Utils/TimeValue';

/** "6 PM" for "18:00", "6:30 PM" for "18:30". */
export function getFormattedTime(time: Text): string {
  if (!time) return '';
  const text = /AM|PM/.test(time) ? time : rewriteTime(time, 'HH:mm', 'h:mm A');
  return text.replace(':00', '');
}
