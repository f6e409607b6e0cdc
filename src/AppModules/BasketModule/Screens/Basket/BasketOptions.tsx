import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { AllergyInstructionModal } from '#/AppModules/MenuModule/Components/ItemSheet/AllergyInstructionModal';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectGroupParticipant } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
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
import type { useOrderNotes } from './useOrderNotes';

interface OptionRowProps {
  readonly title: string;
  readonly onPress: () => void;
  readonly right?: ReactNode;
  /** False: money is what the row is about. */
  readonly plusIcon?: boolean;
}

/** A row that adds something to the order. */
export function OptionRow({ title, onPress, right, plusIcon = true }: OptionRowProps) {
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
          <K3VText style={[styles.optionTitle, isPayment && styles.boldTitle]}>{title}</K3VText>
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
