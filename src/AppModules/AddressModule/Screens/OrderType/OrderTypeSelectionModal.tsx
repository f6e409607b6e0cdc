import { useEffect, useEffectEvent, useRef } from 'react';
import { Keyboard, Pressable, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '#/App/rootReducer';
import { updatePersistOrderType } from '#/AppModules/BasketModule/BasketChangeActions';
import { selectHasMissingItems } from '#/AppModules/BasketModule/BasketSelectors';
import {
  setOrderTypeUpdate,
  updateChangeOrdertypeAction,
} from '#/AppModules/MenuModule/MenuActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction, logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { resetDeliveryLookupAction } from '../../AddressActions';
import { SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { setAddressFromLocationAction } from '../../PlaceActions';
import { getAvailableOrderType, isCollectionOnly } from '../../Utils/getAvailableOrderType';
import { isBasketOrder } from '../../Utils/isBasketOrder';
import { OrderTypeRows } from './OrderTypeRows';
import { useOrderTypeSelectionStyle } from './orderTypeSelectionStyle';

const screenName = SCREEN_NAME.ORDER_TYPE_SELECTION_MODAL;

const selectOffersCollectionOnly = (state: RootState): boolean => {
  const store = selectStoreConfigResponse(state);
  return isCollectionOnly(
    getAvailableOrderType(store?.show_delivery, store?.show_collection, store?.ask_postcode_first),
  );
};

/** An accepted delivery address answers the question too; one from before doesn't count. */
function useCloseOnAcceptedAddress(close: () => void) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(({ addressState }) => addressState.postCodeLookupApiStatus);
  const isOpen = useRef(false);
  const follow = useEffectEvent((current: string) => {
    if (current === 'SUCCESS') {
      dispatch(resetDeliveryLookupAction());
      if (isOpen.current) close();
    }
    isOpen.current = true;
  });
  useEffect(() => {
    follow(status);
  }, [status]);
}

/** Asks whether the takeaway's order is delivered or collected. */
export default function OrderTypeSelectionModal({
  navigation,
}: ScreenProps<'order_type_selection_modal'>) {
  const styles = useOrderTypeSelectionStyle();
  const texts = useTexts();
  const store = useAppStore();
  const { bottom } = useSafeAreaInsets();
  const offersCollectionOnly = useAppSelector(selectOffersCollectionOnly);
  const title = offersCollectionOnly ? texts.NO_DELIVERY_SERVICE_MSG : texts.ORDER_TYPE;

  usePageLock(true);
  useEffect(() => {
    logScreen(ANALYTICS_SCREENS.ORDER_TYPE);
    Keyboard.dismiss();
  }, []);
  useCloseOnAcceptedAddress(() => handleSafeGoBack(navigation));

  function close() {
    handleSafeGoBack(navigation);
    const { userSearchedAddress, addressCurrentLocation } = store.getState().takeawayListReducer;
    store.dispatch(setAddressFromLocationAction(userSearchedAddress || addressCurrentLocation));
  }

  function cancel() {
    logAction(ANALYTICS_SCREENS.ORDER_TYPE, ANALYTICS_EVENTS.ICON_CLOSE);
    close();
  }

  function choose(orderType: ServedOrderType) {
    close();
    const state = store.getState();
    const storeId = selectStoreConfigResponse(state)?.id;
    const { cartItems, storeID } = state.basketState;
    store.dispatch(updateChangeOrdertypeAction(orderType));
    store.dispatch(setOrderTypeUpdate({ isOrderTypeUpdated: true, storeId }));
    // With dishes missing, the menu keeps its order type, and so must the basket.
    if (cartItems?.length && isBasketOrder(storeID, storeId) && !selectHasMissingItems(state))
      store.dispatch(updatePersistOrderType(orderType));
    logEvent(
      ANALYTICS_SCREENS.ORDER_TYPE,
      orderType === 'delivery'
        ? ANALYTICS_EVENTS.DELIVERY_SELECTED
        : ANALYTICS_EVENTS.COLLECTION_SELECTED,
    );
  }

  return (
    <ModalWrapper
      container={false}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      customBackDropPress
      backDropPressAction={cancel}
      aria-label={title}
    >
      <View nativeID="OrderTypeSelectionPopup" style={styles.sheet}>
        <Pressable accessible={false} tabIndex={-1} style={styles.header} onPress={cancel}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.IS_DELIVERY_AVAILABLE_TEXT}
            role="heading"
            aria-level={2}
            style={styles.title}
          >
            {title}
          </K3VText>
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.CLOSE_ICON}
            size={22}
            style={styles.close}
            onPress={cancel}
          />
        </Pressable>
        <View
          {...setTestId(screenName, VIEW_ID.RENDER_ORDER_TYPE)}
          role="radiogroup"
          aria-label={title}
          style={{ paddingBottom: bottom }}
        >
          <OrderTypeRows onChoose={choose} />
        </View>
      </View>
    </ModalWrapper>
  );
}
