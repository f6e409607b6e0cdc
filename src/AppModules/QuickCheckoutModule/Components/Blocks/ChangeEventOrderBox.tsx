import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { getDineInTableDetails, IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { selectSelectedTableName } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';

const selectPlace = (state: RootState) =>
  IsDineInEnabled(state)
    ? getDineInTableDetails(state)?.table_name
    : selectSelectedTableName(state);

/** The table or the seat that the order is brought to. */
export function ChangeEventOrderBox({ screenName }: { readonly screenName: string }) {
  const styles = useCheckoutComponentStyle();
  const texts = useTexts();
  const isAtTable = useAppSelector(IsDineInEnabled);
  const place = useAppSelector(selectPlace);
  return (
    <View style={styles.row}>
      <K3VText screenName={screenName} id="seat_label" style={styles.optionSelected}>
        {isAtTable ? `${texts.TABLE} :` : texts.SELECTEDSEAT}
        <K3VText screenName={screenName} id="seat_no">{` ${place ?? ''}`}</K3VText>
      </K3VText>
      <K3VIcon icon={FONT_ICON.EDIT} size={19} />
    </View>
  );
}
