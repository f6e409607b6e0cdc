/*
 * Draws side dishes, soups and sauces as SVG text around the point 0 0. A dish joins its layers
 * from back to front, so what is added later covers what came before. Those that vary take their
 * numbers from one random stream, and the layers use it from left to right: one more call in an
 * early layer changes all the random places and turns behind it. SIDES gathers the finished dishes
 * under the names by which they are found.
 */
import type { Dish } from './mains.ts';
import {
  bar,
  board,
  bowl,
  circle,
  group,
  leaf,
  line,
  oval,
  plate,
  scatter,
  shape,
} from './shapes.ts';

/** The drawing at each of these places, turned. */
const laid = (drawing: string, ...places: (readonly [x: number, y: number, turn: number])[]) =>
  places.map(([x, y, turn]) => group(drawing, x, y, 1, turn)).join('');

/**
 * The sauce is 17 wide from its middle and the pot 22, which leaves a white rim of 5. Dishes add
 * the pot last, so that it stands on the food.
 */
const pot = (x: number, y: number, sauce: string) =>
  circle(x, y, 22, '#FFFFFF', 'stroke="#D5D0C8" stroke-width="2"') + circle(x, y, 17, sauce);

/**
 * Each herb uses two random numbers, one in scatter for its angle and one here for its turn. Half
 * a circle of turns is enough, as an oval looks the same after 180 degrees.
 */
const herbs = (count: number, radius: number, random: () => number) =>
  scatter(count, radius, random, (x, y) => oval(x, y, 3.4, 1.8, '#4E8F3A', random() * 180));

/**
 * The slice is drawn once and then repeated, so all three carry the same herbs. Stretching y by
 * 2.4 makes the disc of 16 about 38 long, to follow the inner oval's 40.
 */
const garlicBread: Dish = (random) =>
  board() +
  laid(
    oval(0, 0, 27, 58, '#B9702A') +
      oval(0, 0, 22, 52, '#FBE3A0') +
      oval(0, 0, 15, 40, '#F7CF62') +
      scatter(12, 16, random, (x, y) => oval(x, y * 2.4, 3.4, 1.8, '#4E8F3A', random() * 180)),
    [-56, 0, 10],
    [0, 0, 14],
    [56, 0, 8],
  );

/**
 * A ring is a circle without fill and with a thick stroke: 12 around a radius of 23 covers 17 to
 * 29, and the hole shows what lies below. The darker stroke is wider and 2 lower, which leaves an
 * edge.
 */
const onionRings: Dish = (random) =>
  plate() +
  scatter(
    7,
    50,
    random,
    (x, y) =>
      circle(x, y + 2, 23, 'none', 'stroke="#B8741F" stroke-width="15"') +
      circle(x, y, 23, 'none', 'stroke="#EBAE45" stroke-width="12"') +
      circle(x, y, 23, 'none', 'stroke="#F9D587" stroke-width="3" stroke-dasharray="3 8"'),
  );

const nuggets: Dish = (random) =>
  plate() +
  laid(
    shape(
      'M-22 -10Q-16 -22 4 -18Q26 -20 24 2Q22 20 0 17Q-28 20 -22 -10Z',
      '#E09A36',
      'stroke="#BF7822" stroke-width="3"',
    ) + scatter(9, 13, random, (x, y) => circle(x * 1.3, y, 2, '#F7CE7E')),
    [-22, -48, -10],
    [28, -42, 30],
    [-48, -8, 80],
    [0, -6, 0],
    [50, -2, 110],
    [-24, 40, 30],
  ) +
  pot(30, 44, '#C8321F');

/**
 * The bone comes before the meat, which ends at y 20 and hides its upper part; only the rest, down
 * to the two knobs, sticks out.
 */
const wings: Dish = (random) =>
  plate('#3A3A42', '#4A4A53') +
  laid(
    line('M0 0V36', '#F6E7CE', 8) +
      circle(-4, 38, 5.5, '#F6E7CE') +
      circle(4, 38, 5.5, '#F6E7CE') +
      shape('M0 -36C28 -36 22 2 7 20H-7C-22 2 -28 -36 0 -36Z', '#C4501C') +
      line('M-9 -22Q-11 -10 -6 0', '#F09A4E', 4),
    [-46, -12, 20],
    [-10, -36, 60],
    [38, -28, -30],
    [-8, 16, 30],
  ) +
  herbs(12, 56, random) +
  pot(42, 42, '#F6EFDD');

/**
 * Nothing here is random, so the picture is the same each time. The large leaf comes before the
 * rolls because they lie on it.
 */
const springRolls: Dish = () =>
  plate('#DCE9E4', '#FFFFFF') +
  leaf(-44, 30, 40, '#86BF52', 2.6) +
  laid(
    bar(0, 2, 100, 28, '#B8741F', { round: 13 }) +
      bar(0, 0, 100, 25, '#E7A845', { round: 12 }) +
      line('M-26 -11L-14 11M2 -11L14 11M28 -11L38 9', '#C98628', 2.5) +
      line('M-38 -5H30', '#F8D488', 3, 'opacity=".7"'),
    [-14, -42, -22],
    [-6, -12, -22],
    [0, 19, -22],
  ) +
  pot(42, 50, '#D8491F');

