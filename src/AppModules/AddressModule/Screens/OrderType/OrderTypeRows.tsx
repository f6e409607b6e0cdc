import { View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import type { ServedOrderType } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';
import { SCREEN_NAME, VIEW_ID } from '../../AddressViewConstants';
import { selectIsServed } from '../../Utils/selectIsServed';
import { useOrderTypeSelectionStyle } from './orderTypeSelectionStyle';

const screenName = SCREEN_NAME.ORDER_TYPE_SELECTION_MODAL;

const ROWS = [
  {
    orderType: ORDER_TYPE.DELIVERY,
    flag: 'show_delivery',
    label: 'DELIVERY',
    radioId: VIEW_ID.RADIO_BUTTON_DELIVERY,
    labelId: VIEW_ID.DELIVERY_TEXT,
    greysRing: false,
  },
  {
    orderType: ORDER_TYPE.COLLECTION,
    flag: 'show_collection',
    label: 'COLLECTION',
    radioId: VIEW_ID.RADIO_BUTTON_COLLECTION,
    labelId: VIEW_ID.COLLECTION_TEXT,
    greysRing: true,
  },
] as const;

type Row = (typeof ROWS)[number];

interface OrderTypeRowsProps {
  readonly onChoose: (orderType: ServedOrderType) => void;
}

function OrderTypeRow({ row, onChoose }: OrderTypeRowsProps & { readonly row: Row }) {
  const { orderType, label, radioId, labelId, greysRing } = row;
  const styles = useOrderTypeSelectionStyle();
  const texts = useTexts();
  const isChosen = useAppSelector((state) => selectOrderType(state) === orderType);
  const isServed = useAppSelector((state) => selectIsServed(state, orderType));
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.CHECKBOX_VIEW}
      role="radio"
      aria-checked={isChosen}
      disabled={!isServed}
      style={styles.row}
      onPress={() => onChoose(orderType)}
    >
      <RadioMark
        screenName={screenName}
        id={radioId}
        isChecked={isChosen}
        isGreyed={greysRing && !isServed}
      />
      <K3VText
        screenName={screenName}
        id={labelId}
        style={[styles.label, !isServed && styles.dimmed]}
      >
        {texts[label]}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** The order types that the takeaway offers; those that it doesn't take now are dimmed. */
export function OrderTypeRows({ onChoose }: OrderTypeRowsProps) {
  const store = useAppSelector(selectStoreConfigResponse);
  const offered = ROWS.filter(({ flag }) => boolValue(store?.[flag]));
  return (
    <View {...setTestId(screenName, VIEW_ID.USER_LOGGED_OUT_VIEW)}>
      {offered.map((row) => (
        <View key={row.orderType}>
          <K3VDivider />
          <OrderTypeRow row={row} onChoose={onChoose} />
        </View>
      ))}
    </View>
  );
}
