/** The direction in which an item's quantity changes. */
export const ADD_BUTTON_CONSTANT = { ADD: 'ADD', MINUS: 'MINUS' } as const;

export const ADD_BUTTON_VIEW_ID = {
  PLUS_BUTTON: 'PlusButton',
  MINUS_BUTTON: 'MinusButton',
  ADD_BUTTON: 'AddButton',
  COUNT_TEXT: 'CountText',
  REMOVE_BUTTON: 'RemoveButton',
} as const;

/** How an order that is paid by link shows: as the link's own page, or in the app. */
export const PBL_VIEW_TYPE = { WEB: 'web', NATIVE: 'native' } as const;
