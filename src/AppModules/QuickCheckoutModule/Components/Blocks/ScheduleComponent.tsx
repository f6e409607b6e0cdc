/*
 * Shows when the order is wanted, with a line of detail below or beside it, and the word for
 * changing it where a change is possible. The kind of order, the event, the chosen slot and the
 * date-only setting are read from the store and reduced to one text key and two flags. The
 * component turns the key into words and arranges the parts. It has no press handler; the card
 * that CheckoutComponent puts around it takes the press.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import {
  selectSelectedEventType,
  selectselectedBasketPreOrderSlots,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { preOrderSelectDateOnly } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { getPaymentMethodType } from '../../Utils/getPaymentMethodType';
import { RenderSubLabel } from '../RenderSubLabel';
import { TitleView } from '../TitleView';
import { CHECKOUT_SCREEN } from './CheckoutCard';

/**
 * Yields the key of a text and not the words, so it needs nothing but the state. ScheduleComponent
 * looks the key up in the current language, which means that each result of getPaymentMethodType
 * must exist among the texts.
 */
const selectLabel = (state: RootState) =>
  getPaymentMethodType({
    orderType: selectOrderType(state),
    isOrderNow: isOrderNowEvent(selectSelectedEventType(state)),
    hasSlot: Boolean(selectUserSelectedPreorderSlot(state)),
    isDateOnly: preOrderSelectDateOnly(state),
  });

/** An event without further times has nothing to change. */
const selectCanChange = (state: RootState): boolean =>
  !selectIsEventOrder(state) || selectselectedBasketPreOrderSlots(state)?.length !== 0;

/** For when the order is wanted. */
export function ScheduleComponent() {
  const styles = useCheckoutComponentStyle();
  const texts = useTexts();
  const label = texts[useAppSelector(selectLabel)];
  // Without an event order this is true whatever the slots are. For an event, a list of length 0
  // gives false, while a missing list gives undefined, which differs from 0, so the word for
  // changing is still shown.
  const canChange = useAppSelector(selectCanChange);
  // Selects the layout here, apart from its part in the choice of the label: with dates only,
  // label and detail stand in one row with a gap of 5, otherwise one below the other.
  const isDateOnly = useAppSelector(preOrderSelectDateOnly);
  return (
    <View>
      <TitleView title={texts.SCHEDULE} />
      <View style={[styles.row, { alignItems: 'flex-end' }]}>
        <View style={[{ flexShrink: 1 }, isDateOnly && { flexDirection: 'row', columnGap: 5 }]}>
          <K3VText
            screenName={CHECKOUT_SCREEN}
            id={`button_text_${label}`}
            numberOfLines={2}
            style={styles.optionSelected}
          >
            {label}
          </K3VText>
          <RenderSubLabel />
        </View>
        {canChange && (
          <K3VText screenName={CHECKOUT_SCREEN} id="schedule_later_text" style={styles.cardBtn}>
            {texts.CHANGE}
          </K3VText>
        )}
      </View>
    </View>
  );
}
