/*
 * Draws the order type control, set to delivery, and turns the order into one to collect when it
 * is pressed. Nothing is drawn unless the caller, the configuration and the takeaway all allow it.
 * A press runs through collect, which changes the type for the list and for the menu, has the slot
 * validated, may mark the location as new, and then tells the caller.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectTakesOrders } from '#/AppModules/PreorderModule/PreorderSelectors';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { SelectOrderTypeView } from '#/YumviaApp/TakeawayListModule/Components/OrderType/SelectOrderTypeView';
import { setIsNewUserLOcation } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import { chooseListOrderType } from '#/YumviaApp/TakeawayListModule/Utils/chooseListOrderType';

interface CollectionSwitchProps {
  readonly screenName: string;
  readonly show?: boolean;
  readonly containerStyle?: StyleProp<ViewStyle>;
  /** Called once the order is one to collect; the screens leave with it. */
  readonly onPress?: () => void;
}

const { COLLECTION, DELIVERY } = ORDER_TYPE;

/**
 * A flag that is missing counts as off, and then the takeaway isn't asked about.
 */
const selectIsOffered = (state: RootState) =>
  Boolean(state.appConfiguratorState.show_collection_switch_from_delivery) &&
  selectTakesOrders(state, COLLECTION);

/** Lets whoever is asked for an address collect the order instead. */
export const CollectionSwitch = memo(function CollectionSwitch({
  screenName,
  show = true,
  containerStyle,
  onPress,
}: CollectionSwitchProps) {
  // The store itself is used, so that the address is read at the press and its changes don't
  // redraw the switch.
  const store = useAppStore();
  const isWide = useIsWide();
  const isOffered = useAppSelector(selectIsOffered);
  // Stays below the hooks, which must run in the same order on each render.
  if (!show || !isOffered) return null;

  function collect() {
    // Taken before the dispatches, so the store id and the address below are those from before the
    // switch.
    const state = store.getState();
    trackEvent('collection_switch_from_delivery', { screenName });
    chooseListOrderType(store, COLLECTION);
    store.dispatch(updateChangeOrdertypeAction(COLLECTION));
    store.dispatch(slotValidationAction(selectStoreConfigResponse(state)?.id));
    if (!isValidElement(state.addressState.deliveryAddress?.id))
      store.dispatch(setIsNewUserLOcation(true));
    // Comes last, so a screen that leaves on it does so with the order already changed.
    onPress?.();
  }

  return (
    <View style={containerStyle}>
      <SelectOrderTypeView
        screenName={screenName}
        orderType={DELIVERY}
        isLandscapeTabletWebDevice={isWide}
        onPress={collect}
      />
    </View>
  );
});
