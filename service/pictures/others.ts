/*
 * Draws twelve dishes as strings of SVG, each joined from back to front, so that a later shape
 * covers an earlier one. Places are counted from 0, 0 and the largest circles reach about 100 from
 * there, so a caller can move and scale a whole dish with one group. Fixed shapes give a dish its
 * form, and most dishes strew smaller ones with the random they are given. The terms run from left
 * to right and share that random, so a call added or removed early on changes what is drawn after
 * it.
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

/**
 * A chip looks the same after half a turn, so random() * 180 covers every direction. The crumbs
 * sit inside the fish's group and tilt with it by -14. The peas and their pot are both moved to
 * -44, 52 and have to be moved together.
 */
const fishAndChips: Dish = (random) =>
  plate('#DDE8F0', '#FFFFFF') +
  scatter(22, 58, random, (x, y) =>
    bar(x - 14, y * 0.7 + 20, 46, 10, random() > 0.5 ? '#F7CE62' : '#E9B343', {
      turn: random() * 180,
      round: 3,
    }),
  ) +
  group(
    shape(
      'M-72 4 C-58 -30 10 -38 56 -14 C70 -8 80 -20 86 -24 C84 -6 84 6 88 20 C78 12 68 8 58 12 C18 34 -52 34 -72 4Z',
      '#C97F28',
    ) +
      shape('M-62 2 C-46 -20 10 -28 52 -8 C20 -8 -24 -6 -62 2Z', '#EDB45A') +
      scatter(14, 36, random, (x, y) => circle(x * 1.3 - 6, y * 0.5, 2.6, '#F6CE85')),
    -2,
    -22,
    0.95,
    -14,
  ) +
  group(
    circle(0, 0, 19, '#F6D743') +
      circle(0, 0, 15.5, '#FFF3A8') +
      [0, 60, 120].map((turn) => group(line('M-14 0 L14 0', '#F6D743', 2), 0, 0, 1, turn)).join(''),
    52,
    40,
  ) +
  circle(-44, 52, 20, '#FFFFFF', 'stroke="#D5D0C8" stroke-width="2"') +
  scatter(16, 14, random, (x, y) => circle(x - 44, y + 52, 4, '#79B548'));

/**
 * Factors of 0.6 to 0.7 on y flatten what is strewn, because the bread is an oval of 68 by 51. The
 * strips turn between -30 and 30, so they lie roughly along it. The white line comes last to run
 * over everything.
 */
const kebab: Dish = (random) =>
  plate() +
  oval(0, 4, 74, 58, '#DDAF6E', -12) +
  oval(-2, 0, 68, 51, '#F2D3A0', -12) +
  scatter(9, 54, random, (x, y) => circle(x, y * 0.7, 4, '#C98F4B')) +
  scatter(16, 46, random, (x, y) => leaf(x, y * 0.66, random() * 360, '#86BF52', 1.1)) +
  scatter(20, 44, random, (x, y) =>
    bar(x, y * 0.6, 32, 9, random() > 0.4 ? '#8A4A25' : '#A9602F', { turn: -30 + random() * 60 }),
  ) +
  scatter(
    6,
    46,
    random,
    (x, y) => circle(x, y * 0.6, 9, '#D8412F') + circle(x, y * 0.6, 5, '#EE7A62'),
  ) +
  scatter(5, 40, random, (x, y) => line(`M${x - 12} ${y * 0.6} q12 -12 24 0`, '#8C2F66', 3)) +
  line(
    'M-50 14 L-34 -16 L-18 16 L-2 -18 L14 14 L30 -18 L46 10',
    '#FFFFFF',
    5,
    'stroke-linejoin="round" opacity=".92"',
  );

/**
 * The four green slices step down by 11, at -22, -11, 0 and 11, each partly over the one before.
 * The other clusters get their place from the numbers added to x and y: both circles of a pair
 * need the same shift, or nearly, to stay one thing.
 */
