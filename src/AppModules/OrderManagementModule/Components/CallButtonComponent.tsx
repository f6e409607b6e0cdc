import { useWindowDimensions } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import { dialTakeaway } from '../Utils/dialTakeaway';

export interface CallButtonComponentProps {
  readonly screenName: string;
  /** Dialled as it is. */
  readonly storePhoneNumber: LooseNumber | Missing;
  readonly addBottomMargin?: boolean;
}

/** Two of them stand side by side: this one and that of the chat. */
function useHelpButtonWidth() {
  const { width } = useWindowDimensions();
  if (isWeb()) return { flexGrow: 1, flexBasis: 0 };
  return device.isTablet ? undefined : { width: (width - 50) / 2.1 };
}

/** Calls the takeaway. */
export function CallButtonComponent({
  screenName,
  storePhoneNumber,
  addBottomMargin = false,
}: CallButtonComponentProps) {
  const styles = useStyles();
  const width = useHelpButtonWidth();
  const { CALL_TAKEAWAY } = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id="call_button_clicked"
      style={[styles.box, width, addBottomMargin && { marginBottom: isIOS() ? 15 : 30 }]}
      onPress={() => dialTakeaway(storePhoneNumber)}
    >
      <K3VText screenName={screenName} id="call_takeaway_clicked" style={styles.text}>
        {CALL_TAKEAWAY}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  box: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.primaryColor,
  },
  text: { ...typography('MEDIUM', 14, 20), textAlign: 'center', color: brandText(colors) },
}));
