/*
 * Lays out one sideways strip of chips above a list. The first two open the filter screen and the
 * sort sheet, and the rest toggle a filter at once through onFilterPress. What they show is read
 * from the store for the given list, so a choice made on either of those screens appears here
 * without being passed back.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { FILTER_ICON, SORT_CONTAINER } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { Chip } from '../Chip';
import { FilterCategoryItem } from '../Filter/FilterCategoryList';
import { selectCuisinesOf, selectFiltersOf, selectSortKeyOf } from '../Filter/listChoices';
import { useFilterOptions, useSortOptions } from '../Filter/useListOptions';

interface ChipRowProps {
  readonly screenName: string;
  readonly analyticsScreenName: string;
  readonly list: FilteredList;
  readonly onFilterPress: (filterKey: string) => void;
}

/** The ways to the filter screen and to the sort sheet, then a chip for each filter. */
export function ChipRow({ screenName, analyticsScreenName, list, onFilterPress }: ChipRowProps) {
  const texts = useTexts();
  // Asks for the options without the grocery flag, which the filter screen does pass.
  const options = useFilterOptions();
  const sortKey = useAppSelector((state) => selectSortKeyOf(state, list));
  const filters = useAppSelector((state) => selectFiltersOf(state, list));
  // Two cuisines and one filter make a badge of 3, read out after the filter label. The sort key
  // isn't counted, and at 0 the badge and the spoken number both go.
  const count = useAppSelector((state) => selectCuisinesOf(state, list)).length + filters.length;
  // Undefined when the held key isn't among the options or there is none. The chip then has no
  // label, and its spoken name falls back to the plain "sort by" text.
  const sortTitle = useSortOptions().find(({ key }) => key === sortKey)?.title;
  // Without "as const" the variant would widen to string and no longer fit a prop that takes fixed
  // names.
  const opener = { screenName, variant: 'default', isIconEnabled: true } as const;

  // The sheet gets chosen fields, with the list's key under the name filterName, while the filter
  // screen takes the whole list as its params. A new field of the list therefore reaches the
  // filter screen by itself but has to be added here by hand.
  const openSortSheet = () =>
    handleNavigation(SCREEN_OPTIONS.SORTING_OPTIONS_MODAL.route_name, {
      filterName: list.selectedFilterKey,
      otherTakeawayList: list.otherTakeawayList,
      isOtherList: list.isOtherList,
      analyticsScreenName,
    });

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      <View {...setTestId(screenName, FILTER_ICON)}>
        <Chip.Item
          {...opener}
          id={`${FILTER_ICON}_chip`}
          aria-label={count > 0 ? `${texts.FILTER}, ${count}` : texts.FILTER}
          iconName={FONT_ICON.FILTER_NEW}
          showBadgeCount={count > 0}
          badgeCount={count}
          onPress={() => handleNavigation(SCREEN_OPTIONS.FILTER_SCREEN_MODAL.route_name, list)}
        />
      </View>
      <View {...setTestId(screenName, SORT_CONTAINER)}>
        <Chip.Item
          {...opener}
          id={`${SORT_CONTAINER}_chip`}
          label={sortTitle}
          aria-label={sortTitle ? `${texts.SORT_BY}: ${sortTitle}` : texts.SORT_BY}
          iconName={FONT_ICON.ARROW_DOWN_1}
          onPress={openSortSheet}
        />
      </View>
      {options.map(({ key, title }) => (
        <FilterCategoryItem
          key={key}
          screenName={screenName}
          id={title}
          title={title}
          selected={filters.includes(key)}
          onPress={() => onFilterPress(key)}
        />
      ))}
    </ScrollView>
  );
}

/**
 * A ScrollView grows and shrinks by default. Both are switched off so that the strip keeps the
 * height of its chips and doesn't share the space of the list with it.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, flexShrink: 0 },
  chips: { gap: 8, paddingHorizontal: 16, paddingTop: 6, paddingBottom: 12 },
});
