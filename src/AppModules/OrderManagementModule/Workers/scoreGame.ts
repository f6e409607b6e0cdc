import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, UserGoneError } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr } from '#/K3VBaseModule/Utils/Formatting';
import { isValidNotEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { updateMatchScoreAction } from '../AroundOrderActions';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import {
  updateMatchDetailsAction,
  updateMatchPredictionResultAction,
  updateMatchScoreSuccessAction,
  updateParticipatedMatchesAction,
} from '../OrderResultActions';
import type { MatchPrediction } from '../ScoreGameModels';

/** Asked again after an answer: nothing may come back that a sign-out has cleared. */
const selectIsOffered = (state: RootState) =>
  Boolean(state.appConfiguratorState.show_guess_score_option) && selectHasUserLoggedIn(state);

/** The matches whose score can be guessed, and those that were. */
export function* fetchMatchDetails() {
  if (!(yield* select(selectIsOffered))) return;
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeGetMatchesCall);
    if (answer?.outcome !== 'success' || !(yield* select(selectIsOffered))) return;
    yield* put(updateMatchDetailsAction(safeArray(answer.matches)));
    yield* put(updateParticipatedMatchesAction(safeArray(answer.participated)));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

function tellItFailed(eventTrackingData: ServerRecord, error_message: unknown) {
  trackEvent(SEGMENT_EVENTS.EURO_SCORE_SUBMITTED_FAILURE, { ...eventTrackingData, error_message });
  showFailedPress(LOCALIZATION_STRINGS.GAME_PREDICTION_SUBMISSION_FAILED);
}

/** An answer that got lost isn't a refusal: the guess may be kept all the same. */
function* isGuessKept({ match_id, team_a_score, team_b_score }: ServerRecord) {
  const kept = (yield* apiCall(OrderManagementNetwork.makeGetMatchPredictionsCall))?.participated;
  const guess = [match_id, team_a_score, team_b_score].join();
  return safeArray(kept).some(
    (one) => [one.match_id, one.team_A_prediction, one.team_B_prediction].join() === guess,
  );
}

function* sendGuess(data: ServerRecord) {
  try {
    return yield* apiCall(OrderManagementNetwork.makeUpdateScoreCall, { data });
  } catch (failure) {
    if (isUnanswered(failure) && (yield* isGuessKept(data))) return { outcome: 'success' };
    throw failure;
  }
}

export function* updateMatchScore({
  data,
  eventTrackingData,
}: ReturnType<typeof updateMatchScoreAction>) {
  trackEvent(SEGMENT_EVENTS.EURO_SCORE_PREDICTION_SUBMITTED, eventTrackingData);
  try {
    const answer = yield* sendGuess(data);
    if (answer?.outcome === 'success') {
      yield* put(updateMatchScoreSuccessAction());
      trackEvent(SEGMENT_EVENTS.EURO_SCORE_SUBMITTED_SUCCESS, eventTrackingData);
    } else {
      tellItFailed(eventTrackingData, answer);
    }
  } catch (failure) {
    if (failure instanceof UserGoneError) return;
    reportUnexpected(failure);
    tellItFailed(eventTrackingData, valueAt(failure, ['message']));
  }
  yield* beside(fetchMatchDetails);
}

/** With the date of its match as it is shown. */
function withShownDate(prediction: MatchPrediction): MatchPrediction {
  const date = prediction.match?.match_date;
  if (!isValidNotEmptyString(date)) return prediction;
  const match_date = getDateStr(date, DATE_FORMAT.DD_MMM_YYYY);
  return { ...prediction, match: { ...prediction.match, match_date } };
}

export function* fetchMatchPredictions() {
  if (!(yield* select(selectIsOffered))) return;
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeGetMatchPredictionsCall);
    if (!answer || !(yield* select(selectIsOffered))) return;
    const predictions = safeArray(answer.participated).map(withShownDate);
    yield* put(updateMatchPredictionResultAction(predictions));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
