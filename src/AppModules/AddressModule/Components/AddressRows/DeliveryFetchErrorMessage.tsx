import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useAddressRowStyles, warningColor } from './useAddressRowStyles';

interface DeliveryFetchErrorMessageProps {
  readonly screenName: string;
  readonly onPress: () => void;
}

/** The takeaway couldn't be asked about an address; a press asks again. */
export function DeliveryFetchErrorMessage({ screenName, onPress }: DeliveryFetchErrorMessageProps) {
  const styles = useAddressRowStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity onPress={onPress} style={styles.retry}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.DELIVERY_NOT_AVAILABLE_TEXT}
        style={styles.deliveryNotAvailableText}
      >
        {texts.NETWORK_ERROR_FOR_DELIVERY_ADDRESS_FETCH}
      </K3VText>
      <K3VIcon name={FONT_ICON.RESET} size={18} color={warningColor(useColors())} />
    </K3VTouchableOpacity>
  );
}
