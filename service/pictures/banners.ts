/*
 * Composes the wide pictures: banners of takeaways, posters of offers, a laid table and football
 * pitches. A banner takes a ground and a layout by its number, and one helper draws the foods and
 * puts them into the layout's places. The posters and the table bring their own places but go
 * through the same helper. Each of these seeds its random numbers with its colour, its words or a
 * fixed word. The table of promotions at the end also takes in the pictures of neighbouring
 * modules, so that one lookup by name finds them all.
 */
import { APP_OFFER } from './appOffer.ts';
import { drawFood, type FoodName } from './foods.ts';
import { centred } from './lettering.ts';
import { ORDER_PAGE } from './orderPage.ts';
import { rider } from './rider.ts';
import { SCORE_GAME } from './scoreGame.ts';
import { bar, circle, group, line, picture, seeded, shape } from './shapes.ts';

/**
 * The grounds and layouts are written in fixed coordinates for 800 by 450, with 400, 225 as the
 * middle, so a change here means changing those as well.
 */
const WIDTH = 800;
const HEIGHT = 450;

/**
 * The index starts at 0, and the parts are joined without a separator, so later ones are painted
 * over earlier ones.
 */
const times = (count: number, draw: (at: number) => string) =>
  Array.from({ length: count }, (_, at) => draw(at)).join('');
const box = (x: number, y: number, width: number, height: number, fill: string, opacity = 1) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" opacity="${opacity}"/>`;
/**
 * Covers 800 by 450 only; a larger picture must scale it or draw a box of its own.
 */
const flood = (fill: string, opacity = 1) => box(0, 0, WIDTH, HEIGHT, fill, opacity);

/**
 * Five planks of 90 fill the height of 450 exactly.
 */
const planks = (wood: string, joint: string) =>
  flood(wood) +
  times(5, (at) => {
    const y = at * 90;
    // The remainders shift the grain from plank to plank so that it doesn't line up: the first
    // stroke starts at 0, 170, 340, 110 and 280.
    const grain = `M${(at * 170) % 400} ${y + 30}q140 -10 300 2M${(at * 290) % 600} ${y + 62}q120 10 260 -2`;
    // The shade over the wood repeats after three planks, with opacities 0, 0.07, 0.14, 0 and
    // 0.07, so neighbours always differ.
    return (
      box(0, y, WIDTH, 90, joint, (at % 3) * 0.07) +
      box(0, y - 2, WIDTH, 3, joint, 0.6) +
      line(grain, joint, 2, 'opacity=".25"')
    );
  });

/** What the food stands on, with the takeaway's colour in it. */
const GROUNDS: readonly ((colour: string) => string)[] = [
  // A checked cloth
  (colour) =>
    flood('#FFF6E6') +
    times(
      8,
      (at) =>
        box(at * 100 + 25, 0, 50, HEIGHT, colour, 0.2) + box(0, at * 100, WIDTH, 50, colour, 0.2),
    ),
  // A dark table with a runner
  (colour) => planks('#5E3B26', '#2B1A10') + bar(400, 225, 1000, 170, colour, { turn: -12 }),
  // Rings
  (colour) =>
    flood(colour) + times(4, (at) => circle(400, 225, 200 + at * 80, '#FFE3B0', 'opacity=".09"')),
  // A sweep of colour
  (colour) =>
    flood('#FFDFA8') +
    shape('M0 290C220 200 480 380 800 190V450H0Z', colour) +
    circle(690, 30, 130, '#FFEBC6'),
  // Rays
  (colour) =>
    flood(colour) +
    times(12, (at) =>
      group(shape('M0 0L600 -80V80Z', '#FFD37A', 'opacity=".16"'), 400, 225, 1, at * 30),
    ),
  // A light table with a napkin
  (colour) =>
    planks('#E8C290', '#A9713E') + bar(400, 235, 400, 330, colour, { turn: 9, round: 10 }),
  // Tiles
  (colour) =>
    flood('#FFE9D2') +
    times(66, (at) =>
      bar((at % 11) * 80, Math.floor(at / 11) * 80 + 25, 34, 34, `${colour}40`, { turn: 45 }),
    ),
];