const salad: Dish = (random) =>
  bowl('#7A9E7E', '#EAF2DC') +
  scatter(40, 74, random, (x, y) =>
    leaf(x, y, random() * 360, random() > 0.5 ? '#69A84F' : '#93C56B', 1.5),
  ) +
  [0, 1, 2, 3]
    .map((index) =>
      group(
        shape('M-26 0 C-22 -20 22 -20 26 0 C16 -8 -16 -8 -26 0Z', '#4F7F33') +
          shape('M-23 -1 C-18 -15 18 -15 23 -1 C14 -6 -14 -6 -23 -1Z', '#D7E59A'),
        -34,
        -22 + index * 11,
        1,
        -24,
      ),
    )
    .join('') +
  scatter(
    6,
    30,
    random,
    (x, y) => circle(x + 32, y - 26, 11, '#D63A2C') + circle(x + 32, y - 26, 7, '#F3796A'),
  ) +
  scatter(
    14,
    26,
    random,
    (x, y) => circle(x + 24, y + 38, 6, '#E3B774') + circle(x + 22, y + 36, 2, '#F4D7A6'),
  ) +
  scatter(10, 22, random, (x, y) => line(`M${x - 34} ${y + 42} q8 -10 16 0`, '#8E3A7A', 4)) +
  scatter(24, 70, random, (x, y) => oval(x, y, 3.4, 1.8, '#FFF3D6', random() * 180));

/**
 * Each step draws a line down and a line across: -36 gives x -42 and y -22. The farthest end, at
 * -42, -42, is 61.6 from the middle at -6, 8, so the grid stays within the rim of 62.
 */
const dessert: Dish = (random) =>
  plate('#FBE3E6', '#FFFFFF') +
  circle(-6, 8, 62, '#C07E30') +
  circle(-6, 8, 57, '#E6A94F') +
  [-36, -16, 4, 24]
    .map(
      (step) =>
        line(`M${step - 6} -42 L${step - 6} 58`, '#B7742A', 4, 'opacity=".55"') +
        line(`M-56 ${step + 14} L44 ${step + 14}`, '#B7742A', 4, 'opacity=".55"'),
    )
    .join('') +
  line('M-48 -4 C-20 -26 -4 22 20 -2 S44 30 30 46', '#5A2E1A', 7) +
  circle(14, -16, 30, '#FFF4DA') +
  circle(8, -24, 11, '#FFFFFF', 'opacity=".7"') +
  circle(-26, 18, 27, '#F59AB0') +
  circle(-32, 10, 9, '#FFC9D5', 'opacity=".8"') +
  scatter(
    5,
    20,
    random,
    (x, y) => circle(x + 24, y + 36, 8, '#C9283E') + circle(x + 22, y + 34, 2.4, '#F07B8B'),
  ) +
  scatter(4, 16, random, (x, y) => circle(x + 48, y - 2, 6, '#3D4E8F')) +
  leaf(20, 20, 70, '#5BA64B', 1) +
  leaf(30, 12, 20, '#5BA64B', 0.9);

/**
 * The curves of an egg add up to 0, 0 (40 + 20 - 46 - 14 across, -26 + 40 + 8 - 22 down), so Z
 * closes it without a straight edge. Both pairs are full, so the defaults for x and y don't come
 * into play. A strip at the bottom is one path drawn twice, wide and dark, then thin and light.
 */
