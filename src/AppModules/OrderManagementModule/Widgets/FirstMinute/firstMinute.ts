import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { ORDER_STATUS } from '../../OrderManagementConstants';
import { getMinutesAndSeconds } from '../../Utils/getMinutesAndSeconds';
import { LAST_SECOND } from './orderSlides';

interface FirstMinute {
  readonly status: Text;
  /** The one before. */
  readonly earlierStatus: Text;
  readonly orderPlacedTime: Text;
  readonly timeZone: Text;
  readonly orderId: LooseNumber | Missing;
  /** Of the order that is held. */
  readonly heldId: LooseNumber | Missing;
}

/** A poll may have missed that it was accepted, and find it being cooked. */
const ACCEPTED: readonly Text[] = [ORDER_STATUS.ACCEPTED, ORDER_STATUS.COOKING];

/** What follows from an order's news: the slides go on from a second, or give way. */
export function stepOf(order: FirstMinute): 'accepted' | 'tracker' | 'as before' | number {
  const { status, earlierStatus, orderPlacedTime, timeZone, orderId, heldId } = order;
  if (status === ORDER_STATUS.PLACED) {
    const { minutes, seconds } = getMinutesAndSeconds(timeZone, orderPlacedTime ?? '');
    if (minutes >= 1) return LAST_SECOND;
    if (minutes === 0) return seconds;
    return 'as before';
  }
  const wasPlaced = earlierStatus === ORDER_STATUS.PLACED;
  if (wasPlaced && ACCEPTED.includes(status)) return 'accepted';
  const stage = safeFloatValue(status);
  const isUnderWay = (stage > 1 && !wasPlaced) || (stage >= 3 && stage <= 6);
  return isUnderWay && isSameId(orderId, heldId) ? 'tracker' : 'as before';
}
