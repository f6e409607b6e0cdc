/*
 * Draws one row of the configurator with the control that suits it: an address with a menu, a
 * dropdown, a text input or a text to copy. fieldOf makes the choice from the row's key and item
 * type. The controls keep no form value of their own: they show the value handed in and report
 * changes through onChange, so the caller has to pass the new value back.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import {
  CONFIGURATOR_KEY,
  type ConfiguratorRow,
  ITEM_TYPE,
  SCREEN_NAME,
} from '#/K3VBaseModule/Config/ConfiguratorTables';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDropdown } from '#/K3VBaseModule/UI/CustomUI/K3VDropdown/K3VDropdown';
import {
  K3VMUITextInput,
  type K3VMUITextInputProps,
} from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import {
  K3VPopupMenu,
  type PopupMenuHandle,
} from '#/K3VBaseModule/UI/CustomUI/K3VPopupMenu/K3VPopupMenu';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { isUsableAddress } from '../Utils/configuratorForm';

interface FieldProps {
  /**
   * Its key serves as label and as id, and its values, where there are any, fill the menu or
   * dropdown.
   */
  readonly row: ConfiguratorRow;
  readonly value: string;
  readonly onChange: (text: string) => void;
}

const { ENVIRONMENT, STORE_ID, FRANCHISE_ID } = CONFIGURATOR_KEY;
const screenName = SCREEN_NAME.CONFIGURATOR_SCREEN;

/**
 * Props given by the caller are spread after the defaults, so a field can replace any of them,
 * such as the label.
 */
interface InputProps extends K3VMUITextInputProps {
  readonly row: ConfiguratorRow;
}

/** Addresses and ids are no words that a keyboard should mend. */
const Input = ({ row, ...others }: InputProps) => (
  <K3VMUITextInput
    screenName={screenName}
    id={row.key}
    label={row.key}
    autoCapitalize="none"
    autoCorrect={false}
    {...others}
  />
);

/** Any address by hand, or a known one from the menu at its end. */
function AddressField({ row, value, onChange }: FieldProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The arrow button opens the menu through this handle; the optional call does nothing until the
  // menu is mounted.
  const menu = useRef<PopupMenuHandle>(null);
  // Typed text is trimmed before it is stored, so a pasted address with a space at its end still
  // matches. The error shows for as long as the value is unusable, which includes an empty field
  // and a bare scheme with no host.
  return (
    <>
      <Input
        row={row}
        value={value}
        inputMode="url"
        error={!isUsableAddress(value)}
        errorText={texts.ERROR_MESSAGE_ENVIRONMENT}
        onChangeText={(text) => onChange(text.trim())}
      />
      <View style={styles.picker}>
        <K3VPopupMenu
          ref={menu}
          selector
          inputData={row.values ?? []}
          value={value}
          onSelected={(entry) => onChange(entry.value)}
          button={
            <K3VTouchableOpacity
              screenName={screenName}
              id={`${row.key}_picker`}
              aria-label={texts.ERROR_MESSAGE_ENVIRONMENT}
              onPress={() => menu.current?.show()}
              style={styles.arrow}
            >
              <K3VIcon name={FONT_ICON.ARROW_DOWN} size={18} />
            </K3VTouchableOpacity>
          }
        />
      </View>
    </>
  );
}

/**
 * A row without values gets an empty list rather than an error. The chosen entry's value is
 * reported, not the entry itself.
 */
function Choice({ row, value, onChange }: FieldProps) {
  const styles = useStyles();
  return (
    <>
      <K3VText style={styles.label}>{row.key}</K3VText>
      <K3VDropdown
        screenName={screenName}
        id={row.key}
        aria-label={row.key}
        inputData={row.values ?? []}
        value={value}
        onSelected={(entry) => onChange(entry.value)}
      />
    </>
  );
}

/**
 * Only the store id complains when it is empty; other rows may stay blank. The numeric mode for
 * the franchise id picks a keyboard and doesn't filter what is pasted.
 */
function TextField({ row, value, onChange }: FieldProps) {
  const texts = useTexts();
  return (
    <Input
      row={row}
      value={value}
      inputMode={row.key === FRANCHISE_ID ? 'numeric' : 'text'}
      error={row.key === STORE_ID && !value}
      errorText={texts.ERROR_MESSAGE_STORE_ID}
      onChangeText={onChange}
    />
  );
}

/**
 * Read-only: onChange is left out, and a press copies the value. The dash stands in on screen for
 * an empty value and is never what gets copied.
 */
function CopiedText({ row, value }: FieldProps) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={row.key}
      onPress={() => copyToClipboard(value, texts.COPIED_TO_CLIPBOARD)}
      style={styles.copied}
    >
      <K3VText style={styles.label}>{row.key}</K3VText>
      <K3VText style={styles.value}>{value || '–'}</K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * The order counts. The environment row is matched by key first, so it gets the address field
 * whatever its item type; an item type that is neither dropdown nor text falls through to the
 * editable input.
 */
function fieldOf({ key, itemType }: ConfiguratorRow) {
  if (key === ENVIRONMENT) return AddressField;
  if (itemType === ITEM_TYPE.DROP_DOWN) return Choice;
  return itemType === ITEM_TYPE.TEXT ? CopiedText : TextField;
}

/** One row of the configurator. */
export function ConfiguratorField(props: FieldProps) {
  const styles = useStyles();
  // The choice is among components defined once in this module, so the type stays the same between
  // renders. A component made here anew would remount the input and lose the focus with each
  // letter.
  const Field = fieldOf(props.row);
  return (
    <View style={styles.field}>
      <Field {...props} />
    </View>
  );
}

/**
 * The picker lies over the right end of the address input, so its top offset depends on the height
 * of that input.
 */
const useStyles = makeStyles((colors) => ({
  field: { padding: 10 },
  // As the labels of filled fields.
  label: { fontSize: setFont(12) },
  value: { ...typography('MEDIUM', 16), color: colors.black },
  picker: { position: 'absolute', top: 24, right: 10 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  copied: { minHeight: 44, justifyContent: 'center', gap: 4 },
}));