const breakfast: Dish = (random) =>
  plate('#F2E6D2') +
  group(
    bar(0, 0, 60, 60, '#B8742E', { round: 10 }) +
      bar(0, 0, 52, 52, '#EBC080', { round: 8 }) +
      bar(2, -2, 22, 18, '#FFE88E', { turn: 10 }),
    36,
    -30,
    1,
    16,
  ) +
  [
    [-30, -26],
    [-14, 20],
  ]
    .map(
      ([x = 0, y = 0]) =>
        shape(
          `M${x - 34} ${y} c0 -26 24 -34 40 -26 c22 6 32 24 20 40 c-12 16 -34 14 -46 8 c-10 -4 -14 -12 -14 -22Z`,
          '#FFFFFF',
          'stroke="#EFE7DA" stroke-width="1.5"',
        ) +
        circle(x, y - 2, 13, '#F7A823') +
        circle(x - 4, y - 6, 4, '#FFD27A'),
    )
    .join('') +
  [0, 16]
    .map(
      (step) =>
        line(`M${18 + step} 20 q10 10 0 20 t0 22`, '#B5402F', 11) +
        line(`M${18 + step} 20 q10 10 0 20 t0 22`, '#F2B5A0', 3.4),
    )
    .join('') +
  circle(-52, 30, 14, '#D8412F') +
  circle(-52, 30, 9.5, '#EE7A62') +
  scatter(10, 60, random, (x, y) => circle(x, y, 1.6, '#4E7F3A'));

/**
 * Takes no random, so it looks the same each time. The handle comes before the cup, whose circle
 * of 64 hides its inner end.
 */
const coffee: Dish = () =>
  circle(4, 8, 97, '#2B1A10', 'opacity=".12"') +
  circle(0, 0, 96, '#E9DFD2') +
  circle(0, 0, 74, '#DCCFBF') +
  bar(82, -8, 44, 20, '#FFFFFF', { turn: -14, round: 10 }) +
  circle(0, 0, 64, '#FFFFFF') +
  circle(0, 0, 55, '#7A4727') +
  circle(0, 0, 49, '#A66A3C') +
  shape(
    'M0 34 C-40 6 -34 -26 -14 -26 C-4 -26 0 -18 0 -14 C0 -18 4 -26 14 -26 C34 -26 40 6 0 34Z',
    '#FBEBD3',
  ) +
  shape(
    'M0 20 C-22 4 -20 -12 -9 -12 C-3 -12 0 -8 0 -5 C0 -8 3 -12 9 -12 C20 -12 22 4 0 20Z',
    '#B67B4B',
  );

/**
 * The function inside uses this dish's random for nothing: the three pieces differ by place and
 * turn alone.
 */
const chicken: Dish = (random) => {
  // The bone runs from 20 to 60 and the meat ends in a tip at 34, so drawing the meat second hides
  // the joint. The bone points down from 0, 0: a turn of 8 leaves it nearly so, while 150 and -150
  // swing it to the top.
  const drumstick = (x: number, y: number, turn: number) =>
    group(
      bar(0, 40, 12, 40, '#FFF5E4', { round: 6 }) +
        circle(-5, 58, 7, '#FFF5E4') +
        circle(5, 58, 7, '#FFF5E4') +
        shape('M0 34 C-14 26 -34 0 -28 -24 C-22 -48 22 -48 28 -24 C34 0 14 26 0 34Z', '#B55A1F') +
        shape('M-20 -14 C-16 -36 6 -40 14 -34 C-4 -30 -10 -14 -12 6Z', '#E39A4E', 'opacity=".85"') +
        [-16, 0, 14]
          .map((step) => line(`M-14 ${step} L16 ${step - 9}`, '#6E2F10', 3.4, 'opacity=".55"'))
          .join(''),
      x,
      y,
      0.95,
      turn,
    );
  // The piece with the turn of 8 comes last of the three and lies over the other two.
  return (
    plate('#3A3A3F', '#4A4A50') +
    scatter(16, 66, random, (x, y) => leaf(x, y, random() * 360, '#79B356', 1.2)) +
    drumstick(-30, -10, -150) +
    drumstick(32, -12, 150) +
    drumstick(0, 14, 8) +
    group(
      shape('M-20 0 A20 20 0 0 1 20 0Z', '#F6D743') + shape('M-15 0 A15 15 0 0 1 15 0Z', '#FFF3A8'),
      52,
      50,
      1,
      -30,
    ) +
    scatter(12, 56, random, (x, y) => circle(x, y, 2, '#E23B2E'))
  );
};

