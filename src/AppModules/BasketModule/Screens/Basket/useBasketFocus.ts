import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { selectEncodedAccount } from '#/AppModules/ProfileModule/ProfileSelectors';
import { isPaymentUnderWay } from '#/AppModules/QuickCheckoutModule/Workers/payOnce';
import { getStoreAndSyncMenuAction } from '#/K3VBaseModule/AppState/StartupActions';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectCartItemValidatorFrequency,
  selectCartItemValidatorToggle,
} from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { afterFrame } from '#/K3VBaseModule/Utils/afterFrame';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import { getGroupOrderStatus, updateBasketAction, viewBasketAction } from '../../BasketActions';
import { BASKET_UPDATE_TYPE } from '../../BasketConstants';
import { updateGroupOrderPrompt, updateGroupOrderStatus } from '../../BasketGroupActions';
import { selectGroupOrderStatus, selectIsOwnGroupLocked } from '../../BasketGroupSelectors';
import { updateCartOnFocusAction, updateFreeItemClickAction } from '../../BasketLineActions';
import { isBasketFreeze } from '../../Utils/basketStatus';
import { handleAddressPopup, hasDeliveryAddress } from './addressPrompts';
import { handleCheckoutClicked } from './checkout';
import { handleAddMoreItemClick, handleEmptyCartBasketScreen, mayStay } from './leaveBasket';
import { askForAddress } from './openingSteps';
import { useQuestions } from './useQuestions';
import { type BasketVisit, isSignedInCustomer } from './visit';

const PARTICIPANT_POLL_MS = 5000;
const CREATOR_POLL_MS = 10_000;

/** The user went from the wide basket to the menu: back here, he may still lack an address. */
let hasGoneToMenu = false;

/** Others change a group's basket, and dishes sell out, but only who looks at it has to know. */
function usePolls(isFocused: boolean, { dispatch }: BasketVisit['store']) {
  const isGroup = Boolean(useAppSelector(selectGroupOrdering));
  const isParticipant = Boolean(useAppSelector(selectGroupParticipant));
  const isFrozen = isBasketFreeze(useAppSelector(selectGroupOrderStatus));
  const isChecked = useAppSelector(
    (state) => selectCartItemValidatorToggle(state) && !selectIsAtTable(state),
  );
  const checkPeriod = Number(useAppSelector(selectCartItemValidatorFrequency));

  useInterval(isFocused && isGroup && isParticipant && !isFrozen, PARTICIPANT_POLL_MS, () =>
    dispatch(getGroupOrderStatus()),
  );
  useInterval(isFocused && isGroup && !isParticipant, CREATOR_POLL_MS, () =>
    dispatch(viewBasketAction()),
  );
  useInterval(isFocused && isChecked, checkPeriod, () => dispatch(getStoreAndSyncMenuAction()));
}

/** What the basket does each time it comes to the front, and while it is there. */
export function useBasketFocus(visit: BasketVisit) {
  const isFocused = useIsFocused();
  const answered = useRef<BasketVisit['params']>(undefined);
  const hadAddress = useRef(false);

  const goOnFromProfile = useEffectEvent(() => {
    const { store, params, isWide } = visit;
    // Each return from the profile brings parameters of its own; going back from the checkout doesn't.
    if (!params.isProfileUpdated || params === answered.current) return;
    const state = store.getState();
    if (!isSignedInCustomer(state) || selectGroupParticipant(state)) return;
    answered.current = params;
    if (isWide) askForAddress(visit);
    else handleCheckoutClicked(visit);
  });
  const come = useEffectEvent(() => {
    const { store, isWide, params } = visit;
    const { dispatch, getState } = store;
    dispatch(updateGroupOrderPrompt(false));
    dispatch(updateCartOnFocusAction());
    // No gift is being chosen any more, however its sheet was left.
    if (getState().basketState.freeItemClicked) dispatch(updateFreeItemClickAction(false));
    const state = getState();
    const isCustomer = isSignedInCustomer(state);
    const isParticipant = Boolean(selectGroupParticipant(state));
    if (isCustomer && !selectEncodedAccount(state)) {
      const provider = getPaymentProvider(selectStoreConfigResponse(state)?.payment_provider);
      dispatch(getCardDetailsAction(provider, SAVED_CARD_FROM_SCREEN.CART));
    }
    goOnFromProfile();
    const isDineIn = selectIsAtTable(state);
    if (isWide && hasGoneToMenu && !isDineIn && isCustomer && !isParticipant) {
      hasGoneToMenu = false;
      if (!params.isFromReOrder) handleAddressPopup(visit);
    }
    // The site's header leads to another place, which drops the order's address.
    if (isWide && hadAddress.current && !hasDeliveryAddress(store)) {
      dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
      handleAddressPopup(visit);
    }
    if (!mayStay(visit)) handleEmptyCartBasketScreen(visit);
    // A payment that was given up, or another device, has left the group's basket locked.
    if (selectIsOwnGroupLocked(state) && !isPaymentUnderWay())
      dispatch(updateGroupOrderStatus('ACTIVE', true));
  });
  const goBack = useEffectEvent(() => handleAddMoreItemClick(visit));
  const leave = useEffectEvent(() => {
    hadAddress.current = hasDeliveryAddress(visit.store);
    if (visit.isWide && getCurrentPageFromNavigation() === 'menu_screen') hasGoneToMenu = true;
  });
  useEffect(() => {
    if (!isFocused) return;
    const drop = afterFrame(() => come());
    const stopListening = onHardwareBack(() => goBack());
    return () => {
      drop();
      stopListening();
      leave();
    };
  }, [isFocused]);
  // Who has proved his number stands here already: the sheet for the code has lain over the basket.
  const { isProfileUpdated } = visit.params;
  useEffect(() => {
    if (isFocused && isProfileUpdated) return afterFrame(() => goOnFromProfile());
  }, [isFocused, isProfileUpdated, visit.params]);

  useQuestions();
  usePolls(isFocused, visit.store);
}
