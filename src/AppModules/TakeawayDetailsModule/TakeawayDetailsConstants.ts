/** Those that end in "_" are completed with a name. */
export const VIEW_ID = {
  CUISINE_NAME: 'cuisine_name_',
  CUISINE_IMAGE: 'cuisine_image_',
  SELECTED_CUISINE_IMAGE: 'selected_cuisine_image_',
  CUISINE_VIEW: 'cuisine_view_',
  CUISINE_SELECTED: 'cuisine_selected',
  CUISINE_UNSELECTED: 'cuisine_unselected',
  SEE_MORE_TOUCHABLE: 'see_more_touchable',
} as const;

export const OPEN_HOURS_CONSTANTS = { CLOSED: 'CLOSED', INVALID_DAY: 'INVALID_DAY' } as const;
