/*
 * Maps file names to functions that draw a promotion when called, so building the map draws
 * nothing. Most entries go through card, which sets two lines of words over two dishes, in one of
 * two sizes. The QR code is the exception and is built from its own rows of bits.
 */
import { drawFood, type FoodName } from './foods.ts';
import { centred } from './lettering.ts';
import { bar, group, picture, seeded } from './shapes.ts';

interface Card {
  readonly ground: string;
  readonly ink: string;
  readonly words: readonly [first: string, second: string];
  readonly shows: readonly [FoodName, FoodName];
}

/** Two lines of words over two dishes. */
async function card(width: number, height: number, { ground, ink, words, shows }: Card) {
  // The words are the seed, so the same words start the same sequence: 'Same food' with 'smaller
  // bill' does so on the slide and on the offer. Both dishes draw from that one sequence, and new
  // words also rearrange the food.
  const random = seeded(words.join());
  const dishes = await Promise.all(shows.map((food) => drawFood(food, random)));
  const style = { fill: ink, maxWidth: width - 60 };
  // Sizes follow the height, so both forms share one layout. The dishes stand at 0.32 and 0.68 of
  // the width, evenly around the middle: 230.4 and 489.6 of 720.
  return picture(
    width,
    height,
    bar(width / 2, height / 2, width, height, ground, { round: 0 }) +
      centred(words[0], width / 2, height * 0.17, { ...style, size: height * 0.16 }) +
      centred(words[1], width / 2, height * 0.34, { ...style, size: height * 0.1 }) +
      dishes
        .map((dish, at) => group(dish, width * (0.32 + at * 0.36), height * 0.71, height / 420))
        .join(''),
  );
}

/**
 * Returns a function, like offer below, so that the map can hold it beside qrCode and call them
 * alike.
 */
const slide = (ground: string, words: Card['words'], shows: Card['shows']) => () =>
  card(720, 406, { ground, ink: '#FFFFFF', words, shows });

/** The page goes on with the same ground beside it. */
const offer = (ground: string, words: Card['words'], shows: Card['shows']) => () =>
  card(900, 400, { ground, ink: '#2B1A10', words, shows });

/** "https://apps.yumvia.test" as a QR code: its rows, whose bits are the dark squares. */
const CODE =
  `juetb a6ji9 eko65 el5y5 ek7kt a6wch jvfy7 1vr4 eu64c h63s2 avgiz i4b41 j7vtj gvzje dq4qj
  ckei9 dwkqc 2gpk jtv13 a7vh5 elcdw ek2jj el4st a5lrt jvem7`.split(/\s+/);

/** With the empty edge that a camera needs. */
async function qrCode() {
  // The code is square, so the number of rows, 25, is also the length of a row.
  const [size, edge] = [CODE.length, 4];
  // toString(2) drops leading zeros, which are light squares. Without padStart a row would slide
  // to the left: the number 5 gives '101' and needs 22 zeros before it.
  const rows = CODE.map((row) => Number.parseInt(row, 36).toString(2).padStart(size, '0'));
  // Each dark bit becomes a square of 1 by 1, moved by the edge; all of them share one path.
  const squares = rows.flatMap((row, y) =>
    [...row].flatMap((bit, x) => (bit === '1' ? [`M${x + edge} ${y + edge}h1v1h-1z`] : [])),
  );
  // 25 and twice 4 make 33.
  const whole = size + 2 * edge;
  return picture(
    whole,
    whole,
    `<path d="M0 0h${whole}v${whole}H0z" fill="#FFFFFF"/><path d="${squares.join('')}"/>`,
  );
}

/** What the page of promotions and the slider that leads to it show, by their files. */
export const PROMOTION_PAGE = new Map(
  Object.entries({
    'homepage_first_order_offer.png': slide(
      '#B3261E',
      ['20% off', 'your first order'],
      ['pizza', 'burger'],
    ),
    'homepage_discount_offer.png': slide(
      '#1E6B34',
      ['Up to 25% off', 'your favourites'],
      ['curry', 'noodles'],
    ),
    'homepage_download_app.png': slide('#2F5D8A', ['Get the app', 'and order'], ['sushi', 'tacos']),
    'homepage_promotion.png': slide(
      '#7A2E4D',
      ['Same food', 'smaller bill'],
      ['pasta', 'margherita'],
    ),
    'cuisines.png': slide('#8A4B12', ['Cuisines', 'from everywhere'], ['rice', 'falafel']),
    'locations.png': slide('#35506B', ['Locations', 'near you'], ['fishAndChips', 'burrito']),
    'offerPage-offer1.png': offer('#FFE3B0', ['20% off', 'your first order'], ['pizza', 'burger']),
    'offerPage-offer2.png': offer('#D5EBD3', ['Every day', 'another offer'], ['curry', 'noodles']),
    'offerPage-offer3.png': offer('#FFD9CC', ['Get the app', 'it is free'], ['sushi', 'tacos']),
    'offerPage-offer4.png': offer('#DDE3F7', ['Same food', 'smaller bill'], ['pasta', 'salad']),
    'QRcode.png': qrCode,
  }),
);
