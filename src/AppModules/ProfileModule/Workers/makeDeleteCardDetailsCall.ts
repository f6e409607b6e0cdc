import type { RootState } from '#/App/rootReducer';
import { updateUserSelectedCardId } from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  selectSavedCardDetails,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { updatePaymentMode } from '#/AppModules/BasketModule/Workers/updatePaymentMode';
import { setSavedCardUserProperty } from '#/K3VBaseModule/Analytics/UserAttributes';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { isUnanswered, UserGoneError, unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { type deleteCardDetailsAction, getCardDetailsSuccessAction } from '../ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '../ProfileConstants';
import type { SavedCard } from '../ProfileModels';
import { ProfileNetwork } from '../ProfileNetwork';
import { makeGetCardDetailsCall } from './makeGetCardDetailsCall';

type Deletion = ReturnType<typeof deleteCardDetailsAction>;

let running = 0;

const selectCard = (state: RootState, { id }: Deletion) =>
  selectSavedCardDetails(state).find((card) => isSameId(card.id, id));

function* showCards(cards: readonly SavedCard[]) {
  yield* put(getCardDetailsSuccessAction(cards));
  setSavedCardUserProperty(cards);
}

function* hideCard(card: SavedCard) {
  const cards = yield* select(selectSavedCardDetails);
  yield* showCards(cards.filter((other) => other !== card));
}

/** The basket may have been about to pay with it. */
function* followDeleted({ id }: Deletion) {
  showInfoMessage(LOCALIZATION_STRINGS.CARD_DELETE_MESSAGE);
  if (isSameId(yield* select(selectUserSelectedCardId), id))
    yield* put(updateUserSelectedCardId(null));
  yield* beside(updatePaymentMode);
}

/** Without an answer, only the service's list tells whether the card is gone. */
function* followFailed(deletion: Deletion, card: SavedCard | undefined, failure: unknown) {
  if (card) yield* showCards([...(yield* select(selectSavedCardDetails)), card]);
  yield* makeGetCardDetailsCall();
  const isGone = isUnanswered(failure) && !(yield* select(selectCard, deletion));
  if (isGone) yield* followDeleted(deletion);
  else showFailedPress(failure);
}

/** Takes a saved card away: from the list at once, for good when the service agrees. */
export function* makeDeleteCardDetailsCall(deletion: Deletion) {
  const card = yield* select(selectCard, deletion);
  running++;
  try {
    if (card) yield* hideCard(card);
    const answer = yield* apiCall(ProfileNetwork.makeDeleteCardDetailCall, deletion);
    if (answer?.outcome !== Constants.SUCCESS) throw unreadableAnswer();
    yield* followDeleted(deletion);
    const { provider } = deletion;
    // While another deletion runs, its card would come back for a moment.
    if (running === 1)
      yield* makeGetCardDetailsCall({ provider, fromScreen: SAVED_CARD_FROM_SCREEN.PROFILE });
  } catch (failure) {
    // His cards have gone with him.
    if (failure instanceof UserGoneError) return;
    yield* followFailed(deletion, card, failure);
  } finally {
    running--;
  }
}
