/*
 * Gives a payment row its press handler. A press closes the screen, checks the required fields,
 * and then either switches the wallet for part payment or hands the choice to
 * handlePaymentOptionClick. The row's values come from the props of the last render, the basket's
 * from the store at the moment of the press.
 */
import {
  setToggleWalletPayment,
  showCVVErrorAction,
  updateCustomFieldsErrors,
  updateUserPaymentMode,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  isMandatoryFieldsFilled,
  selectTakesRest,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { handlePaymentOptionClick } from '../../QuickCheckoutActions';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import { isWalletShort } from '../../Utils/paymentAmounts';

export interface PaymentChoice {
  readonly type: string;
  /** What is chosen now. */
  readonly selectedType: Text;
  readonly cardId?: LooseNumber | Missing;
  readonly totalAmount?: LooseNumber | Missing;
  readonly walletBalance?: LooseNumber | Missing;
  readonly showToastMessage?: unknown;
  /** Of the screen that closes with the choice. */
  readonly navigation?: Pick<ScreenNavigation, 'goBack'>;
}

/** Chooses a way to pay. A wallet that doesn't hold enough is only switched on, to pay a part. */
export function usePaymentPress(choice: PaymentChoice) {
  const store = useAppStore();
  const texts = useTexts();
  const isWide = useIsWide();
  return function choose() {
    const { dispatch, getState } = store;
    const { type, selectedType, cardId, showToastMessage, navigation } = choice;
    const state = getState();
    // Comes before the checks, so the screen closes even when the press ends in an error about
    // missing fields.
    navigation?.goBack();
    if (!isMandatoryFieldsFilled(state)) {
      dispatch(updateCustomFieldsErrors());
      showErrorMessage(texts.ADDITIONAL_INFO_ERROR);
      return;
    }
    const isShort = isWalletShort(choice);
    // A short wallet can't be the way to pay by itself, so this branch returns before the usual
    // choice is made.
    if (type === PAYMENT_TYPE.WALLET && isShort) {
      const { user_payment_mode, payment_mode } = state.basketState;
      const takesRest = selectTakesRest(state, payment_mode);
      // Works as a switch: a second press turns the wallet off again. It goes on only if the
      // basket's current way can take the rest. The state was read before any dispatch, so this
      // sees the old setting.
      dispatch(setToggleWalletPayment(takesRest && !selectWalletOption(state)));
      // If the customer hasn't chosen a way yet, the basket's own one is recorded as the choice,
      // to go with the wallet.
      if (!user_payment_mode) dispatch(updateUserPaymentMode(payment_mode ?? null));
      return;
    }
    // Choosing another way normally turns the wallet off. When the wallet is short, its switch is
    // left as it is, so it can pay a part and the new way the rest.
    if (type !== PAYMENT_TYPE.WALLET && !isShort) dispatch(setToggleWalletPayment(false));
    // An error about the code belonged to the earlier choice and would otherwise still show after
    // this one.
    dispatch(showCVVErrorAction(false));
    dispatch(
      handlePaymentOptionClick({
        paymentType: type,
        selectedMethod: selectedType,
        cardId,
        showToastMessage,
        isLandscapeTabletWebDevice: isWide,
      }),
    );
  };
}
