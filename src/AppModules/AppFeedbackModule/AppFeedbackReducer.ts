import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import { APP_FEEDBACK_TYPES } from './AppFeedbackActions';

export interface AppFeedbackState {
  readonly hideFeedback: boolean;
  readonly feedbackIpData: ServerRecord | null;
  readonly feedbackData: ServerRecord | null;
}

type AppFeedbackAction =
  | Act<typeof APP_FEEDBACK_TYPES.HIDE_FEEDBACK, { payload: boolean }>
  | Act<
      typeof APP_FEEDBACK_TYPES.UPDATE_IP_INFO | typeof APP_FEEDBACK_TYPES.POST_FEEDBACK,
      { payload?: ServerRecord | null }
    >;

const initialState: AppFeedbackState = {
  hideFeedback: false,
  feedbackIpData: null,
  feedbackData: null,
};

export function appFeedbackReducer(
  state = initialState,
  action: AppFeedbackAction,
): AppFeedbackState {
  switch (action.type) {
    case APP_FEEDBACK_TYPES.HIDE_FEEDBACK:
      return { ...state, hideFeedback: action.payload };
    case APP_FEEDBACK_TYPES.UPDATE_IP_INFO:
      return { ...state, feedbackIpData: action.payload ?? null };
    case APP_FEEDBACK_TYPES.POST_FEEDBACK:
      return { ...state, feedbackData: action.payload ?? null };
    default:
      return state;
  }
}
