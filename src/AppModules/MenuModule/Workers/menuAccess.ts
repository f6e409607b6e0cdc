/*
 * Decides whether a customer may look at a takeaway's menu, and sends his request to be let in.
 * Both checks rest on the same approval call, but `maySeeMenu` returns its answer and makes the
 * call only for takeaways with an enabled approval list, while `checkMenuRestrictionSaga` stores
 * the opposite of the answer as the restriction. In both, a failed call counts as no approval, so
 * the menu stays closed.
 */
import { showErrorMessage, showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { openAfterSignIn } from '#/K3VBaseModule/Navigation/openAfterSignIn';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectRestrictedStoreIds } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectEnvConfig,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { boolValue, isSameId } from '#/K3VBaseModule/Utils/Guards';
import {
  type checkMenuRestriction,
  type makePostMenuRestrictionCall as requestAccessAction,
  setIsAlreadyRequestedAction,
  setMenuRestriction,
} from '../MenuActions';
import { ENABLED } from '../MenuConstants';
import { MenuNetwork } from '../MenuNetwork';
import { routePlace } from '../Utils/routePlace';

const ASKED_BEFORE = 709;

/**
 * A failed call is thrown on to the caller, because one caller only reports it and the other shows
 * it.
 */
function* isApproved(store_id: LooseNumber) {
  const envConfig = yield* select(selectEnvConfig);
  const answer = yield* apiCall(MenuNetwork.makeGetMenuRestrictionCall, { envConfig, store_id });
  return boolValue(answer?.data?.isMenuAllowed);
}

function* signInForMenu() {
  const place = routePlace(yield* select(selectStoreConfigResponse));
  openAfterSignIn('menu_screen', place);
}

/** Some takeaways show their menu only to customers whom they have approved. */
export function* maySeeMenu(storeId: LooseNumber) {
  const listed = yield* select(selectRestrictedStoreIds);
  const entry = listed.find(({ store_id }) => isSameId(storeId, store_id));
  // Nothing here waits for the sign-in: the answer below is for the profile as it stands now.
  if (entry && !(yield* select(selectProfileResponseState))) yield* signInForMenu();
  // An unlisted takeaway has no entry and also ends here, open and without a call.
  if (entry?.approval_list !== ENABLED) return true;
  try {
    return yield* isApproved(storeId);
  } catch (failure) {
    reportUnexpected(failure);
    return false;
  }
}

export function* checkMenuRestrictionSaga({ payload }: ReturnType<typeof checkMenuRestriction>) {
  try {
    yield* put(setMenuRestriction(!(yield* isApproved(payload.store_id))));
  } catch (failure) {
    yield* put(setMenuRestriction(true));
    showErrorMessage(failure);
  }
}

/** The customer asks the takeaway to approve him. */
export function* makePostMenuRestrictionCall({
  payload,
  onFailure,
}: ReturnType<typeof requestAccessAction>) {
  try {
    const envConfig = yield* select(selectEnvConfig);
    const shown = yield* select(selectStoreId);
    const { store_id } = payload;
    const answer = usableRecord(
      yield* apiCall(MenuNetwork.makePostMenuRestrictionCall, { envConfig, store_id }),
    );
    if (!answer) throw unreadableAnswer();
    // The customer may have moved on during the call. If 1 was shown before and 2 is now, the flag
    // would wrongly mark 2.
    const isStillShown = shown === (yield* select(selectStoreId));
    if (Number(answer.code) === ASKED_BEFORE && isStillShown)
      yield* put(setIsAlreadyRequestedAction(true));
  } catch (failure) {
    showFailedPress(failure);
    onFailure?.();
  }
}
