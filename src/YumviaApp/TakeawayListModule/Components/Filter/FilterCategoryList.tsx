/*
 * Draws the filters of a list as a group of checkbox chips. The options come from the shared hook
 * and the ticks from the store; nothing is held locally, so a press goes up through onPress and
 * shows once the store has the new choice. The single item is exported because the chip row above
 * the list draws the same chip.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { Chip } from '../Chip';
import { selectFiltersOf } from './listChoices';
import { useFilterOptions } from './useListOptions';

interface FilterCategoryItemProps {
  readonly screenName: string;
  readonly id: string;
  readonly title: string;
  readonly selected: boolean;
  readonly onPress: () => void;
}

/**
 * Everything but the title goes on to Chip.Item as it is, so a prop added to the interface reaches
 * the chip without a change here. The title is taken out because it serves twice, as the label and
 * in the test id.
 */
export function FilterCategoryItem({ title, ...chip }: FilterCategoryItemProps) {
  // Just the wrapper's test id follows the selection. The chip's own id stays the same, so a test
  // can press by the one and read the state by the other.
  const box = chip.selected ? VIEW_ID.FILTER_RADIOBUTTON_SELECTED : VIEW_ID.FILTER_CONTAINER;
  return (
    <View {...setTestId(chip.screenName, `${title}_${box}`)}>
      <Chip.Item {...chip} role="checkbox" variant="default" label={title} />
    </View>
  );
}

interface FilterCategoryListProps {
  readonly list: FilteredList;
  readonly onPress: (filterKey: string) => void;
}

export function FilterCategoryList({ list, onPress }: FilterCategoryListProps) {
  const texts = useTexts();
  const options = useFilterOptions(list.isFromGroceryList);
  // Holds filter keys, not titles, so a tick survives a change of language.
  const chosen = useAppSelector((state) => selectFiltersOf(state, list));
  const screenName = SCREEN_NAME.FILTER_SCREEN;
  return (
    <Widget screenName={screenName} title={texts.FILTER} titleId={VIEW_ID.FILTER}>
      <Chip.Container
        screenName={screenName}
        id={VIEW_ID.FILTER}
        role="group"
        aria-label={texts.FILTER}
      >
        {options.map(({ key, title }) => (
          <FilterCategoryItem
            key={key}
            screenName={screenName}
            id={`${VIEW_ID.FILTER_RADIOBUTTON}${title}`}
            title={title}
            selected={chosen.includes(key)}
            onPress={() => onPress(key)}
          />
        ))}
      </Chip.Container>
    </Widget>
  );
}