/**
 * The five lines are drawn before the buns and show between them.
 */
const dumplings: Dish = (random) =>
  circle(4, 8, 97, '#2B1A10', 'opacity=".14"') +
  circle(0, 0, 96, '#B9854A') +
  circle(0, 0, 88, '#DDB478') +
  circle(0, 0, 80, '#F0DDB4') +
  [-54, -27, 0, 27, 54]
    .map((x) => line(`M${x} -66 L${x} 66`, '#DBBE87', 3, 'opacity=".7"'))
    .join('') +
  Array.from({ length: 3 }, (_, index) => {
    // A third of a full turn for each bun, less a quarter turn so that the first is at the top:
    // index 0 gives 0, -39 and index 1 about 33.8, 19.5. The middles are then about 67.5 apart,
    // just over the 66 that two buns of radius 33 need.
    const angle = index * 2.0944 - 1.5708;
    // Nine folds at 40 degrees make the full 360, so a change to one number needs a change to the
    // other.
    const bun =
      circle(2, 5, 33, 'rgba(90,60,20,.2)') +
      circle(0, 0, 33, '#FFFBF2') +
      Array.from({ length: 9 }, (_fold, fold) =>
        group(line('M0 -4 Q5 -16 2 -27', '#E5D8C0', 2.4), 0, 0, 1, fold * 40),
      ).join('') +
      circle(0, 0, 4, '#DCCBAD');
    // The folds repeat every 40 degrees, so a turn of up to 90 covers every look a bun can have.
    return group(bun, Math.cos(angle) * 39, Math.sin(angle) * 39, 1, random() * 90);
  }).join('') +
  scatter(6, 12, random, (x, y) => circle(x, y, 3, '#6DB04A'));

/**
 * The pieces are 22 apart and 24 wide, so neighbours overlap a little. The lighter bars are
 * shifted right by 2 and 3, which leaves a broader dark edge on the left.
 */
const barbecue: Dish = (random) =>
  board('#A9713E') +
  [-46, -24, -2, 20]
    .map((x) =>
      group(
        bar(0, 0, 24, 84, '#3F1E12', { round: 10 }) +
          bar(2, 0, 17, 76, '#C9705A', { round: 8 }) +
          bar(3, 0, 11, 66, '#A65240', { round: 6 }),
        x,
        -14,
        1,
        12,
      ),
    )
    .join('') +
  bar(66, -34, 46, 46, '#E2A53C', { round: 8, turn: -8 }) +
  bar(64, -38, 38, 30, '#F6CD6C', { round: 6, turn: -8 }) +
  scatter(
    6,
    22,
    random,
    (x, y) => circle(x + 62, y + 34, 11, '#5E8A35') + circle(x + 62, y + 34, 8, '#A9CB6B'),
  ) +
  circle(-66, 50, 20, '#FFFFFF') +
  circle(-66, 50, 16, '#7A2416');

/**
 * 0.2417 is a full turn in radians divided by 26, so the two numbers change together. The circles
 * are about 18.9 apart and 22 wide, which closes the ring. An even count keeps the two colours
 * alternating where the ring meets itself. The circle of 76 then covers their inner halves.
 */
const pie: Dish = (random) =>
  circle(3, 7, 93, '#2B1A10', 'opacity=".14"') +
  circle(0, 0, 92, '#B8BDC4') +
  Array.from({ length: 26 }, (_, index) =>
    circle(
      Math.cos(index * 0.2417) * 78,
      Math.sin(index * 0.2417) * 78,
      11,
      index % 2 ? '#D89A4A' : '#E4AC5D',
    ),
  ).join('') +
  circle(0, 0, 76, '#E9B565') +
  circle(-10, -12, 52, '#F5CB86', 'opacity=".7"') +
  [0, 72, 144, 216, 288]
    .map((turn) =>
      group(shape('M0 -46 C7 -36 7 -24 0 -14 C-7 -24 -7 -36 0 -46Z', '#8F4A1C'), 0, 0, 1, turn),
    )
    .join('') +
  scatter(20, 66, random, (x, y) => circle(x, y, 1.8, '#C07F33'));

