/*
 * Makes up a store's reviews from its id, its rating and a start time. The rating is first turned
 * into a mixed list of stars; each star then picks a text and three scores, while its place in the
 * list decides the name, the date and the product. No random number is drawn, so the same input
 * gives the same reviews. The only state is the count of texts used, which lives for one call of
 * strangersReviews.
 */
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { localTime, momentText } from '../hours.ts';
import { reviewsOfSampleOrders } from './pastOrders.ts';
import type { StoreSeed } from './storeSeeds.ts';
import { TOWNS } from './towns.ts';

/**
 * In milliseconds, so the start time has to be in milliseconds as well.
 */
const HOUR = 60 * 60 * 1000;
/**
 * Seven doesn't divide 24, so the time of day shifts from one review to the next. The 24th is 168
 * hours old, exactly a week.
 */
const HOURS_BETWEEN = 7;

/**
 * For the reviews at 0, 3, 6 and so on; the two after each of them get the other number.
 */
const FROM_A_SITE = 1;
const FROM_THE_MARKETPLACE = 4;

/**
 * There are 21 names, and a step of 8 shares no factor with 21, so all of them come before one is
 * repeated: from Amira it goes to Isla, Rhys and Dev. With 24 names the same step would reach only
 * three. The text must start right after the quote, or the split would yield an empty name.
 */
const NAMES =
  `Amira Ben Carys Dev Elsie Finn Grace Hamza Isla Jonah Kit Lowri Mabel Noor Oscar Priya
  Rhys Saoirse Theo Uma Wren`.split(/\s+/);

/** Not in the order of the alphabet. */
const NAMES_APART = 8;

const LONG_PRAISE = [
  'We have ordered from here most Fridays since we moved to the area, and it has not let us down once.',
  'The driver rings before he turns into our road, the boxes are still hot in the middle, and when our',
  'youngest asked for no sauce, somebody wrote “no sauce for the boss” on the lid. The portions are',
  'honest too: four of us ate, and there was lunch for two the next day.',
].join(' ');

const LONG_COMPLAINT = [
  'I waited an hour and twenty minutes, rang twice and was told both times that it had just left. When',
  'it did come, the drinks were missing and one of the boxes had opened in the bag. The food itself was',
  'fine, which makes it more of a pity.',
].join(' ');

const SORRY = 'Sorry about that. Please give us a ring, and we will put it right.';

/** What people write, and are told, by their stars. */
type Words = Readonly<Record<number, readonly (readonly [message: string, response?: string])[]>>;

/**
 * Each number of stars from 1 to 5 needs at least one text: an empty list would give undefined,
 * which strangersReviews can't take apart.
 */
const WORDS: Words = {
  1: [[LONG_COMPLAINT, SORRY], ['Cold when it got here.'], ['Not what I ordered.', SORRY]],
  2: [['Half an hour late, and no word of it.', SORRY], ['Soggy.']],
  3: [['Good food, slow driver.'], ['It was all right.'], ['Smaller than it used to be.']],
  4: [
    ['Very good. A little less salt, perhaps?', 'Noted, thank you!'],
    ['Tasty and on time.'],
    ['Would order again, only earlier: Friday nights are busy.'],
    ['Great food. One sauce was missing.', SORRY],
    ['Good value for a family of five.'],
  ],
  5: [
    ['Best in town.'],
    ['Still hot, twenty minutes across town.'],
    [LONG_PRAISE, 'Thank you! The boss may have extra sauce whenever he changes his mind.'],
    ['Hot, quick and just as we like it.'],
    ['Lovely people.', 'So are you. See you soon!'],
    ['They read the note about my nut allergy and rang me back. Thank you.'],
    ['Even better the next day, if there is any left.'],
    ['Our Friday treat.'],
    ['Generous portions, and everything fresh.'],
    ['My mother asked for the recipe.', 'Tell her it’s a secret. But she may guess!'],
    ['Never a wrong order in two years.'],
    ['Ordered for the whole office, and nobody had a complaint.'],
    ['We have moved house since, and still order from here.'],
    ['Packed so well that nothing had moved.'],
    ['Three generations at one table, and all of them full.', 'Say hello to every one of them!'],
    ['My reward after a late shift.'],
    ['Worth the wait, and there was hardly any.'],
  ],
};

