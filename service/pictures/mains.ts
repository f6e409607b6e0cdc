/*
 * Builds main dishes as SVG text by painting shapes from the bottom layer up: whatever is joined
 * later covers what came before. Functions such as pizzaWith and curry take colours or toppings
 * and return a dish, which then gets its random source on each drawing. The calls of random happen
 * in the order in which the code runs, so with a seeded source an extra or moved call can change
 * whatever is drawn after it.
 */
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

/** Each dish is drawn around 0, 0 and fills a circle of 100. */
export type Dish = (random: () => number) => string;

/**
 * The discs shrink from 98 to 79, so each leaves a rim of the one below. The cuts come last to run
 * over the topping: four lines through the middle, 45 degrees apart, make eight slices.
 */
const pizzaWith =
  (sauce: string, topping: Dish): Dish =>
  (random) =>
    circle(3, 7, 99, '#2B1A10', 'opacity=".14"') +
    circle(0, 0, 98, '#C9843A') +
    circle(0, 0, 93, '#E2A24C') +
    circle(0, 0, 83, '#C33F27') +
    circle(0, 0, 79, sauce) +
    topping(random) +
    scatter(5, 52, random, (x, y) => leaf(x - 9, y + 11, random() * 360)) +
    [0, 45, 90, 135]
      .map((turn) => group(line('M-94 0 L94 0', '#B5722B', 1.8, 'opacity=".45"'), 0, 0, 1, turn))
      .join('');

const cheese: Dish = (random) =>
  scatter(26, 74, random, (x, y) => oval(x, y, 9 + random() * 7, 6, '#FCE39A', random() * 180));
const olive = (x: number, y: number) => circle(x, y, 5.5, '#2E2B33') + circle(x, y, 2.4, '#F5C95C');

const pizza = pizzaWith('#F5C95C', (random) => {
  // Decided once, before the pieces are scattered, so that all seven are of one kind. Inside the
  // callback, each piece would choose for itself.
  const olives = random() > 0.5;
  return (
    cheese(random) +
    scatter(
      11,
      66,
      random,
      (x, y) => circle(x, y, 11, '#A92C22') + circle(x - 1, y - 1, 9, '#CF4A36'),
    ) +
    scatter(7, 60, random, (x, y) =>
      olives
        ? olive(x + 12, y + 9)
        : bar(x + 12, y + 9, 13, 4, '#5BA148', { turn: random() * 180 }),
    )
  );
});

const margherita = pizzaWith('#D9502F', (random) =>
  scatter(11, 66, random, (x, y) => oval(x, y, 15 + random() * 4, 13, '#FFF4D6', random() * 180)),
);

const veggiePizza = pizzaWith(
  '#F5C95C',
  (random) =>
    cheese(random) +
    scatter(20, 70, random, (x, y, index) => {
      const strip = line(
        'M-10 0q10 -11 20 0',
        ['#4E9B45', '#D8412F', '#8C2F66'][index % 3] ?? '',
        4.5,
      );
      return group(strip, x, y, 1, random() * 360);
    }) +
    scatter(8, 58, random, (x, y) => olive(x + 8, y + 6)),
);

/**
 * Goes from the shadow and the lower bun up to the seeds. The scatter in the patty uses only x and
 * holds the height at 38, which keeps its specks within that flat layer.
 */
const burger: Dish = (random) =>
  oval(0, 82, 92, 14, 'rgba(43,26,16,.16)') +
  bar(0, 62, 152, 34, '#D58A3B', { round: 16 }) +
  bar(0, 52, 150, 12, '#F1C27B', { round: 6 }) +
  bar(0, 36, 162, 26, '#5D3019', { round: 13 }) +
  scatter(10, 60, random, (x) => circle(x, 38, 2, '#7B4526')) +
  shape('M-80 18 L80 18 L58 26 L40 44 L22 26 L-14 26 L-34 40 L-52 26Z', '#FFC53A') +
  bar(-36, 12, 66, 10, '#D8412F') +
  bar(36, 12, 66, 10, '#D8412F') +
  shape(
    'M-86 4 Q-76 16 -64 5 Q-52 16 -40 5 Q-28 16 -16 5 Q-4 16 8 5 Q20 16 32 5 Q44 16 56 5 Q68 16 86 4 L80 -8 L-80 -8Z',
    '#74B843',
  ) +
  shape('M-80 -6 C-82 -88 82 -88 80 -6 Z', '#DB9040') +
  shape('M-62 -22 C-54 -66 10 -72 34 -64 C-8 -62 -44 -50 -50 -20Z', '#F0B469', 'opacity=".7"') +
  [
    [-44, -36],
    [-20, -54],
    [8, -60],
    [34, -50],
    [56, -30],
    [-4, -36],
    [26, -30],
    [-28, -22],
  ]
    .map(([x = 0, y = 0]) => oval(x, y, 5, 3, '#FFF0CE', -30 + random() * 60))
    .join('');

