/*
 * Holds the state and the presses of the checkout for an in-app link's order. Once `isReady` turns
 * true, `prepare` asks for the profile, the wallet balance and the saved cards, and may open the
 * device's payment sheet by itself. The buttons and that sheet end in `pay`, which reads the store
 * at the moment of the press and dispatches one payment request built from the link's parameters,
 * the order and the profile. The wallet's tick and the chosen card way are local state; a valid
 * tick wins over the card.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { isStoreTakingCards } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { getCardDetailsAction, getProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import {
  selectCanPayByDevice,
  selectNativePayment,
} from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import {
  proceedToKIOSKPayment,
  resetCvvAction,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { PAYMENT_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { LinkPaymentRequest } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import {
  makeApplePaySession,
  needsPress,
} from '#/AppModules/QuickCheckoutModule/Utils/makeApplePaySession';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { getWalletBalanceAction } from '#/AppModules/WalletModule/WalletActions';
import { getWalletStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import {
  selectHasUserLoggedIn,
  selectProfileResponseState,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isPriceZero, safeFloatRoundedValue } from '#/K3VBaseModule/Utils/Guards';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { selectLinkedOrderFields } from '../../PayByLinkSelectors';
import { useRunningPayment } from '../../Utils/useRunningPayment';
import { useOrderOfLink } from './useOrderOfLink';

const { WALLET, CARD, NEW_CARD } = PAYMENT_TYPE;
const BETWEEN_PRESSES_MS = 100;
const BETWEEN_SHEETS_MS = 500;

const selectHasWallet = (state: RootState) =>
  getWalletStatus(selectCountryBaseFeatureGateResponse(state));

const selectOffersSheet = (state: RootState): boolean =>
  selectCanPayByDevice(state, selectStoreConfigResponse(state)?.card_payment);

/** The wallet pays the whole total or nothing. */
function selectIsWalletShort(state: RootState, total: LooseNumber | Missing): boolean {
  // A missing balance counts as 0, so the wallet stays disabled until a balance has arrived. With
  // 12.50 in the wallet and a total of 20 it is short; with exactly 20 it is not, as the
  // comparison is strict.
  const balance = selectWalletBalance(state) || 0;
  return (
    !selectHasWallet(state) ||
    isPriceZero(balance) ||
    isPriceZero(total) ||
    safeFloatRoundedValue(balance) < safeFloatRoundedValue(total)
  );
}

type Params = ScreenProps<'pbl_page_payment'>['route']['params'];

/** How the order of an in-app link is paid once the check has let it through, which `isReady` tells. */
export function useLinkedCheckout(params: Params, isReady: boolean) {
  const { dispatch, getState } = useAppStore();
  const { isPaying, begin } = useRunningPayment();
  const takesCards = useAppSelector(isStoreTakingCards);
  const offersSheet = useAppSelector(selectOffersSheet);
  const order = useOrderOfLink(params?.orderId);
  const total = order?.total;
  const walletDisabled = useAppSelector((state) => selectIsWalletShort(state, total));
  const [isTicked, setIsTicked] = useState(false);
  // Set during render, so React renders again at once with the tick gone. Without this the tick
  // would come back by itself when a later balance covers the total.
  if (isTicked && walletDisabled) setIsTicked(false);
  // Covers the render in which the tick is still set but the wallet has just become short.
  const walletChecked = isTicked && !walletDisabled;
  const [cardWay, setCardWay] = useState<Way>(CARD);

  function pay(payment: Way, more?: Pick<LinkPaymentRequest, 'cvv' | 'applePaySession'>) {
    // Read at the press and not through a hook, so the request takes the profile and the login as
    // they are now.
    const state = getState();
    const { orderId, host } = params ?? {};
    // Both exits come before `begin`, so a press that is dropped here leaves the running state
    // untouched.
    if (isPaying || orderId === undefined) return;
    const { id, email, phone, first_name, last_name } = selectProfileResponseState(state) ?? {};
    begin();
    dispatch(
      proceedToKIOSKPayment({
        payment,
        total,
        orderId,
        userID: id,
        host,
        ...selectLinkedOrderFields(state, order),
        ...{ email, phone, first_name, last_name },
        isLoggedUser: selectHasUserLoggedIn(state),
        ...more,
      }),
    );
  }
  const checkout = useLeadingPress(
    (payment: Way, cvv?: string) => pay(payment, { cvv }),
    BETWEEN_PRESSES_MS,
  );
  // One `way` serves both the request and its session, so the two can't disagree about how the
  // order is paid.
  const handleBuyWithPayAction = useLeadingPress(() => {
    const state = getState();
    const way = selectNativePayment(state);
    pay(way, { applePaySession: makeApplePaySession(state, way, { total, isFromPBL: true }) });
  }, BETWEEN_SHEETS_MS);
  // A ticked wallet wins over `cardWay`: after a tick `cardWay` is NEW_CARD, yet WALLET is what
  // goes to `checkout`.
  const handleCheckoutButtonAction = (cvv?: string) =>
    checkout(walletChecked ? WALLET : cardWay, cvv);

  // The wallet's sheet opens by itself only once: whoever signs in again here may have paid by it.
  const hasOpenedSheet = useRef(false);
  // An effect event, so it sees the latest `offersSheet` and handlers without making the effect
  // below run again when they change.
  const prepare = useEffectEvent(() => {
    const state = getState();
    dispatch(getProfileAction());
    if (selectHasWallet(state)) dispatch(getWalletBalanceAction());
    dispatch(resetCvvAction());
    const provider = getPaymentProvider(selectStoreConfigResponse(state)?.payment_provider);
    dispatch(getCardDetailsAction(provider, SAVED_CARD_FROM_SCREEN.CART));
    // The ref is set only after these checks. A visit on which the sheet was not offered, or
    // needed a press, does not use up its one opening.
    if (hasOpenedSheet.current || !offersSheet || needsPress(selectNativePayment(state))) return;
    hasOpenedSheet.current = true;
    handleBuyWithPayAction();
  });
  // Runs whenever `isReady` turns from false to true, so signing in again fetches everything anew;
  // only the sheet is held back by the ref.
  useEffect(() => {
    if (isReady) prepare();
  }, [isReady]);

  return {
    order,
    isPaying,
    takesCards,
    offersSheet,
    walletDisabled,
    walletChecked,
    canCheckout: !isPaying && (walletChecked || takesCards),
    /** The tick stays as it is, and in sight, while it is what pays. */
    handleWalletSelection() {
      if (isPaying) return;
      // Ticking and unticking both leave NEW_CARD as the card way, so after unticking the checkout
      // button pays by a new card and not by CARD.
      setIsTicked(!walletChecked);
      setCardWay(NEW_CARD);
    },
    handleNewCardItemSelection() {
      setCardWay(NEW_CARD);
      // The way is passed directly, since the state set above shows only in the next render. It
      // also goes past `walletChecked`, so a ticked wallet does not take this payment.
      checkout(NEW_CARD);
    },
    handleCheckoutButtonAction,
    handleBuyWithPayAction,
  };
}

export type LinkedCheckout = ReturnType<typeof useLinkedCheckout>;
