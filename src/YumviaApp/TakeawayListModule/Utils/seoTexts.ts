/*
 * Turns pairs of text keys into questions with answers, and words a description for each of six
 * cuisines. The pairs hold keys and not words, so the texts are looked up at each call. The town
 * is filled in here, whereas the answers about a cuisine leave that step to the caller.
 */
import type { StringKey, Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';

export interface FaqEntry {
  readonly question: string;
  readonly answer: string;
}

type Pairs = readonly (readonly [question: StringKey, answer: StringKey])[];

const CUISINE_QUESTIONS: Pairs = [
  ['IS_IT_POSSIBLE_TO_ORDER', 'YUMVIA_IS_AVAILABLE_IN'],
  ['WHICH_TAKEAWAY_NEAR_ME', 'TO_DISCOVER_TAKEAWAY'],
  ['CAN_I_PLACE_ORDER', 'AFTER_FINDING_TAKEAWAY'],
  ['HOW_CAN_I_FIND_BEST_CUISINE', 'TO_FIND_TA_WITH_OFFERS'],
  ['HOW_DOES_YUMVIA_WORK', 'YOU_CAN_ORDER_THROUGH'],
];

const TOWN_QUESTIONS: Pairs = [
  ['IS_YUMVIA_AVAILABLE', 'YES_YUMVIA_OFFERS'],
  ['HOW_CAN_I_FIND', 'OUR_RATING_SYSTEM'],
  ['HOW_CAN_I_AVAIL', 'CONSIDER_EXPLORING'],
  ['WHERE_CAN_I', 'YUMVIA_OFFERS'],
  ['DOES_YUMVIA', 'YES_YUMVIA'],
  ['WHAT_TYPES', 'YUMVIA_HAS'],
];

/** Still with the placeholder for the cuisine. */
export const CuisineFAQ = (texts: Texts = LOCALIZATION_STRINGS): FaqEntry[] =>
  CUISINE_QUESTIONS.map(([question, answer]) => ({
    question: texts[question],
    answer: texts[answer],
  }));

/**
 * Question and answer are both formatted with the town, so the placeholder may stand in either.
 */
export const locationFAQ = (town = '', texts: Texts = LOCALIZATION_STRINGS): FaqEntry[] =>
  TOWN_QUESTIONS.map(([question, answer]) => ({
    question: texts.formatString(texts[question], town),
    answer: texts.formatString(texts[answer], town),
  }));

/** For the cuisines that a town's page prefers or falls back on. */
export function cuisineDescription(town = ''): Record<string, string> {
  const about = (key: StringKey) =>
    LOCALIZATION_STRINGS.formatString(LOCALIZATION_STRINGS[key], town);
  // The town's page looks these up by the exact name of a cuisine, capitals and spaces included. A
  // name that isn't here finds nothing, and its section keeps the subtitle from the table.
  return {
    Indian: about('INDIAN_TEXT'),
    Chinese: about('CHINESE_TEXT'),
    Pizza: about('PIZZA_TEXT'),
    Burgers: about('BURGER_TEXT'),
    Italian: about('ITALIAN_TEXT'),
    'Fish and Chips': about('FISH_AND_CHIPS_TEXT'),
  };
}
