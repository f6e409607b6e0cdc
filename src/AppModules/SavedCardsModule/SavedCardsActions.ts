/**
 * Names the actions on saved cards and builds them; the first and the last start work, the success
 * action reports its result.
 */
export const SAVED_CARDS_TYPE = {
  DELETE_ALL_SAVED_CARDS: 'delete_all_saved_cards',
  DELETE_ALL_SAVED_CARDS_SUCCESS: 'delete_all_saved_cards_success',
  ADD_NEW_CARD: 'add_new_card',
} as const;

export const deleteAllSavedCardsAction = () => ({ type: SAVED_CARDS_TYPE.DELETE_ALL_SAVED_CARDS });

export const addNewCardAction = () => ({ type: SAVED_CARDS_TYPE.ADD_NEW_CARD });

/**
 * The reducer stores the flag as it comes, also when false.
 */
export const deleteAllSavedCardsSuccessAction = (allCardsDeleted: boolean) => ({
  type: SAVED_CARDS_TYPE.DELETE_ALL_SAVED_CARDS_SUCCESS,
  allCardsDeleted,
});
