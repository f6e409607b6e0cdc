/*
 * Shows the sort section on a plain screen, bound to the main list. A pick is chosen and submitted
 * in one go, through the step functions that filterSteps makes from the store and the list.
 */
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Screen } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { filterSteps } from '../../Components/Filter/filterSteps';
import { SortSection } from '../../Components/Filter/SortSection';
import type { ListOption } from '../../Utils/optionTables';
import { useListBehind } from './useListBehind';

/**
 * Kept outside the component so that the section gets the same object on each render.
 */
const MAIN_LIST = {};

/** The sort section by itself: a press sorts the main list. */
export default function SortByScreen({ navigation }: ScreenProps) {
  const steps = filterSteps(useAppStore(), MAIN_LIST);
  useListBehind(navigation);
  function applyFilter(option: ListOption) {
    // Choosing comes before submitting, so that the submit follows the new option.
    steps.onSortSelected(option);
    steps.handleSubmitData();
  }
  return (
    <Screen>
      <SortSection list={MAIN_LIST} applyFilter={applyFilter} />
    </Screen>
  );
}
