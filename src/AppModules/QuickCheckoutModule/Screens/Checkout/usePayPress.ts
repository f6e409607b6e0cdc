/*
 * Decides what a press of the pay button leads to. The hook returns the press handler, which reads
 * the store at the moment of the press, stops at the first thing still missing and otherwise
 * dispatches the order for its address check and payment. Saved cards that need a CVV take a path
 * of their own, and a refused code, whether found here or reported through the store, scrolls its
 * message into view.
 */
import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollViewInstance } from 'react-native';
import {
  handleAddressValidationBeforeCheckout,
  showCVVErrorAction,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  isFromInstantCheckoutSelector,
  selectPaymentMode,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { getLogPaymentClicks } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { sendYvErrorLog } from '#/K3VBaseModule/Messages/MessageActions';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { browserPage } from '#/platform/page/browserPage';
import { selectNeedsCvv } from '../../CheckoutSelectors';
import { CVV_ELEMENT_ID, type CvvHandle, type CvvState } from '../../Components/Payment/CvvField';
import { SHORTEST_CVV } from '../../QuickCheckoutConstants';
import { PAYMENT_TYPE_LOG } from '../../QuickCheckoutEvents';
import { paymentOfPress } from '../../Utils/paymentOfPress';
import { selectHasDineInDetails, selectLacksPartner } from './checkoutFacts';

const PRESS_PAUSE = 1000;
/**
 * Gives the error text time to be drawn; scrolling at once would stop at the old end of the page.
 */
const SCROLL_DELAY = 100;

interface PayPress extends CvvState {
  readonly isWide: boolean;
  readonly cvvField: RefObject<CvvHandle | null>;
  readonly scrollView: RefObject<ScrollViewInstance | null>;
  readonly askForPartner: () => void;
  readonly showMissingDetails: () => void;
}

/** Hands the order over to be checked and paid. Of quick presses only the first counts. */
export function usePayPress(page: PayPress) {
  const { dispatch, getState } = useAppStore();
  const isCvvRefused = useAppSelector(({ basketState }) => basketState.showCVVError);
  // The words below its field end the page, and would stay behind the pay button.
  const showCvvError = () =>
    void setTimeout(() => {
      // Without a mounted scroll view the browser's page itself scrolls, so the field is looked up
      // by its id.
      if (page.scrollView.current) page.scrollView.current.scrollToEnd({ animated: true });
      else browserPage.scrollToElement(CVV_ELEMENT_ID);
    }, SCROLL_DELAY);
  // An effect event sees the latest page props without being a dependency, so the effect scrolls
  // only when the refusal flag changes.
  const tellOfRefusal = useEffectEvent(showCvvError);
  useEffect(() => {
    if (isCvvRefused) tellOfRefusal();
  }, [isCvvRefused]);

  function payBySavedCard(paymentType: string) {
    const { cvv, isWide } = page;
    // A code that is too short never leaves the page. The direct call to scroll is needed because
    // the effect above stays quiet if the flag was already true.
    if (cvv.length < SHORTEST_CVV) {
      page.cvvField.current?.refuse();
      showCvvError();
      dispatch(showCVVErrorAction(true));
      return;
    }
    // The same code may be refused again, and another refusal isn't about the code.
    dispatch(showCVVErrorAction(false));
    dispatch(
      handleAddressValidationBeforeCheckout({
        paymentType,
        cvv,
        isLandscapeTabletWebDevice: isWide,
      }),
    );
    if (page.numbersOnlyCvvError) page.setNumbersOnlyCvvError(false);
  }

  // The order matters: partner login and table details come before the log entry and any payment.
  return useLeadingPress(() => {
    const state = getState();
    if (selectLacksPartner(state)) return page.askForPartner();
    if (!selectHasDineInDetails(state)) return page.showMissingDetails();
    const paymentType = selectPaymentMode(state) ?? '';
    if (getLogPaymentClicks(state)) dispatch(sendYvErrorLog(`${PAYMENT_TYPE_LOG}${paymentType}`));
    if (selectNeedsCvv(state)) return payBySavedCard(paymentType);

    // The spread comes first, so the two fields below it win over equally named ones.
    dispatch(
      handleAddressValidationBeforeCheckout({
        ...paymentOfPress(state, paymentType, isFromInstantCheckoutSelector(state)),
        showToastMessage: null,
        isLandscapeTabletWebDevice: page.isWide,
      }),
    );
  }, PRESS_PAUSE);
}