/**
 * Picks one of its sauces for each drawing: with three of them, 0.5 gives floor(1.5) = 1, the
 * second. A single sauce is always chosen, but still uses up one random number.
 */
const curry =
  (...sauces: readonly string[]): Dish =>
  (random) =>
    bowl('#31525B', sauces[Math.floor(random() * sauces.length)] ?? '') +
    scatter(9, 60, random, (x, y) =>
      bar(x, y, 30, 24, '#F0A650', { turn: random() * 180, round: 10 }),
    ) +
    scatter(9, 60, random, (x, y) =>
      bar(x - 3, y - 4, 18, 8, '#FFD08A', { turn: random() * 180 }),
    ) +
    line(
      'M-40 -8 C-34 -46 36 -44 34 -4 C32 28 -18 26 -14 0 C-12 -16 12 -14 10 0',
      '#FFF1DA',
      6,
      'opacity=".9"',
    ) +
    scatter(8, 62, random, (x, y) => leaf(x, y, random() * 360, '#4E9B45', 0.75)) +
    scatter(6, 64, random, (x, y) => oval(x, y, 7, 2.4, '#C8261E', random() * 180));

const rice: Dish = (random) =>
  bowl('#B5482E', '#F3C24E') +
  scatter(150, 76, random, (x, y, index) =>
    oval(x, y, 7, 2.6, ['#FFF6DF', '#FBD777', '#F1A93B'][index % 3] ?? '#FFF6DF', random() * 180),
  ) +
  scatter(6, 50, random, (x, y) =>
    bar(x, y, 30, 22, '#A9582A', { turn: random() * 180, round: 10 }),
  ) +
  scatter(9, 62, random, (x, y) => line(`M${x - 10} ${y} q10 -9 20 0`, '#8C2F5B', 3)) +
  scatter(7, 56, random, (x, y) => leaf(x, y, random() * 360, '#4E9B45', 0.8));

const noodles: Dish = (random) =>
  bowl('#22333B', '#E2A95B') +
  Array.from({ length: 15 }, (_, index) => {
    const y = -56 + index * 8;
    // Half the width of a circle of radius 74 at this height, so the strands end on a round edge:
    // 74 in the middle and about 48 at -56. The rows stay within 56 of the middle, so the maximum
    // with 0 matters only if they are spread further.
    const half = Math.sqrt(Math.max(0, 74 ** 2 - y ** 2));
    return line(
      `M${-half} ${y} C${-half / 3} ${y - 18} ${half / 3} ${y + 20} ${half} ${y}`,
      index % 2 ? '#FBE5AE' : '#F2D188',
      5,
    );
  }).join('') +
  group(
    oval(0, 0, 24, 19, '#FFFDF7') + circle(2, 0, 11, '#F59A23') + circle(-1, -3, 4, '#FFC46B'),
    -34,
    -28,
    1,
    -20,
  ) +
  group(
    oval(0, 0, 24, 19, '#FFFDF7') + circle(2, 0, 11, '#F59A23') + circle(-1, -3, 4, '#FFC46B'),
    -2,
    -46,
    1,
    15,
  ) +
  bar(50, -32, 34, 44, '#24382E', { turn: 24, round: 3 }) +
  group(
    oval(0, 0, 27, 20, '#C98463') +
      oval(0, 0, 19, 13, '#E6B095') +
      line('M-14 2 q14 -12 28 0', '#A65F43', 3),
    34,
    30,
    1,
    -24,
  ) +
  group(
    oval(0, 0, 27, 20, '#C98463') +
      oval(0, 0, 19, 13, '#E6B095') +
      line('M-14 2 q14 -12 28 0', '#A65F43', 3),
    4,
    46,
    1,
    12,
  ) +
  scatter(16, 70, random, (x, y) => circle(x, y, 5, '#6DB04A') + circle(x, y, 2.2, '#DDF0C6'));

const spaghetti = () =>
  plate() +
  Array.from({ length: 24 }, (_, index) => {
    const turn = index * 31;
    // Sizes go from 20 to 71.8 and repeat after eight strands; the turn of 31 degrees per strand
    // keeps equal sizes from lying on each other, as 8 * 31 = 248. Nothing here is random, so the
    // nest is the same in pasta and carbonara.
    const size = 20 + (index % 8) * 7.4;
    return group(
      line(
        `M${-size} 0 A${size} ${size * 0.8} 0 0 1 ${size} 6`,
        index % 2 ? '#F6D27C' : '#E8B758',
        5.5,
      ),
      0,
      0,
      1,
      turn,
    );
  }).join('');

