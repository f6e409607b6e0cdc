/*
 * Draws the search bar: an icon, the text field, a button that clears it and one that cancels,
 * with an error message underneath. The text is owned by the caller, who gets each change through
 * onChange and hands it back as suggestion. SearchHeader keeps only the focus, because the bar and
 * not the field shows it, and passes the remaining props on to SearchInput. SearchInput picks the
 * placeholder and fixes the keyboard's behaviour.
 */
import { memo, type Ref, useState } from 'react';
import { type TextInputInstance, type TextInputProps, View } from 'react-native';
import { SEARCH_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { FormMessage } from '#/K3VBaseModule/UI/Form/FormMessage';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getPlaceholderText } from '#/K3VBaseModule/Utils/CountryFields';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import type { AddressRecord } from '../../AddressModels';
import { VIEW_ID } from '../../AddressViewConstants';
import { linkColor } from './linkColor';

interface SearchInputProps
  extends Pick<TextInputProps, 'onKeyPress' | 'onSubmitEditing' | 'autoFocus'> {
  readonly screenName: string;
  /**
   * The text in the field, despite the name; an empty one also hides the clear button.
   */
  readonly suggestion: string;
  readonly reference?: Ref<TextInputInstance>;
  readonly onChange: (text: string) => void;
  readonly onFocus?: () => void;
  /**
   * Holds the cursor before the first letter for as long as it is true.
   */
  readonly showStartingCursorPosition?: boolean;
  // These choose the placeholder.
  readonly searchType?: string;
  /**
   * Read, like languageKey, only when the search is for a postcode.
   */
  readonly configSearchName?: string;
  readonly languageKey?: string;
  /**
   * Left out, it counts as empty, just as for someone without a saved address.
   */
  readonly savedAddressList?: readonly AddressRecord[];
  readonly isFromBasket?: boolean;
}

interface SearchHeaderProps extends SearchInputProps {
  readonly onClear: () => void;
  readonly onBack: () => void;
  readonly showCancelButton?: boolean;
  /** Why the text leads nowhere. */
  readonly error?: string;
}

// Inline, since the page's own rule for focus rings wins over a style sheet.
const noRing = { outlineWidth: 0 };
/**
 * Kept outside the component, so the selection prop is the same object on each render.
 */
const AT_START = { start: 0, end: 0 };

const SearchInput = memo(function SearchInput({
  suggestion,
  reference,
  onChange,
  showStartingCursorPosition = false,
  searchType,
  configSearchName,
  languageKey,
  savedAddressList = [],
  isFromBasket = false,
  ...input
}: SearchInputProps & Pick<TextInputProps, 'onBlur'>) {
  const styles = useStyles();
  const texts = useTexts();
  // All three must hold: the customer app, coming from the basket, and no saved address. With a
  // single saved address the wording is the one for an area again.
  const isFirstAddress = isCustomerApp() && isFromBasket && savedAddressList.length === 0;
  const forPlaces = isFirstAddress ? texts.SEARCH_DELIVERY_ADDRESS : texts.SEARCH_FOR_AREA;
  // A postcode search takes its own placeholder, even for a first address.
  const placeholder =
    searchType === SEARCH_TYPE.POSTCODE
      ? getPlaceholderText(configSearchName, languageKey)
      : forPlaces;
  // The caller's props are spread first, so the ones listed after them can't be replaced from
  // outside. The placeholder is repeated as the label because it vanishes once something is typed.
  // An undefined selection leaves the cursor to the platform.
  return (
    <K3VTextInput
      {...input}
      id={VIEW_ID.ADDRESS_SEARCH}
      inputRef={reference}
      role="searchbox"
      aria-label={placeholder}
      placeholder={placeholder}
      value={suggestion}
      onChangeText={onChange}
      autoComplete="off"
      returnKeyType="search"
      // The focus stays, for a correction.
      submitBehavior="submit"
      // Android's only keyboard without word suggestions.
      keyboardType={isIOS() ? 'default' : 'visible-password'}
      selection={showStartingCursorPosition ? AT_START : undefined}
      style={[styles.input, noRing]}
    />
  );
});

