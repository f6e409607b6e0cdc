/*
 * Reads gates of the current country straight from the app state. Each selector settles its own
 * fallback, so a response that hasn't arrived gives a usable answer.
 */
import type { RootState } from '#/App/rootReducer';
import { Constants } from '../../Constants/Constants';
import type { LooseNumber } from '../../Network/ServerModels';
import { selectIsLoginWithEmailEnabled } from '../../Selectors/FeatureGateSelectors';
import { isBoolean } from '../../Utils/Guards';

/**
 * Gives undefined both before the response is there and for a gate that it lacks.
 */
const gate = (state: RootState, name: string) =>
  state.appState.countryBaseFeatureGateResponse?.[name];

/** Accounts are joined by an e-mailed link, so only where people sign in with one. */
export const isMergeAccountEnable = (state: RootState): boolean =>
  Boolean(selectIsLoginWithEmailEnabled(state)) && (gate(state, 'merge_account')?.enable ?? false);

export const isDisableEditMail = (state: RootState): boolean =>
  gate(state, 'disable_edit_mail')?.enable ?? false;

export function checkIsItemPrepTimeEnabled(state: RootState): boolean {
  const enable = gate(state, 'item_prep_time')?.enable;
  // Preparation time is shown unless the gate holds a real false; a flag of another type counts as
  // on.
  return isBoolean(enable) ? enable : true;
}

export const isNearbySuggestionsEnable = (state: RootState): boolean =>
  gate(state, 'nearBySuggestions')?.enable || false;

/**
 * A count of 0 also becomes 4, since the fallback replaces any falsy value.
 */
export const selectNoOfSuggestions = (state: RootState): LooseNumber =>
  (gate(state, 'nearBySuggestions')?.no_of_suggestions as LooseNumber | null | undefined) || 4;

export const isGuestDetailsAutoFillEnable = (state: RootState): boolean =>
  gate(state, 'enable_guest_details_auto_fill')?.enable || false;

export const getLogPaymentClicks = (state: RootState): boolean =>
  gate(state, 'log_payment_clicks')?.status === Constants.ENABLED;