/** Of groceries, flowers and presents. */
const WORDS_ON_SHOPS: Words = {
  1: [
    ['It never came.', SORRY],
    ['Not what I ordered.', SORRY],
  ],
  2: [['Half an hour late, and no word of it.', SORRY], ['Badly packed.']],
  3: [['Good things, slow driver.'], ['It was all right.'], ['Dearer than it used to be.']],
  4: [
    ['Just what I needed, and on time.'],
    ['Would order again, only earlier: Saturdays are busy.'],
    ['All lovely. One thing was missing.', SORRY],
  ],
  5: [
    ['Best shop in town.'],
    ['Lovely people.', 'So are you. See you soon!'],
    ['Everything fresh, and packed with care.'],
    ['They rang to ask what I would like instead. Thank you.'],
    ['Saved my mother’s birthday.', 'Many happy returns to her!'],
    ['Quick, friendly, and just as in the picture.'],
    ['Never a wrong order in two years.'],
    ['Ordered at lunch, here by three.'],
    ['I have told all my neighbours.', 'So that is why we are busy. Thank you!'],
    ['Nothing broken, nothing missing.'],
    ['They carried it up to the third floor.'],
  ],
};

/** Who gives only stars comes after those who are read first. */
const ALL_SPEAK = 10;

/** How many stars a review lacks unless it is the best: two on average, so no mean is below three. */
const MISSING = [1, 2, 1, 4, 2, 1, 3, 2];

/**
 * Starts over at the end of the list: place 9 of eight choices is the second. The cast hides that
 * an empty list gives undefined.
 */
const turn = <Choice>(choices: readonly Choice[], at: number) =>
  choices[at % choices.length] as Choice;

/** Each text once before any comes again; each takeaway begins with another. */
function speaker(words: Words, first: number) {
  // Counted for each number of stars separately, so a run of fives doesn't use up turns of the
  // threes.
  const said = new Map<number, number>();
  return (stars: number) => {
    // With a first of 10, the three texts for three stars come in the order 1, 2, 0.
    const at = said.get(stars) ?? first;
    said.set(stars, at + 1);
    return turn(words[stars] ?? [], at);
  };
}

/** The stars of so many reviews, which have this mean between them, well mixed. */
function starsFor(count: number, mean: number) {
  // The stars to take away from a row of fives: 8 reviews with a mean of 4.5 lack 4. If the sample
  // orders have more reviews than the total, the count is negative and the list comes out empty.
  let missing = Math.round(count * (5 - mean));
  const stars = Array.from({ length: count }, (_, at) => {
    // The last one takes only what remains, and the rest stay at five: those 8 become 4, 3, 4, 5,
    // 5, 5, 5, 5, which is 36 stars. At most 4 are taken, so one star is always left.
    const less = Math.min(missing, turn(MISSING, at));
    missing -= less;
    return 5 - less;
  });
  // The low stars are all at the front until now. Multiples of this fraction, cut to their
  // decimals, spread evenly between 0 and 1, and sorting by them mixes the list the same way each
  // time: five reviews come in the order 0, 2, 4, 1, 3.
  const GOLDEN = 0.618034;
  return stars
    .map((star, at) => ({ star, place: (at * GOLDEN) % 1 }))
    .toSorted((one, other) => one.place - other.place)
    .map(({ star }) => star);
}

/** Three scores whose mean is the number of stars. */
function scoresFor(stars: number, at: number) {
  // One and five stars get no tilt, as it would lead to a score of 0 or 6. Four stars at place 0
  // give value 4, delivery 5 and food 3.
  const tilt = stars > 1 && stars < 5 ? (at % 3) - 1 : 0;
  return { value: stars, delivery: stars - tilt, food: stars + tilt };
}

/** What strangers have written, the newest first; with the sample orders' reviews as many as its card says. */
export function strangersReviews(store: StoreSeed, start: number): readonly ReviewRecord[] {
  const [mean, total] = store.rating;
  const { timeZone } = TOWNS[store.town];
  const say = speaker(store.kind ? WORDS_ON_SHOPS : WORDS, store.id);
  // The place also ends the id, which stays unique across stores up to 10,000 reviews each.
  return starsFor(total - reviewsOfSampleOrders(store.id), mean).map((stars, at) => {
    // The first silent ones are at 13, 17 and 21. They don't call say, so no text is skipped.
    const isSilent = at >= ALL_SPEAK && at % 4 === 1;
    const [message, response = null] = isSilent ? [''] : say(stars);
    const written = momentText(localTime(start - (at + 1) * HOURS_BETWEEN * HOUR, timeZone));
    return {
      id: store.id * 10_000 + at,
      name: turn(NAMES, store.id + at * NAMES_APART),
      ...scoresFor(stars, at),
      message,
      response,
      date: written,
      updated_at: written,
      product_id: at % 3 === 0 ? FROM_A_SITE : FROM_THE_MARKETPLACE,
      is_ignored: 'NO',
    };
  });
}
