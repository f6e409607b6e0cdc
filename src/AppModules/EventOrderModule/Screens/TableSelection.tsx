/*
 * Shows the takeaway's tables and stores the one that is pressed. A first order goes on to the
 * slots; one that already has a slot and came from the basket has the basket updated and goes
 * back. Outside the web there is also a button that gives up the event: it clears the event and
 * pre-order choices, updates the basket if there is one, and returns to the basket or leads to the
 * menu.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { resetPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  handleNavigation,
  handleReplace,
  handleSafeGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { EventOrderBackground } from '../Components/EventOrderBackground';
import { TableGrid } from '../Components/TableGrid';
import { useNeedsEvent } from '../Components/useOpenEvents';
import { resetEventOrderDetails, selectedTableID } from '../EventOrderActions';
import { EVENT_TABLE_COLUMN, SCREEN_NAME, VIEW_ID } from '../EventOrderConstants';
import {
  selectIsfromBasketFlow,
  selectSelectedTableId,
  selectTableDetailsInStoreConfig,
} from '../EventOrderSelectors';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';
import type { Table } from '../Utils/tables';

const screenName = SCREEN_NAME.TABLE_SELECTION;

/** Back to what the takeaway sells without an event, which only its phone app does. */
function useLeaveEvent() {
  const navigation = useNavigation();
  const { dispatch, getState } = useAppStore();
  return function leaveEvent() {
    // Taken before the resets, since they put isFromBasket back to false and the choice at the end
    // would then always fall on the menu.
    const state = getState();
    dispatch(resetEventOrderDetails());
    dispatch(resetPreorderSlot(true));
    // Follows both resets, so whatever handles it finds the event's choices already cleared.
    // Without a basket id there is nothing to update.
    if (selectBasketID(state)) dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    // Uses the bare flag, not selectIsfromBasketFlow: leaving goes back to the basket even if no
    // slot was chosen.
    if (state.eventOrderState.isFromBasket) handleSafeGoBack(navigation);
    else handleReplace('menu_screen', {});
  };
}

/** Where the guest of an event sits. */
export default function TableSelection() {
  const styles = useEventOrderStyle();
  const texts = useTexts();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const tables = useAppSelector(selectTableDetailsInStoreConfig);
  const selectedId = useAppSelector(selectSelectedTableId);
  const isFromBasket = useAppSelector(selectIsfromBasketFlow);
  const leaveEvent = useLeaveEvent();
  useNeedsEvent();

  function choose({ id, name }: Table) {
    // A second press would go back from the checkout too.
    if (!navigation.isFocused()) return;
    // Stored before the basket is updated, so that the update can find the new table.
    dispatch(selectedTableID(id, name));
    // Coming from the basket isn't enough: without a slot the guest still goes on to the slots, or
    // the order would be left without a time.
    if (isFromBasket) {
      dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
      handleSafeGoBack(navigation);
    } else handleNavigation('slot_selection');
  }

  return (
    <EventOrderBackground screenName={screenName}>
      <View style={styles.content}>
        <View style={styles.choiceCard}>
          <K3VText role="heading" aria-level={1} style={styles.heading}>
            {texts.SELECT_BELOW}
          </K3VText>
          <TableGrid
            tables={tables}
            selectedId={selectedId}
            columnsByMode={EVENT_TABLE_COLUMN}
            screenName={screenName}
            id={VIEW_ID.EVENT_TABLE}
            aria-label={texts.SELECT_BELOW}
            style={styles.tables}
            onChoose={choose}
          />
        </View>
        {!isWeb() && (
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.LEAVE_EVENT}
            title={texts.ORDER_WITHOUT_EVENT}
            color={null}
            buttonStyle={styles.leaveButton}
            buttonTextStyle={styles.leaveText}
            onPress={leaveEvent}
          />
        )}
      </View>
    </EventOrderBackground>
  );
}
