import type { RootState } from '#/App/rootReducer';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryId, selectFranchiseId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreSpecificGiftCardRedemption } from '#/K3VBaseModule/Selectors/GiftCardSelectors';
import { selectBasketID, selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getFranchiseIdBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  getGiftCardCode as applyGiftCardCode,
  type giftCardAction,
  giftCardBalanceAction,
  giftCardCartDataAction,
  giftCardSuccessAction,
  updateLoaderState,
} from '../GiftCardActions';
import type { GiftCardLookup, GiftCardOwner } from '../GiftCardModels';
import { GiftCardNetwork } from '../GiftCardNetwork';

/** Where the card is to be spent. */
function selectOwner(state: RootState): GiftCardOwner {
  const clientId = selectBasketStoreID(state);
  if (isCustomerApp()) return { clientId: clientId ?? '' };
  const franchiseId =
    selectFranchiseId(state) ??
    getFranchiseIdBasedOnURL(selectCountryId(state), selectEnvConfig(state));
  return selectStoreSpecificGiftCardRedemption(state) ? { franchiseId, clientId } : { franchiseId };
}

function* refuse(error: string, answer?: GiftCardLookup) {
  yield* put(giftCardSuccessAction({ error }));
  // Whatever tells the card's number is taken out of every event.
  trackEvent(SEGMENT_EVENTS.GIFT_CARD_REDEEM_FAILED, {
    ...answer,
    error,
    cartId: yield* select(selectBasketID),
  });
}

function* apply(code: string, card: NonNullable<GiftCardLookup['data']>, owner: GiftCardOwner) {
  const { currentBalance: amount, giftCardServiceProvider } = card;
  const named = {
    cardRefId: card.cardCode || card.cardRefId,
    cardCode: Boolean(card.cardCode),
  };
  // The update sends what is held by then, so the card goes first. Once the bill shows it, that says so.
  yield* put(giftCardCartDataAction({ ...named, amount, giftCardServiceProvider, ...owner }));
  yield* put(applyGiftCardCode(code));
  yield* put(updateLoaderState(true));
  yield* put(updateBasketAction(BASKET_UPDATE_TYPE.GIFT_CARD));
  yield* put(giftCardSuccessAction(`You have ${amount} gift card balance`));
  yield* put(giftCardBalanceAction({ giftCardBalance: String(amount), ...named }));
}

/** Asks what is left on a card, and lets it pay for the basket. */
export function* getGiftCardCode({ payload, recaptchaToken }: ReturnType<typeof giftCardAction>) {
  const { GIFT_CARD_ERROR, GIFT_CARD_ZERO_BALANCE } = LOCALIZATION_STRINGS;
  const cardCode = payload.setGiftCardCode;
  try {
    if (!cardCode?.replaceAll('-', '')) {
      yield* refuse(GIFT_CARD_ERROR);
      return;
    }
    const owner = yield* select(selectOwner);
    const answer = yield* apiCall(GiftCardNetwork.giftCardLookup, {
      data: { cardCode, captchaResponse: recaptchaToken, ...owner },
      configType: yield* select(selectEnvConfig),
    });
    if (!answer?.data) throw unreadableAnswer();
    // With the basket for which it was typed the code has gone, too.
    if ((yield* select((state) => state.giftCardstate.giftCard)) !== cardCode) return;
    if ((answer.data.currentBalance ?? 0) > 0) yield* apply(cardCode, answer.data, owner);
    else yield* refuse(GIFT_CARD_ZERO_BALANCE, answer);
  } catch (failure) {
    reportUnexpected(failure);
    yield* refuse(GIFT_CARD_ERROR);
  }
}
