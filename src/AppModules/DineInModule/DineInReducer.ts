/*
 * Keeps the chosen table and whether dine-in is on. The table's id and its details arrive by
 * separate actions, so both must be dispatched to keep them in step.
 */
import type { AppAction } from '#/App/allActions';
import { DINE_IN_TYPES } from './DineInActions';
import type { DineInState } from './DineInModels';

const initialState: DineInState = {
  selectedDineInTableId: null,
  showDineIn: false,
  selectedDineInTableDetails: null,
  loadedAt: null,
};

export function dineInReducer(state = initialState, action: AppAction): DineInState {
  switch (action.type) {
    case DINE_IN_TYPES.SELECTED_DINE_IN_TABLE_ID:
      return { ...state, selectedDineInTableId: action.tableId };
    case DINE_IN_TYPES.SET_SHOW_DINE_IN: {
      // Whoever gets up has no table any more.
      const table = action.payload ? state : initialState;
      // Switching on again renews `loadedAt` too, which `hasSatDownSince` relies on to notice a
      // new choice.
      return { ...table, showDineIn: action.payload, loadedAt: new Date().toISOString() };
    }
    case DINE_IN_TYPES.SET_SELECTED_DINE_IN_TABLE_DETAILS:
      return { ...state, selectedDineInTableDetails: action.payload };
    default:
      return state;
  }
}
