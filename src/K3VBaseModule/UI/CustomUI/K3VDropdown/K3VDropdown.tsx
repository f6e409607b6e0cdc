/*
 * Shows the chosen entry in a field whose press opens a popup menu of the entries. Opening and
 * closing go through one menu ref, shared by the field's press and the handle that callers get. A
 * choice goes straight from the menu to onSelected and isn't stored here, so the field keeps its
 * text until the caller passes something new.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VPopupMenu, type PopupMenuHandle } from '../K3VPopupMenu/K3VPopupMenu';
import type { MenuEntry } from '../K3VPopupMenu/MenuItem';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';

/**
 * Lets a caller work the menu from outside. `open` shows it even while the field is disabled,
 * because `disabled` reaches the button and not the menu.
 */
export interface DropdownHandle {
  open(): void;
  close(): void;
}

interface K3VDropdownProps<Entry extends MenuEntry> extends Omit<TestIdProps, 'webID'> {
  readonly ref?: Ref<DropdownHandle>;
  readonly inputData: readonly Entry[];
  readonly onSelected: (entry: Entry) => void;
  /** The key of the marked entry; it changes only when the caller passes another. */
  readonly value?: string | null;
  /** What the closed field shows; otherwise the marked entry's title. */
  readonly text?: string;
  /** Of the menu, which scrolls beyond it. */
  readonly maxHeight?: number;
  readonly disabled?: boolean;
  readonly icon?: ImageSourcePropType;
  readonly showUnderline?: boolean;
  readonly textStyle?: StyleProp<TextStyle>;
  readonly iconStyle?: StyleProp<ImageStyle>;
  readonly underlineStyle?: StyleProp<ViewStyle>;
  /**
   * Passing it also clears the underline's height of 1, so the style has to bring its own height
   * or border. underlineStyle comes after it and wins where both set a value.
   */
  readonly horizontalLineStyle?: StyleProp<ViewStyle>;
  readonly menuItemTextStyle?: StyleProp<TextStyle>;
  readonly markedTextStyle?: StyleProp<TextStyle>;
  readonly 'aria-label'?: string;
}

const ARROW_SIZE = 18;

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 10, paddingRight: 10 },
  text: { flex: 1, fontSize: setFont(16), color: colors.blackLight },
  disabled: { color: colors.borderColor },
  icon: { width: ARROW_SIZE, height: ARROW_SIZE },
  underline: { height: 1, backgroundColor: colors.borderColor },
}));

/** The kit's own arrow is a glyph, which takes its size and tint from the style as a picture does. */
function Arrow({ icon, style }: { icon?: ImageSourcePropType; style: StyleProp<ImageStyle> }) {
  // A caller's picture takes the style whole, tintColor included.
  if (icon) return <Image source={icon} style={style} />;
  // A View has no tint, so the tint is split off and becomes the glyph's colour. A height of 24
  // draws the glyph at 24; a height such as '50%' isn't a number, so the glyph falls back to 18.
  const { tintColor, ...box } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={box}>
      <K3VIcon
        icon={FONT_ICON.ARROW_DOWN}
        size={typeof box.height === 'number' ? box.height : ARROW_SIZE}
        style={tintColor ? { color: tintColor } : undefined}
      />
    </View>
  );
}

/** Shows one value and opens a menu of all. */
export function K3VDropdown<Entry extends MenuEntry>({
  ref,
  inputData,
  onSelected,
  screenName,
  id,
  value,
  text = inputData.find(({ key }) => key === value)?.label ?? value ?? '',
  maxHeight,
  disabled = false,
  icon,
  showUnderline = true,
  textStyle,
  iconStyle,
  underlineStyle,
  horizontalLineStyle,
  menuItemTextStyle,
  markedTextStyle,
  'aria-label': label,
}: K3VDropdownProps<Entry>) {
  const styles = useStyles();
  const menu = useRef<PopupMenuHandle>(null);
  // Without a dependency list the handle is made anew on each render. Its methods look up the menu
  // when called, so one kept from an earlier render still works.
  useImperativeHandle(ref, () => ({
    open: () => menu.current?.show(),
    close: () => menu.current?.hide(),
  }));
  // Without a `text` from the caller, a value that matches no entry shows as itself, and no value
  // shows ''. The button's spoken name joins label and text: 'Day' and 'Today' give 'Day, Today'.
  // With no label, none is set.
  return (
    <View>
      <K3VPopupMenu
        ref={menu}
        selector
        inputData={inputData}
        value={value}
        onSelected={onSelected}
        menuItemTextStyle={menuItemTextStyle}
        markedTextStyle={markedTextStyle}
        style={maxHeight ? { maxHeight } : undefined}
        testID={setTestId(screenName, id).testID}
        aria-label={label}
        button={
          <K3VTouchableOpacity
            screenName={screenName}
            id={`${id}_button`}
            aria-label={label ? `${label}, ${text}` : undefined}
            {...{ 'aria-haspopup': 'dialog' }}
            disabled={disabled}
            hitSlop={2}
            onPress={() => menu.current?.show()}
          >
            <View style={styles.row}>
              <K3VText style={[styles.text, disabled && styles.disabled, textStyle]}>
                {text}
              </K3VText>
              {!disabled && <Arrow icon={icon} style={[styles.icon, iconStyle]} />}
            </View>
          </K3VTouchableOpacity>
        }
      />
      {showUnderline && (
        <View
          style={[
            styles.underline,
            horizontalLineStyle ? [{ height: undefined }, horizontalLineStyle] : undefined,
            underlineStyle,
          ]}
        />
      )}
    </View>
  );
}
