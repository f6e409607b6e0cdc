import type { RootState } from '#/App/rootReducer';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import {
  selectInitAPIStatus,
  selectInitialConfigWeb,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A site's host tells its country; a marketplace app may have to ask for it. */
export const selectMustChooseCountry = (state: RootState) =>
  !isWeb() &&
  isYumviaApp() &&
  !state.appState.s3ConfigResponse &&
  selectInitAPIStatus(state) === 'SHOW_COUNTRY_PICK';

/**
 * What "/" means on a takeaway's own site is for its configuration to say. A site whose configuration
 * can't be had opens once the start is over.
 */
export const selectIsSiteKnown = (state: RootState) =>
  !isWeb() ||
  !isCustomerApp() ||
  Boolean(selectInitialConfigWeb(state)) ||
  state.uiState.startUIState === UI_STATE_TYPES.SUCCESS;

/** Without a country nothing can be ordered, and neither a choice nor the web view helps out. */
const isStuck = (state: RootState) =>
  !state.appState.s3ConfigResponse &&
  selectInitAPIStatus(state) !== 'FALLBACK_SCREEN' &&
  !selectMustChooseCountry(state);

export const selectHasStartFailed = (state: RootState) =>
  isStuck(state) && state.uiState.startUIState === UI_STATE_TYPES.FAILURE;

export const selectIsStartingAgain = (state: RootState) =>
  isStuck(state) && state.uiState.startUIState === UI_STATE_TYPES.LOADING;
