/*
 * Draws the sort options as a radio group, with the held sort key marked. A press hands the whole
 * option to applyFilter and changes nothing here; the mark moves when the new key comes back from
 * the store. The reset button joins the title when the host gives a reset step and the list has
 * something to reset.
 */
import { View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { FILTER_TYPE, SCREEN_NAME } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import type { ListOption } from '../../Utils/optionTables';
import { Chip } from '../Chip';
import { selectHasChoices, selectSortKeyOf } from './listChoices';
import { SectionButton } from './SectionButton';
import { useSortOptions } from './useListOptions';

const screenName = SCREEN_NAME.FILTER_SCREEN;

interface SortSectionProps {
  readonly list: FilteredList;
  /**
   * Takes the option and not just its key, since the step behind it stores the key but reports the
   * title to analytics.
   */
  readonly applyFilter: (option: ListOption) => void;
  /** Given where no header carries the reset button. */
  readonly reset?: () => void;
}

export function SortSection({ list, applyFilter, reset }: SortSectionProps) {
  const texts = useTexts();
  const options = useSortOptions();
  // Where no key is held, none of the chips is marked.
  const sortKey = useAppSelector((state) => selectSortKeyOf(state, list));
  const showResetText = useAppSelector((state) => selectHasChoices(state, list));
  // For collection the delivery fee chip stays in its place but can't be pressed. That blocks a
  // new choice only: if its key was already held, the chip is still drawn as selected.
  const isCollection = useAppSelector(selectSelectedTAOrderType) === ORDER_TYPE.COLLECTION;
  // Both conditions must hold. The filter screen passes no reset and so gets no second button
  // here, and in the wide panel the button goes away again once sort, cuisines and filters are
  // back to their usual values.
  const resetButton = reset && showResetText && (
    <SectionButton screenName={screenName} id={VIEW_ID.RESET_BUTTON} onPress={reset}>
      {texts.RESET_ALL}
    </SectionButton>
  );
  return (
    <Widget
      screenName={screenName}
      title={texts.SORT}
      titleId={VIEW_ID.SORT}
      btnComponent={resetButton}
    >
      <Chip.Container
        screenName={screenName}
        id={VIEW_ID.SORT}
        role="radiogroup"
        aria-label={texts.SORT}
      >
        {options.map((option) => {
          const { key, title } = option;
          const box =
            key === sortKey ? VIEW_ID.FILTER_RADIOBUTTON_SELECTED : VIEW_ID.SORT_CONTAINER;
          return (
            <View key={key} {...setTestId(screenName, `${title}_${box}`)}>
              <Chip.Item
                screenName={screenName}
                id={`${VIEW_ID.SORT_RADIOBUTTON}_${title}`}
                role="radio"
                variant="default"
                label={title}
                selected={key === sortKey}
                disabled={isCollection && key === FILTER_TYPE.DELIVERY_FEE}
                onPress={() => applyFilter(option)}
              />
            </View>
          );
        })}
      </Chip.Container>
    </Widget>
  );
}
