/*
 * Draws the switch between delivery and collection and puts a customer's choice in the store. It
 * also corrects a choice the takeaway doesn't serve: an effect dispatches the other type, by the
 * same action as a press. The new type comes back through the selector, and the check runs again
 * on it.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { selectIsServed } from '#/AppModules/AddressModule/Utils/selectIsServed';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectNextAvailableDaysSlots } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { SelectOrderTypeView } from '#/YumviaApp/TakeawayListModule/Components/OrderType/SelectOrderTypeView';
import { updateChangeOrdertypeAction } from '../../MenuActions';
import { SCREEN_NAME } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';

const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** Delivery or collection, on the menu that is open. */
export function SelectedOrderTypeComponent() {
  const styles = useNewMenuStyle();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  const orderType = useAppSelector(selectOrderType);
  // Both are asked for whatever the current type is, since the switch has to show which of the two
  // can be chosen.
  const isDelivered = useAppSelector((state) => selectIsServed(state, DELIVERY));
  const isCollected = useAppSelector((state) => selectIsServed(state, COLLECTION));
  // An order at a table has its type from the table, so it isn't moved to another one.
  const isAtTable = useAppSelector(({ dineInState }) => Boolean(dineInState.selectedDineInTableId));
  // There is none until some order type has a slot, so no two types can send each other away.
  const hasSlots = useAppSelector((state) => Boolean(selectNextAvailableDaysSlots(state)));

  // With delivery chosen and not served this is true, and the effect goes to collection; with
  // collection chosen and not served it goes to delivery. A type that is neither of the two can't
  // be lost.
  const isLost =
    (orderType === DELIVERY && !isDelivered) || (orderType === COLLECTION && !isCollected);
  const movesOn = isLost && hasSlots && !isAtTable;
  // Dispatching has to wait for an effect, since a store update during render isn't allowed. The
  // dependencies are plain values, so a render that changes none of them doesn't dispatch again.
  useEffect(() => {
    if (movesOn)
      dispatch(updateChangeOrdertypeAction(orderType === DELIVERY ? COLLECTION : DELIVERY));
  }, [movesOn, orderType, dispatch]);

  return (
    <View style={styles.selectOrderTypeView}>
      <SelectOrderTypeView
        screenName={SCREEN_NAME.MENU_SEARCH_SCREEN}
        orderType={orderType}
        onPress={(chosen) => dispatch(updateChangeOrdertypeAction(chosen))}
        isDeliveryAvailbale={isDelivered}
        isCollectionAvailable={isCollected}
        isLandscapeTabletWebDevice={isWide}
      />
    </View>
  );
}