/**
 * The bag is drawn after what stands in it, so its front, from y -8 down, hides the lower ends.
 * The zigzag shares the bag's top edge and has to move with it.
 */
const groceries: Dish = () =>
  oval(0, 88, 76, 12, 'rgba(43,26,16,.16)') +
  group(
    bar(0, 0, 26, 120, '#D9963F', { round: 13 }) +
      [-36, -14, 8].map((y) => line(`M-7 ${y} L8 ${y - 8}`, '#F7D79D', 4)).join(''),
    -30,
    -42,
    1,
    -14,
  ) +
  group(
    bar(0, 20, 14, 70, '#F3F7E4', { round: 6 }) +
      [-18, 0, 18]
        .map((turn) =>
          group(
            shape('M0 0 C12 -20 10 -50 0 -64 C-10 -50 -12 -20 0 0Z', '#5E9E44'),
            0,
            -10,
            1,
            turn,
          ),
        )
        .join(''),
    12,
    -40,
    1,
    6,
  ) +
  circle(44, -14, 24, '#D5342B') +
  line('M44 -36 q3 -12 11 -14', '#6A4325', 4) +
  leaf(56, -44, 60) +
  shape('M-64 -8 L64 -8 L56 86 L-56 86Z', '#C99A63') +
  shape(
    'M-64 -8 L-52 4 L-40 -8 L-28 4 L-16 -8 L-4 4 L8 -8 L20 4 L32 -8 L44 4 L56 -8 L64 -8 L63 8 L-63 8Z',
    '#DDB382',
  ) +
  leaf(0, 44, 0, '#4F8A3D', 1.8);

/**
 * Leaves and flowers use the same y * 0.7 - 34, so they mix in one bunch above the paper.
 */
const flowers: Dish = (random) => {
  // Petals repeat every 60 degrees, so random() * 60 covers every look. The size goes round 0.9,
  // 1.06 and 1.22 with the index.
  const flower = (x: number, y: number, petals: string, index: number) =>
    group(
      [0, 60, 120, 180, 240, 300]
        .map((turn) => group(oval(0, -13, 9, 14, petals), 0, 0, 1, turn))
        .join('') + circle(0, 0, 8, '#F8C63D'),
      x,
      y,
      0.9 + (index % 3) * 0.16,
      random() * 60,
    );
  // Sizes repeat after 3 and colours after 5, so the same pair comes back after 15.
  const colours = ['#E8506E', '#F6A6B8', '#FFFFFF', '#F58A4B', '#B07CC6'];
  // The paper comes after the flowers and hides whatever hangs below its edge.
  return (
    oval(0, 90, 50, 9, 'rgba(43,26,16,.16)') +
    scatter(18, 66, random, (x, y) => leaf(x, y * 0.7 - 34, random() * 360, '#5B9A4B', 1.9)) +
    scatter(12, 56, random, (x, y, index) =>
      flower(x, y * 0.7 - 34, colours[index % colours.length] ?? '#E8506E', index),
    ) +
    shape('M-52 -2 Q0 26 52 -2 L20 88 L-20 88Z', '#C99A63') +
    shape('M-52 -2 Q-20 18 0 18 L-8 88 L-20 88Z', '#DDB583') +
    bar(0, 46, 52, 9, '#C6445C', { round: 4 })
  );
};

/**
 * as const makes the entries readonly to the type checker; it doesn't freeze the object at run
 * time.
 */
export const OTHERS = {
  fishAndChips,
  kebab,
  salad,
  dessert,
  breakfast,
  coffee,
  chicken,
  dumplings,
  barbecue,
  pie,
  groceries,
  flowers,
} as const;
