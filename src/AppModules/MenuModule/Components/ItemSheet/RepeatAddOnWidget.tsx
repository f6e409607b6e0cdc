import { useEffect } from 'react';
import { View } from 'react-native';
import type { BasketAddOn } from '#/AppModules/BasketModule/BasketModels';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useRepeatAddOnWidgetStyle } from '../../Styles/RepeatAddOnWidgetStyle';
import { calculateAddonsTotal } from '../../Utils/AddOns/addOnPrices';

interface RepeatAddOnWidgetProps {
  readonly isVisible: boolean;
  readonly itemName?: string;
  readonly addOns: readonly BasketAddOn[];
  readonly onRepeat: () => void;
  readonly onChooseAgain: () => void;
  readonly onClose: () => void;
}

const SCREEN = SCREEN_NAME.REPEAT_ADD_ON_WIDGET;
const PAUSE_MS = 500;

/** Asks whether an item comes with the same add-ons again. */
export function RepeatAddOnWidget({
  isVisible,
  itemName,
  addOns,
  onRepeat,
  onChooseAgain,
  onClose,
}: RepeatAddOnWidgetProps) {
  const styles = useRepeatAddOnWidgetStyle();
  const { REPEAT_LAST, NEW_ADD_ON } = useTexts();
  const repeat = useLeadingPress(onRepeat, PAUSE_MS);
  useEffect(() => logScreen(ANALYTICS_SCREENS.REPEAT_ADD_ON_WIDGET), []);
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      animationIn="slideInUp"
      style={styles.modal}
      aria-label={itemName}
      onBackdropPress={onClose}
      onRequestClose={onClose}
    >
      <View style={styles.sheet}>
        <View style={styles.top}>
          <View style={styles.texts}>
            <K3VText
              screenName={SCREEN}
              id={VIEW_ID.ITEM_NAME_TEXT}
              role="heading"
              aria-level={2}
              numberOfLines={1}
              style={styles.itemName}
            >
              {itemName}
            </K3VText>
            <K3VText screenName={SCREEN} id={VIEW_ID.ADD_ON_TEXT} style={styles.addOnText}>
              {addOns.map(({ name }) => name).join(', ')}
            </K3VText>
            <K3VText screenName={SCREEN} id={VIEW_ID.ADD_ON_TEXT} style={styles.addOnTotal}>
              {calculateAddonsTotal(addOns)}
            </K3VText>
          </View>
          <CloseButton
            screenName={SCREEN}
            id={VIEW_ID.REPEAT_ADDON_CLOSE_BUTTON}
            size={16}
            style={styles.closeButton}
            onPress={onClose}
          />
        </View>
        <View style={styles.buttons}>
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.REPEAT_LAST_BUTTON}
            mode="outlined"
            title={REPEAT_LAST}
            onPress={repeat}
            style={styles.repeatButton}
            buttonTextStyle={styles.repeatButtonText}
          />
          <K3VButton
            screenName={SCREEN}
            id={VIEW_ID.ADD_ON_BUTTON}
            title={NEW_ADD_ON}
            onPress={onChooseAgain}
            style={styles.newAddOnButton}
            buttonTextStyle={styles.newAddOnButtonText}
          />
        </View>
      </View>
    </K3VModalWrapper>
  );
}