const parmesan: Dish = (random) =>
  scatter(26, 50, random, (x, y) =>
    bar(x, y, 7, 2.4, '#FFF4D3', { turn: random() * 180, round: 1 }),
  );

const pasta: Dish = (random) =>
  spaghetti() +
  shape('M-38 -14 C-34 -42 28 -46 38 -14 C48 14 14 36 -10 32 C-36 28 -44 6 -38 -14Z', '#BE3A25') +
  scatter(
    5,
    26,
    random,
    (x, y) => circle(x, y, 12, '#7A3E22') + circle(x - 3, y - 4, 5, '#A05B36'),
  ) +
  parmesan(random) +
  leaf(4, -10, 40, '#3F8F46', 1.3) +
  leaf(-12, 2, -50, '#57A64E', 1.2);

const carbonara: Dish = (random) =>
  spaghetti() +
  scatter(12, 54, random, (x, y) =>
    bar(x, y, 17, 9, '#B5523B', { turn: random() * 180, round: 3 }),
  ) +
  circle(0, 0, 19, '#F3A51C') +
  circle(-6, -7, 5, '#FFD27A') +
  parmesan(random) +
  scatter(22, 56, random, (x, y) => circle(x, y, 1.5, '#3A2A20'));

const sushi: Dish = (random) => {
  const fillings = ['#FF8A5C', '#8CC152', '#F4C542', '#E8505B'];
  // The index can reach 3 + 3 = 6, as the caller adds a random shift of up to 3; the remainder
  // brings it back into the four fillings. An index of 5 takes the second and the third colour.
  const roll = (x: number, y: number, index: number) =>
    circle(x + 1, y + 3, 22, 'rgba(0,0,0,.25)') +
    circle(x, y, 22, '#1F2B30') +
    circle(x, y, 18.5, '#FFFDF8') +
    circle(x - 3, y - 2, 7, fillings[index % 4] ?? '#FF8A5C') +
    circle(x + 5, y + 4, 5, fillings[(index + 1) % 4] ?? '#8CC152');
  const nigiri = (x: number, fish: string, fat: string) =>
    bar(x, 42, 36, 58, '#FFFDF8', { round: 14 }) +
    bar(x, 40, 32, 62, fish, { round: 14 }) +
    [24, 38, 52]
      .map((y) => line(`M${x - 12} ${y + 5} L${x + 12} ${y - 5}`, fat, 3, 'opacity=".8"'))
      .join('');
  return (
    board('#3E474D') +
    [-70, -23, 24, 71].map((x, index) => roll(x, -44, index + Math.floor(random() * 4))).join('') +
    nigiri(-68, '#FF8F66', '#FFD0BB') +
    nigiri(-24, '#E4525A', '#F49AA0') +
    nigiri(20, '#FF8F66', '#FFD0BB') +
    circle(66, 28, 13, '#9CCB6A') +
    scatter(5, 12, random, (x, y) => oval(x + 66, y + 58, 13, 6, '#F9C6CC', random() * 90))
  );
};

/**
 * Within each taco the fillings are painted first, and the shell hides their lower part.
 * Subtracting the absolute value heaps them upwards: a py of -20 and one of 20 both give 4 - 12 =
 * -8.
 */
const tacos: Dish = (random) =>
  oval(0, 72, 98, 16, 'rgba(43,26,16,.14)') +
  [-52, 0, 52]
    .map((x, index) =>
      group(
        scatter(12, 34, random, (px, py) =>
          circle(
            px,
            4 - Math.abs(py) * 0.6,
            9,
            ['#78B84A', '#D8412F', '#FFE9A8', '#8C3B2A'][Math.floor(random() * 4)] ?? '#78B84A',
          ),
        ) +
          shape('M-50 62 A50 72 0 0 1 50 62 Q0 74 -50 62Z', '#EDB04A') +
          shape('M-40 58 A42 58 0 0 1 10 4 Q-18 24 -26 60Z', '#F8CB75', 'opacity=".7"') +
          scatter(8, 30, random, (px, py) => circle(px, 34 + py * 0.6, 2.2, '#C98524')),
        x,
        index === 1 ? 4 : 0,
        1,
        (index - 1) * 7,
      ),
    )
    .join('');

/**
 * The keys are food names for foods.ts, which spreads this object first, so an equal key in one of
 * the later objects would replace the dish.
 */
export const MAINS = {
  pizza,
  margherita,
  veggiePizza,
  burger,
  curry: curry('#D8701C', '#C9501F', '#DB9A22'),
  greenCurry: curry('#93A545'),
  rice,
  noodles,
  pasta,
  carbonara,
  sushi,
  tacos,
} as const;
