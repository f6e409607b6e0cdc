/*
 * Lays cuisines out in wrapping columns and routes each press. A press is logged first; then the
 * grocery entry opens its own page, while any other name goes to the caller's onToggle. The grid
 * holds no ticks itself, so the caller decides whether a toggle takes effect at once or waits.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { firstLetterUppercase, seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { getCuisineListColumns, getResponsiveFlexBasis } from '#/K3VBaseModule/Utils/ScreenModes';
import { SCREEN_NAME, ZEDARA_LABELS } from '../../TakeawayListConstants';
import type { CuisineRecord } from '../../TakeawayListModels';
import { isAmong } from '../../Utils/cuisineLists';
import type { FilterSteps } from '../Filter/filterSteps';
import { CuisinesRow } from './CuisinesRow';

interface CuisineGridProps {
  readonly cuisines: readonly CuisineRecord[];
  /**
   * Names, not records; a tile counts as ticked when isAmong finds its name here.
   */
  readonly ticked: readonly string[];
  /**
   * Only affects how many columns there are.
   */
  readonly isFullScreen?: boolean;
  /** Where the grocery entry looks for its stores. */
  readonly place?: PlaceParams;
  readonly steps: FilterSteps;
  readonly onToggle: (name: string) => void;
}

/** A place as the address of the next page carries it. */
export const placeParamsOf = (place?: PlaceParams) => ({
  town: place?.town ? seoFriendlyUrl(place.town) : '',
  postcode: place?.postcode ?? '',
});

export function CuisineGrid({
  cuisines,
  ticked,
  isFullScreen = false,
  ...props
}: CuisineGridProps) {
  const texts = useTexts();
  // The column count follows from the screen modes and isFullScreen, and every cell gets the same
  // resulting width.
  const width = getResponsiveFlexBasis(getCuisineListColumns(useScreenModes(), isFullScreen));

  // The grocery entry is recognised by its name, the label with a capital first letter, and not by
  // the record's grocery flag. It returns no toggle, so it never joins the ticks.
  function handleCheckBox(name: string) {
    // Logged before the toggle, so the second value says whether the cuisine was ticked until this
    // press.
    props.steps.logCuisinePress(name, isAmong(ticked, name));
    Keyboard.dismiss();
    if (name === firstLetterUppercase(ZEDARA_LABELS.GROCERIES))
      handleNavigation(SCREEN_OPTIONS.GROCERY.route_name, placeParamsOf(props.place));
    else props.onToggle(name);
  }

  return (
    <View role="group" aria-label={texts.CUISINE_HEADER} style={styles.grid}>
      {cuisines.map(({ name, image_url, grocery }) => (
        <View key={name} style={[styles.cell, { width }]}>
          <CuisinesRow
            screenName={SCREEN_NAME.CUISINES_SCREEN}
            itemName={name}
            imageUrl={image_url}
            isSelected={isAmong(ticked, name)}
            isGrocery={grocery}
            handleCheckBox={handleCheckBox}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * The cells' padding of 2 puts tiles 4 apart, and the grid's side margin of -2 takes it back at
 * the edges.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -2 },
  cell: { padding: 2 },
});
