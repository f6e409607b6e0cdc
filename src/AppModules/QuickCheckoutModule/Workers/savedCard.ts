import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import {
  selectSavedCardDetails,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { select } from '#/K3VBaseModule/Store/effects';
import type { PaymentEvent } from '../QuickCheckoutModels';
import { deviceDetailInformation } from '../Utils/deviceDetails';
import { getCardItem } from '../Utils/savedCards';
import { openBankPage, returnAddress } from './bankPage';
import { handlePaymentRedirection } from './handlePaymentRedirection';
import { reportPaymentErrorWithToast } from './reportPaymentError';
import { offerWithoutMissing } from './validatePaymentResponse';

/** The chosen card, and what its bank wants to know of the device. */
export function* savedCardFields(cvv: string | Missing) {
  const cards = yield* select(selectSavedCardDetails);
  const card = getCardItem(cards, yield* select(selectUserSelectedCardId));
  // Whoever presses hears it; the service would only miss a field.
  if (!card) throw { message: LOCALIZATION_STRINGS.CHOOSE_PAYMENT };
  const device = deviceDetailInformation(yield* select(({ appState }) => appState.language));
  return {
    customer_payment_id: card.id,
    cvv,
    deviceScreenResolution: `${device.width}x${device.height}x${device.depth}`,
    deviceAcceptLanguage: device.language,
    redirectUrl: yield* returnAddress(),
  };
}

interface Answered {
  readonly answer: PaymentAnswer;
  readonly eventData: PaymentEvent;
  /** The order that is paid by a link; else the basket is. */
  readonly linkedId?: LooseNumber | Missing;
}

/** The bank has placed the order, refused it, asks for the CVV again, or goes on with a page of its own. */
export function* endSavedCardPayment({ answer, eventData, linkedId }: Answered) {
  const { url, outcome, message } = answer;
  const hasMissing = yield* offerWithoutMissing(answer);
  if (url) {
    const ofLink = linkedId ? { isFromPBL: true, cartId: linkedId } : {};
    openBankPage(url, { storeID: eventData.store_id, ...ofLink });
  } else if (outcome !== Constants.SUCCESS && outcome !== Constants.CHALLENGED && !hasMissing) {
    yield* reportPaymentErrorWithToast(message);
  }
  const response = { ...answer, isSavedCardTransaction: true };
  yield* handlePaymentRedirection({ response, eventData });
}
