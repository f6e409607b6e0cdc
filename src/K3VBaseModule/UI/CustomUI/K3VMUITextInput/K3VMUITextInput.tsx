import {
  type ReactNode,
  type Ref,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import { VIEW_ID } from '#/K3VBaseModule/Constants/Constants';
import { useFormField } from '#/K3VBaseModule/UI/Form/Form';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { useLeftOut } from '#/K3VBaseModule/Utils/useLeftOut';
import { isBehindDialog } from '#/platform/ui/dialogFocus';
import { TextField, typedSize } from '#/platform/ui/textField';
import type { TextFieldProps } from '#/platform/ui/textField/types';
import { AppIcon } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VView } from '../K3VView/K3VView';
import { errorNote, errorWords, FieldError } from './FieldError';
import { FloatingLabel, RISES_TO } from './FloatingLabel';
import { useFieldStyles } from './useFieldStyles';

interface Insets {
  readonly top?: number;
  readonly left?: number;
  readonly right?: number;
  readonly bottom?: number;
}

export interface K3VMUITextInputProps
  extends Omit<TextFieldProps, 'id'>,
    Omit<TestIdProps, 'webID'> {
  readonly label?: string;
  /** A frame around the field instead of a line under it. */
  readonly isOutlined?: boolean;
  readonly isEditable?: boolean;
  readonly disabled?: boolean;
  /** Anything truthy shows `errorText`. */
  readonly error?: unknown;
  readonly errorText?: string | null;
  readonly errorColor?: string;
  readonly errorNumberOfLines?: number;
  readonly errorLabelStyle?: StyleProp<TextStyle>;
  readonly labelStyle?: StyleProp<TextStyle>;
  /** Of the label, and of the line while the field has the focus. */
  readonly color?: string;
  readonly tintColor?: string;
  readonly baseColor?: string;
  readonly changeUnderlineColor?: boolean;
  readonly lineWidth?: number;
  /** Stronger than the others, as it is all that shows where the focus is. */
  readonly activeLineWidth?: number;
  readonly dontShowUnderLine?: boolean;
  readonly prefixTxt?: string | null;
  readonly renderRightAccessory?: (() => ReactNode) | null;
  /** Keeps the accessory where an error would show its icon. */
  readonly isPasswordField?: boolean;
  readonly contentInset?: Insets;
  readonly fontSize?: number;
  readonly labelFontSize?: number;
  readonly required?: boolean;
  readonly mandatoryColor?: string;
  /** What the app doesn't take into this field; signs of which nothing stays are told under it. */
  readonly refuses?: RegExp;
  readonly inputRef?: Ref<TextInputInstance>;
}

const LOWEST = 56;
const LINE = 1.2;
const TOUCH_AREA = 20;

