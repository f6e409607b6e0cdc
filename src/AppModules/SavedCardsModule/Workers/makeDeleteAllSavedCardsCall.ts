/*
 * Asks the service to delete the saved cards and reports how that ended. The success action and
 * its message follow only an answer whose outcome is success.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { deleteAllSavedCardsSuccessAction } from '../SavedCardsActions';
import { SavedCardsNetwork } from '../SavedCardsNetwork';

export function* makeDeleteAllSavedCardsCall() {
  try {
    const answer = yield* apiCall(SavedCardsNetwork.makeDeleteAllSavedCardsCall);
    // A missing answer is thrown here as well, so it reaches the catch below before the store
    // hears of a success.
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
    yield* put(deleteAllSavedCardsSuccessAction(true));
    showInfoMessage(LOCALIZATION_STRINGS.DELETE_ALL_SAVED_CARDS_SUCCESS_MSG);
  } catch (failure) {
    showFailedPress(failure);
  }
}
