import type { RootState } from '#/App/rootReducer';

export const IsDineInEnabled = (state: RootState) => state.dineInState.showDineIn;
