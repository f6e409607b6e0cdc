/*
 * Draws one labelled text field and reports its changes and blurs together with its `viewId`, so
 * that one pair of handlers can serve a whole form. The text belongs to the form: `value` comes
 * in, what is typed goes out, and only the focus is kept here. `screenName` decides which rule
 * makes the field editable and whether a right icon may be drawn. Because of `memo`, callbacks
 * that keep their identity spare the field a redraw.
 */
import { memo, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { LENGTH } from '#/AppModules/AuthModule/AuthConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { knowsVisiblePassword } from '#/platform/ui/keyboard';
import { VIEW_ID } from '../ProfileViewIds';

/**
 * The picked props reach the text input through `rest`, which is spread last and so wins over the
 * props set before it. `secureTextEntry` is taken out first, since the keyboard depends on it too.
 */
interface ProfileDetailsProps
  extends Pick<
    K3VMUITextInputProps,
    | 'autoFocus'
    | 'returnKeyType'
    | 'autoComplete'
    | 'textContentType'
    | 'secureTextEntry'
    | 'isPassword'
    | 'refuses'
    | 'lengthOf'
  > {
  readonly value?: string;
  readonly viewId?: string;
  /** The label's text. */
  readonly labelId?: string;
  /** The route whose form it stands in: the profile's shows errors by an icon, others keep theirs. */
  readonly screenName?: string;
  /**
   * Wins over `inValidError`: with both set, `errorText` is shown and `invalidErrorText` is not.
   */
  readonly showEmptyError?: boolean;
  readonly inValidError?: boolean;
  /** Goes before `invalidErrorText`. */
  readonly errorText?: string;
  readonly invalidErrorText?: string;
  readonly handleOnChangeText?: (viewId: string, text: string) => void;
  readonly onBlurTextInput?: (viewId: string) => void;
  /**
   * Not called on the profile's own screen, where the right accessory is null.
   */
  readonly renderRightIcon?: (viewId: string) => ReactNode;
  readonly description?: string;
  /**
   * Only with this does the label's colour follow the focus; otherwise the input gets no colour
   * from here.
   */
  readonly isLandscapeTabletWebDevice?: boolean;
  /** Only the form of a new password asks it. */
  readonly editableStatus?: boolean;
  /**
   * Has no say in `editable` on the password screen, where `editableStatus` alone decides. The
   * field of the export address can't be edited even when this is false.
   */
  readonly disabled?: boolean;
}

/**
 * The email field is settled first, by its id. A hidden field gets the default keyboard where
 * `knowsVisiblePassword` holds, and `plainKeyboard()` elsewhere, as fields that aren't hidden do.
 */
function keyboardOf(viewId: string, isSecret: boolean) {
  if (viewId === VIEW_ID.EMAIL_ID_TEXT) return 'email-address';
  return isSecret && knowsVisiblePassword ? 'default' : plainKeyboard();
}

/** A field of the forms that hold a person's details. */
export const ProfileDetails = memo(function ProfileDetails({
  value = '',
  viewId = '',
  labelId,
  screenName,
  showEmptyError = false,
  inValidError = false,
  errorText,
  invalidErrorText,
  handleOnChangeText,
  onBlurTextInput,
  renderRightIcon,
  description,
  isLandscapeTabletWebDevice = false,
  editableStatus,
  disabled = false,
  secureTextEntry = false,
  ...rest
}: ProfileDetailsProps) {
  const styles = useStyles();
  const colors = useColors();
  const [hasFocus, setHasFocus] = useState(false);
  const isOfProfile = screenName === SCREEN_OPTIONS.PROFILE.route_name;
  const isOfPassword = screenName === SCREEN_OPTIONS.CHANGE_PASSWORD.route_name;
  // The form stands on white pages and on grey cards.
  const labelColor = hasFocus ? legibleOn(colors.backgroundGrey, colors.blue) : colors.textMain;
  return (
    <View style={styles.field}>
      <K3VMUITextInput
        isOutlined
        required
        screenName={screenName}
        id={viewId}
        label={labelId}
        value={value}
        keyboardType={keyboardOf(viewId, secureTextEntry)}
        autoCapitalize="none"
        // Nobody would see that a pasted password was cut.
        maxLength={rest.isPassword ? undefined : LENGTH.NAME_MAX_LENGTH}
        secureTextEntry={secureTextEntry}
        editable={isOfPassword ? editableStatus : viewId !== VIEW_ID.EXPORT_MAIL_TEXT && !disabled}
        disabled={disabled}
        error={showEmptyError || inValidError}
        errorText={showEmptyError ? errorText : invalidErrorText}
        isPasswordField={!isOfProfile}
        renderRightAccessory={
          isOfProfile || !renderRightIcon ? null : () => renderRightIcon(viewId)
        }
        color={isLandscapeTabletWebDevice ? labelColor : undefined}
        onChangeText={(text) => handleOnChangeText?.(viewId, text)}
        onFocus={() => setHasFocus(true)}
        onBlur={() => {
          // The focus ends here whether or not the form listens for the blur.
          setHasFocus(false);
          onBlurTextInput?.(viewId);
        }}
        {...rest}
      />
      {description ? <K3VText style={styles.description}>{description}</K3VText> : null}
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  field: { marginBottom: 16 },
  description: { marginTop: 4, ...typography('REGULAR', 10), color: colors.textGrey },
}));
