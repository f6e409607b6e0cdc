import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { EventOrderBackground } from '../Components/EventOrderBackground';
import { TableGrid } from '../Components/TableGrid';
import { useNeedsEvent } from '../Components/useOpenEvents';
import { selectedTableID } from '../EventOrderActions';
import { EVENT_TABLE_COLUMN, SCREEN_NAME, VIEW_ID } from '../EventOrderConstants';
import {
  selectIsfromBasketFlow,
  selectSelectedTableId,
  selectTableDetailsInStoreConfig,
} from '../EventOrderSelectors';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';
import type { Table } from '../Utils/tables';

const screenName = SCREEN_NAME.TABLE_SELECTION;

/** Where the guest of an event sits. */
export default function TableSelection() {
  const styles = useEventOrderStyle();
  const texts = useTexts();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const tables = useAppSelector(selectTableDetailsInStoreConfig);
  const selectedId = useAppSelector(selectSelectedTableId);
  const isFromBasket = useAppSelector(selectIsfromBasketFlow);
  useNeedsEvent();

  function choose({ id, name }: Table) {
    // A second press would go back from the checkout too.
    if (!navigation.isFocused()) return;
    dispatch(selectedTableID(id, name));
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
      </View>
    </EventOrderBackground>
  );
}
