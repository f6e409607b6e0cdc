/*
 * A phone field with a flag that opens the choice of country, and a red box that can stand in its
 * place for a wrong stored number. The outer component chooses between the two, shows the error
 * line and decides by the field's key when it begins anew. The field itself keeps focus and sheet,
 * while usePhoneText turns the owner's number into the shown text and reports what is typed. State
 * inside the field is lost with each new key, so whatever must last is kept outside.
 */
import { type Ref, useId, useImperativeHandle, useRef, useState } from 'react';
import { type TextInputInstance, View } from 'react-native';
import { LENGTH } from '#/AppModules/AuthModule/AuthConstants';
import { CountryFlag } from '#/K3VBaseModule/Images/Flags/CountryFlag';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { errorWords } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/FieldError';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useFormControl, useFormField } from '#/K3VBaseModule/UI/Form/Form';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { outlineStyles } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { AUTO_COMPLETE_TYPES } from '../../ProfileConstants';
import { getValidNumber } from '../../Utils/phoneNumbers';
import { CountryList } from './CountryList';
import { usePhoneText } from './usePhoneText';

/** What the owner of the field can do with it. */
export interface PhoneInputHandle {
  /**
   * Acts at once, unlike onChangeText.
   */
  focusInput(): void;
  /** Gives the field the focus a moment later; the text isn't used. */
  onChangeText(text?: string): void;
  /** With "+" and the calling code, as it is to be sent. */
  getNonFormattedNumber(): string;
  /** Begins anew with the owner's number. */
  clear(): void;
}

export interface PhoneInputProps {
  /**
   * Filled by the field alone: while the box is shown, the owner finds null here.
   */
  readonly ref?: Ref<PhoneInputHandle>;
  /** As "GB"; the country that is shown first. */
  readonly countryIso: string;
  /**
   * The owner's number, from which the field starts.
   */
  readonly formattedPhoneNumber: string;
  readonly onChangeFormattedText: (text: string) => void;
  readonly onFocus?: () => void;
  readonly onBlur?: () => void;
  readonly showValidPhoneError?: boolean;
  readonly errorText?: string;
  /** The stored number is none: it is shown in a box until the user replaces it. */
  readonly isInValidNumber?: boolean;
  /**
   * Called on every choice in the list, even of the country already shown.
   */
  readonly onChangeCountry?: () => void;
  /** The field begins anew whenever it changes. */
  readonly mobileNumberUpdateKey?: string | number | boolean;
  readonly autoFocus?: boolean;
  readonly disabled?: boolean;
}

/**
 * The press that chooses a country also closes the sheet; the focus waits this long before it goes
 * back to the field.
 */
const FOCUS_AFTER_MS = 50;

interface FieldProps extends PhoneInputProps {
  /**
   * Given the input itself at the time of the call; with null nothing happens.
   */
  readonly focusSoon: (input: TextInputInstance | null) => void;
  readonly onClear: () => void;
  /** The id of the line below, which says what is wrong. */
  readonly errorId: string;
}

function PhoneField({ ref, focusSoon, onClear, errorId, errorText, ...props }: FieldProps) {
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  const { isInValidNumber = false, showValidPhoneError: isWrong = false } = props;
  const input = useRef<TextInputInstance>(null);
  // While the sheet is open this also holds back the report of a lost focus.
  const [isChoosing, setIsChoosing] = useState(false);
  const [hasFocus, setHasFocus] = useState(false);
  // A stored number that is none isn't offered for editing; the field is asked to start empty
  // instead.
  const phone = usePhoneText({
    formattedPhoneNumber: props.formattedPhoneNumber,
    countryIso: props.countryIso,
    startsEmpty: isInValidNumber,
    onChange: props.onChangeFormattedText,
  });
  // Without a list of dependencies the handle is made at each render, so getNonFormattedNumber
  // answers for the text as it is now.
  useImperativeHandle(ref, () => ({
    focusInput: () => input.current?.focus(),
    onChangeText: () => focusSoon(input.current),
    getNonFormattedNumber: phone.number,
    clear: onClear,
  }));

  // A disabled field is reported to the form as not open.
  const ofForm = useFormField(input, {
    isWrong,
    reason: errorText,
    isOpen: !props.disabled,
  });
  // Counts only while the number isn't wrong: the red of an error outranks the colour of the
  // focus.
  const unfailing = hasFocus ? colors.textMain : colors.borderColor;
  return (
    <View style={[styles.field, { borderColor: isWrong ? colors.borderRed : unfailing }]}>
      <K3VTouchableOpacity
        aria-label={`${texts.CHOOSE_COUNTRY}: ${phone.country}`}
        disabled={props.disabled}
        onPress={() => setIsChoosing(true)}
        style={styles.flag}
      >
        <CountryFlag isoCode={phone.country} size={20} />
        <K3VIcon icon={FONT_ICON.ARROW_DOWN} size={14} color={colors.black} />
      </K3VTouchableOpacity>
      <K3VTextInput
        inputRef={input}
        aria-label={texts.APP_PHONE_NUMBER}
        {...ofForm}
        {...(isWrong && errorWords(errorId, errorText))}
        placeholder={texts.APP_PHONE_NUMBER}
        keyboardType="phone-pad"
        autoComplete={AUTO_COMPLETE_TYPES.tel}
        autoFocus={props.autoFocus}
        editable={!props.disabled}
        maxLength={LENGTH.DEFAULT_MAX_LENGTH}
        value={phone.text}
        onChangeText={phone.type}
        onFocus={() => {
          setHasFocus(true);
          props.onFocus?.();
        }}
        onBlur={() => {
          setHasFocus(false);
          // The search box of the sheet takes the focus away from the number. The user is still
          // busy with it then, so the owner isn't told, and doesn't treat a half-typed number as
          // finished.
          if (!isChoosing) props.onBlur?.();
        }}
        // The frame around flag and number shows the focus.
        style={[styles.text, outlineStyles]}
      />
      <CountryList
        isVisible={isChoosing}
        isInValidNumber={isInValidNumber}
        onClose={() => setIsChoosing(false)}
        onChoose={(country) => {
          // The owner hears of the change before the text is altered for the new country.
          setIsChoosing(false);
          focusSoon(input.current);
          props.onChangeCountry?.();
          phone.choose(country);
        }}
      />
    </View>
  );
}

