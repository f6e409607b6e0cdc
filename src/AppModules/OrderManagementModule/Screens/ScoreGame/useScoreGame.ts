/*
 * Holds the guess for the current match, checks it, sends it and watches the store for the answer.
 * The match comes from the store and the scores live in local state, tied together in useGuess. A
 * press on submit only dispatches; success arrives later as a flag in the store, which is turned
 * into isSubmitted and cleared at once. Opening and dismissal are reported with details read at
 * that moment.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectProfileResponseState } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import {
  fetchMatchDetailsAction,
  resetMatchScoreUpdateStatus,
  updateMatchScoreAction,
} from '../../AroundOrderActions';
import { GUESS_SCORE_CONSTANTS } from '../../OrderScreenConstants';
import type { GameMatch } from '../../ScoreGameModels';
import { getScorePredictionEventData } from '../../Utils/orderScreenProps';

const { TEAM_A, TEAM_B } = GUESS_SCORE_CONSTANTS;

export type Side = typeof TEAM_A | typeof TEAM_B;
type Scores = Readonly<Record<Side, number>>;

/**
 * One below 0, so that a first step up gives 0. It must stay apart from 0, which is a valid guess.
 */
export const NOT_SET = -1;
export const MOST_GOALS = 15;
const NO_SCORES: Scores = { [TEAM_A]: NOT_SET, [TEAM_B]: NOT_SET };

interface Guess {
  readonly match: GameMatch | undefined;
  readonly scores: Scores;
}

/** The guess follows the first open match; scores are for its two teams only. */
function useGuess() {
  const first = useAppSelector(({ orderManagementState }) => orderManagementState.matchData?.[0]);
  const [guess, setGuess] = useState<Guess>({ match: first, scores: NO_SCORES });
  // Sets state during the render, so React renders again before anything of the old match is
  // shown; the comparison with the stored match ends the loop. If the list becomes empty, the last
  // match stays.
  if (first && first !== guess.match) {
    // A refetch brings a new object for the same match. Comparing ids keeps the scores then, and
    // drops them when the teams have changed.
    const isSame = first.id === guess.match?.id;
    setGuess({ match: first, scores: isSame ? guess.scores : NO_SCORES });
  }
  return {
    ...guess,
    setScores: (scores: Scores) => setGuess((now) => ({ ...now, scores })),
  };
}

/** What the customer expects of the match, and what the server says to it. */
export function useScoreGame(routeOrderId: LooseNumber | Missing, goBack: () => void) {
  const { dispatch, getState } = useAppStore();
  const { match, scores, setScores } = useGuess();
  const [isSubmitted, setIsSubmitted] = useState(false);
  const isAccepted = useAppSelector(
    (state) => state.orderManagementState.isMatchScoreUpdateSuccess,
  );
  const hasNoMatch = useAppSelector((state) => state.orderManagementState.matchData?.length === 0);

  // Reads the store when called, not when rendered, so an order that has loaded meanwhile is used.
  // Until then the route's order id stands in.
  function getTrackingDetails() {
    const state = getState();
    const order = state.orderManagementState.orderDetailsResponse?.data;
    return getScorePredictionEventData({
      orderId: order?.id ?? routeOrderId,
      userId: selectProfileResponseState(state)?.id,
      timeZone: order?.time_zone,
      currentMatch: match,
    });
  }

  const open = useEffectEvent(() => {
    trackEvent(SEGMENT_EVENTS.GUESS_SCORE_SCREEN_OPENED, getTrackingDetails());
    // The last guess may have been accepted after its page was closed.
    dispatch(resetMatchScoreUpdateStatus());
  });
  useEffect(() => open(), []);

  useOnChange(isAccepted, () => {
    // The reset below changes the flag back to false and so leads here a second time.
    if (!isAccepted) return;
    setIsSubmitted(true);
    setScores(NO_SCORES);
    dispatch(resetMatchScoreUpdateStatus());
  });

  const leave = useEffectEvent(goBack);
  // An empty list leaves nothing to guess, but a list that hasn't loaded is undefined and doesn't
  // count. The last two conditions keep the thanks on the page if the list empties after an
  // accepted guess.
  const isPointless = isWeb() && hasNoMatch && !isSubmitted && !isAccepted;
  useEffect(() => {
    if (isPointless) leave();
  }, [isPointless]);

  return {
    match,
    scores,
    isSubmitted,
    setScore: (side: Side, score: number) => setScores({ ...scores, [side]: score }),
    trackDismissal: () =>
      trackEvent(SEGMENT_EVENTS.GUESS_SCORE_SCREEN_DISMISSED, getTrackingDetails()),
    submit() {
      const { FORGOT_TO_PREDICT_ERROR, GAME_PREDICTION_SUBMISSION_FAILED } = LOCALIZATION_STRINGS;
      const { [TEAM_A]: team_a_score, [TEAM_B]: team_b_score } = scores;
      // Checked before the scores, since without an id there is nothing to send them for.
      if (match?.id === undefined) {
        showFailedPress(GAME_PREDICTION_SUBMISSION_FAILED);
        // As after any guess that failed, so that the next press can do better.
        dispatch(fetchMatchDetailsAction());
        return;
      }
      if (team_a_score === NOT_SET || team_b_score === NOT_SET) {
        showFailedPress(FORGOT_TO_PREDICT_ERROR);
        return;
      }
      const tracked = getTrackingDetails();
      const guess = { match_id: match.id, order_id: tracked.order_id, team_a_score, team_b_score };
      dispatch(updateMatchScoreAction(guess, { ...tracked, team_a_score, team_b_score }));
    },
  };
}
