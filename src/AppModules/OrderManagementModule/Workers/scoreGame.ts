import type { RootState } from '#/App/rootReducer';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { formatDate } from '#/K3VBaseModule/Utils/Dates';
import { isValidNotEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { updateMatchScoreAction } from '../OrderManagementActions';
import type { MatchPrediction } from '../OrderManagementModels';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import {
  updateMatchDetailsAction,
  updateMatchPredictionResultAction,
  updateMatchScoreSuccessAction,
  updateParticipatedMatchesAction,
} from '../OrderResultActions';

const selectIsOffered = (state: RootState) =>
  Boolean(state.appConfiguratorState.show_guess_score_option) && selectHasUserLoggedIn(state);

/** The matches whose score can be guessed, and those that were. */
export function* fetchMatchDetails() {
  if (!(yield* select(selectIsOffered))) return;
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeGetMatchesCall);
    if (answer?.outcome !== 'success') return;
    yield* put(updateMatchDetailsAction(safeArray(answer.matches)));
    yield* put(updateParticipatedMatchesAction(safeArray(answer.participated)));
  } catch (failure) {
    reportUnexpected(failure);
  }
}

export function* updateMatchScore({
  data,
  eventTrackingData,
}: ReturnType<typeof updateMatchScoreAction>) {
  trackEvent(SEGMENT_EVENTS.EURO_SCORE_PREDICTION_SUBMITTED, eventTrackingData);
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeUpdateScoreCall, { data });
    if (answer?.outcome !== 'success') throw answer;
    yield* put(updateMatchScoreSuccessAction());
    trackEvent(SEGMENT_EVENTS.EURO_SCORE_SUBMITTED_SUCCESS, eventTrackingData);
  } catch (failure) {
    const error_message = valueAt(failure, ['message']) ?? failure;
    const { EURO_SCORE_SUBMITTED_FAILURE } = SEGMENT_EVENTS;
    trackEvent(EURO_SCORE_SUBMITTED_FAILURE, { ...eventTrackingData, error_message });
    reportUnexpected(failure);
    showFailedPress(LOCALIZATION_STRINGS.GAME_PREDICTION_SUBMISSION_FAILED);
  }
  yield* beside(fetchMatchDetails);
}

/** With the date of its match as it is shown. */
function withShownDate(prediction: MatchPrediction): MatchPrediction {
  const date = prediction.match?.match_date;
  if (!isValidNotEmptyString(date)) return prediction;
  const match_date = formatDate(date, DATE_FORMAT.DD_MMM_YYYY);
  return { ...prediction, match: { ...prediction.match, match_date } };
}

export function* fetchMatchPredictions() {
  if (!(yield* select(selectIsOffered))) return;
  try {
    const answer = yield* apiCall(OrderManagementNetwork.makeGetMatchPredictionsCall);
    if (!answer) return;
    const predictions = safeArray(answer.participated).map(withShownDate);
    yield* put(updateMatchPredictionResultAction(predictions));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
