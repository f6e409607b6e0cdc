/*
 * Shows a dialog that can't be dismissed once the basket's takeaway is closed, empties the basket
 * on OK and then leaves the screen. Each time the screen gains focus, the store's configuration
 * and, on narrow screens, the slots are asked for again, so that the closed state rests on fresh
 * data. A press only starts the clearing; an effect waits until the local cart is empty and then
 * navigates.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { selectStoreIDFromCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isTakeawayClosed } from '#/AppModules/BasketModule/Screens/Basket/visit';
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectPreorderData } from '#/AppModules/PreorderModule/PreorderSelectors';
import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { getConfiguration, getStoreId } from '#/K3VBaseModule/Config/Configuration';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { backTo, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCountryId, selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isEmptyObject, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { headerLocationParams } from '#/K3VBaseModule/Utils/SearchQuery';
import { useSlotRequest } from './useSlotRequest';

/** The basket's own takeaway takes no order any more, neither for now nor for later. */
const selectIsClosed = (state: RootState): boolean =>
  isSameStore(selectStoreIDFromCartItems(state), selectStoreConfigResponse(state)?.id) &&
  Boolean(selectPreorderData(state)) &&
  isTakeawayClosed(state);

/** The tabs may be open below. */
function leave(state: RootState, isWide: boolean) {
  // The customer app goes to its menu: a wide screen replaces the current one, a narrow one goes
  // back to the list screen with the menu opened inside it.
  if (isCustomerApp()) {
    if (isWide) handleReplace('menu_screen');
    else backTo('takeaway_list_screen', { screen: 'menu_screen' });
    return;
  }
  const { searchedAddressData, selectedPostcode } = state.takeawayListReducer;
  const country = selectCountryId(state);
  // The list gets the searched place as its parameters, unless the configuration skips the
  // location; null then becomes undefined, which means no parameters.
  const place = state.appConfiguratorState.skip_location_for_takeaway_listing
    ? null
    : headerLocationParams(searchedAddressData, !isUKApp(country), selectedPostcode, country);
  backTo('takeaway_list_screen', place ?? undefined);
}

/** Tells that the takeaway has closed while the basket was being filled, and clears the basket. */
export function TACLosedModal() {
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const isWide = useIsWide();
  const isFocused = useIsFocused();
  const isClosed = useAppSelector(selectIsClosed);
  const isLoading = useAppSelector(({ basketState }) => basketState.basketLoader);
  const isCleared = useAppSelector(({ basketState }) =>
    isEmptyObject(basketState.localCartItemQuantityAndPrice),
  );
  // Keeps the dialog up between the press and the empty basket, even if isClosed turns false
  // meanwhile, and tells the effect below that this emptying was asked for here.
  const [isClearing, setIsClearing] = useState(false);
  const requestSlots = useSlotRequest();

  // As an effect event it sees the current isWide without being a dependency, so a resized window
  // doesn't send the requests again; only a change of focus does.
  const refresh = useEffectEvent(() => {
    const state = getState();
    const country = selectS3Response(state);
    // Without an order there may be no takeaway to ask about.
    const hasTakeaway = isCustomerApp() || isValidElement(getStoreId(getConfiguration(state)));
    if (country && hasTakeaway) dispatch(getStoreConfig(country));
    if (!isWide) requestSlots();
  });
  useEffect(() => {
    if (isFocused) refresh();
  }, [isFocused]);

  // The flag is reset first, which closes the dialog and keeps the effect from navigating a second
  // time. The state is read anew for the current search data.
  const goOn = useEffectEvent(() => {
    setIsClearing(false);
    leave(getState(), isWide);
  });
  useEffect(() => {
    // Both are needed: a basket that is empty without a press must not lead away from the screen,
    // and a press must not do so before the basket is empty.
    if (isClearing && isCleared) goOn();
  }, [isClearing, isCleared]);

  function clear() {
    // The button is disabled while the basket loads, but requestClose calls this as well, so the
    // check has to be here too.
    if (isLoading) return;
    setIsClearing(true);
    dispatch(resetBasket(true));
  }
  return (
    <K3VModal
      isVisible={isFocused && (isClosed || isClearing)}
      dialogCancelable={false}
      description={texts.CLOSED_TA_BASKET_CLEARED}
      positiveButtonText={texts.OK}
      positiveButtonDisabled={Boolean(isLoading)}
      positiveButtonClicked={clear}
      requestClose={clear}
    />
  );
}
