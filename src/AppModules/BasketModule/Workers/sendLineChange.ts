import { isUnanswered, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isSameId, isValidElement, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { BasketLine, BasketRecord, BasketUpdateAnswer } from '../BasketModels';
import { BasketNetwork } from '../BasketNetwork';
import { selectBasketViewItems, selectBasketViewResponse } from '../BasketSelectors';
import type { LineChange, LineRequest } from '../Utils/chooseLineRequest';
import { getParamsForFetchBasket } from '../Utils/getParamsForFetchBasket';
import { hasDeals } from '../Utils/hasDeals';
import { makePostRequest } from './makePostRequest';
import { ownLines } from './updateResourceIds';

function* makeUpdateQuantityRequest(
  change: LineChange,
  request: { readonly lineId: LooseNumber; readonly quantity: number },
  cartID: LooseNumber,
) {
  return yield* apiCall(BasketNetwork.updateQuantity, {
    ...change,
    comments: change.comments ?? undefined,
    quantity: request.quantity,
    resourceID: request.lineId,
    cartID,
    getBasket: yield* select(getParamsForFetchBasket),
    basketStoreID: yield* select(selectStoreIdOfCart),
  });
}

function* viewBasket(cartID: LooseNumber) {
  const isDealEnabled = hasDeals(yield* select(selectBasketViewResponse));
  return yield* apiCall(BasketNetwork.makeViewBasketCall, { cartID, isDealEnabled });
}

/** The basket as the service holds it now; nothing when it can't be asked. */
function* readBasket(cartID: LooseNumber) {
  try {
    return yield* viewBasket(cartID);
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}

const withId = (lines: readonly BasketLine[], id: BasketLine['id']) =>
  lines.find((line) => isSameId(id, line.id));

/** Whether the service has carried out the request although its answer got lost. */
function* isDone(
  { id, comments, isFromItemCommentsSubmit }: LineChange,
  { lineId, quantity }: LineRequest,
  before: readonly BasketLine[],
  { item: now = [] }: BasketRecord,
) {
  if (!lineId)
    return (yield* ownLines(now)).some(
      (line) => isSameId(line.item_id, id) && !withId(before, line.id),
    );
  const line = withId(now, lineId);
  const hasNote = !isFromItemCommentsSubmit || (line?.comments ?? '') === (comments ?? '');
  return safeIntValue(line?.quantity) === quantity && hasNote;
}

interface LostAdd {
  readonly cartID: LooseNumber;
  readonly change: LineChange;
}

/** Nobody knows whether the service has these new lines: the basket couldn't be read either. */
let lostAdds: readonly LostAdd[] = [];

/** What makes two adds the same: all but where they were pressed, and records that load anew meanwhile. */
const wishOf = ({ item, store, isFromUpsell, fromBasketRecommendation, ...wish }: LineChange) =>
  wish;

/** Asks the service for the change, and answers the basket that it has made of it. */
export function* sendLineChange(
  change: LineChange,
  request: LineRequest,
  cartID: LooseNumber,
): Generator<unknown, BasketUpdateAnswer> {
  const before = (yield* select(selectBasketViewItems)) ?? [];
  const isSame = (lost: LostAdd) =>
    lost.cartID === cartID && isDeepEqual(wishOf(lost.change), wishOf(change));
  if (lostAdds.some(isSame)) {
    // The second try must not add it twice.
    const basket = yield* viewBasket(cartID);
    lostAdds = lostAdds.filter((lost) => !isSame(lost));
    if (basket && (yield* isDone(change, request, before, basket)))
      return { success: true, basket };
  }
  try {
    const answer = request.lineId
      ? yield* makeUpdateQuantityRequest(change, request, cartID)
      : yield* makePostRequest(
          { ...change, id: change.id ?? '', quantity: request.quantity },
          cartID,
          yield* select(selectStoreIdOfCart),
        );
    if (!isValidElement(answer?.success)) throw unreadableAnswer();
    return answer;
  } catch (failure) {
    if (!isUnanswered(failure)) throw failure;
    const basket = yield* readBasket(cartID);
    if (!basket && !request.lineId) lostAdds = [...lostAdds, { cartID, change }];
    if (!basket || !(yield* isDone(change, request, before, basket))) throw failure;
    return { success: true, basket };
  }
}
