/*
 * Shows a short grid of cuisines inside a widget, with a button to the full page when there are
 * more than fit. The ticks are read from the store and a press goes straight to the shared filter
 * steps, so nothing is kept here and no apply is needed. The full page gets the list's identity
 * through its route parameters.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { LIMIT_DISCOUNT_VALUE_TO_DISPLAY, SCREEN_NAME } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { VIEW_ID } from '../../TakeawayListViewIds';
import type { FilterSteps } from '../Filter/filterSteps';
import { selectCuisinesOf } from '../Filter/listChoices';
import { SectionButton } from '../Filter/SectionButton';
import { CuisineGrid, placeParamsOf } from './CuisineGrid';
import { useCuisineList } from './useCuisineList';

const CUISINES = SCREEN_OPTIONS.CUISINES_SCREEN.route_name;

interface CuisineSectionProps {
  readonly list: FilteredList;
  readonly place?: PlaceParams;
  readonly steps: FilterSteps;
}

/** The first few cuisines, each of which takes effect at once, and the way to all of them. */
export function CuisineSection({ list, place, steps }: CuisineSectionProps) {
  const texts = useTexts();
  const cuisines = useCuisineList(list);
  const ticked = useAppSelector((state) => selectCuisinesOf(state, list));
  // Stands after all the hooks, so that their order stays the same when the cuisines arrive later.
  if (cuisines.length === 0) return null;

  // These parameters are what the full page rebuilds its list from: the filter key travels as
  // filterTypeValue and is turned back into selectedFilterKey there. Dropping one would make that
  // page read and write the choices of a different list.
  const handleShowCuisineAction = () =>
    handleNavigation(CUISINES, {
      ...placeParamsOf(place),
      redirectScreenName: CUISINES,
      filterTypeValue: list.selectedFilterKey,
      isOtherList: list.isOtherList,
      otherTakeawayList: list.otherTakeawayList,
    });
  // If the limit were 6, six cuisines would give no button, while seven would give one and leave
  // the seventh out of the grid.
  const more = cuisines.length > LIMIT_DISCOUNT_VALUE_TO_DISPLAY && (
    <SectionButton
      screenName={SCREEN_NAME.SORT_FILTER_SCREEN}
      id={VIEW_ID.SHOW_MORE_TEXT}
      onPress={handleShowCuisineAction}
    >
      {texts.MORE}
    </SectionButton>
  );
  // toggleCuisine is handed over detached from its object, so it must not rely on "this".
  return (
    <Widget
      screenName={SCREEN_NAME.CUISINES_SCREEN}
      title={texts.CUISINE_HEADER}
      titleId={VIEW_ID.CUISINES_TEXT}
      btnComponent={more}
    >
      <CuisineGrid
        cuisines={cuisines.slice(0, LIMIT_DISCOUNT_VALUE_TO_DISPLAY)}
        ticked={ticked}
        place={place}
        steps={steps}
        onToggle={steps.toggleCuisine}
      />
    </Widget>
  );
}
