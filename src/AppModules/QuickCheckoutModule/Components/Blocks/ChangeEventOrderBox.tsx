/*
 * Shows the table or seat of an order beside an edit icon. It handles no press itself:
 * OrderTypeDetails puts it inside a CheckoutCard, which takes the press for the whole box.
 */
import { View } from 'react-native';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { selectTableName } from '../Address/addressFacts';

/** The table or the seat that the order is brought to. */
export function ChangeEventOrderBox({ screenName }: { readonly screenName: string }) {
  const styles = useCheckoutComponentStyle();
  const texts = useTexts();
  // Chooses the label by the same test that selectTableName uses to choose the name, so the two
  // agree.
  const isAtTable = useAppSelector(IsDineInEnabled);
  const place = useAppSelector(selectTableName);
  // Without a name the label stands alone, followed by a space instead of the word undefined.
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
