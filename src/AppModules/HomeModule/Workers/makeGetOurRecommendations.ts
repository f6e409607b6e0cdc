import { setRecommendationRefIdAction } from '#/AppModules/BasketModule/BasketResultActions';
import { getShowRecommendationStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { createTurns } from '#/K3VBaseModule/Store/turns';
import { getFranchiseIdBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { getOurRecommendationsSuccessAction, resetRecommendationAction } from '../HomeActions';
import type { RecommendationsAnswer } from '../HomeModels';
import { HomeNetWork } from '../HomeNetwork';
import { filterOurRecommendations } from './filterOurRecommendations';

interface Request {
  /** Not sent: the request layer names the takeaway. */
  readonly store_id?: LooseNumber | null;
  readonly isFromBasketCreation?: boolean;
}

const beginFetch = createTurns();

/** "abc123" becomes "abc_basket123". */
function basketReferenceOf(id: unknown): string {
  if (typeof id !== 'string') throw unreadableAnswer();
  return `${id.slice(0, 3)}_basket${id.slice(3)}`;
}

function* takeIn(answer: RecommendationsAnswer | null | undefined, isFromBasketCreation?: boolean) {
  const { data, recommendations, recommendation_id } = answer ?? {};
  const list = data?.length ? data : recommendations;
  if (!list?.length) {
    yield* put(resetRecommendationAction());
    return;
  }
  if (list !== data) yield* put(setRecommendationRefIdAction(basketReferenceOf(recommendation_id)));
  yield* put(getOurRecommendationsSuccessAction(list));
  yield* filterOurRecommendations(list, isFromBasketCreation);
}

/** Fetches what the takeaway recommends. Without an answer it recommends nothing. */
export function* makeGetOurRecommendations({ isFromBasketCreation }: Request = {}) {
  const isNewest = beginFetch();
  try {
    const gates = yield* select(selectCountryBaseFeatureGateResponse);
    if (!getShowRecommendationStatus(gates)) {
      yield* put(resetRecommendationAction());
      return;
    }
    const envType = getFranchiseIdBasedOnURL(
      yield* select(selectCountryId),
      yield* select(selectEnvConfig),
    );
    const answer = yield* apiCall(HomeNetWork.makeGetOurRecommendationsCall, { envType });
    if (isNewest()) yield* takeIn(answer, isFromBasketCreation);
  } catch (failure) {
    reportUnexpected(failure);
    if (isNewest()) yield* put(resetRecommendationAction());
  }
}
