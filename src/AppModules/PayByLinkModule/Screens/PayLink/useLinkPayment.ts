/*
 * Turns presses on a payment link's page into payments. Each press builds a request from the
 * receipt in the store, stops if there is no order or a payment is running, and then either
 * dispatches the payment or opens the web page. The hook also holds the typed CVV and its error,
 * which the method block shows and which a saved card must pass before it pays.
 */
import { useState } from 'react';
import { Keyboard } from 'react-native';
import { updateUserSelectedCardId } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { selectPBLTotalValue } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { useCvvForm } from '#/AppModules/QuickCheckoutModule/Components/Payment/useCvvForm';
import { proceedToPayment } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import {
  NON_NUMERIC_REGEX_FOR_CVV,
  PAYMENT_TYPE,
  SHORTEST_CVV,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { LinkPaymentRequest } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import { makeApplePaySession } from '#/AppModules/QuickCheckoutModule/Utils/makeApplePaySession';
import { isSavedCardPayment } from '#/AppModules/QuickCheckoutModule/Utils/paymentOptions';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useRunningPayment } from '../../Utils/useRunningPayment';

const BETWEEN_PRESSES_MS = 500;

/** The presses that pay a link's order. While a payment runs, none of them begins another one. */
export function useLinkPayment(appLink: Text) {
  const { dispatch, getState } = useAppStore();
  const { isPaying, begin } = useRunningPayment();
  const [cvv, setCvv] = useState('');
  const texts = useTexts();
  const [error, setError] = useState(false);
  const fault = error ? texts.PLEASE_ENTER_VALID_CVV : undefined;
  const { form, refuse } = useCvvForm(fault);

  // Gives undefined until the receipt has an id, and the callers then drop the press. State is
  // read here at the press, so the total is the current one.
  function requestFor(payment: Way, isLoggedUser: boolean): LinkPaymentRequest | undefined {
    const state = getState();
    const order = selectPBLReceiptResponse(state);
    if (!order?.id) return undefined;
    return {
      payment,
      orderId: order.id,
      customers_id: '',
      phone: '',
      store_id: order.store_id,
      total: selectPBLTotalValue(state),
      isFromPBL: true,
      isLoggedUser,
      appLink,
    };
  }
  // Gets the plain request. The CVV and the Apple Pay session are added to copies further on, so
  // they are not in the event.
  const track = (request: LinkPaymentRequest) =>
    trackEvent(SEGMENT_EVENTS.PBL_PAYMENT_INITIATED, { ...request });

  function pay(request: LinkPaymentRequest) {
    begin();
    dispatch(proceedToPayment(request));
  }

  function payByCard(request: LinkPaymentRequest) {
    // Only what is left after removing the characters matched by the pattern counts towards the
    // length, so padding a short code with letters or spaces does not help. Returning before `pay`
    // means that `begin` has not run and the user can correct the code and press again.
    if (cvv.replace(NON_NUMERIC_REGEX_FOR_CVV, '').length < SHORTEST_CVV) {
      setError(true);
      refuse();
      return;
    }
    // The chosen card goes into the store before the payment is dispatched, and null replaces an
    // earlier choice when none is selected now.
    const card = getState().orderManagementState.selectedCardId;
    dispatch(updateUserSelectedCardId(card?.id ?? null));
    pay({ ...request, cvv });
    Keyboard.dismiss();
  }

  const onCardPayClick = useLeadingPress((isLoggedUser: boolean) => {
    const { pblPaymentType: way } = getState().orderManagementState;
    // Falsy when no way is chosen, a payment is running or there is no order; the single check
    // below covers all three.
    const request = way && !isPaying && requestFor(way, isLoggedUser);
    if (!request) return;
    track(request);
    // A new card for an order that is not the user's own is paid on the link's web page. This
    // branch does not go through `pay`, so it calls `begin` itself. `cartID` lets that screen
    // recognise the success address of this order.
    if (way === PAYMENT_TYPE.CARD && !isLoggedUser) {
      begin();
      handleNavigation('pbl_web_view_screen', {
        url: appLink ?? undefined,
        cartID: request.orderId,
      });
    } else if (isSavedCardPayment(way)) {
      payByCard(request);
    } else {
      // For example the wallet, or a new card when the order is the user's own.
      pay(request);
    }
  }, BETWEEN_PRESSES_MS);

  // The way is an argument and not read from the store, because the page also calls this by itself
  // with the way its offer begins with.
  const onBuyWithClicked = useLeadingPress((way: Way, isLoggedUser: boolean) => {
    const request = isPaying ? undefined : requestFor(way, isLoggedUser);
    if (!request) return;
    // Built in the same call as the press, with nothing awaited before it: on the web Apple Pay
    // accepts a session only from within a user's gesture.
    pay({ ...request, applePaySession: makeApplePaySession(getState(), way, request) });
    track(request);
  }, BETWEEN_PRESSES_MS);

  return {
    isPaying,
    cvv,
    fault,
    /** Of the code. */
    form,
    setError,
    // Typing takes the error away at once; the code is judged again at the next press.
    onChangeText(text: string) {
      setCvv(text);
      setError(false);
    },
    clearCvv: () => setCvv(''),
    onCardPayClick,
    onBuyWithClicked,
  };
}

/**
 * Derived from the hook, so the components that take it as a prop follow any change to what is
 * returned.
 */
export type LinkPayment = ReturnType<typeof useLinkPayment>;
