/** The direction in which an item's quantity changes. */
export const ADD_BUTTON_CONSTANT = { ADD: 'ADD', MINUS: 'MINUS' } as const;

export const ADD_BUTTON_VIEW_ID = {
  PLUS_BUTTON: 'PlusButton',
  MINUS_BUTTON: 'MinusButton',
  ADD_BUTTON: 'AddButton',
  COUNT_TEXT: 'CountText',
  REMOVE_BUTTON: 'RemoveButton',
} as const;
