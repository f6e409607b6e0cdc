/*
 * Hands posted feedback to a worker whose module is loaded by a dynamic import, apart from this
 * one.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { APP_FEEDBACK_TYPES } from './AppFeedbackActions';

export const feedbackWorkers = late(() => import('./Workers/AppFeedbackCall'));

export function* AppFeedbackSaga() {
  yield* latest(APP_FEEDBACK_TYPES.POST_FEEDBACK, feedbackWorkers('AppFeedbackCall'), 'anyone');
}