/**
 * Spread straight into the arguments of group after the drawing, so the order of the four must
 * stay as it is there.
 */
type Place = readonly [x: number, y: number, scale: number, turn: number];

/** The best dish first. Lists cut off top and foot, so it keeps to the middle. */
const LAYOUTS: readonly (readonly Place[])[] = [
  [
    [400, 225, 1.7, -6],
    [118, 300, 1.15, -10],
    [684, 140, 1.15, 8],
    [672, 358, 0.8, -6],
  ],
  [
    [230, 228, 1.75, 5],
    [540, 150, 1.1, -6],
    [690, 305, 1.05, 8],
    [490, 352, 0.75, -8],
  ],
  [
    [400, 222, 1.45, 0],
    [132, 232, 1.15, -6],
    [668, 232, 1.15, 6],
  ],
  [
    [575, 225, 1.75, -5],
    [275, 295, 1.1, 6],
    [108, 160, 1.05, -8],
    [305, 98, 0.72, 8],
  ],
  [
    [320, 210, 1.5, -4],
    [600, 295, 1.25, 6],
    [92, 318, 0.9, -8],
    [705, 108, 0.85, 10],
  ],
];

export interface BannerLook {
  /**
   * Has to be a hex colour of six digits, because the tiled ground appends 40 to it as its
   * opacity.
   */
  readonly colour: string;
  /**
   * Matched to the layout's places by position. Four of the layouts have four places and one has
   * three, so a fourth dish isn't shown on every banner.
   */
  readonly shows: readonly FoodName[];
  /** Chooses ground and layout; 35 numbers in a row give 35 different pairs. */
  readonly number: number;
}

async function lay(places: readonly Place[], foods: readonly FoodName[], random: () => number) {
  // The foods share one source of random numbers, so a change to the list can alter the details of
  // the others too. They are drawn together, but Promise.all keeps their order, on which the
  // matching with places depends.
  const drawings = await Promise.all(foods.map((food) => drawFood(food, random)));
  // Goes by the places: a food beyond the last place is drawn but left out, and a place without a
  // food gets an empty group. Where two dishes overlap, the later one lies on top.
  return places.map((place, at) => group(drawings[at] ?? '', ...place)).join('');
}

/**
 * Number 9, for example, takes ground 9 % 7 = 2, the rings, and layout 9 % 5 = 4, the last one.
 * Because 7 and 5 share no factor, the pairs repeat only after 35; adding a ground or a layout
 * changes that count and the look of existing banners.
 */
export async function banner({ colour, shows, number }: BannerLook) {
  // Needs a whole number from 0 up; a negative one or a fraction can miss the list, and the banner
  // is then left without its ground.
  const ground = GROUNDS[number % GROUNDS.length]?.(colour) ?? '';
  const places = LAYOUTS[number % LAYOUTS.length] ?? [];
  return picture(WIDTH, HEIGHT, ground + (await lay(places, shows, seeded(colour))));
}

/** The middle of a banner, for a place that is square. */
export async function squareBanner({ colour, shows, number }: BannerLook) {
  const ground = GROUNDS[number % GROUNDS.length]?.(colour) ?? '';
  // Only the first dish is drawn, in the first layout's first place, which is the exact middle at
  // 400, 225.
  const foods = await lay(LAYOUTS[0] ?? [], shows.slice(0, 1), seeded(colour));
  // Cuts a square out of the wide drawing: the shift is (450 - 800) / 2 = -175, so the dish at 400
  // lands at 225, the middle of the square.
  return picture(HEIGHT, HEIGHT, group(ground + foods, (HEIGHT - WIDTH) / 2, 0));
}

/**
 * The lines are laid out for a height of 400, with the centre spot at 200; the lowest 50 of the
 * flood fall outside the picture that shows this.
 */
