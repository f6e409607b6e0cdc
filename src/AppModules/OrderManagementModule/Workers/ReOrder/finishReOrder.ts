/*
 * Makes a completely copied order the basket, and does the work around it at the same time.
 * takeNewBasket runs in a forked task while the phone number is checked, the profile renewed and
 * the reorder logged; the join at the end brings both together.
 */
import { call, fork, join } from 'typed-redux-saga';
import { setBasketSourceAction } from '#/AppModules/BasketModule/BasketActions';
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import { getAdvancedDiscounts } from '#/AppModules/BasketModule/Utils/getAdvancedDiscounts';
import { makeLookupAccountVerifyAction } from '#/AppModules/BasketModule/Workers/makeLookupAccountVerifyAction';
import { isAccountVerifiedApiNeedToBeCalled } from '#/AppModules/ProfileModule/Utils/accountVerification';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent, trackEventNonInteractiveEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { selectCurrencyFromS3Config } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectAccountVerified, selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { download } from '#/K3VBaseModule/Store/download';
import { put, select } from '#/K3VBaseModule/Store/effects';
import type { ReOrder } from './makeReOrderCall';
import { takeNewBasket } from './takeNewBasket';

/** Its file isn't worth losing the order for. */
function* renewProfile() {
  const load = () => import('#/AppModules/ProfileModule/Workers/makeGetProfileCall');
  const { makeGetProfileCall } = yield* call(() => download(load));
  yield* makeGetProfileCall();
}

/** Whether the customer's phone number is known to be his, as far as an order asks. */
function* isAccountVerified() {
  // No request is made when the stored state already settles it. Otherwise the lookup's result
  // decides, with an undefined phone when there is no user.
  if (!isAccountVerifiedApiNeedToBeCalled(yield* select(selectAccountVerified))) return true;
  const phone = (yield* select(selectUserResponse))?.phone;
  return yield* makeLookupAccountVerifyAction({ phone });
}

function* logReOrder({ resource_id: transaction_id }: OrderChangeAnswer, { sending }: ReOrder) {
  // takeNewBasket stores the configuration of the order's takeaway, so this is read after that
  // task was forked.
  const store = yield* select(selectStoreConfigResponse);
  const currency = yield* select(selectCurrencyFromS3Config);
  trackEventNonInteractiveEvent(SEGMENT_EVENTS.BASKET_CREATION, { transaction_id });
  // The discounts are spread first, so the fields below win if a name occurs twice.
  trackEvent(SEGMENT_EVENTS.REORDER, {
    ...getAdvancedDiscounts(store?.advanced_discounts, currency),
    transaction_id,
    order_type: sending,
    store_id: store?.id,
    takeaway: store?.name,
    town: store?.town,
    slug_name: store?.slug_name,
  });
}

/** Every dish came back: the basket is made ready for the checkout. */
export function* finishReOrder(answer: OrderChangeAnswer, order: ReOrder) {
  const { sending, isLandscapeWebView } = order;
  // Forked so that the basket doesn't wait for the account check. The notes are empty because no
  // question was put to the customer on this path.
  const taking = yield* fork(takeNewBasket, { answer, notes: '', sending, isLandscapeWebView });
  // Without a verified account the profile, the log and the basket's source are left out, but the
  // basket is still filled.
  if (yield* isAccountVerified()) {
    if (yield* select(selectUserResponse)) yield* guarded(renewProfile);
    yield* logReOrder(answer, order);
    yield* put(setBasketSourceAction('reorder'));
  }
  // This generator runs inside its caller's task, so the fork belongs to that task and wouldn't
  // hold this function back. Without the join, makeReOrderCall would report the basket as fetched
  // while it is still being filled.
  yield* join(taking);
}
