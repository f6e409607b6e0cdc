import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import {
  selectSavedCardDetails,
  selectUserSelectedCardId,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { select } from '#/K3VBaseModule/Store/effects';
import type { PaidOrder } from '../QuickCheckoutModels';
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

/** The bank has placed the order, refused it, asks for the CVV again, or goes on with a page of its own. */
export function* endSavedCardPayment(order: PaidOrder, answer: PaymentAnswer) {
  const { url, outcome, message } = answer;
  const hasMissing = yield* offerWithoutMissing(answer, order);
  if (url) openBankPage(url, order);
  else if (outcome !== Constants.SUCCESS && outcome !== Constants.CHALLENGED && !hasMissing)
    yield* reportPaymentErrorWithToast(message, order);
  const response = { ...answer, isSavedCardTransaction: true };
  yield* handlePaymentRedirection({ response, order });
}