const pitch =
  flood('#2E7D3B') +
  times(5, (at) => box(at * 160, 0, 80, HEIGHT, '#FFFFFF', 0.06)) +
  line(
    'M30 30H770V370H30ZM400 30V370M30 120H130V280H30M770 120H670V280H770',
    '#FFFFFF',
    4,
    'opacity=".35"',
  ) +
  circle(400, 200, 60, 'none', 'stroke="#FFFFFF" stroke-width="4" opacity=".35"');

/** The same from behind a goal, for phones. */
const uprightPitch =
  box(0, 0, 400, 860, '#2E7D3B') +
  times(5, (at) => box(0, at * 172, 400, 86, '#FFFFFF', 0.06)) +
  line(
    'M24 24H376V836H24ZM24 430H376M110 24V134H290V24M110 836V726H290V836',
    '#FFFFFF',
    4,
    'opacity=".35"',
  ) +
  circle(200, 430, 60, 'none', 'stroke="#FFFFFF" stroke-width="4" opacity=".35"');

/** Where it is shown very wide, only the middle of its height is left, so the words stand there. */
async function poster(lines: readonly string[], ground: string, foods: readonly FoodName[]) {
  // The foods form a diamond in the right half, beside the words.
  const places: readonly Place[] = [
    [470, 200, 0.9, 0],
    [600, 100, 0.85, 0],
    [600, 300, 0.85, 0],
    [730, 200, 0.95, 0],
  ];
  const style = { size: 46, fill: '#FFFFFF', maxWidth: 330 };
  // Two lines stand at 172 and 228, evenly around 200, half the picture's height. A third would
  // come at 284 and upset that balance.
  const words = lines.map((line, at) => centred(line, 200, 172 + at * 56, style)).join('');
  // The words are the seed, so rewording an offer can also change the details of its foods.
  return picture(WIDTH, 400, ground + words + (await lay(places, foods, seeded(lines.join()))));
}

/** Fills a phone's screen, whose sides or foot may be cut off. */
async function tallPoster(lines: readonly string[], colour: string, foods: readonly FoodName[]) {
  // Has its own size, so the ground below is a box and not the flood, which would cover only a
  // part of it.
  const [width, height] = [900, 1800];
  const places: readonly Place[] = [
    [450, 860, 2.5, -8],
    [290, 1290, 1.5, 6],
    [640, 1320, 1.5, -6],
  ];
  const style = { size: 92, fill: '#FFFFFF', maxWidth: 620 };
  // Two lines come at 330 and 450, well above the first dish at 860.
  const words = lines.map((words, at) => centred(words, width / 2, 330 + at * 120, style)).join('');
  const ground =
    box(0, 0, width, height, colour) + circle(450, 1020, 560, '#FFE3B0', 'opacity=".12"');
  return picture(width, height, ground + words + (await lay(places, foods, seeded(lines.join()))));
}

/** For a header whose words the app sets itself. */
const plainGround = async (colour: string) => picture(WIDTH, HEIGHT, GROUNDS[0]?.(colour) ?? '');

/** Lies behind a whole page, so it keeps quiet. */
const wallpaper = async () =>
  picture(
    2 * WIDTH,
    2 * HEIGHT,
    group(flood('#F4F1EA'), 0, 0, 2) +
      times(20, (at) =>
        line(`M${at * 120 - 900} 0l900 900M${at * 120} 0l-900 900`, '#E9E3D6', 2, 'opacity=".6"'),
      ),
  );

