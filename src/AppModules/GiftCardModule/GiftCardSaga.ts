import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { GIFT_CARD_TYPE } from './GiftCardActions';

export const giftCardWorkers = late(() => import('./Workers/getGiftCardCode'));

export function* GiftCardSaga() {
  yield* latest(GIFT_CARD_TYPE.GET_GIFT_CARD_CODE_ACTION, giftCardWorkers('getGiftCardCode'));
}
