/*
 * Shows the countries with flag, name and calling code in a bottom sheet, with a search box above
 * them. The outer component is the sheet, the inner one holds the typed text and filters the list
 * by it at each render. Whether the sheet is visible is up to the owner, who must hide it after a
 * choice as well as on closing.
 */
import type { CountryCode } from 'libphonenumber-js/max';
import { useMemo, useState } from 'react';
import { FlatList, useWindowDimensions } from 'react-native';
import { CountryFlag } from '#/K3VBaseModule/Images/Flags/CountryFlag';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { BottomSheet } from '#/K3VBaseModule/UI/CustomUI/BottomSheet/BottomSheet';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { findCountries, type PhoneCountry, phoneCountries } from './phoneCountries';

interface CountryListProps {
  readonly isVisible: boolean;
  /** The number that is to be replaced is none. */
  readonly isInValidNumber: boolean;
  /**
   * Receives the ISO code, as "GB", not the calling code, which several countries can share, as +1
   * is by the United States and Canada. For the same reason the list's keys are ISO codes.
   */
  readonly onChoose: (country: CountryCode) => void;
  readonly onClose: () => void;
}

/**
 * Of the list alone: in a window 1000 high it takes 550, and the title and search box come on top
 * of that.
 */
const SHARE_OF_WINDOW = 0.55;

/**
 * Kept apart from the sheet so that its hooks, and with them the building of the list, run only
 * when the sheet renders its content.
 */
function Countries({ isInValidNumber, onChoose }: CountryListProps) {
  const styles = useStyles();
  const texts = useTexts();
  const language = LOCALIZATION_STRINGS.getLanguage();
  const height = useWindowDimensions().height * SHARE_OF_WINDOW;
  // Each typed letter renders anew, but the full list is built again only when the language, and
  // so the names, change.
  const countries = useMemo(() => phoneCountries(language), [language]);
  const [typed, setTyped] = useState('');
  // When false it is ignored in the style arrays; otherwise it comes last there and its red wins
  // over the black of name and code.
  const color = isInValidNumber && styles.wrong;
  const renderItem = ({ item }: { readonly item: PhoneCountry }) => (
    <K3VTouchableOpacity
      aria-label={`${item.name} ${item.code}`}
      onPress={() => onChoose(item.iso)}
      style={styles.row}
    >
      <CountryFlag isoCode={item.iso} size={20} />
      <K3VText style={[styles.name, color]}>{item.name}</K3VText>
      <K3VText style={[styles.code, color]}>{item.code}</K3VText>
    </K3VTouchableOpacity>
  );
  // The search box takes the focus, so the keyboard is open from the start. Without
  // keyboardShouldPersistTaps the first tap on a country would only close the keyboard instead of
  // choosing.
  return (
    <>
      <K3VTextInput
        autoFocus
        aria-label={texts.SEARCH}
        placeholder={texts.SEARCH}
        value={typed}
        onChangeText={setTyped}
        style={styles.search}
      />
      <FlatList
        style={{ height }}
        data={findCountries(countries, typed)}
        keyExtractor={({ iso }) => iso}
        keyboardShouldPersistTaps="handled"
        renderItem={renderItem}
      />
    </>
  );
}

/** All countries, for whoever types a number of another one. */
export function CountryList(props: CountryListProps) {
  const texts = useTexts();
  return (
    <BottomSheet
      isVisible={props.isVisible}
      title={texts.CHOOSE_COUNTRY}
      onRequestClose={props.onClose}
    >
      <Countries {...props} />
    </BottomSheet>
  );
}

const useStyles = makeStyles((colors) => ({
  search: {
    ...typography('REGULAR', 16),
    minHeight: 44,
    marginBottom: 8,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  name: { flex: 1, ...typography('REGULAR', 14), color: colors.black },
  code: { ...typography('REGULAR', 14), color: colors.black },
  wrong: { color: colors.red },
}));
