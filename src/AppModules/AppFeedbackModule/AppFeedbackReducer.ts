/*
 * Keeps what the feedback widget shares through the store: whether it is hidden, how many sendings
 * were lost, and the visitor's IP data. Posting feedback changes nothing here.
 */
import type { AppAction } from '#/App/allActions';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { APP_FEEDBACK_TYPES } from './AppFeedbackActions';

export interface AppFeedbackState {
  readonly hideFeedback: boolean;
  /** How often feedback has been sent and hasn't arrived. */
  readonly lostFeedback: number;
  readonly feedbackIpData: ServerRecord | null;
  readonly feedbackData: ServerRecord | null;
}

const initialState: AppFeedbackState = {
  hideFeedback: false,
  lostFeedback: 0,
  feedbackIpData: null,
  feedbackData: null,
};

export function appFeedbackReducer(state = initialState, action: AppAction): AppFeedbackState {
  switch (action.type) {
    case APP_FEEDBACK_TYPES.HIDE_FEEDBACK:
      return { ...state, hideFeedback: action.payload };
    case APP_FEEDBACK_TYPES.TAKE_FEEDBACK_BACK:
      // A count, not a flag, so that a second loss in a row is noticed as a change too.
      return { ...state, lostFeedback: state.lostFeedback + 1 };
    case APP_FEEDBACK_TYPES.UPDATE_IP_INFO:
      return { ...state, feedbackIpData: action.payload ?? null };
    default:
      return state;
  }
}