/**
 * The button holds just an icon, so it needs the aria-label to have a name. It is drawn only while
 * there is text to clear; a single space counts as text.
 */
const CloseIcon = memo(function CloseIcon({
  onClear,
  screenName,
}: Pick<SearchHeaderProps, 'onClear' | 'screenName'>) {
  const styles = useStyles();
  const ids = { screenName, id: VIEW_ID.CLOSED_ICON };
  return (
    <K3VTouchableOpacity
      {...ids}
      aria-label={useTexts().CLEAR}
      style={styles.button}
      onPress={onClear}
    >
      <K3VIcon {...ids} icon={FONT_ICON.WRONG} size={20} />
    </K3VTouchableOpacity>
  );
});

/**
 * Needs no aria-label, as its visible text names it. The hitSlop widens the touch area by 2 on
 * either side without moving the layout.
 */
const CancelButton = memo(function CancelButton({
  onBack,
  screenName,
}: Pick<SearchHeaderProps, 'onBack' | 'screenName'>) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.CANCEL_BTN}
      hitSlop={{ left: 2, right: 2 }}
      style={styles.button}
      onPress={onBack}
    >
      <K3VText screenName={screenName} id={VIEW_ID.CANCEL_TEXT} style={styles.cancel}>
        {useTexts().CANCEL}
      </K3VText>
    </K3VTouchableOpacity>
  );
});

/** The bar in which a place or a postcode is typed. */
export const SearchHeader = memo(function SearchHeader({
  onClear,
  onBack,
  onFocus,
  showCancelButton = true,
  error,
  ...input
}: SearchHeaderProps) {
  const styles = useStyles();
  const isWide = useIsWide();
  // Kept here and not in SearchInput, since the border that reacts to it belongs to the bar around
  // the field.
  const [isFocused, setIsFocused] = useState(false);
  // Read without being taken out of input, so both still reach SearchInput through the spread.
  const { screenName, suggestion } = input;
  const bar = (
    <View style={[styles.bar, isFocused && styles.focused, !isWide && styles.narrow]}>
      <K3VIcon icon={FONT_ICON.SEARCH} size={24} style={styles.icon} />
      <SearchInput
        {...input}
        onFocus={() => {
          // These handlers stand after the spread and wrap the caller's onFocus, which was taken
          // out of the props above. Both are needed: the first draws the border, the second
          // informs the screen.
          setIsFocused(true);
          onFocus?.();
        }}
        onBlur={() => setIsFocused(false)}
      />
      {suggestion !== '' && <CloseIcon screenName={screenName} onClear={onClear} />}
      {showCancelButton && <CancelButton screenName={screenName} onBack={onBack} />}
    </View>
  );
  // The message stands outside the bar, so its length can't stretch the bar. An empty error shows
  // nothing.
  return (
    <>
      {bar}
      {error ? <FormMessage style={styles.error}>{error}</FormMessage> : null}
    </>
  );
});

/**
 * The field takes the free width but keeps at least 80, and it is this minimum that makes the
 * buttons wrap when space runs out. Field and buttons share a height of 54, which with the two
 * borders gives a bar of 56 on one line; change them together. The focus shadow of 1px joins the
 * 1px border into a 2px line without shifting the layout. The buttons' negative outline offset
 * draws their own focus ring inside them, clear of the bar's border.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    // On a page that is zoomed in, the buttons take a line of their own.
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingRight: 4,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
  // The bar shows the focus in place of its field.
  focused: { borderColor: colors.textMain, boxShadow: `0 0 0 1px ${colors.textMain}` },
  narrow: { marginBottom: 4 },
  icon: { marginLeft: 14 },
  input: {
    ...typography('REGULAR', 16),
    flex: 1,
    minWidth: 80,
    height: 54,
    paddingHorizontal: 10,
  },
  button: {
    minWidth: 44,
    height: 54,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 12,
    outlineOffset: -4,
  },
  error: { ...typography('REGULAR', 14, 20), color: colors.borderRed },
  cancel: { ...typography('SEMI_BOLD', 15), color: linkColor(colors) },
}));
