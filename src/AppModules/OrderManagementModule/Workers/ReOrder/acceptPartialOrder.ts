/*
 * Goes on with a reorder that stopped because dishes were missing. The service isn't asked for
 * another copy: the answer that makeReOrderCall left in the store is handed to takeNewBasket, and
 * then forgotten.
 */
import { fetchingBasketResponse } from '#/AppModules/BasketModule/BasketActions';
import { setLegalAgeConsent } from '#/AppModules/BasketModule/BasketLineActions';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { selectReorderResponse } from '../../OrderManagementSelectors';
import {
  type acceptPartialOrderAction,
  disableReorderButtonAction,
  resetReOrderResponseAction,
  updateNoItemPopUpStatusAction,
} from '../../ReOrderActions';
import { takeNewBasket } from './takeNewBasket';
import { whileWanted } from './whileWanted';

type Acceptance = ReturnType<typeof acceptPartialOrderAction>;

function* accept({ notes, isLandscapeWebView }: Acceptance) {
  const answer = yield* select(selectReorderResponse);
  if (!answer) throw unreadableAnswer();
  yield* put(updateNoItemPopUpStatusAction({}));
  yield* put(fetchingBasketResponse(true));
  yield* put(setLegalAgeConsent(false));
  // Read before takeNewBasket begins to change the basket.
  const sending = yield* select((state) => state.basketState.orderType);
  yield* takeNewBasket({ answer, notes, sending, isLandscapeWebView });
  // The stored answer is needed up to here. When takeNewBasket throws, these last steps are
  // skipped and the error goes up to whileWanted.
  yield* put(resetReOrderResponseAction());
  yield* put(fetchingBasketResponse(false));
  yield* put(disableReorderButtonAction(false));
}

/** Goes on with what the takeaway still has of the order. */
export function* acceptPartialOrder(action: Acceptance) {
  yield* whileWanted(accept, action);
}
