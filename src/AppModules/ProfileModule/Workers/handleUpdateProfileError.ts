import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { getFliteredErrMsg } from '#/K3VBaseModule/Messages/messageTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isUnanswered, SessionSkipError } from '#/K3VBaseModule/Network/ApiErrors';
import { selectIsSessionOfUser } from '#/K3VBaseModule/Session/SessionSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { type ProfileParams, updateProfileFailedAction } from '../ProfileActions';

/** A failure in words for a text that stays on the screen. */
export const textOfFailure = (failure: unknown): string =>
  (isUnanswered(failure) || failure instanceof SessionSkipError
    ? undefined
    : getFliteredErrMsg(failure)) || LOCALIZATION_STRINGS.GENERIC_ERROR_MSG;

/** Leads back to the form, which still shows what was typed, and why it isn't saved. */
export function* handleUpdateProfileError(text: string, params?: ProfileParams | null) {
  // The form goes with its user’s session.
  if (!(yield* select(selectIsSessionOfUser))) {
    showFailedPress(text);
    return;
  }
  yield* put(updateProfileFailedAction(text));
  handleNavigation('profile', { ...params });
}
