/*
 * Lists the saved addresses, holds the chosen one and, on proceed, switches the order to delivery
 * with it. useChosenAddress starts from the basket's delivery address, follows its changes and
 * listens to the store for minimum-order results. The proceed button needs a fetched lookup and a
 * chosen address; it leaves the screen and then updates order type, basket and new-user flag.
 * Adding an address clears earlier entries and leads to the location search, with checkout set as
 * the redirect route.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  handleGoBack,
  handleNavigation,
  handleSafeGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VFlatButton } from '#/K3VBaseModule/UI/CustomUI/K3VFlatButton/K3VFlatButton';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { resetManualAddress, updateSelectedOrderType } from '../AddressActions';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';
import { minimumOrderPopupFor } from '../Components/AddressRows/minimumOrderPopup';
import { RenderAddressLIst } from '../Components/AddressRows/RenderAddressLIst';
import { NavigationHandleReload } from '../Components/NavigationHandleReload';
import { resetAddressFromLocationAction } from '../PlaceActions';

type Props = ScreenProps<'address_selection_screen_modal'>;

const SCREEN = SCREEN_OPTIONS.ADDRESS_SELECTION_SCREEN.route_name;

/** The chosen address; the minimum-order popup opens when the basket turns out short for it. */
function useChosenAddress(params: Props['route']['params']) {
  const store = useAppStore();
  const deliveryAddress = useAppSelector(selectDeliveryAddress);
  const [chosen, setChosen] = useState(deliveryAddress);
  // The store listener below lives across renders and would keep the chosen of the render in which
  // it subscribed; through the ref it reads the latest choice.
  const newest = useRef(chosen);
  // The empty dependency list keeps choose the same function, so the effect that lists it runs
  // again only for a new delivery address. The ref is set at once, while the state waits for the
  // next render.
  const choose = useCallback((address: AddressRecord) => {
    newest.current = address;
    setChosen(address);
  }, []);

  // An address that is added from here gets the check that lets the customer proceed.
  useEffect(() => {
    // Without a delivery address the present choice stays.
    if (deliveryAddress) choose(deliveryAddress);
  }, [deliveryAddress, choose]);

  // The check makes the address the delivery address in the same turn, so no drawing sees this state.
  useEffect(() => {
    // The state at subscription is the baseline, so a shortfall that was already there when the
    // screen opened brings up no popup.
    let seen = store.getState().addressState;
    // Returns the unsubscribe function as the effect's cleanup, so nothing opens from here once
    // the screen is gone.
    return store.subscribe(() => {
      const state = store.getState();
      const before = seen;
      // Moved on before any early return, so that each state is compared with the one just before
      // it and a change counts once.
      seen = state.addressState;
      // Either field is enough. If the value stays at 15 but the error id goes from 4 to 9, that
      // is news; an action that leaves both alone is not, even while the basket is still short.
      const isNews =
        seen.minOrderCheckoutValue !== before.minOrderCheckoutValue ||
        seen.minOrderErrorIdForSelectedAddress !== before.minOrderErrorIdForSelectedAddress;
      // Asks about the newest choice, and only on news; the result is also empty when the basket
      // is not short for it.
      const popup = isNews && minimumOrderPopupFor(state, newest.current);
      if (!popup) return;
      // The screen's own params are spread last, so a screenName or isFromBasket among them wins
      // over the values set here.
      handleNavigation(SCREEN_OPTIONS.MINIMUM_ORDER_POPUP.route_name, {
        ...popup,
        screenName: SCREEN,
        isFromBasket: false,
        ...params,
      });
    });
  }, [store, params]);

  return [chosen, choose] as const;
}

/** Picks the basket's delivery address from the saved ones. */
export default function AddressSelectionScreen({ navigation, route }: Props) {
  const texts = useTexts();
  const colors = useColors();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  const [chosen, choose] = useChosenAddress(route.params);
  const isChecked = useAppSelector(({ addressState }) => addressState.deliveryLookupFetched);
  const isChecking = useAppSelector(({ addressState }) => addressState.isDeliveryLookupProgress);
  const goBack = () => void handleSafeGoBack(navigation);

  // Both resets come before the navigation, so that the search does not start with a manual
  // address or a place from an earlier attempt.
  function addAddress() {
    dispatch(resetManualAddress());
    dispatch(resetAddressFromLocationAction());
    dispatch(redirectRouteAction(SCREEN_OPTIONS.CHECKOUT.route_name));
    handleNavigation(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
      viewType: ADDRESS_FORM_TYPE.QC,
    });
  }

  // Going back first loses nothing, because chosen belongs to the render that made this function.
  // The button is disabled without a choice, so a press finds an address here. The order type is
  // dispatched ahead of the basket update, which is to follow the new choice.
  function proceed() {
    handleGoBack();
    dispatch(
      updateSelectedOrderType({
        selectedOrderType: ORDER_TYPE.DELIVERY,
        selectedPostcode: chosen?.postcode,
        selectedAddressId: chosen?.id,
        resetDeliveryLookUp: true,
      }),
    );
    dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    dispatch(setIsNewUserLOcation(false));
  }

  // Given to the app bar, which is drawn on narrow screens, and to the card, whose header is
  // switched on for wide ones.
  const addButton = (
    <K3VFlatButton
      screenName={SCREEN}
      id={VIEW_ID.ADD_ADDRESS_BUTTON}
      title={texts.ADDRESS_FORM_ADD_ADDRESS}
      onPress={addAddress}
    />
  );
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      isSafeArea={false}
      aria-label={texts.DELIVERY_ADDRESS}
    >
      <NavigationHandleReload navigation={navigation} />
      {!isWide && (
        <K3VAppBar
          screenName={SCREEN}
          title={texts.DELIVERY_ADDRESS}
          actions={addButton}
          showElevation
          handleLeftActionPress={goBack}
        />
      )}
      <Card
        screenName={SCREEN}
        radius="none"
        style={styles.fill}
        showHeader={isWide}
        showBack
        onRequestBack={goBack}
        title={texts.DELIVERY_ADDRESS}
        headerButton={addButton}
        header={() => (
          <View style={styles.progress}>
            {isChecking && <K3VProgressBar color={colors.primaryColor} />}
          </View>
        )}
        footer={
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.PROCEED_BUTTON}
            title={texts.PROCEED}
            uppercase
            disabled={!isChecked || !chosen}
            onPress={proceed}
          />
        }
      >
        <RenderAddressLIst
          selectedAddress={chosen}
          setSelectedAddress={choose}
          listStyle={styles.fill}
        />
      </Card>
    </ModalWrapper>
  );
}

/**
 * The fixed height holds the place of the progress bar, so the list stays put when a check starts
 * or ends.
 */
const styles = StyleSheet.create({ fill: { flex: 1 }, progress: { height: 4 } });
