/*
 * Draws the ways to ask for another code and keeps them locked until a countdown is over. Both
 * options share that one countdown, so a press on either locks both again. The parent only learns
 * which kind was asked for and does the sending.
 */
import { View } from 'react-native';
import { OTP_TYPE, VIEW_ID } from '#/AppModules/AuthModule/OtpConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { useCountdown } from './useCountdown';

interface OTPResendButtonProps {
  readonly screenName: string;
  /** How the number gets its codes. */
  readonly type?: string;
  /** Until a code may be asked for again. */
  readonly second?: number;
  /**
   * Gets OTP_TYPE.SMS or OTP_TYPE.CALL, according to the option pressed.
   */
  readonly onPress?: (kind: string) => void;
}

interface OptionProps {
  readonly screenName: string;
  readonly id: string;
  readonly icon: IconName;
  /**
   * Also the id of the text that shows it, so that id changes with the language.
   */
  readonly label: string;
  readonly isEnabled: boolean;
  readonly onPress: () => void;
}

/**
 * One option, an icon above its label. It knows nothing of the countdown: its parent decides
 * through isEnabled, which governs both the press and the colour.
 */
function Option({ screenName, id, icon, label, isEnabled, onPress }: OptionProps) {
  const styles = useStyles();
  const colors = useColors();
  // Only the enabled colour is fitted to the background; a locked option is grey.
  const color = isEnabled ? legibleOn(colors.white, colors.blue) : colors.textGrey;
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={id}
      disabled={!isEnabled}
      style={styles.option}
      onPress={onPress}
    >
      <K3VIcon icon={icon} size={22} color={color} />
      <K3VText screenName={screenName} id={label} style={[styles.label, { color }]}>
        {label}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** Asks for another code: as a text, or read out in a call. A fixed line can only be called. */
export function OTPResendButton({
  screenName,
  type = '',
  second = 30,
  onPress,
}: OTPResendButtonProps) {
  const texts = useTexts();
  const styles = useStyles();
  // Starts when the button is mounted, so after a code has just been sent the user waits 30 s
  // unless the parent gives another time.
  const { isOver, restart } = useCountdown(second);

  // Restarts the countdown before telling the parent, so the options lock even if the request then
  // fails or no onPress was given. A parent that wants them open sooner has to mount the button
  // anew with a shorter time.
  function ask(kind: string) {
    restart();
    onPress?.(kind);
  }
  // An unknown or empty type gets both options; just OTP_TYPE.CALL drops the text message, and the
  // divider with it.
  return (
    <View style={styles.row}>
      {type !== OTP_TYPE.CALL && (
        <>
          <Option
            screenName={screenName}
            id={VIEW_ID.RESEND_SMS_BUTTON}
            icon={FONT_ICON.MESSAGE}
            label={texts.RESEND_SMS}
            isEnabled={isOver}
            onPress={() => ask(OTP_TYPE.SMS)}
          />
          <View style={styles.divider} />
        </>
      )}
      <Option
        screenName={screenName}
        id={VIEW_ID.RESEND_CALL_BUTTON}
        icon={FONT_ICON.CALL_FILLED}
        label={texts.GET_OTP_ON_CALL}
        isEnabled={isOver}
        onPress={() => ask(OTP_TYPE.CALL)}
      />
    </View>
  );
}

/**
 * Defined below the components that use it, which works because they first run after the whole
 * module has been evaluated. As each option takes an equal share of the row, a lone call option
 * fills it.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'center' },
  option: { flex: 1, minHeight: 56, alignItems: 'center', justifyContent: 'center', gap: 4 },
  label: { ...typography('REGULAR', 13), textAlign: 'center' },
  divider: { width: 1, marginVertical: 8, backgroundColor: colors.borderColor },
}));
