/*
 * Decides how the basket is paid, from the user's pick, the wallet, the saved cards and the store.
 * One snapshot of these inputs is read first; adjustWallet may then replace the pick, chooseCard
 * settles the card, and the result is stored in one action. If the mode differs from the one at
 * the start, updateBill asks for a newly priced basket. As a new total may lead back here, a
 * module-wide flag keeps this from going round in circles.
 */
import type { RootState } from '#/App/rootReducer';
import {
  selectShowApplePay,
  selectShowGooglePay,
} from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { getCardItem, isCardExpired } from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectBasketID, selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectDefaultPaymentMode } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { convertFloat } from '#/K3VBaseModule/Utils/Guards';
import { updateBasketAction } from '../BasketActions';
import {
  setToggleWalletPayment,
  updateUserPaymentMode,
  updateUserSelectedCardId,
} from '../BasketCheckoutActions';
import { BASKET_UPDATE_TYPE } from '../BasketConstants';
import type { PaymentModeRecord } from '../BasketPaymentModels';
import {
  getPaymentModeForBasket,
  selectPrimaryCardId,
  selectSavedCardDetails,
  selectStoreOfBasket,
  selectUserPaymentMode,
  selectUserSelectedCardId,
  selectWalletOption,
  selectWantsWallet,
} from '../BasketPaymentSelectors';
import { selectTotalValue } from '../BasketPriceSelectors';
import { updatePaymentModeAction } from '../BasketResultActions';
import { getDefaultPaymentType, isWalletPaymentAvailable } from '../Utils/paymentChoices';
import { selectIsOtherShown } from '../Utils/selectIsOtherShown';

const { WALLET, CASH, CARD_FROM_LIST } = PAYMENT_TYPE;

/**
 * The card's validity is left out, because it is known only after the card has been chosen.
 */
type Inputs = Omit<PaymentModeRecord, 'isValidCardId'>;

const selectInputs = (state: RootState): Inputs => ({
  storeResponse: selectStoreOfBasket(state),
  countryBaseFeatureGateResponse: selectCountryBaseFeatureGateResponse(state),
  walletBalance: selectWalletBalance(state) || null,
  totalAmount: selectTotalValue(state),
  userPaymentMode: selectUserPaymentMode(state),
  defaultPaymentMode: getDefaultPaymentType(selectDefaultPaymentMode(state)?.payment_mode),
  savedCardDetails: selectSavedCardDetails(state),
  walletOption: selectWantsWallet(state),
  showApplePay: selectShowApplePay(state),
  showGooglePay: selectShowGooglePay(state),
  isGiftCard: state.giftCardstate.giftCardCode,
});

/** Switches the wallet on or off as balance and total have become, and gives the user's choice. */
function* adjustWallet(inputs: Inputs) {
  const { userPaymentMode: pick } = inputs;
  // Cash and the wallet exclude each other, so the wallet goes off and the pick stays.
  if (pick === CASH || !isWalletPaymentAvailable(inputs)) {
    yield* put(setToggleWalletPayment(false));
    return pick;
  }
  const balance = convertFloat(inputs.walletBalance);
  const total = convertFloat(inputs.totalAmount);
  const { payment_mode, icPaymentFromBasketSelected } = yield* select((state) => state.basketState);
  const isOther = payment_mode && payment_mode !== WALLET;
  const isShared = yield* select(selectWalletOption);
  // The wallet covers everything: with a total of 12 and a balance of 20, a card gives way to the
  // wallet, unless icPaymentFromBasketSelected is set. Equal amounts count as covered.
  if (total <= balance && isOther && isShared && !icPaymentFromBasketSelected) {
    yield* put(updateUserPaymentMode(WALLET));
    return WALLET;
  }
  // With a total of 20 and a balance of 5 the wallet pays 5. A pick of the wallet alone is
  // cleared, since it cannot pay the remaining 15.
  if (total > balance && balance > 0 && (!pick || pick === WALLET)) {
    // The wallet pays a part, and another way the rest.
    yield* put(setToggleWalletPayment(true));
    if (pick) yield* put(updateUserPaymentMode(null));
    return null;
  }
  return pick;
}

/** The saved card that pays, unless the user has chosen one. */
function* chooseCard(inputs: Inputs, pick: string | Missing, chosen: LooseNumber | Missing) {
  // A pick by the user, or a default other than a saved card, leaves the card as it came in.
  if (pick || inputs.defaultPaymentMode !== CARD_FROM_LIST) return chosen;
  const { card_id } = (yield* select(selectDefaultPaymentMode)) ?? {};
  const card = getCardItem(inputs.savedCardDetails, card_id);
  const isGood = card && !isCardExpired(card.expiry_date);
  // An expired or unknown default card gives way to the primary one; without that, the id is null.
  const id = (isGood ? card.id : yield* select(selectPrimaryCardId)) ?? null;
  yield* put(updateUserSelectedCardId(id));
  return id;
}

/** Should the new bill’s total speak for the way before again, no further bill is asked for. */
let isBillOnItsWay = false;

/** Has the basket priced anew when it is paid in another way than its bill is for. */
function* updateBill(billedFor: string) {
  const isForOther = (yield* select(getPaymentModeForBasket)) !== billedFor;
  // Suppose cash turns into card: the flag goes up and a bill is asked for. If the next run turns
  // back to cash, the flag comes down and no bill follows. A run without a change also lowers it,
  // so a later change is billed again.
  isBillOnItsWay = isForOther && !isBillOnItsWay && Boolean(yield* select(selectBasketID));
  if (isBillOnItsWay) yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
}

/** Works out anew how the basket is paid; its total, the cards or the wallet may have changed. */
export function* updatePaymentMode() {
  if (yield* select(selectIsOtherShown)) return;
  // Has to be read before the actions below, which can change the mode.
  const billedFor = yield* select(getPaymentModeForBasket);
  const inputs = yield* select(selectInputs);
  const primaryCardId = yield* select(selectPrimaryCardId);
  const defaultCardId = (yield* select(selectDefaultPaymentMode))?.card_id;
  let cardId: LooseNumber | Missing = yield* select(selectUserSelectedCardId);
  // The primary card steps in when neither the user nor the default names one.
  if (!cardId && !defaultCardId && primaryCardId) {
    cardId = primaryCardId;
    yield* put(updateUserSelectedCardId(primaryCardId));
  }
  const userPaymentMode = yield* adjustWallet(inputs);
  const payingId = yield* chooseCard(inputs, userPaymentMode, cardId);
  const card = getCardItem(inputs.savedCardDetails, payingId);
  // Having no card at all counts as valid; an expired one does not.
  const isValidCardId = !card || !isCardExpired(card.expiry_date);
  // The pick from adjustWallet replaces the one in the snapshot, which was read before it.
  yield* put(updatePaymentModeAction({ ...inputs, userPaymentMode, isValidCardId }));
  yield* updateBill(billedFor);
}
