/*
 * Brings a takeaway's recommended dishes into the store. The answer is fetched here or awaited
 * from a task already running, then stored and filtered. Runs may overlap, so each takes a turn
 * first and drops its answer if a later run has begun. A failure in fetching here or in storing is
 * reported and leads to a reset.
 */
import { type FixedTask, join } from 'typed-redux-saga';
import { setRecommendationRefIdAction } from '#/AppModules/BasketModule/BasketResultActions';
import { awaitCountry } from '#/AppModules/StartupModule/Workers/awaitCountry';
import { getShowRecommendationStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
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
  readonly isFromBasketCreation?: boolean;
  /** Their request, when it is already on its way. */
  readonly fetching?: FixedTask<RecommendationsAnswer | null | undefined>;
}

/**
 * Shared by the whole module: made inside the saga, it would know of one run only.
 */
const beginFetch = createTurns();

/** "abc123" becomes "abc_basket123". */
function basketReferenceOf(id: unknown): string {
  // An id of three letters or fewer just gets the suffix, so "ab" becomes "ab_basket". The error
  // ends in the reset of `makeGetOurRecommendations`.
  if (typeof id !== 'string') throw unreadableAnswer();
  return `${id.slice(0, 3)}_basket${id.slice(3)}`;
}

function* takeIn(answer: RecommendationsAnswer | null | undefined, isFromBasketCreation?: boolean) {
  const { data, recommendations, recommendation_id } = answer ?? {};
  // An empty `data` falls through to `recommendations`, just as a missing one does.
  const list = data?.length ? data : recommendations;
  if (!list?.length) {
    yield* put(resetRecommendationAction());
    return;
  }
  // Only the fallback list needs the reference, so a missing id does no harm to an answer that
  // came in `data`.
  if (list !== data) yield* put(setRecommendationRefIdAction(basketReferenceOf(recommendation_id)));
  yield* put(getOurRecommendationsSuccessAction(list));
  yield* filterOurRecommendations(list, isFromBasketCreation);
}

/** Nothing where there are none, or they can't be had. */
export function* fetchOurRecommendations() {
  try {
    yield* awaitCountry();
    const gates = yield* select(selectCountryBaseFeatureGateResponse);
    if (!getShowRecommendationStatus(gates)) return undefined;
    const envType = getFranchiseIdBasedOnURL(
      yield* select(selectCountryId),
      yield* select(selectEnvConfig),
    );
    return yield* apiCall(HomeNetWork.makeGetOurRecommendationsCall, { envType });
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}

/** Shows what the takeaway recommends. Without an answer it recommends nothing. */
export function* makeGetOurRecommendations({ isFromBasketCreation, fetching }: Request = {}) {
  const isNewest = beginFetch();
  const answer = fetching ? yield* join(fetching) : yield* fetchOurRecommendations();
  // Checked after the wait, when another run may have begun. The older one leaves without a reset,
  // which could wipe the newer result.
  if (!isNewest()) return;
  try {
    yield* takeIn(answer, isFromBasketCreation);
  } catch (failure) {
    reportUnexpected(failure);
    yield* put(resetRecommendationAction());
  }
}
