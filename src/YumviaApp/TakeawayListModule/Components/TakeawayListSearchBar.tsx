/*
 * Draws a search field in a rounded box, with an optional back button before it and a clear button
 * inside it. The text belongs to the caller: edits and clearing go out through callbacks, and the
 * field shows whatever comes back in textInputValue. The bar's only state of its own is whether
 * the field has focus, which changes the look of the box. A press anywhere on the box ends up in
 * the field through a shared ref.
 */
import { memo, type RefObject, useRef, useState } from 'react';
import { Keyboard, Pressable, type TextInputInstance, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../TakeawayListViewIds';

interface SearchBarProps {
  readonly screenName: string;
  /** The screen owns the text, and does the searching. */
  readonly textInputValue: string | Missing;
  /**
   * Called with the text after an edit. The owner has to hand it back as textInputValue, or the
   * field won't keep it.
   */
  readonly onChangeText: (text: string) => void;
  /**
   * Called by the clear button, which is there only while the text passes isValidString. Nothing
   * is emptied here, so the owner must change textInputValue itself.
   */
  readonly clearIconPress: () => void;
  /**
   * Also the field's accessible name, so it has to make sense when read aloud without the rest of
   * the screen.
   */
  readonly placeholderText: string;
  readonly autoFocus?: boolean;
  readonly showBackIcon?: boolean;
  /**
   * Has no effect without showBackIcon, because the button that calls it isn't drawn.
   */
  readonly handleBackButton?: () => void;
  /** Of the back button. */
  readonly iconColor?: string;
  /**
   * Changes only the left padding of the box, from 12 to 16.
   */
  readonly isLargeScreenMode?: boolean;
  /** A pill, to match the order-type toggle. */
  readonly fromTAList?: boolean;
  readonly removeTopMargin?: boolean;
  /** A handle on the field, to focus it. */
  readonly fieldRef?: RefObject<TextInputInstance | null>;
}

export const TakeawayListSearchBar = memo(function TakeawayListSearchBar(props: SearchBarProps) {
  const { screenName, textInputValue, placeholderText } = props;
  const styles = useStyles();
  const texts = useTexts();
  const { textGrey } = useColors();
  const ownField = useRef<TextInputInstance>(null);
  // Hooks can't be called on a condition, so the bar's own ref is made even when the caller brings
  // one. The box and the input must use the same ref, or a press on the box would focus nothing.
  const field = props.fieldRef ?? ownField;
  // Kept here because the border and background belong to the box around the input, which gets no
  // focus events of its own props.
  const [hasFocus, setHasFocus] = useState(false);

  // The box is pressable only to widen the target: a press on the magnifier or the padding focuses
  // the field. It is no stop for the keyboard or a screen reader, since the input inside already
  // is one. The cross is a button of its own within the box.
  return (
    <View style={[styles.takeawayListSearchContainer, props.removeTopMargin && styles.flush]}>
      {props.showBackIcon && (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.BACK_ARROW}
          aria-label={texts.BACK}
          hitSlop={defaultTouchArea(24)}
          style={styles.headerBackStyle}
          onPress={props.handleBackButton}
        >
          <K3VIcon icon={FONT_ICON.BACK} size={24} color={props.iconColor} />
        </K3VTouchableOpacity>
      )}
      <Pressable
        {...setTestId(screenName, VIEW_ID.SEARCH_BAR_TEXT_INPUT_VIEW)}
        accessibilityRole="search"
        aria-label={texts.SEARCH_BAR}
        accessible={false}
        tabIndex={-1}
        style={[
          styles.searchBarStyle,
          props.fromTAList && styles.searchStyle,
          props.isLargeScreenMode && styles.searchBarWebStyle,
          hasFocus && styles.focused,
        ]}
        onPress={() => field.current?.focus()}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.SEARCH_ICON}
          icon={FONT_ICON.SEARCH}
          size={25}
          color={textGrey}
        />
        <K3VTextInput
          screenName={screenName}
          id={VIEW_ID.SEARCH_BAR_TEXT_INPUT}
          inputRef={field}
          value={textInputValue ?? ''}
          placeholder={placeholderText}
          aria-label={placeholderText}
          autoFocus={props.autoFocus}
          enterKeyHint="search"
          // The box shows the focus. Only an inline style wins over the page's ring.
          style={[styles.searchTextStyle, { outlineWidth: 0 }]}
          onChangeText={props.onChangeText}
          onEndEditing={() => Keyboard.dismiss()}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
        />
        {isValidString(textInputValue) && (
          <K3VTouchableOpacity
            screenName={screenName}
            id={VIEW_ID.CLOSED_ICON_TOUCHABLE}
            aria-label={texts.CLOSE}
            style={styles.rightIconStyle}
            onPress={() => props.clearIconPress()}
          >
            <K3VIcon
              screenName={screenName}
              id={VIEW_ID.CLOSED_ICON}
              icon={FONT_ICON.WRONG}
              size={25}
              color={textGrey}
            />
          </K3VTouchableOpacity>
        )}
      </Pressable>
    </View>
  );
});

/**
 * Later styles win in the box's list: the pill's radius of 30 replaces 12, and the focus colours
 * come last. At rest the border is there in the background's colour, so gaining focus recolours it
 * without moving the content by 1.5. The zero minWidth lets the input shrink in a narrow row and
 * leave room for the clear button.
 */
const useStyles = makeStyles((colors) => ({
  takeawayListSearchContainer: {
    width: '100%',
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 8,
  },
  flush: { marginTop: 0 },
  headerBackStyle: { marginRight: 12, borderRadius: 12 },
  searchBarStyle: {
    flex: 1,
    height: SMALLEST_TARGET,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: 12,
    borderWidth: 1.5,
    borderColor: colors.smoothDark,
    backgroundColor: colors.smoothDark,
    cursor: 'auto',
  },
  searchStyle: { borderRadius: 30 },
  searchBarWebStyle: { paddingLeft: 16 },
  focused: { borderColor: colors.textMain, backgroundColor: colors.white },
  searchTextStyle: {
    ...typography('REGULAR', 16),
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: 8,
  },
  rightIconStyle: {
    width: SMALLEST_TARGET,
    height: '100%',
    justifyContent: 'center',
    borderRadius: 22,
  },
}));
