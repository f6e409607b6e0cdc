import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export const APP_FEEDBACK_TYPES = {
  POST_FEEDBACK: 'post_feedback',
  HIDE_FEEDBACK: 'hide_feedback',
  UPDATE_IP_INFO: 'update_ip_info',
  TAKE_FEEDBACK_BACK: 'take_feedback_back',
} as const;

export const sendAppFeedback = (fields: {
  readonly navigation: string;
  readonly comments: string;
  readonly blob: string;
}) => ({ ...fields, type: APP_FEEDBACK_TYPES.POST_FEEDBACK });

/** Overlays hide the widget while they are open. */
export const hideFeedbackOnOverlay = (payload: boolean) => ({
  type: APP_FEEDBACK_TYPES.HIDE_FEEDBACK,
  payload,
});

export const updateFeedbackIpInfo = (fields: { readonly payload?: ServerRecord | null }) => ({
  ...fields,
  type: APP_FEEDBACK_TYPES.UPDATE_IP_INFO,
});

/** It hasn't arrived, so the visitor gets his text back. */
export const takeFeedbackBack = () => ({ type: APP_FEEDBACK_TYPES.TAKE_FEEDBACK_BACK });