const samosas: Dish = (random) =>
  plate('#F2E6D2') +
  laid(
    shape(
      'M0 -34L34 26H-34Z',
      '#E2A344',
      'stroke="#C4822A" stroke-width="7" stroke-linejoin="round"',
    ) +
      line('M0 -28L6 22', '#F5CE85', 3) +
      scatter(8, 17, random, (x, y) => circle(x, y + 6, 1.6, '#96591B')),
    [-34, -24, -14],
    [32, -28, 50],
    [-18, 36, 8],
  ) +
  pot(44, 36, '#6DA644');

/**
 * Five pieces sit 24 apart from -48 to 48. The even ones are 29 wide and the odd ones 15, so
 * neighbours keep a gap of about 2. The three dark marks are placed for the even pieces at -48, 0
 * and 48 and have to move with them.
 */
const skewers: Dish = () =>
  plate() +
  laid(
    line('M-84 0H84', '#C9A06A', 4) +
      ['#8A4420', '#5BA148', '#9C5126', '#D8412F', '#8A4420']
        .map((fill, at) =>
          bar(at * 24 - 48, 0, at % 2 ? 15 : 29, 27, fill, { round: 7, turn: at * 5 - 10 }),
        )
        .join('') +
      line('M-54 -7l8 14M-4 -7l8 14M44 -7l8 14', '#4D2410', 3),
    [-14, -33, -24],
    [0, 0, -24],
    [14, 33, -24],
  );

/**
 * The chips are scattered around 34 36 and turned by -70 to 0 degrees. Their colour depends on y
 * before that shift, so the lower half gets the lighter one. The steak follows and covers those
 * that reach under it.
 */
const steak: Dish = (random) =>
  plate() +
  scatter(12, 22, random, (x, y) =>
    bar(x + 34, y + 36, 44, 9, y > 0 ? '#F2C257' : '#E8AF3E', { turn: random() * 70 - 70 }),
  ) +
  shape(
    'M-66 -8C-70 -50 -14 -66 28 -54C66 -44 62 -8 28 2C2 10 -8 40 -36 34C-56 30 -64 12 -66 -8Z',
    '#7E3D1E',
    'stroke="#5A2812" stroke-width="5"',
  ) +
  line('M-50 -22L-26 20M-32 -40L-6 4M-8 -46L16 -6M18 -44L36 -16', '#42200F', 5) +
  bar(-10, -20, 20, 16, '#FBE08A', { turn: 20 }) +
  leaf(-26, 56, 70, '#4E9B45', 1.3) +
  circle(-4, 58, 10, '#D8412F');

/**
 * The disc beneath fills the gaps between the strands. Of the 14 strips, those at 0, 3, 6, 9 and
 * 12 are red and the other nine green.
 */
const friedNoodles: Dish = (random) =>
  plate('#22333B', '#2F444E') +
  circle(0, 0, 64, '#C98A3A') +
  scatter(46, 56, random, (x, y, at) =>
    group(
      line('M-20 0q10 -12 20 0t20 0', at % 2 ? '#EDBB66' : '#DDA24A', 5),
      x,
      y,
      1,
      random() * 180,
    ),
  ) +
  scatter(6, 48, random, (x, y) =>
    group(line('M-9 4a10 10 0 1 1 15 5', '#F0805A', 9), x, y, 1, random() * 360),
  ) +
  scatter(14, 60, random, (x, y, at) =>
    bar(x, y, 15, 4.5, at % 3 ? '#5BA148' : '#D8412F', { turn: random() * 180, round: 2 }),
  );

/**
 * The top layer ends at y 18 and the one below at 50, so the waves at 26 and 38 fall on the strip
 * that stays visible. Everything shares one group, to be tilted by 8 degrees together.
 */
const lasagne: Dish = (random) =>
  plate() +
  group(
    bar(0, 4, 112, 92, '#B93A22', { round: 14 }) +
      [26, 38].map((y) => line(`M-52 ${y}q13 -6 26 0t26 0t26 0t26 0`, '#F6D27C', 5.5)).join('') +
      bar(0, -14, 112, 64, '#F7CF62', { round: 12 }) +
      scatter(12, 26, random, (x, y) => oval(x * 1.7, y - 14, 8, 4.5, '#DB8F34', random() * 60)) +
      leaf(6, -18, 50, '#3F8F46', 1.2) +
      leaf(-10, -14, -50, '#57A64E'),
    0,
    0,
    1,
    -8,
  );

/**
 * The colour is fixed when the dish is made, the random stream comes with each drawing. The
 * croutons keep within 22 of -26 40, and so inside the bowl's 83.
 */