/** Words stand over its left, or under its middle. */
const TABLE: readonly (readonly [FoodName, Place])[] = [
  ['pizza', [1130, 440, 2.35, -8]],
  ['noodles', [770, 215, 1.55, 6]],
  ['curry', [790, 640, 1.5, 0]],
  ['sushi', [1440, 150, 1.45, 18]],
  ['tacos', [1470, 700, 1.45, -10]],
  ['springRolls', [1100, 55, 1.15, -6]],
  ['samosas', [1120, 835, 1.25, 8]],
  ['hummus', [1500, 425, 0.9, 0]],
  ['rice', [545, 440, 1.1, 0]],
  ['wings', [440, 120, 1.3, -8]],
  ['pasta', [440, 770, 1.35, 0]],
  ['margherita', [170, 430, 1.9, 12]],
  ['chilli', [825, 428, 0.42, 30]],
  ['lime', [1335, 850, 0.4, 0]],
  ['tomato', [970, 190, 0.32, 0]],
  ['herbs', [985, 715, 0.4, -20]],
];

/** What a chain for burgers puts in the same places. */
const BURGERS: readonly FoodName[] = [
  'burger',
  'chicken',
  'nuggets',
  'fries',
  'strawberryShake',
  'onionRings',
  'fries',
  'colaCan',
  'chocolateShake',
  'wings',
  'onionRings',
  'cheeseburger',
  'chilli',
  'tomato',
  'tomato',
  'herbs',
];

/**
 * Foods are matched to the table's 16 places by position, so another list must keep that length
 * and order: the burger, first in its list, takes the pizza's large place at 1130, 440.
 */
async function laidTable(foods: readonly FoodName[] = TABLE.map(([food]) => food)) {
  const places = TABLE.map(([, place]) => place);
  // The planks are drawn for 800 by 450 and doubled to fill 1600 by 900.
  const table = group(planks('#4A2C1C', '#1F120A'), 0, 0, 2);
  return picture(2 * WIDTH, 2 * HEIGHT, table + (await lay(places, foods, seeded('table'))));
}

/**
 * Kept apart from the table below because two names there share it.
 */
const mood = () =>
  poster(['What are you', 'in the mood for?'], flood('#7A2E4D'), [
    'curry',
    'sushi',
    'tacos',
    'noodles',
  ]);

/**
 * The keys are the names by which pictures are requested, so renaming one breaks its address. Each
 * value is a function, so nothing is drawn on loading. Of two equal keys the later wins, which
 * matters for the three tables spread in below.
 */
export const PROMOTIONS = {
  'two-for-one': () =>
    poster(['Two for one,', 'every Friday'], flood('#B8352B'), [
      'pizza',
      'margherita',
      'burger',
      'cheeseburger',
    ]),
  'two-for-one-tall': () =>
    tallPoster(['Two for one,', 'every Friday'], '#B8352B', ['pizza', 'burger', 'margherita']),
  'pasta-offer': () =>
    poster(['Pasta for two,', 'only £20'], flood('#1C7554'), [
      'pasta',
      'spaghetti',
      'lasagne',
      'wine',
    ]),
  'starter-offer': () =>
    poster(['Buy one garlic bread,', 'get one free'], flood('#8A4B12'), [
      'garlicBread',
      'garlicBread',
      'olives',
      'soup',
    ]),
  'dessert-offer': () =>
    poster(['Leave room', 'for dessert'], flood('#7A2E4D'), ['cake', 'flan', 'sundae', 'coffee']),
  'winter-offer': () =>
    poster(['Warm up with', 'our winter specials'], flood('#2B4C7E'), [
      'soup',
      'lasagne',
      'coffee',
      'wine',
    ]),
  greenGround: () => plainGround('#1F6B45'),
  plumGround: () => plainGround('#7A2E4D'),
  sandGround: async () => picture(WIDTH, HEIGHT, flood('#F1E6D2')),
  // Called without a list, so the table's own foods are used.
  laidTable: () => laidTable(),
  'burger-table': () => laidTable(BURGERS),
  wallpaper,
  ...APP_OFFER,
  ...ORDER_PAGE,
  ...SCORE_GAME,
  driver: rider,
  stadium: async () => picture(WIDTH, 400, pitch),
  'stadium-tall': async () => picture(400, 860, uprightPitch),
  'what-are-you-in-the-mood-for': mood,
  'what-are-you-in-the-mood-for-wide': mood,
};
