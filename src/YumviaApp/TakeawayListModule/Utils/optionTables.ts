/*
 * Holds the rows of the sort and filter menus as constant tables and turns them into options
 * titled from the given texts. Both menus take the same path: a row's label is looked up in the
 * texts, then rows that don't apply are dropped by their key. Ids are written in the tables and
 * not counted from positions, so an option keeps its id when others are left out. The offer bands
 * are built apart from this, from percentages.
 */
import type { StringKey, Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isUKTakeaway } from '#/K3VBaseModule/Utils/Postcodes';
import { FILTER_TAKEAWAY_LIST, FILTER_TYPE } from '../TakeawayListConstants';

// A component passes its `useTexts()` to these, so that the titles follow the language.

export interface ListOption {
  readonly id: string;
  readonly key: string;
  readonly title: string;
}

/**
 * The label names an entry in the texts instead of holding the words, so the same rows serve every
 * language.
 */
type Row = readonly [id: string, key: string, label: StringKey];

const SORTS: readonly Row[] = [
  ['0', FILTER_TYPE.BEST_MATCH, 'BEST_MATCH'],
  ['1', FILTER_TYPE.DISTANCE_VALUE, 'DISTANCE_VALUE'],
  ['2', FILTER_TYPE.CUSTOMER_RATING, 'CUSTOMER_RATING'],
  ['3', FILTER_TYPE.DELIVERY_TIME, 'DELIVERY_TIME'],
  ['4', FILTER_TYPE.MINIMUM_ORDER, 'MINIMUM_ORDER'],
  ['5', FILTER_TYPE.DELIVERY_FEE, 'DELIVERY_FEE'],
  ['6', FILTER_TYPE.DISCOUNT, 'DISCOUNT'],
];

const FILTERS: readonly Row[] = [
  ['1', FILTER_TAKEAWAY_LIST.FOUR_STAR_ABOVE, 'FOUR_STAR_ABOVE'],
  ['2', FILTER_TAKEAWAY_LIST.LOW_DELIVERY_FEE, 'LOW_DELIVERY_FEE'],
  ['3', FILTER_TAKEAWAY_LIST.FREE_DELIVERY, 'FREE_DELIVERY_TEXT'],
  ['4', FILTER_TAKEAWAY_LIST.OFFER, 'OFFER_TEXT'],
  ['5', FILTER_TAKEAWAY_LIST.HYGIENE_RATING, 'HYGIENE_RATING'],
];

const optionsOf = (rows: readonly Row[], texts: Texts): readonly ListOption[] =>
  rows.map(([id, key, label]) => ({ id, key, title: texts[label] }));

export const sortBy = (
  hasBestMatch: boolean,
  hasDeliveryTime: boolean,
  texts: Texts = LOCALIZATION_STRINGS,
) =>
  optionsOf(SORTS, texts).filter(
    ({ key }) =>
      (hasBestMatch || key !== FILTER_TYPE.BEST_MATCH) &&
      (hasDeliveryTime || key !== FILTER_TYPE.DELIVERY_TIME),
  );

export function filterBy(
  countryId: LooseNumber | Missing,
  isFromGroceryList: boolean | undefined,
  showHygieneRating: boolean,
  texts: Texts = LOCALIZATION_STRINGS,
) {
  // A grocery flag that is undefined counts as false, so the hygiene filter can still show.
  const hasHygiene = isUKTakeaway(countryId) && !isFromGroceryList && showHygieneRating;
  return optionsOf(FILTERS, texts).filter(
    ({ key }) => hasHygiene || key !== FILTER_TAKEAWAY_LIST.HYGIENE_RATING,
  );
}

/**
 * Searches the whole table, so best match and delivery time get their titles even where sortBy
 * leaves them out. A missing or unknown key finds no row and gets the title for distance.
 */
export const handleSortByFilterTypeText = (
  sortKey: string | Missing,
  texts: Texts = LOCALIZATION_STRINGS,
): string => texts[SORTS.find(([, key]) => key === sortKey)?.[2] ?? 'DISTANCE_VALUE'];

/** Both bounds belong to a band, so the bands overlap. */
export const offerBannerFilterList = (texts: Texts = LOCALIZATION_STRINGS) => [
  { id: 0, offer: 20, offerMax: 101, title: texts.formatString(texts.MINIMUM_OFFER, 20) },
  ...[20, 15, 10, 5].map((offerMax, index) => ({
    id: index + 1,
    offer: 1,
    offerMax,
    title: texts.formatString(texts.GET_UPTO_OFFER, offerMax),
  })),
];
