/*
 * Groups takeaways into the sections of a town's page and the discount bands of the offers list.
 * Both take an empty table, fill the `data` of each row and drop the rows that stay empty. For a
 * town, the top cuisines are worked out once from the whole list, and the cuisine sections then
 * refer to them by position. A separate step can reorder the takeaways within each section by
 * whether they are open.
 */
import { weakMapMemoize } from 'reselect';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import {
  DEFAULT_CUISINES,
  FALLBACK_CUISINES,
  FILTER_TYPE,
  MAXIMUM_CUISINE_COUNT,
  MINIMUM_RATING_COUNT,
  MINIMUM_REVIEW_COUNT,
} from '../TakeawayListConstants';
import type { TakeawayListItem } from '../TakeawayListModels';
import { countNames } from './cuisineLists';
import { getBestDiscount } from './discounts';
import { filterTakeawayList } from './filterTakeawayList';
import { getFilteredTakeawayList } from './getFilteredTakeawayList';
import { locationFilterData, offersBaseData } from './sectionTables';
import { cuisineDescription } from './seoTexts';
import { sortTakeaways } from './sorting';
import { isNewTakeaway } from './takeawayFields';

type Takeaways = readonly TakeawayListItem[];
type CuisineCounts = readonly (readonly [name: string, count: number])[];

const SECTION_ID = { OFFERS: 1, TOP_RATED: 2 } as const;

/**
 * The rating may equal its minimum, but the number of reviews must exceed its own. An undefined
 * value becomes NaN, which fails either test, so a takeaway without ratings is left out.
 */
const wellRated = (takeaways: Takeaways | Missing): Takeaways =>
  safeArray(takeaways).filter(
    ({ rating, total_reviews }) =>
      Number(rating) >= MINIMUM_RATING_COUNT && Number(total_reviews) > MINIMUM_REVIEW_COUNT,
  );

const countCuisines = (takeaways: Takeaways): CuisineCounts => [
  ...countNames(takeaways.flatMap(({ cuisines }) => cuisines ?? [])),
];

/**
 * The result follows the order of the wanted names, not of the counts, and skips names that have
 * no count. As soon as one default is missing, every fallback that has a count is added, so the
 * result isn't cut back to the number of defaults.
 */
export function generateTopCuisineList(counts: CuisineCounts): CuisineCounts {
  const pick = (names: readonly string[]) =>
    names.flatMap((wanted) => counts.filter(([name]) => name === wanted));
  const preferred = pick(DEFAULT_CUISINES);
  return preferred.length < DEFAULT_CUISINES.length
    ? [...preferred, ...pick(FALLBACK_CUISINES)]
    : preferred;
}

export const getTopCusines = (takeaways: Takeaways | Missing): CuisineCounts =>
  generateTopCuisineList(countCuisines(wellRated(takeaways)));

export const getPopularCuisines = (takeaways: Takeaways | Missing): CuisineCounts =>
  [...countCuisines(safeArray(takeaways))]
    .sort(([, one], [, other]) => other - one)
    .slice(0, MAXIMUM_CUISINE_COUNT);

/** The same discount gives the same record, so that its card isn't drawn again. */
const withDiscount = weakMapMemoize((takeaway: TakeawayListItem, maxDiscount: number) => ({
  ...takeaway,
  maxDiscount,
}));

/** The well-rated takeaways whose best discount is above the floor, each with that discount. */
export function patchTakeawayMaxDiscountValue(takeaways: Takeaways | Missing, floor: number) {
  const offering = wellRated(takeaways).flatMap((takeaway) => {
    const maxDiscount = getBestDiscount(takeaway);
    return maxDiscount > floor ? [withDiscount(takeaway, maxDiscount)] : [];
  });
  // The status comes before the discount in this order: an open takeaway with 10 percent stands
  // ahead of a closed one with 40.
  return sortTakeaways(offering, FILTER_TYPE.DISCOUNT);
}

/** The bands of discounts that hold takeaways. */
export function filterTakeawayListByOffers(takeaways: Takeaways | Missing) {
  // Ranked once for all bands; filtering keeps the order, so no band needs sorting again.
  const ranked = patchTakeawayMaxDiscountValue(takeaways, 0);
  return offersBaseData()
    .map((band) => ({
      ...band,
      data: ranked.filter(
        ({ maxDiscount = 0 }) => band.min <= maxDiscount && maxDiscount <= band.key,
      ),
    }))
    .filter(({ data }) => data.length > 0);
}

const topRated = (takeaways: Takeaways) => sortTakeaways(wellRated(takeaways));

export const newTakeaways = (takeaways: Takeaways): Takeaways => takeaways.filter(isNewTakeaway);

/**
 * A position past the end of the top cuisines has no name and gives an empty list. With two top
 * cuisines, position 2 yields nothing and its section is dropped.
 */
export function cuisineTopRated(takeaways: Takeaways, top: CuisineCounts, position: number) {
  const [name] = top[position] ?? [];
  return name ? topRated(takeaways.filter(({ cuisines }) => cuisines?.includes(name))) : [];
}

/** The sections of a town's page that hold takeaways. */
export function filterTakeawayByOfferNearBy(takeaways: Takeaways | Missing, town?: Text) {
  // No takeaways at all give undefined, while takeaways that fit no section give an empty array,
  // so callers have to expect both.
  if (!takeaways?.length) return undefined;
  const top = getTopCusines(takeaways);
  const descriptions = town ? cuisineDescription(town) : {};

  const takeawaysOf = ({ id, min, cuisineId }: ReturnType<typeof locationFilterData>[number]) => {
    if (cuisineId !== undefined) return cuisineTopRated(takeaways, top, cuisineId);
    if (id === SECTION_ID.OFFERS) return patchTakeawayMaxDiscountValue(takeaways, min);
    return id === SECTION_ID.TOP_RATED ? topRated(takeaways) : newTakeaways(takeaways);
  };
  return locationFilterData()
    .map((section) => {
      // Takes the first ones in the order that takeawaysOf returns, so any sorting has to happen
      // before this cut.
      const filled = { ...section, data: takeawaysOf(section).slice(0, section.key) };
      // Sections without a cuisine look up index -1, which the array doesn't hold, and so keep the
      // title from the table. A default of 0 would give them the first cuisine's title.
      const [cuisine] = top[section.cuisineId ?? -1] ?? [];
      if (!cuisine) return filled;
      const title = LOCALIZATION_STRINGS.formatString(
        LOCALIZATION_STRINGS.TOP_RATED_TA_IN,
        cuisine,
      );
      return { ...filled, title, subTitle: descriptions[cuisine] ?? section.subTitle };
    })
    .filter(({ data }) => data.length > 0);
}

/** Each band or section with its open takeaways first and its closed ones last. */
export const filterOfferData = <Section extends { readonly data: Takeaways }>(
  sections: readonly Section[] | Missing,
): readonly Section[] =>
  safeArray(sections).map((section) => ({
    ...section,
    data: getFilteredTakeawayList(filterTakeawayList({ takeAwayList: section.data })),
  }));
