/*
 * Draws the countries as a radio group, with a tick on the current one and a spinner on the one
 * being switched to. CountryChoice reads both ids from the store and works out the flags of each
 * row, while CountryRow only displays them. A press goes to the caller through onChoose; nothing
 * is dispatched here, so the marks move only once the store changes.
 */
import { Fragment } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { CountryFlag } from '#/K3VBaseModule/Images/Flags/CountryFlag';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { VIEW_ID } from '../LandingConstants';
import type { ListedCountry } from '../LandingModels';

interface RowProps {
  readonly country: ListedCountry;
  readonly isCurrent: boolean;
  /**
   * The switch to this country is under way. It wins over isCurrent for the mark, so a row that is
   * both shows the spinner and no tick.
   */
  readonly isComing: boolean;
  /**
   * Set for all rows together, not just for the one that was pressed.
   */
  readonly isDisabled: boolean;
  readonly screenName: string;
  readonly id: string;
  readonly onPress: () => void;
}

function CountryRow(props: RowProps) {
  const { country, isCurrent, isComing, isDisabled, screenName, id, onPress } = props;
  const styles = useStyles();
  const colors = useColors();
  return (
    <K3VTouchableOpacity
      role="radio"
      aria-checked={isCurrent}
      aria-busy={isComing}
      aria-label={country.name}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.row, isCurrent && styles.current]}
    >
      <CountryFlag isoCode={country.iso} size={26} />
      <K3VText
        screenName={screenName}
        id={id}
        style={[styles.name, isCurrent && styles.currentName]}
      >
        {country.name}
      </K3VText>
      {isComing && <ActivityIndicator color={colors.primaryColor} />}
      {isCurrent && !isComing && (
        <K3VIcon
          screenName={screenName}
          id={`${VIEW_ID.ICON_TICK}_${country.name}`}
          name={FONT_ICON.TICK}
          size={20}
          color={colors.primaryColor}
        />
      )}
    </K3VTouchableOpacity>
  );
}

interface CountryChoiceProps {
  readonly countries: readonly ListedCountry[];
  /** What a screen reader calls the list. */
  readonly label: string;
  readonly screenName: string;
  /**
   * Gives the view id of the country's name text, so the ids can follow the screen that shows the
   * list.
   */
  readonly idOf: (country: ListedCountry) => string;
  /**
   * The current row stays pressable, so this may be called with the country already in use.
   */
  readonly onChoose: (country: ListedCountry) => void;
}

/** The countries as a list of which one is chosen. */
export function CountryChoice(props: CountryChoiceProps) {
  const { countries, label, screenName, idOf, onChoose } = props;
  const styles = useStyles();
  const current = useAppSelector(selectCountryId);
  // The stored id is translated before it is compared with those in the list. The comparison is
  // strict, so the number 1 would not match the text "1". With no country stored, the translation
  // is skipped and no tick is expected.
  const currentId = current && getTakeawayCountryId(current);
  // Null means that no switch is running. Any other value, undefined included, disables the whole
  // list, which keeps a second choice from starting during the first.
  const comingId = useAppSelector(({ landingState }) => landingState.switchingCountryId);
  return (
    <View role="radiogroup" aria-label={label} style={styles.list}>
      {countries.map((country, at) => (
        <Fragment key={country.id}>
          {at > 0 && <View style={styles.divider} />}
          <CountryRow
            country={country}
            isCurrent={country.id === currentId}
            isComing={country.id === comingId}
            isDisabled={comingId !== null}
            screenName={screenName}
            id={idOf(country)}
            onPress={() => onChoose(country)}
          />
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The hidden overflow cuts the tinted background of a current first or last row to the rounded
 * corners. The name takes the free width, which pushes the tick or spinner to the far edge.
 * Dividers are drawn before each row but the first, so three countries get two.
 */
const useStyles = makeStyles((colors) => ({
  list: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.whiteSmoke,
    backgroundColor: colors.white,
  },
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
  },
  current: { backgroundColor: brandTint(colors) },
  name: { flex: 1, ...typography('MEDIUM', 16) },
  currentName: { ...typography('BOLD') },
  divider: { height: 1, marginLeft: 71, backgroundColor: colors.whiteSmoke },
}));
