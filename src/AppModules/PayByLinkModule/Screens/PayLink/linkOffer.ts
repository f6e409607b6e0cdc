/*
 * Works out from the store which ways to pay a linked order has, which one the page begins with
 * and how many there are. The selector joins the receipt, the store's configuration, the feature
 * gates and the user's profile, cards and balance into one set of facts, from which the default
 * way and the count are both derived.
 */
import type { RootState } from '#/App/rootReducer';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import {
  selectCanPayByDevice,
  selectNativePayment,
} from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import {
  isCardPaymentEnabled,
  isNativeOrder,
  isWalletPaymentEnabled,
} from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import { getGoodCards } from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isOwnOrder } from '../../Utils/judgeLink';
import { getAvailablePaymentCount, getDefaultPBLPaymentType } from '../../Utils/payByLink';

/** The ways to pay that the order's takeaway and this user have between them. */
export interface LinkOffer {
  /** The order is the signed-in user's own. */
  readonly isLoggedUser: boolean;
  readonly cardPaymentEnabled: boolean;
  readonly isWalletEnabled: boolean;
  /** Apple Pay or Google Pay. */
  readonly showBuyWithButton: boolean;
  /** The one that the page begins with. */
  readonly paymentType: Way;
  /**
   * At 0 the page shows neither the method block nor the bar with the button.
   */
  readonly availablePaymentCount: number;
}

/**
 * Builds a new object on each call, so a component that subscribes to it needs a comparison by
 * fields to avoid needless renders.
 */
export function selectLinkOffer(state: RootState): LinkOffer {
  const order = selectPBLReceiptResponse(state);
  // Without a store configuration both settings are undefined, and the helpers below have to
  // decide on that.
  const { card_payment, wallet_payment } = selectStoreConfigResponse(state) ?? {};
  const gates = selectCountryBaseFeatureGateResponse(state);
  // Being signed in is not enough: someone signed in who opens a link to another person's order
  // gets false here, and a new card then goes to the web page.
  const isLoggedUser =
    selectHasUserLoggedIn(state) && isOwnOrder(selectProfileResponseState(state)?.id, order);
  const cardPaymentEnabled = isCardPaymentEnabled(card_payment);
  // A native order rules the wallet out whatever the gates say. For other orders either side of
  // the `||` is enough, so in another app than the one tested here the wallet depends on the
  // store's setting.
  const isWalletEnabled =
    !isNativeOrder(order?.product_id) &&
    ((isYumviaApp() && getWalletStatus(gates)) || isWalletPaymentEnabled(wallet_payment, gates));
  const showBuyWithButton = selectCanPayByDevice(state, card_payment);
  // One object feeds both helpers, so the default way and the count can't be based on different
  // facts. A balance of 0 or a missing one becomes null.
  const offer = {
    cardEnabled: cardPaymentEnabled,
    walletEnabled: isWalletEnabled,
    buyWithPayEnabled: showBuyWithButton,
    nativePayment: selectNativePayment(state),
    loggedUser: isLoggedUser,
    savedCardDetails: getGoodCards(state.profileState.savedCardDetails),
    walletBalance: selectWalletBalance(state) || null,
    total: selectPBLTotalValue(state),
  };
  return {
    isLoggedUser,
    cardPaymentEnabled,
    isWalletEnabled,
    showBuyWithButton,
    paymentType: getDefaultPBLPaymentType(offer),
    availablePaymentCount: getAvailablePaymentCount(offer),
  };
}
