import type { RootState } from '#/App/rootReducer';
import { AppConstants } from '#/K3VBaseModule/Constants/AppConstants';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A site's host tells its country; a marketplace app may have to ask for it. */
export const selectMustChooseCountry = ({ appState }: RootState) =>
  !isWeb() &&
  isYumviaApp() &&
  !appState.s3ConfigResponse &&
  appState.initAPIStatus === AppConstants.AppInitializationStatus.SHOW_COUNTRY_PICK;

/** Without a country nothing can be ordered, and neither a choice nor the web view helps out. */
const isStuck = (state: RootState) =>
  !state.appState.s3ConfigResponse &&
  !state.appState.shouldFallbackAppToWebView &&
  !selectMustChooseCountry(state);

export const selectHasStartFailed = (state: RootState) =>
  isStuck(state) && state.uiState.startUIState === UI_STATE_TYPES.FAILURE;

export const selectIsStartingAgain = (state: RootState) =>
  isStuck(state) && state.uiState.startUIState === UI_STATE_TYPES.LOADING;