/** The form field: a label that floats, a prefix, an accessory and an error line. */
export function K3VMUITextInput({
  screenName,
  id = '',
  label,
  isOutlined = false,
  isEditable,
  disabled = false,
  error = '',
  errorText,
  errorColor,
  errorNumberOfLines,
  errorLabelStyle,
  labelStyle,
  color,
  tintColor,
  baseColor,
  changeUnderlineColor = false,
  lineWidth = 1,
  activeLineWidth = 2,
  dontShowUnderLine = false,
  prefixTxt,
  renderRightAccessory,
  isPasswordField = false,
  contentInset,
  fontSize: wantedSize = setFont(14),
  labelFontSize = setFont(12),
  required = false,
  mandatoryColor,
  refuses,
  inputRef,
  style,
  autoFocus = false,
  ...rest
}: K3VMUITextInputProps) {
  const colors = useColors();
  const styles = useFieldStyles();
  const { fontScale } = useWindowDimensions();
  const field = useRef<TextInputInstance>(null);
  useImperativeHandle(inputRef, () => field.current as TextInputInstance);
  const errorId = useId();
  const [hasFocus, setHasFocus] = useState(false);
  const [typed, setTyped] = useState(rest.defaultValue ?? '');
  useEffect(() => {
    if (autoFocus && !isBehindDialog(field.current)) field.current?.focus();
  }, [autoFocus, screenName]);

  const fontSize = typedSize(wantedSize);
  const isOpenToTyping = rest.editable ?? isEditable ?? !disabled;
  const hasError = Boolean(error);
  // It explains an error too, such as that of a name which is empty still.
  const leftOut = useLeftOut(typed, refuses);
  const reason = leftOut ?? errorText;
  const ofForm = useFormField(field, {
    isWrong: hasError,
    reason,
    isOpen: isOpenToTyping,
  });
  const errorTint = errorColor ?? colors.borderRed;
  const hasPrefix = isValidString(prefixTxt);
  const isRaised =
    hasFocus || hasPrefix || Boolean(rest.value ?? typed) || Boolean(rest.placeholder);

  // Texts as large as the reader wants them need as much more room.
  const labelRoom = RISES_TO + labelFontSize * LINE * fontScale + 3;
  const lineHeight = fontSize * LINE * fontScale;
  const height = Math.max(LOWEST, labelRoom + lineHeight + 8);

  const idle = baseColor ?? (changeUnderlineColor ? colors.borderRed : colors.borderColor);
  const active = color ?? tintColor ?? legibleOn(colors.white, colors.brownLight);
  const unfailing = hasFocus ? active : idle;
  const line = hasError ? errorTint : unfailing;
  const thickness = hasFocus ? activeLineWidth : lineWidth;
  const frame = isOutlined
    ? { borderWidth: thickness, borderColor: line, margin: activeLineWidth - thickness }
    : {
        borderBottomWidth: thickness,
        borderBottomColor: dontShowUnderLine ? colors.transparent : line,
        marginBottom: activeLineWidth - thickness,
      };
  const showsErrorIcon = (hasError || Boolean(errorNumberOfLines)) && !isPasswordField;
  const accessory = showsErrorIcon ? (
    <K3VIcon icon={AppIcon.dispute} size={25} color={errorTint} />
  ) : (
    renderRightAccessory?.()
  );

  return (
    <View>
      <View
        style={[
          styles.box,
          { minHeight: height },
          isOutlined && styles.outlined,
          frame,
          contentInset && {
            paddingTop: contentInset.top,
            paddingBottom: contentInset.bottom,
            paddingLeft: contentInset.left,
            paddingRight: contentInset.right,
          },
          disabled && { opacity: 0.6 },
        ]}
      >
        {/* A browser knows no `hitSlop`: there a press on the prefix or the padding lands here. */}
        <View
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => isOpenToTyping}
          onResponderRelease={() => field.current?.focus()}
        />
        {hasPrefix && (
          <K3VView
            screenName={screenName}
            id={VIEW_ID.PREFIX_VIEW}
            style={[styles.prefix, { paddingTop: labelRoom }]}
          >
            <K3VText
              screenName={screenName}
              id={`${id} ${VIEW_ID.PREFIX}`}
              style={[styles.text, { fontSize }]}
            >
              {prefixTxt}
            </K3VText>
          </K3VView>
        )}
        <TextField
          aria-label={label}
          autoCorrect={false}
          spellCheck={false}
          hitSlop={TOUCH_AREA}
          selectionColor={colors.textMain}
          placeholderTextColor={colors.textGrey}
          editable={isOpenToTyping}
          aria-disabled={disabled}
          {...(required && { 'aria-required': true })}
          {...(leftOut && errorNote(errorId, leftOut))}
          {...(hasError && errorWords(errorId, reason))}
          {...setTestId(screenName, id)}
          {...(!rest.multiline && ofForm)}
          {...rest}
          ref={field}
          onFocus={(event) => {
            setHasFocus(true);
            rest.onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            rest.onBlur?.(event);
          }}
          onChangeText={(text) => {
            setTyped(text);
            rest.onChangeText?.(text);
          }}
          style={[
            styles.text,
            styles.input,
            { fontSize, paddingTop: labelRoom },
            withoutOutline,
            style,
          ]}
        />
        {accessory ? <View style={styles.accessory}>{accessory}</View> : null}
        <FloatingLabel
          isRaised={isRaised}
          scale={labelFontSize / fontSize}
          restsAt={(height - lineHeight) / 2}
          style={[styles.label, isOutlined && { left: 12 }]}
        >
          <K3VText
            screenName={screenName}
            id={`${id} ${VIEW_ID.LABEL}`}
            numberOfLines={1}
            style={[
              styles.labelText,
              { fontSize },
              hasError
                ? [styles.labelInError, errorLabelStyle ?? labelStyle]
                : [labelStyle, color ? { color } : undefined],
              // Enlarged with the text; at rest it stands in its place.
              fontSize > wantedSize && { fontSize },
            ]}
          >
            {label}
            {required && (
              <K3VText style={{ color: mandatoryColor ?? colors.borderRed }}> *</K3VText>
            )}
          </K3VText>
        </FloatingLabel>
      </View>
      {(hasError || leftOut) && (
        <FieldError
          screenName={screenName}
          id={id}
          nativeID={errorId}
          numberOfLines={errorNumberOfLines}
          style={[styles.error, { color: errorTint }]}
        >
          {reason}
        </FieldError>
      )}
    </View>
  );
}

// The field's own line shows the focus.
const withoutOutline: TextStyle = { outlineWidth: 0 };
