import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { updatePaymentModeInCheckoutAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { selectBasketErrors } from '#/AppModules/BasketModule/BasketErrorSelectors';
import { updateGroupOrderStatus } from '#/AppModules/BasketModule/BasketGroupActions';
import { selectIsGroupLeftLocked } from '#/AppModules/BasketModule/BasketGroupSelectors';
import { handleEmptyCartBasketScreen } from '#/AppModules/BasketModule/Screens/Basket/leaveBasket';
import { showOwnTakeaway } from '#/AppModules/BasketModule/Screens/Basket/useOwnTakeaway';
import { useQuestions } from '#/AppModules/BasketModule/Screens/Basket/useQuestions';
import { getOrderVolumeOnPreOrderSlots } from '#/AppModules/PreorderModule/PreorderActions';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { getStoreAndSyncMenuAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  checkIfScreenInStack,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import {
  selectCartItemValidatorFrequency,
  selectCartItemValidatorToggle,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsAtTable, selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectBasketID, selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { afterFrame, surelyAfterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { isGreaterThanFloatZero } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useSlotRequest } from '../../Components/useSlotRequest';
import { logEcommerceJourneyInfoEvent, resetCvvAction } from '../../QuickCheckoutActions';

const NEXT_ROUTES = [
  'get_payment_options_modal',
  'schedule_order_modal',
  'order_tracking',
  'order_history',
] as const;
const SIGN_IN_ROUTES = ['social_login_modal'] as const;

/** The wide basket does this itself, for the checkout beside it too. */
function useOwnTakeaway(isEmbedded: boolean) {
  const store = useAppStore();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isEmbedded && isFocused) return afterFrame(() => showOwnTakeaway(store));
  }, [isEmbedded, isFocused, store]);
}

/** Logs the visit and loads what the page goes by. */
function useOpening() {
  const { dispatch, getState } = useAppStore();
  const requestSlots = useSlotRequest();
  // Comes before the effects of the page's parts, which log the steps that follow.
  useLayoutEffect(
    () =>
      surelyAfterFrame(() =>
        dispatch(logEcommerceJourneyInfoEvent(ANALYTICS_EVENTS.BEGIN_CHECKOUT)),
      ),
    [dispatch],
  );
  const load = useEffectEvent(() => {
    requestSlots();
    const slot = selectUserSelectedPreorderSlot(getState());
    if (slot) dispatch(getOrderVolumeOnPreOrderSlots(`${slot}:00`));
  });
  useEffect(() => surelyAfterFrame(() => load()), []);
}

/** Another order type or another error is another order: an earlier refusal of the CVV is over. */
function useFreshCvv() {
  const { dispatch } = useAppStore();
  const order = useAppSelector((state) =>
    [selectOrderType(state), selectBasketErrors(state)].join(),
  );
  useEffect(() => {
    if (order !== undefined) dispatch(resetCvvAction());
  }, [order, dispatch]);
}

/** On a site, whoever comes back from the payment page has left his group locked. */
function useGroupUnlock(isEmbedded: boolean) {
  const { dispatch } = useAppStore();
  const isFocused = useIsFocused();
  const isLeftLocked = useAppSelector(selectIsGroupLeftLocked);
  const isDue = isWeb() && !isEmbedded && isFocused && isLeftLocked;
  useEffect(() => {
    if (isDue) dispatch(updateGroupOrderStatus('ACTIVE', true));
  }, [isDue, dispatch]);
}

/** The browser's back button, or a reload, can lead to the checkout of an order that is placed by now. */
function useWayWithoutBasket(isEmbedded: boolean) {
  const store = useAppStore();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isWeb() || isEmbedded || !isFocused) return;
    return afterFrame(() => {
      if (!selectBasketID(store.getState())) handleEmptyCartBasketScreen({ store, params: {} });
    });
  }, [isEmbedded, isFocused, store]);
}

/** A phone on its side has a lower window than anything else. */
export const LOWEST_UPRIGHT = 480;

export const backToBasket = () =>
  checkIfScreenInStack('basket') ? handleNavigation('basket') : handleReplace('basket');

/** On a wide site the checkout stands beside the basket, whose total and way back it has none of itself. */
const selectIsBesideBasket = (state: RootState): boolean =>
  isWeb() && Boolean(selectBasketID(state)) && !state.basketState.showOrderProcessingLoader;

/** Sends back whoever has joined a group meanwhile, as only its creator pays, or has a wide window by now. */
function useWayToBasket(isEmbedded: boolean) {
  const isFocused = useIsFocused();
  const isWide = useIsWide();
  const isTurnedPhone = useWindowDimensions().height < LOWEST_UPRIGHT;
  // A phone is soon turned back, and what has been typed would be gone.
  const hasRoom = isWide && !isTurnedPhone;
  const isLost = useAppSelector(
    (state) => Boolean(selectGroupParticipant(state)) || (hasRoom && selectIsBesideBasket(state)),
  );
  const isDue = !isEmbedded && isFocused && isLost;
  useEffect(() => (isDue ? afterFrame(backToBasket) : undefined), [isDue]);
}

/** At a table the menu may change while somebody thinks. */
function useCartValidator(isEmbedded: boolean) {
  const { dispatch } = useAppStore();
  const isFocused = useIsFocused();
  const isOn = useAppSelector(
    (state) => selectCartItemValidatorToggle(state) && selectIsAtTable(state),
  );
  const period = Number(useAppSelector(selectCartItemValidatorFrequency));
  useEffect(() => {
    if (isEmbedded || !isFocused || !isOn) return;
    const timer = setInterval(() => dispatch(getStoreAndSyncMenuAction()), period);
    return () => clearInterval(timer);
  }, [isEmbedded, isFocused, isOn, period, dispatch]);
}

/** A narrow basket settles the wallet’s part on the way here; beside the wide one, the balance comes late. */
function useWalletPart(isEmbedded: boolean) {
  const { dispatch } = useAppStore();
  const balance = useAppSelector(selectWalletBalance);
  useEffect(() => {
    if (isEmbedded && isGreaterThanFloatZero(balance))
      dispatch(updatePaymentModeInCheckoutAction());
  }, [isEmbedded, balance, dispatch]);
}

/** All that the checkout does besides taking presses; beside the wide basket, that does a part of it. */
export function useCheckoutVisit(isEmbedded: boolean) {
  usePreload(NEXT_ROUTES);
  usePreload(SIGN_IN_ROUTES, !useAppSelector(selectHasUserLoggedIn));
  // First, since the rest goes by the shown takeaway.
  useOwnTakeaway(isEmbedded);
  useOpening();
  useFreshCvv();
  useGroupUnlock(isEmbedded);
  useCartValidator(isEmbedded);
  useWayWithoutBasket(isEmbedded);
  useWayToBasket(isEmbedded);
  useWalletPart(isEmbedded);
  useQuestions(!isEmbedded);
}
