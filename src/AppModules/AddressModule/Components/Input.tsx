/*
 * Draws an outlined text field with a label that moves between the field's middle and its upper
 * edge, and optional parts around it: a prefix, an accessory, a helper text and an error line. The
 * text stays with the caller; only the focus and the measured height are state here. Whether the
 * field is wrong comes from error alone, while leftOut or errorText supply the words. Those words
 * are shared by the form, the accessibility props and the visible line.
 */
import { type ReactNode, type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import {
  type StyleProp,
  type TextInputInstance,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { boxShadow } from '#/K3VBaseModule/UI/CustomUI/Card/boxShadow';
import { AppIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import {
  errorNote,
  errorWords,
  FieldError,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { FloatingLabel } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FloatingLabel';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useFormField } from '#/K3VBaseModule/UI/Form/Form';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import type { Theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getColorSchemeColors, useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { knowsVisiblePassword } from '#/platform/ui/keyboard';
import { TextField, typedSize } from '#/platform/ui/textField';
import type { TextFieldProps } from '#/platform/ui/textField/types';
import { ANDROID_TEXT_FIELD_PROPS } from '../AddressViewConstants';

type Tokens = Theme['component']['input'];
/**
 * Gets the field's id instead of the event, so one listener can serve several fields. It is
 * undefined for a field without an id.
 */
type Listener = (id: string | undefined) => void;

/**
 * The omitted props come back below with another meaning: style is for the outer block, and the
 * listeners take an id.
 */
export interface InputProps
  extends Omit<TextFieldProps, 'style' | 'onFocus' | 'onBlur' | 'onEndEditing'> {
  readonly screenName?: string;
  readonly label?: string;
  readonly required?: boolean;
  /**
   * Just its truthiness counts: any truthy value makes the field wrong. The words shown come from
   * errorText or leftOut.
   */
  readonly error?: unknown;
  readonly errorText?: string;
  /**
   * Any number but 0 also brings up the alert icon, even while there is no error.
   */
  readonly errorNumberOfLines?: number;
  readonly helperText?: string;
  /** Says which signs of the text can't be sent. The rest can, so the field isn't wrong. */
  readonly leftOut?: string;
  readonly prefixTxt?: string;
  /**
   * Is handed the grey of the label, to draw in a matching colour. It isn't called while the alert
   * icon takes its place.
   */
  readonly renderRightAccessory?: ((color: string) => ReactNode) | null;
  /** Keeps the accessory where an error would show its icon. */
  readonly isPasswordField?: boolean;
  /** For a text that is reformatted as it is typed, which Android's keyboards would double. */
  readonly handleDuplicates?: boolean;
  readonly radius?: keyof Tokens['radius'];
  readonly size?: keyof Tokens['size'];
  readonly inputRef?: Ref<TextInputInstance>;
  /** What the field stands on, if not on the page: the label covers the border with it. */
  readonly surfaceColor?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly inputStyle?: StyleProp<TextStyle>;
  readonly onFocus?: Listener;
  readonly onBlur?: Listener;
  readonly onEndEditing?: Listener;
}

/**
 * Size of the raised label relative to the typed text: at a font size of 16 it looks like 13.6.
 */
const RAISED_SCALE = 0.85;

/** An outlined field whose label rises into its border. */
export function Input({
  screenName,
  id,
  label,
  required = false,
  error,
  errorText,
  errorNumberOfLines,
  helperText,
  leftOut,
  prefixTxt,
  renderRightAccessory,
  isPasswordField = false,
  handleDuplicates = false,
  radius = 'xs',
  size = 'sm',
  inputRef,
  surfaceColor,
  style,
  inputStyle,
  onFocus,
  onBlur,
  onEndEditing,
  ...rest
}: InputProps) {
  const colors = useColors();
  const styles = useStyles();
  const tokens = useTheme().component.input;
  const { height, padding, margin } = tokens.size[size];
  // Used for the typed text and the label alike, so the resting label looks like a text in the
  // field.
  const fontSize = typedSize(tokens.size[size].fontSize);
  // Ties the field to the line below it: the accessibility props refer to this id and FieldError
  // carries it.
  const errorId = useId();
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(inputRef, () => field.current as TextInputInstance, []);
  const [hasFocus, setHasFocus] = useState(false);
  // When both are given, leftOut wins over errorText, in the form as well as on the screen.
  const reason = leftOut ?? errorText;
  // Height of the prefix and the field together, which the label needs for its rise. The label is
  // centred in this block and moves up by half of it: at 48 it rises 24 and ends with its middle
  // on the top edge. Until a layout is measured, or if it measures 0, the height from the theme is
  // used.
  const [blockHeight, setBlockHeight] = useState<number>(height);

  const hasError = Boolean(error);
  // A field without an editable prop counts as open; only an explicit false closes it.
  const ofForm = useFormField(field, {
    isWrong: hasError,
    reason,
    isOpen: rest.editable !== false,
  });
  // A password field never swaps its accessory for the alert icon, so its error shows in the
  // border and the words only.
  const showsAlert = (hasError || Boolean(errorNumberOfLines)) && !isPasswordField;
  const accessory = showsAlert ? (
    <K3VIcon icon={AppIcon.dispute} size={22} color={colors.borderRed} />
  ) : (
    renderRightAccessory?.(colors.textGrey)
  );
  // The accessory is a square as wide as the field is high, so with one the right padding grows to
  // that height and the text ends before it. At a height of 48 that is 48 on the right, and 12
  // above and below. Red is tested before blue, so a wrong field stays red while it has the focus.
  const box: TextStyle = {
    // The border shows the focus.
    outlineWidth: 0,
    height,
    fontSize,
    paddingVertical: height / 4,
    paddingLeft: padding,
    paddingRight: accessory ? height : padding,
    borderWidth: tokens.borderWidth,
    borderRadius: tokens.radius[radius],
    borderColor: hasError ? colors.borderRed : hasFocus ? colors.blue : colors.borderColor,
    boxShadow: hasFocus ? boxShadow([tokens.shadow]) : undefined,
  };

  // The order of the props on the field matters, as later ones win. The caller's rest overrides
  // the defaults before it, such as the aria-label; the Android props come after rest because they
  // must hold against it; and ref, the listeners and the style come last, since the focus state
  // and the form depend on them. A multiline field doesn't get the form's props, though it is
  // still registered with the form.
  return (
    <View style={[{ marginBottom: margin, zIndex: 1 }, style]}>
      <View onLayout={({ nativeEvent }) => setBlockHeight(nativeEvent.layout.height || height)}>
        {prefixTxt ? <K3VText style={styles.prefix}>{prefixTxt}</K3VText> : null}
        <TextField
          {...(!rest.multiline && ofForm)}
          aria-label={label}
          placeholderTextColor={colors.textGrey}
          {...(required && { 'aria-required': true })}
          {...(leftOut && errorNote(errorId, leftOut))}
          {...(hasError && errorWords(errorId, reason))}
          {...setTestId(screenName, id)}
          {...rest}
          {...(handleDuplicates && knowsVisiblePassword && ANDROID_TEXT_FIELD_PROPS)}
          ref={field}
          onFocus={() => {
            // State first, then the caller: the label rises and the border turns blue whether or
            // not anyone listens.
            setHasFocus(true);
            onFocus?.(id);
          }}
          onBlur={() => {
            // The label sinks back only if the field is empty, as a value keeps it raised without
            // the focus.
            setHasFocus(false);
            onBlur?.(id);
          }}
          onEndEditing={() => onEndEditing?.(id)}
          style={[styles.input, box, inputStyle]}
        />
        {label ? (
          <FloatingLabel
            isRaised={hasFocus || Boolean(rest.value)}
            scale={RAISED_SCALE}
            restsAt={0}
            risesTo={-blockHeight / 2}
            duration={200}
            style={[styles.label, { marginHorizontal: padding / 2 }]}
          >
            <K3VText
              numberOfLines={1}
              style={[
                styles.labelText,
                { fontSize, paddingHorizontal: padding / 2 },
                surfaceColor ? { backgroundColor: surfaceColor } : undefined,
              ]}
            >
              {label}
              {required && <K3VText style={styles.star}> *</K3VText>}
            </K3VText>
          </FloatingLabel>
        ) : null}
        {accessory ? (
          <View style={[styles.accessory, { height, width: height }]}>{accessory}</View>
        ) : null}
      </View>
      {helperText ? <K3VText style={styles.note}>{helperText}</K3VText> : null}
      {(hasError || leftOut) && (
        <FieldError
          screenName={screenName}
          id={id}
          nativeID={errorId}
          numberOfLines={errorNumberOfLines}
          style={[styles.error, { marginLeft: padding }]}
        >
          {reason}
        </FieldError>
      )}
    </View>
  );
}

/**
 * label fills the whole block and centres its text, which is what makes half the block's height
 * the right distance to rise. Its origin at the left keeps the start of the text in place while it
 * shrinks. labelText needs a background, or the border would run through the raised label. The
 * accessory hangs from the bottom, so a prefix above the field doesn't push it out of line.
 */
const useStyles = makeStyles((colors) => ({
  input: { ...typography('REGULAR'), color: colors.textMain },
  label: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-start',
    justifyContent: 'center',
    transformOrigin: 'left center',
  },
  labelText: {
    ...typography('REGULAR'),
    color: colors.textGrey,
    backgroundColor: getColorSchemeColors(colors).white,
  },
  star: { color: colors.borderRed },
  prefix: { ...typography('REGULAR', 12), color: colors.textGrey },
  accessory: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  note: { ...typography('MEDIUM', 11), color: colors.textGrey, marginTop: 4 },
  error: { ...typography('REGULAR', 12), color: colors.borderRed, marginTop: 4 },
}));
