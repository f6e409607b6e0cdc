import { nearestFirst, type Point } from './geography.ts';
import {
  compact,
  descriptionOf,
  housePlace,
  linesOf,
  NAMED_PLACES,
  type Place,
  postcodePlace,
  streetPlace,
} from './places.ts';
import { slugOf } from './stores.ts';
import { STREETS, type Street } from './streets.ts';
import { TOWNS } from './towns.ts';

const HOUSE_NUMBER = /^\d{1,3}[a-z]?$/;
const SHORT_WORDS = new Map([
  ['rd', 'road'],
  ['ln', 'lane'],
  ['ave', 'avenue'],
  ['st', 'street'],
]);

const wordsOf = (text: string) =>
  slugOf(text)
    .split('-')
    .filter(Boolean)
    .map((word) => SHORT_WORDS.get(word) ?? word);

/** Each typed word begins a word of the place, in any order; or the blanks were left out. */
function fits(place: Place, typed: string) {
  const description = descriptionOf(place);
  const known = [...wordsOf(description), compact(place.postcode)];
  return (
    [description, place.postcode].some((text) => compact(text).startsWith(compact(typed))) ||
    wordsOf(typed).every((word) => known.some((other) => other.startsWith(word)))
  );
}

function housesFitting(typed: string) {
  const [number = '', ...rest] = wordsOf(typed.replace(/^(\d+)(?=[a-z]{3})/i, '$1 '));
  if (!HOUSE_NUMBER.test(number) || rest.length === 0) return [];
  return STREETS.filter((street) => fits(streetPlace(street), rest.join(' '))).flatMap(
    (street) => housePlace(street, number) ?? [],
  );
}

/** A whole postcode stands for its houses too. */
const housesOfPostcode = (typed: string) =>
  STREETS.filter(({ postcode }) => compact(postcode) === compact(typed)).flatMap((street) =>
    ['1', '2', '3'].flatMap((number) => housePlace(street, number) ?? []),
  );

const WHOLE_POSTCODE = /\b([a-z]{1,2}\d[a-z\d]?) *\d[a-z]{2}\b/i;

/** Of a postcode that isn't listed only its district, as a search goes on that had rather find anything. */
export const withListedPostcode = (text: string) =>
  text.replace(WHOLE_POSTCODE, (postcode, district) =>
    NAMED_PLACES.some((place) => compact(place.postcode) === compact(postcode))
      ? postcode
      : district,
  );

/** What somebody may mean who has typed this far: what begins so first, then what is near. */
export function suggestPlaces(typed: string, near?: Point): readonly Place[] {
  if (!compact(typed)) return [];
  const found = [...housesFitting(typed), ...NAMED_PLACES.filter((place) => fits(place, typed))];
  const rank = (place: Place) => {
    const title = compact(linesOf(place)[0]);
    if (title === compact(typed)) return 0;
    return title.startsWith(compact(typed)) ? 1 : 2;
  };
  const ordered = near ? nearestFirst(found, near) : found;
  return [...ordered.toSorted((a, b) => rank(a) - rank(b)), ...housesOfPostcode(typed)];
}

/** The street counts more than the postcode, so a wrong postcode is put right. */
function placeOfAddress(text: string): Place | undefined {
  const phrase = (words: string) => ` ${wordsOf(words).join(' ')} `;
  const says = (words: string) => phrase(text).includes(phrase(words));
  const isInTown = ({ town, postcode }: Street) =>
    says(TOWNS[town].name) || (postcode !== '' && says(postcode));
  const namesATown = Object.values(TOWNS).some(({ name }) => says(name));
  const [street] = STREETS.filter(
    (candidate) => says(candidate.name) && (isInTown(candidate) || !namesATown),
  ).toSorted((a, b) => Number(isInTown(b)) - Number(isInTown(a)) || b.name.length - a.name.length);
  if (!street) return undefined;

  const [before = ''] = phrase(text).split(phrase(street.name));
  const number = wordsOf(before).find((word) => HOUSE_NUMBER.test(word)) ?? '';
  return housePlace(street, number) ?? streetPlace(street);
}

/** The one place that a finished text means: a postcode, an address, a town or a landmark. */
export const findPlace = (text: string): Place | undefined =>
  postcodePlace(text) ?? placeOfAddress(text) ?? suggestPlaces(text)[0];
