/*
 * Builds four vector scenes of 300 by 300 and 60 frames, and maps each to the file name it goes
 * by. A scene is first a plain list of `Part`s; `animation` then passes each through `drawn` and
 * wraps them in one group shifted by half the size, so that the parts can count from the corner.
 * It all happens once, when the module loads, and places come from the index rather than from
 * chance, so each load gives the same pictures. The addresses at the end repeat the file names by
 * hand: rename one and both places must change.
 */
import {
  animationOf,
  box,
  type Colour,
  type Frame,
  fill,
  group,
  oval,
  type Point,
  passing,
  still,
} from '../../src/K3VBaseModule/Images/Animations/vectorDrawing.ts';

const FRAMES = 60;
const SIZE = 300;
const COLOURS: readonly Colour[] = [
  [0.84, 0.16, 0.29, 1],
  [0.98, 0.73, 0.2, 1],
  [0.24, 0.6, 0.45, 1],
  [0.2, 0.47, 0.75, 1],
];

interface Part {
  readonly shape: 'el' | 'rc';
  readonly size: Point;
  readonly colour: Colour;
  readonly path: readonly Frame[];
  readonly turn?: readonly Frame[];
  /** Always as fast; otherwise it sets out and arrives slowly. */
  readonly isSteady?: boolean;
}

/**
 * The shape stays at [0, 0] of its own group and the group moves, so `path` gives places in the
 * scene. Without `turn`, spreading undefined adds nothing and there is no `rotation` key at all.
 */
const drawn = ({ shape, size, colour, path, turn, isSteady }: Part) =>
  group([shape === 'el' ? oval([0, 0], size) : box([0, 0], size, 3), fill(colour)], {
    position: passing(path, isSteady),
    ...(turn && { rotation: passing(turn, isSteady) }),
  });

/** Here [0, 0] is the upper left corner. */
const animation = (parts: readonly Part[]) =>
  animationOf({
    size: [SIZE, SIZE],
    frames: FRAMES,
    shapes: [group(parts.map(drawn), { position: still([-SIZE / 2, -SIZE / 2]) })],
  });

/**
 * The index wraps round the list: 5 % 4 = 1 gives the second colour.
 */
const colourOf = (index: number): Colour => COLOURS[index % COLOURS.length] ?? [0, 0, 0, 1];

const confetti = Array.from({ length: 36 }, (_, index): Part => {
  // 83 and 300 share no factor, so the 36 pieces start at 36 different places: index 4 gives 332 %
  // 300 = 32.
  const x = (index * 83) % SIZE;
  // From -20 up to -179, so above the picture. As each piece also ends 30 below the lower edge,
  // nothing is in sight when the round ends and the next one begins.
  const start = -20 - ((index * 47) % 160);
  return {
    shape: index % 3 ? 'rc' : 'el',
    size: [10, index % 2 ? 16 : 10],
    colour: colourOf(index),
    isSteady: true,
    path: [
      [0, [x, start]],
      [FRAMES, [x + ((index % 5) - 2) * 18, SIZE + 30]],
    ],
    turn: [
      [0, [0]],
      [FRAMES, [index % 2 ? 540 : -540]],
    ],
  };
});

const bouncingDots = [0, 1, 2].map((index): Part => {
  const x = SIZE / 2 + (index - 1) * 50;
  // The tops come at frames 10, 18 and 26, each landing 16 frames later. The last lands at 42,
  // which must stay below `FRAMES` for the frames to keep their order.
  const up = 10 + index * 8;
  return {
    shape: 'el',
    size: [28, 28],
    colour: colourOf(index),
    path: [
      [0, [x, 160]],
      [up, [x, 120]],
      [up + 16, [x, 160]],
      [FRAMES, [x, 160]],
    ],
  };
});

const fixed = (x: number, y: number, size: Part['size']): Part => ({
  shape: 'rc',
  size,
  colour: [0.85, 0.87, 0.9, 1],
  path: [
    [0, [x, y]],
    [FRAMES, [x, y]],
  ],
});

const goal: readonly Part[] = [
  {
    shape: 'el',
    size: [36, 36],
    colour: [0.15, 0.17, 0.2, 1],
    path: [
      [0, [40, 270]],
      [34, [190, 110]],
      [FRAMES, [190, 190]],
    ],
  },
  fixed(150, 70, [220, 10]),
  fixed(45, 140, [10, 150]),
  fixed(255, 140, [10, 150]),
];

const CLOUD_COLOUR: Colour = [0.93, 0.95, 0.98, 1];
const RAIN_COLOUR: Colour = [0.35, 0.62, 0.92, 1];

/** Drifts a little, and is back where it began when the animation starts anew. */
const cloud = (x: number, y: number, size: Part['size']): Part => ({
  shape: 'el',
  size,
  colour: CLOUD_COLOUR,
  path: [
    [0, [x - 4, y]],
    [FRAMES / 2, [x + 4, y]],
    [FRAMES, [x - 4, y]],
  ],
});

/**
 * Heights, counted downwards. `AWAY` is far below the 300 of the picture, so a drop that waits
 * there can't be seen.
 */
const [CLOUD, GROUND, AWAY] = [60, 300, 900];

/** The falls of one drop that meet in a round of the animation: so the rain never stops. */
const drops = Array.from({ length: 14 }, (_, index): Part[] => {
  // How far into its fall the drop is at frame 0. It must stay between 1 and 58, or the frames 0,
  // `rest - 1`, `rest` and `FRAMES` below would no longer rise; these 14 run from 2 to 57.
  const begun = (index * 23 + 7) % FRAMES;
  const rest = FRAMES - begun;
  const at = (frame: number, y: number): Frame => {
    // Nothing at the cloud and 14 at the ground, so drops lean to the left as they fall.
    const slant = ((y - CLOUD) / (GROUND - CLOUD)) * 14;
    return [frame, [24 + index * 20 - slant, y]];
  };
  // Where one round ends and the next takes over. Index 0 has begun 7, so 60 + 240 * 7 / 60 = 88:
  // the first part falls from 88 to the ground by frame 52 and is gone at 53, when the second
  // leaves the cloud, to reach 88 at frame 60.
  const between = CLOUD + ((GROUND - CLOUD) * begun) / FRAMES;
  const drop = { shape: 'rc', size: [4, 16], colour: RAIN_COLOUR, isSteady: true } as const;
  return [
    { ...drop, path: [at(0, between), at(rest - 1, GROUND), at(rest, AWAY), at(FRAMES, AWAY)] },
    { ...drop, path: [at(0, AWAY), at(rest - 1, AWAY), at(rest, CLOUD), at(FRAMES, between)] },
  ];
}).flat();

const rain: readonly Part[] = [
  cloud(150, 62, [140, 34]),
  cloud(118, 52, [50, 46]),
  cloud(152, 40, [66, 62]),
  cloud(188, 54, [46, 40]),
  ...drops,
];

/** By file name. */
export const ANIMATIONS: ReadonlyMap<string, object> = new Map([
  ['confetti.json', animation(confetti)],
  ['pull-to-refresh.json', animation(bouncingDots)],
  ['goal-post.json', animation(goal)],
  ['rain.json', animation(rain)],
]);

/** For bad weather on the way. */
export const RAIN_ADDRESS = 'https://static.yumvia.test/animations/rain.json';

/** Where the apps find each animation. */
export const ANIMATION_ADDRESSES = {
  confetti: 'https://static.yumvia.test/animations/confetti.json',
  pullToRefresh: 'https://static.yumvia.test/animations/pull-to-refresh.json',
  goalPostAnimation: 'https://static.yumvia.test/animations/goal-post.json',
};
