/*
 * Loads loyalty transactions into the store through one of two requests, chosen by which loyalty
 * scheme the user has. The worker takes a turn, raises the loader for the new scheme only, picks
 * the key to continue from and hands the fetched page to the success action along with the refresh
 * flag. A fetcher that has nothing to give returns undefined, and the worker then lowers the
 * loader instead.
 */
import { LOYALTY_POINTS_VERSION } from '#/AppModules/LoyaltyModule/LoyaltyConstants';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  getLoyaltyTransactionsSuccessAction,
  loyaltyTransactionsLoaderAction,
} from '../ProfileActions';
import type { LoyaltyTransactionsPage } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { selectLastEvaluatedKey } from '../ProfileSelectors';
import { convertLastEvaluatedKeyToString } from '../Utils/convertLastEvaluatedKeyToString';
import { selectHasOldLoyaltyScheme, selectLoyaltyMember } from '../Utils/selectLoyaltyMember';

const beginTurn = createTurns();

function* fetchOldScheme() {
  const answer = yield* apiCall(ProfileNetwork.makeLookupLoyaltyTransactionsCall);
  return answer?.outcome === Constants.SUCCESS ? answer.data : undefined;
}

function* fetchPage(held: unknown) {
  const member = yield* select(selectLoyaltyMember);
  // Without a customer id no request is sent, and the undefined result sends the worker to its
  // loader branch.
  if (!member?.customer_id) return undefined;
  const answer = yield* apiCall(ProfileNetwork.getFranchiseLoyaltyPointsTransaction, {
    ...member,
    encodedKey: isValidElement(held) ? JSON.stringify(held) : undefined,
  });
  const page: LoyaltyTransactionsPage = {
    transactions: answer?.data?.items,
    version_type: LOYALTY_POINTS_VERSION.TWO,
    lastEvaluatedKey: convertLastEvaluatedKeyToString(answer?.data?.lastEvaluatedKey),
  };
  return page;
}

/**
 * Fetches how the user's points were earned and spent. Only the end of the list continues it; all
 * others begin it anew, or they would miss the newest.
 */
export function* makeLookupLoyaltyTransactionsCall({
  refresh = false,
}: {
  readonly refresh?: boolean;
}) {
  const isNewest = beginTurn();
  try {
    const isOldScheme = yield* select(selectHasOldLoyaltyScheme);
    if (!isOldScheme) yield* put(loyaltyTransactionsLoaderAction(true));
    // A refresh drops the held key, so encodedKey is undefined and the request names no place to
    // continue from.
    const held = refresh ? undefined : yield* select(selectLastEvaluatedKey);
    const page = yield* isOldScheme ? fetchOldScheme() : fetchPage(held);
    // Another run may have begun during the fetch. This one then leaves without touching list or
    // loader, which are now the newer run's to settle.
    if (!isNewest()) return;
    if (page) yield* put(getLoyaltyTransactionsSuccessAction(page, refresh));
    else yield* put(loyaltyTransactionsLoaderAction(false));
  } catch (failure) {
    reportUnexpected(failure);
    if (isNewest()) yield* put(loyaltyTransactionsLoaderAction(false));
  }
}
