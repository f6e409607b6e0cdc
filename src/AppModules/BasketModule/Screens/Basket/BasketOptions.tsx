import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectAddressForDelivery } from '#/AppModules/AddressModule/AddressSelectors';
import { AllergyInstructionModal } from '#/AppModules/MenuModule/Components/ItemSheet/AllergyInstructionModal';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectOrderInstructionsLimit, selectShowOrderInstructions } from '../../BasketSelectors';
import { VIEW_ID } from '../../BasketViewIds';
import { getInstuctionTitleText } from '../../Utils/instructions';
import { useBasketScreenStyle } from './basketScreenStyle';
import { selectOffersWallet } from './orderFacts';
import type { useOrderNotes } from './useOrderNotes';

interface OptionRowProps {
  readonly title: string;
  /** What has been added. */
  readonly text?: string;
  readonly onPress: () => void;
  readonly right?: ReactNode;
  /** False: money is what the row is about. */
  readonly plusIcon?: boolean;
}

/** A row that adds something to the order. */
export function OptionRow({ title, text, onPress, right, plusIcon = true }: OptionRowProps) {
  const styles = useBasketScreenStyle();
  const texts = useTexts();
  const { textGrey } = useColors();
  const isCoupon = title === texts.COUPON_TEXT;
  const isPayment = isCoupon || title === texts.ADD_GIFT_CARD;
  return (
    <>
      <View style={isPayment ? styles.paymentOption : styles.option}>
        <K3VTouchableOpacity
          screenName={SCREEN_NAME.BASKET_SCREEN}
          id={isCoupon ? VIEW_ID.COUPON_CODE_VIEW : VIEW_ID.ADD_MORE_ITEMS_BUTTON}
          style={styles.optionPress}
          onPress={onPress}
        >
          <K3VIcon
            icon={plusIcon ? FONT_ICON.ADD : FONT_ICON.CASH}
            size={setFont(20)}
            color={textGrey}
          />
          <View style={styles.optionTexts}>
            <K3VText style={[styles.optionTitle, isPayment && styles.boldTitle]}>{title}</K3VText>
            {text ? <K3VText style={styles.optionText}>{text}</K3VText> : null}
          </View>
        </K3VTouchableOpacity>
        {right}
      </View>
      {isCoupon && <K3VDivider style={styles.belowCoupon} />}
    </>
  );
}

/** What the customer wants to tell the takeaway, and where he writes it. */
export function InstructionsRow({ notes }: { readonly notes: ReturnType<typeof useOrderNotes> }) {
  const texts = useTexts();
  const [isOpen, setOpen] = useState(false);
  const isShown = useAppSelector(
    (state) => !selectGroupParticipant(state) && selectShowOrderInstructions(state),
  );
  const businessType = useAppSelector((state) => selectStoreConfigResponse(state)?.businessType);
  const maxLength = useAppSelector(selectOrderInstructionsLimit);
  if (!isShown) return null;
  return (
    <>
      <OptionRow
        title={getInstuctionTitleText(businessType, notes.text !== '', texts)}
        text={notes.text}
        onPress={() => setOpen(true)}
      />
      <AllergyInstructionModal
        isVisible={isOpen}
        onCloseHandler={() => setOpen(false)}
        allergyInfo={notes.text}
        businessType={businessType}
        maxLength={maxLength}
        onSubmit={(text = '') => {
          setOpen(false);
          notes.save(text);
        }}
        onEndEditing={() => {
          logEvent(ANALYTICS_SCREENS.BASKET_SCREEN, ANALYTICS_EVENTS.DELIVERY_INSTRUCTIONS);
          notes.saveRest();
        }}
      />
    </>
  );
}

/** What a saved address tells the driver stands in the checkout, which the device's wallet skips. */
const selectDriverNotes = (state: RootState) =>
  selectIsDelivered(state) && !selectGroupParticipant(state) && selectOffersWallet(state)
    ? selectAddressForDelivery(state)?.delivery_instructions
    : undefined;

export function DriverNotes() {
  const styles = useBasketScreenStyle();
  const { INSTRUCTION_FOR_DELIVERY_PERSON } = useTexts();
  const { textGrey } = useColors();
  const notes = useAppSelector(selectDriverNotes);
  if (!notes) return null;
  return (
    <View style={styles.option}>
      <K3VIcon icon={FONT_ICON.DELIVERY_CAR} size={setFont(20)} color={textGrey} />
      <View style={styles.optionTexts}>
        <K3VText style={styles.optionTitle}>{INSTRUCTION_FOR_DELIVERY_PERSON}</K3VText>
        <K3VText style={styles.optionText}>{notes}</K3VText>
      </View>
    </View>
  );
}
