import { useMemo, useState } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import {
  selectFailedSearch,
  selectIsSearching,
  selectSearchedAddressData,
  type TakeawayListLook,
} from '../../TakeawayListSelectors';
import { filterOfferData, filterTakeawayByOfferNearBy } from '../../Utils/sections';

/** The last list that arrived, with the town that it is of: both stay while another search runs. */
function useArrivedList() {
  const takeaways = useAppSelector((state) => state.takeawayListReducer.takeawayList);
  const isFetching = useAppSelector(selectIsSearching);
  const searched = useAppSelector(selectSearchedAddressData);
  const town = makeFirstLetterUpperCase(searched?.town || searched?.selectedAddress?.area || '');
  const [arrived, setArrived] = useState<{ takeaways: typeof takeaways; town: string }>();
  const isNew = takeaways !== arrived?.takeaways || town !== arrived?.town;
  if (takeaways && !isFetching && isNew) setArrived({ takeaways, town });
  return { ...arrived, isFetching };
}

/** What a town's page shows. */
export function useRegionPage() {
  // The sections are titled in the language of the moment, which the compiler can't see.
  'use no memo';
  const texts = useTexts();
  const { takeaways, town = '', isFetching } = useArrivedList();
  const hasFailed = Boolean(useAppSelector(selectFailedSearch));
  const sections = useMemo(
    () => filterOfferData(filterTakeawayByOfferNearBy(takeaways, town)),
    [takeaways, town, texts],
  );

  function look(): TakeawayListLook {
    if (sections.length > 0 && town) return 'filled';
    if (!takeaways || isFetching) return 'loading';
    return hasFailed ? 'failed' : 'empty';
  }
  return { look: look(), takeaways, town, sections };
}