interface WrongNumberProps {
  readonly number: string;
  /** Makes room for another one. */
  readonly onPress: () => void;
}

/**
 * The whole box is the button here. Its label joins the number with what is wrong, as the red
 * alone would tell nothing to a screen reader.
 */
function WrongNumber({ number, onPress }: WrongNumberProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { borderRed } = useColors();
  const box = useFormControl({ isWrong: true });
  return (
    <K3VTouchableOpacity
      ref={box}
      aria-label={`${number}, ${texts.INVALID_NUMBER_TEXT}`}
      onPress={onPress}
      style={styles.box}
    >
      <K3VText style={styles.wrongNumber}>{number}</K3VText>
      <K3VIcon icon={FONT_ICON.CLOSE} size={20} color={borderRed} />
    </K3VTouchableOpacity>
  );
}

/** A phone number of any country. */
export function PhoneNumberWithCountryInput(props: PhoneInputProps) {
  const styles = useStyles();
  const texts = useTexts();
  const errorId = useId();
  // Only a missing text is replaced; an empty one from the owner stays empty.
  const errorText = props.errorText ?? texts.INVALID_PHONE;
  const { countryIso, formattedPhoneNumber, isInValidNumber = false } = props;
  // Part of the field's key, so each clearing gives a key not used before and the field is built
  // anew.
  const [clears, setClears] = useState(0);
  // The flag as it was at the last render, kept to notice when it changes.
  const [wasInvalid, setWasInvalid] = useState(isInValidNumber);
  // Separate from the flag, because the user can open the field while the stored number is still
  // wrong.
  const [isBoxed, setIsBoxed] = useState(isInValidNumber);
  // True once the user has pressed the box, so the field that replaces it opens with the focus.
  const [takesFocus, setTakesFocus] = useState(false);
  // Whoever types already when the country becomes known keeps the field.
  const [firstCountry, setFirstCountry] = useState(countryIso);
  // Setting state during render makes React render again at once; the condition no longer holds
  // then, which ends the loop.
  if (!firstCountry && countryIso) setFirstCountry(countryIso);
  // If the country comes late, "" and then "GB", the first country becomes "GB", this stays empty
  // and typed text is kept. A later change from "GB" to "FR" gives "FR" and so a new field.
  const newCountry = countryIso === firstCountry ? '' : countryIso;
  // Compares with the last value, not with the box: otherwise a field opened by the user would be
  // boxed again at the next render.
  if (isInValidNumber !== wasInvalid) {
    setWasInvalid(isInValidNumber);
    setIsBoxed(isInValidNumber);
  }

  const timer = useTimer();
  const focusSoon = (input: TextInputInstance | null) =>
    timer.start(FOCUS_AFTER_MS, () => input?.focus());
  function clear() {
    // A field that was cleared by its owner shouldn't pull the focus to itself because a box was
    // once pressed.
    setTakesFocus(false);
    setClears((times) => times + 1);
  }
  // Both are set in one step, since autoFocus takes effect only when the field is mounted.
  function openField() {
    setIsBoxed(false);
    setTakesFocus(true);
  }

  // The field's key starts as " 0", becomes " 1" after a clearing and "true 0" with an update key
  // of true, which takes precedence over the country. The error line stands outside the choice, so
  // it appears below the box as well as below the field.
  return (
    <View>
      {isBoxed && getValidNumber(formattedPhoneNumber, countryIso) ? (
        <WrongNumber number={formattedPhoneNumber} onPress={openField} />
      ) : (
        <PhoneField
          {...props}
          errorId={errorId}
          errorText={errorText}
          key={`${props.mobileNumberUpdateKey || newCountry} ${clears}`}
          autoFocus={props.autoFocus || takesFocus}
          focusSoon={focusSoon}
          onClear={clear}
        />
      )}
      {props.showValidPhoneError && (
        <K3VText nativeID={errorId} style={styles.error}>
          {errorText}
        </K3VText>
      )}
    </View>
  );
}

/**
 * The frame is 2 wide in each state and only changes colour, so the text doesn't shift when focus
 * or error come and go. The flag's part stretches over the field's full height to be easier to
 * press.
 */
const useStyles = makeStyles((colors) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 56,
    borderWidth: 2,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  flag: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: 6,
    paddingHorizontal: 12,
  },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    paddingRight: 12,
    ...typography('REGULAR', 14),
    color: colors.black,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: colors.borderRed,
  },
  wrongNumber: { ...typography('REGULAR', 14), color: colors.borderRed },
  error: { ...typography('REGULAR', 12), color: colors.borderRed, marginTop: 4 },
}));
