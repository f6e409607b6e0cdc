import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { resetBasket, updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { TableGrid } from '#/AppModules/EventOrderModule/Components/TableGrid';
import { resetEventOrderDetails } from '#/AppModules/EventOrderModule/EventOrderActions';
import { VIEW_ID } from '#/AppModules/EventOrderModule/EventOrderConstants';
import { selectTableDetailsInStoreConfig } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import type { Table } from '#/AppModules/EventOrderModule/Utils/tables';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { resetPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectIsNewDineInFlowEnabled } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  setDineInASOrderType,
  setSelectedDineInTableDetails,
  setSelectedDineInTableId,
  setShowDineInFlag,
} from '../DineInActions';
import { DINE_IN_TABLE_COLUMN, SCREEN_NAME } from '../DineInConstants';
import { getselectedDineInTableId } from '../DineInSelectors';
import { useDineInStyle } from '../Styles/dineInStyle';

/** From here on the order is for a table. */
function useStartDineIn() {
  const store = useAppStore();
  const { dispatch } = store;
  const isWide = useIsWide();
  return function startDineIn() {
    const state = store.getState();
    // A link that names no table has changed it already: what was chosen till then goes to the table.
    const goesOn = state.addressState.selectedTAOrderType === ORDER_TYPE.RESTAURANT;
    // But not what he orders with others.
    if (!goesOn || selectGroupOrdering(state)) {
      tellOfLeftBasket(state);
      dispatch(resetBasket());
    }
    // An order can't be for an event as well.
    if (selectIsEventOrder(state)) dispatch(resetEventOrderDetails());
    // The menu would be that of a time which can't be changed at a table.
    dispatch(resetPreorderSlot(true));
    dispatch(setDineInASOrderType(ORDER_TYPE.RESTAURANT));
    dispatch(setShowDineInFlag(true));
    if (isWide || !selectIsNewDineInFlowEnabled(state)) handleNavigation('menu_screen');
    else handleNavigation('takeaway_list_screen', { screen: 'menu_screen' });
  };
}

/** A link names its table, which is taken each time that the page comes to the front. */
function useLinkedTable(
  route: ScreenRoute<'dine-in'> | undefined,
  tables: readonly Table[],
  onFound: (table: Table) => void,
) {
  const isFocused = useIsFocused();
  const choose = useEffectEvent(onFound);
  useEffect(() => {
    const name = route?.params?.tN;
    const table = isFocused && name ? tables.find((one) => one.name === name) : undefined;
    if (table) choose(table);
  }, [isFocused, route, tables]);
}

interface DineInComponentProps {
  /** Of the page; the modal has none. */
  readonly route?: ScreenRoute<'dine-in'>;
  readonly isFromModal?: boolean;
  readonly closeDineInModal?: () => void;
}

/** Asks at which table of the restaurant the guest sits. */
export function DineInComponent({
  route,
  isFromModal = false,
  closeDineInModal,
}: DineInComponentProps) {
  const styles = useDineInStyle();
  const texts = useTexts();
  const { dispatch, persistor } = useAppStore();
  const tables = useAppSelector(selectTableDetailsInStoreConfig);
  const isLoading = useAppSelector(selectStoreConfigResponse) == null && !tables.length;
  const selectedId = useAppSelector(getselectedDineInTableId);
  const startDineIn = useStartDineIn();

  async function choose({ id, name }: Table) {
    // All tabs of a site have one basket.
    if (isWeb() && !isFromModal) await persistor?.takeOtherTabsBasket();
    dispatch(setSelectedDineInTableId(id));
    dispatch(setSelectedDineInTableDetails({ table_id: id, table_name: name }));
    if (isFromModal) {
      closeDineInModal?.();
      // The service's cart still names the old table.
      dispatch(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
    } else startDineIn();
  }
  useLinkedTable(route, tables, choose);

  return (
    <View style={styles.card}>
      <K3VText role="heading" aria-level={isFromModal ? 2 : 1} style={styles.heading}>
        {texts.SELECT_BELOW}
      </K3VText>
      {isLoading ? (
        <Spinner size="large" />
      ) : (
        <TableGrid
          tables={tables}
          selectedId={selectedId}
          columnsByMode={DINE_IN_TABLE_COLUMN}
          screenName={SCREEN_NAME.DINE_IN}
          id={VIEW_ID.EVENT_TABLE}
          aria-label={texts.SELECT_BELOW}
          onChoose={choose}
        />
      )}
    </View>
  );
}
