import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import {
  getLoyaltyTransactionsSuccessAction,
  loyaltyTransactionsLoaderAction,
} from '../ProfileActions';
import { ProfileNetwork } from '../ProfileNetwork';
import { convertLastEvaluatedKeyToString } from '../Utils/convertLastEvaluatedKeyToString';
import { selectHasOldLoyaltyScheme, selectLoyaltyMember } from '../Utils/selectLoyaltyMember';

function* lookUpOldScheme() {
  const answer = yield* apiCall(ProfileNetwork.makeLookupLoyaltyTransactionsCall);
  if (answer?.data && answer.outcome === Constants.SUCCESS)
    yield* put(getLoyaltyTransactionsSuccessAction(answer.data));
}

function* lookUpNextPage() {
  yield* put(loyaltyTransactionsLoaderAction(true));
  const member = yield* select(selectLoyaltyMember);
  if (!member?.customer_id) {
    yield* put(loyaltyTransactionsLoaderAction(false));
    return;
  }
  const held = yield* select((state) => state.profileState.loyaltyTransactions?.lastEvaluatedKey);
  const answer = yield* apiCall(ProfileNetwork.getFranchiseLoyaltyPointsTransaction, {
    ...member,
    encodedKey: isValidElement(held) ? JSON.stringify(held) : undefined,
  });
  const next = answer?.data?.lastEvaluatedKey;
  yield* put(
    getLoyaltyTransactionsSuccessAction({
      transactions: answer?.data?.items,
      version_type: '2',
      lastEvaluatedKey: convertLastEvaluatedKeyToString(next),
    }),
  );
}

/** Fetches how the user's points were earned and spent; a held list is continued. */
export function* makeLookupLoyaltyTransactionsCall() {
  try {
    if (yield* select(selectHasOldLoyaltyScheme)) yield* lookUpOldScheme();
    else yield* lookUpNextPage();
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(loyaltyTransactionsLoaderAction(false));
  }
}
