/*
 * Holds the bar that takes the customer from the basket to checkout, or straight to paying when
 * the offers wallet is available. A press that comes too early is remembered and repeated once the
 * price or the account lookup is ready, and the button shows its loading state meanwhile. The
 * wallet button pays at once if the facts of the order are complete; otherwise it stores the
 * payment mode and takes the same path as the checkout button. Presses read the store directly,
 * while the drawn state comes from selectors.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '#/App/rootReducer';
import { AddOnsItemPopup } from '#/AppModules/MenuModule/Components/ItemSheet/AddOnsItemPopup';
import { RepeatAddOnContainer } from '#/AppModules/MenuModule/Components/ItemSheet/RepeatAddOnContainer';
import { BuyWithPayButton } from '#/AppModules/QuickCheckoutModule/Components/Payment/BuyWithPayButton';
import type { NativePayment } from '#/AppModules/QuickCheckoutModule/GatewaySelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectIsGuestUser } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { updateUserPaymentMode } from '../../BasketCheckoutActions';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectDeliveryAddress } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { selectIsPricing } from '../../Utils/comingDishes';
import { useBasketScreenStyle } from './basketScreenStyle';
import { handleCheckoutButtonClicked, handleInstantCheckout, selectLacksAccount } from './checkout';
import { selectOffersWallet, selectOrderFacts, useOrderFacts } from './orderFacts';
import { type BasketVisit, needsAddress } from './visit';

const PRESS_PAUSE = 1000;
/**
 * Both route lists live outside the component, so usePreload gets the same array on each render.
 */
const NEXT_ROUTES = ['checkout'] as const;
const ADDRESS_ROUTES = ['location_search_modal', 'add_address_form_modal'] as const;

/** The next step is to say where the order goes. */
function selectShowAddAddress(state: RootState): boolean {
  const { addressResponse } = state.addressState;
  if (!needsAddress(state)) return false;
  // For a guest, having no address response is enough to ask for an address.
  if (selectIsGuestUser(state)) return !addressResponse;
  // A signed-in customer is sent to the address step when he has saved addresses but the basket
  // has no valid delivery address id. With an empty list this is false, and the button reads as
  // checkout.
  return (
    isArrayNonEmpty(addressResponse?.data) && !isValidElement(selectDeliveryAddress(state)?.id)
  );
}

/**
 * A press goes on by itself once the basket is priced and the service has told whose the customer's
 * phone number is, unless he has left the basket by then.
 */
function useCheckoutPress(visit: BasketVisit, onBanned: () => void) {
  const { getState } = visit.store;
  const isFocused = useIsFocused();
  const isPricing = useAppSelector(selectIsPricing);
  const isLookingUp = useAppSelector(({ authState }) => authState.accountLookupLoading);
  // Says what the remembered press waits for, with undefined for no press. 'first account' is a
  // lookup that was already running at the press; 'account' is one that the press itself had to
  // ask for. They differ in what happens if the answer is missing.
  const [awaited, setAwaited] = useState<'price' | 'first account' | 'account'>();
  // Set during render, so React renders again before effects run. A press left waiting on a basket
  // that has lost focus is thus dropped and cannot open the checkout over another screen.
  if (awaited && !isFocused) setAwaited(undefined);
  function press() {
    // What is drawn may be older than the state.
    const state = getState();
    // The basket has asked as it opened, and says nothing if that fails: then the press asks itself.
    const account = state.authState.accountLookupLoading ? 'first account' : 'account';
    // Price comes first: while the basket is being priced the checkout handler is not called at
    // all. Once it is called, a true result means the press has to wait for the account, and false
    // clears the wait. The kind of wait was chosen before the call, because the call may itself
    // start a lookup.
    if (selectIsPricing(state)) setAwaited('price');
    else setAwaited(handleCheckoutButtonClicked(visit, onBanned) ? account : undefined);
  }
  // An effect event sees the latest visit and awaited value without making the effect below run
  // again for them. Example: a press during the opening lookup waits as 'first account'; if that
  // lookup fails, press runs again and now waits as 'account'; if that fails too, the wait ends
  // here instead of asking forever.
  const goOn = useEffectEvent(() => {
    // The customer has been told why the account’s answer is missing; the next press asks again.
    if (awaited === 'account' && selectLacksAccount(getState())) setAwaited(undefined);
    else press();
  });
  // Each kind of wait watches its own flag, so a running lookup does not hold back a press that
  // waits for the price.
  const isLoading = awaited === 'price' ? isPricing : isLookingUp;
  // Runs when the wait begins and when its flag changes, so a press whose flag is already down
  // goes on at once.
  useEffect(() => {
    if (awaited && !isLoading) goOn();
  }, [awaited, isLoading]);
  return { isWaiting: awaited !== undefined, press };
}

