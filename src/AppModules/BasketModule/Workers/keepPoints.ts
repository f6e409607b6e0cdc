import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { select } from '#/K3VBaseModule/Store/effects';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import type { BasketRecord } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { selectBasketState } from '../BasketSelectors';
import { tellOfRefusedPoints } from './followRedeem';

type Redeem = Parameters<typeof BasketNetwork.makeRedeemCall>[0];

/**
 * A new cart may begin without the points that pay a part, which no update of the whole basket names.
 * Gives the bill with them: it is the first that the payer sees of that cart.
 */
export function* keepPoints(basket: BasketRecord, cart: Omit<Redeem, 'canRedeem'>) {
  const { isRedeemApplied } = yield* select(selectBasketState);
  if (!isRedeemApplied || boolValue(basket.redeem)) return basket;
  try {
    const answer = yield* apiCall(BasketNetwork.makeRedeemCall, { ...cart, canRedeem: true });
    const priced = answer?.basket ?? basket;
    tellOfRefusedPoints(priced);
    return priced;
  } catch (failure) {
    showFailedPress(failure);
    return basket;
  }
}
