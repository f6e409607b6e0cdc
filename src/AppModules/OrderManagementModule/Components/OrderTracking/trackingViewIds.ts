/** What the test ids of the tracker's lines and labels begin with. */
export const TRACKING_VIEW_ID = {
  STATUS_POINT: 'status_point_',
  STATUS_TEXT: 'status_text',
} as const;