/** In view at the press that pays, wherever the basket is scrolled to. */
function OrderFacts() {
  const styles = useBasketScreenStyle();
  const facts = useOrderFacts();
  if (!facts) return null;
  return (
    <View style={styles.facts}>
      <K3VText style={styles.time}>{facts.time}</K3VText>
      <K3VText style={styles.place}>{`${facts.way} ${facts.place}`}</K3VText>
    </View>
  );
}

interface CheckoutBarProps {
  readonly visit: BasketVisit;
  readonly onBanned: () => void;
}

/** Only who has made the basket checks out. */
export function CheckoutBar({ visit, onBanned }: CheckoutBarProps) {
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const isFocused = useIsFocused();
  usePreload(NEXT_ROUTES);
  const { bottom } = useSafeAreaInsets();
  // Without a valid basket id both buttons are blocked. Pricing blocks the wallet button alone,
  // since the checkout button can remember its press.
  const hasCart = useAppSelector((state) => isValidElement(selectBasketID(state)));
  const showAddAddress = useAppSelector(selectShowAddAddress);
  usePreload(ADDRESS_ROUTES, showAddAddress);
  const offersWallet = useAppSelector(selectOffersWallet);
  const isLoading = useAppSelector(selectIsPricing);
  const checkout = useCheckoutPress(visit, onBanned);
  const payAtOnce = useLeadingPress((payment: NativePayment) => {
    const { dispatch, getState } = visit.store;
    // Checked against the store at the moment of the press, as the facts drawn above the buttons
    // may be older.
    if (selectOrderFacts(getState(), texts)) {
      handleInstantCheckout(visit, payment);
      return;
    }
    // The checkout says what is missing here, and pays in the same way.
    dispatch(updateUserPaymentMode(payment));
    // The payment mode has to be stored before this, because the press may enter the checkout
    // handler immediately.
    checkout.press();
  }, PRESS_PAUSE);
  return (
    <K3VView
      screenName={SCREEN_NAME.BASKET_SCREEN}
      id={VIEW_ID.VIEW_CART_CONTAINER}
      style={[styles.bar, { paddingBottom: Math.max(bottom, 12) }]}
    >
      {offersWallet && <OrderFacts />}
      <View style={styles.buttons}>
        {offersWallet && (
          <BuyWithPayButton
            screenName={SCREEN_NAME.BASKET_SCREEN}
            isSwipeDisable={!hasCart || isLoading}
            onBuyWithClicked={payAtOnce}
          />
        )}
        <K3VButton
          screenName={SCREEN_NAME.BASKET_SCREEN}
          id={VIEW_ID.BOTTOM_BUTTON}
          uppercase
          title={showAddAddress ? texts.ADDRESS_FORM_ADD_ADDRESS : texts.CHECKOUT}
          disabled={!hasCart}
          loading={checkout.isWaiting}
          onPress={checkout.press}
          style={styles.checkout}
          buttonTextStyle={styles.checkoutText}
        />
      </View>
      {isFocused && (
        <>
          <RepeatAddOnContainer />
          <AddOnsItemPopup />
        </>
      )}
    </K3VView>
  );
}
