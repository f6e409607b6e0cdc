import { updateIsFromAddCardScreenAction } from '#/AppModules/ProfileModule/ProfileActions';
import { ProfileConstants } from '#/AppModules/ProfileModule/ProfileConstants';
import { URL as API_ADDRESSES } from '#/K3VBaseModule/Config/Environments';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { put } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { SavedCardsNetwork } from '../SavedCardsNetwork';

/** Opens the payment provider's page for a new card: in the app's own view, or in place of the site. */
export function* makeAddCardCall() {
  try {
    const returnsTo = isWeb()
      ? browserPage.address()
      : `${API_ADDRESSES.API_SIT_URL}${ProfileConstants.ADD_CARD_URL}`;
    const answer = yield* apiCall(SavedCardsNetwork.makeAddCardLinkCall, returnsTo);
    // That page leads a site back to a new start, which tells nothing of a card.
    yield* put(updateIsFromAddCardScreenAction(isWeb() && Boolean(answer?.url)));
    if (!answer?.url) throw unreadableAnswer();
    if (isWeb()) browserPage.load(answer.url);
    else handleNavigation('add_card_webview_screen', { url: answer.url });
  } catch (failure) {
    showFailedPress(failure);
  }
}
