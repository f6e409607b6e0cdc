/*
 * Sends an unsubscribe request, shows its outcome as a message, and then refreshes the profile of
 * a signed-in user. A thrown failure ends the saga before that refresh, while an answer without
 * success only changes the message.
 */
import type { unsubscribeAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getInitialConfigWeb } from '#/K3VBaseModule/Config/Configuration';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import {
  forceErrorMessage,
  showFailedPress,
  showInfoMessage,
} from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { select } from '#/K3VBaseModule/Store/effects';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { appBase } from '../AppNetwork';

function* unsubscribe(email: string) {
  const answer = yield* apiCall(appBase.unSubscribeMailCall, email);
  // Tested before the outcome, so that the message naming the franchise wins when both would fit.
  if (answer?.status?.type === 'ALL' && isNonCustomerApp()) {
    const name = (yield* select(getInitialConfigWeb)).franchise?.name ?? '';
    // The name is given by a function because a plain replacement string has its dollar patterns
    // interpreted: 'A$$B' would appear as 'A$B'.
    showInfoMessage(LOCALIZATION_STRINGS.UNSUBSCRIBE_ALL_MSG.replace('<storename>', () => name));
  } else if (answer?.outcome === Constants.SUCCESS) {
    showInfoMessage(answer.outcome);
  } else {
    // An empty message also falls back to the general text, which ?? would let through.
    const said = answer?.message || LOCALIZATION_STRINGS.WENT_WRONG;
    forceErrorMessage(said, { isRed: true });
  }
}

/** Ends the offers to an address or a phone number. */
export function* makePostUnsubscribe({ payload }: ReturnType<typeof unsubscribeAction>) {
  try {
    yield* unsubscribe(payload.email);
  } catch (failure) {
    showFailedPress(failure);
    return;
  }
  // The profile shows what its owner agreed to.
  if (yield* select(selectHasUserLoggedIn))
    yield* besideLate(
      () => import('#/AppModules/ProfileModule/Workers/makeGetProfileCall'),
      'makeGetProfileCall',
      {
        errorMessageDisplay: false,
      },
    );
}
