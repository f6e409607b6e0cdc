import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

export const APP_FEEDBACK_TYPES = {
  POST_FEEDBACK: 'post_feedback',
  HIDE_FEEDBACK: 'hide_feedback',
  UPDATE_IP_INFO: 'update_ip_info',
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