const soup =
  (colour: string): Dish =>
  (random) =>
    bowl('#F4F0E8', colour) +
    line('M0 0a8 8 0 0 1 16 0a18 18 0 0 1 -36 0a30 30 0 0 1 60 0', '#FFF1DC', 5) +
    scatter(5, 22, random, (x, y) =>
      bar(x - 26, y + 40, 14, 14, '#F0C070', { turn: random() * 90 }),
    ) +
    herbs(14, 66, random);

const hummus: Dish = (random) =>
  bowl('#2F6F8F', '#EDD5A0') +
  circle(0, 0, 52, 'none', 'stroke="#DDBE7E" stroke-width="10"') +
  circle(0, 0, 32, '#D9AE2F') +
  scatter(8, 22, random, (x, y) => circle(x, y, 7, '#F0D193', 'stroke="#C1903F"')) +
  scatter(26, 72, random, (x, y) => circle(x, y, 1.8, '#B93A22')) +
  leaf(40, -36, 40) +
  leaf(52, -24, 90);

/**
 * The remainder stays within the five colours, so each gets 18 of the 90 strands.
 */
const coleslaw: Dish = (random) =>
  bowl('#7A9E7E', '#F7F1DC') +
  scatter(90, 66, random, (x, y, at) =>
    group(
      line(
        'M-13 0q13 -8 26 0',
        ['#F08A2C', '#CFE3A0', '#FFFFFF', '#96478A', '#E4ECC0'][at % 5] ?? '',
        4,
      ),
      x,
      y,
      1,
      random() * 360,
    ),
  );

/**
 * Places reach at most 72 from the middle and a pea adds 7, which stays inside the bowl's 83.
 */
const mushyPeas: Dish = (random) =>
  bowl('#F4F0E8', '#86B545') +
  scatter(60, 72, random, (x, y, at) => circle(x, y, 7, at % 3 ? '#9CC858' : '#6FA238')) +
  leaf(0, 0, 30, '#2F7A3A', 1.3);

/**
 * The scale shrinks bowl and swirl together, strokes included: the outer 96 becomes 76.8.
 */
const dip =
  (sauce: string, swirl: string): Dish =>
  () =>
    group(
      bowl('#3A3A42', sauce) +
        line('M0 0a10 10 0 0 1 20 0a24 24 0 0 1 -48 0a40 40 0 0 1 80 0', swirl, 9),
      0,
      0,
      0.8,
    );

const brownie: Dish = (random) =>
  plate('#FBE3E6', '#FFFFFF') +
  laid(
    bar(0, 5, 64, 64, '#3B1D10', { round: 7 }) +
      bar(0, -2, 64, 58, '#63351D', { round: 7 }) +
      scatter(9, 24, random, (x, y, at) =>
        bar(x, y - 2, 8, 6, at % 3 ? '#3B1D10' : '#DDB478', { turn: random() * 90, round: 2 }),
      ),
    [-26, -16, -14],
    [24, 16, 12],
  ) +
  circle(-30, 46, 10, '#D93A5B') +
  circle(-46, 36, 9, '#C8284A') +
  leaf(38, -40, 50, '#5BA64B', 1.2);

/**
 * A packet stands upright without a plate, so it brings its own shadow. The two narrow bars come
 * after the packet's shape to cover its upper and lower edges.
 */
const crisps: Dish = () =>
  oval(0, 90, 62, 9, 'rgba(43,26,16,.16)') +
  shape('M-62 -84H62Q52 -60 62 0Q52 60 62 86H-62Q-52 60 -62 0Q-52 -60 -62 -84Z', '#2A7F8E') +
  bar(0, -80, 126, 12, '#1F626E', { round: 2 }) +
  bar(0, 82, 126, 12, '#1F626E', { round: 2 }) +
  bar(0, -44, 70, 18, '#FFF3D6', { round: 9 }) +
  laid(
    oval(0, 0, 27, 20, '#E3AC3E') +
      oval(0, -2, 25, 17, '#F8D672') +
      line('M-14 -8h24M-18 -1h36M-12 6h26', '#E3AC3E', 2),
    [-16, 10, -30],
    [18, 16, 30],
    [-2, 40, -6],
  );

/**
 * The soups and dips are made here once, each with its colours, so that every entry is a dish of
 * the same kind as the plain ones.
 */
export const SIDES = {
  garlicBread,
  onionRings,
  nuggets,
  wings,
  springRolls,
  samosas,
  skewers,
  steak,
  friedNoodles,
  lasagne,
  soup: soup('#D9542B'),
  greenSoup: soup('#7C9A3B'),
  misoSoup: soup('#C79A5B'),
  hummus,
  coleslaw,
  mushyPeas,
  redSauce: dip('#C8321F', '#E25A3F'),
  whiteSauce: dip('#F6EFDD', '#FFFFFF'),
  greenSauce: dip('#86B545', '#A9CF6B'),
  brownSauce: dip('#6B3418', '#8A4B26'),
  brownie,
  crisps,
} as const;
