/** Small vector animations in the format that the apps' player reads. */

type Colour = readonly [red: number, green: number, blue: number];
type Frame = readonly [time: number, value: readonly number[]];

const FRAMES = 60;
const SIZE = 300;
const COLOURS: readonly Colour[] = [
  [0.84, 0.16, 0.29],
  [0.98, 0.73, 0.2],
  [0.24, 0.6, 0.45],
  [0.2, 0.47, 0.75],
];

const still = (k: unknown) => ({ a: 0, k });
const moving = (frames: readonly Frame[], isSteady = false) => ({
  a: 1,
  k: frames.map(([t, s]) => ({
    t,
    s,
    i: { x: [isSteady ? 1 : 0.6], y: [1] },
    o: { x: [isSteady ? 0 : 0.4], y: [0] },
  })),
});

interface Part {
  readonly shape: 'el' | 'rc';
  readonly size: readonly [number, number];
  readonly colour: Colour;
  readonly path: readonly Frame[];
  readonly turn?: readonly Frame[];
  /** Always as fast; otherwise it sets out and arrives slowly. */
  readonly isSteady?: boolean;
}

const layer = ({ shape, size, colour, path, turn, isSteady }: Part, index: number) => ({
  ddd: 0,
  ind: index + 1,
  ty: 4,
  nm: `part ${index + 1}`,
  sr: 1,
  ip: 0,
  op: FRAMES,
  st: 0,
  bm: 0,
  ks: {
    o: still(100),
    r: turn ? moving(turn) : still(0),
    p: moving(path, isSteady),
    a: still([0, 0, 0]),
    s: still([100, 100, 100]),
  },
  shapes: [
    {
      ty: 'gr',
      it: [
        {
          ty: shape,
          d: 1,
          s: still(size),
          p: still([0, 0]),
          ...(shape === 'rc' && { r: still(3) }),
        },
        { ty: 'fl', c: still([...colour, 1]), o: still(100), r: 1 },
        {
          ty: 'tr',
          p: still([0, 0]),
          a: still([0, 0]),
          s: still([100, 100]),
          r: still(0),
          o: still(100),
        },
      ],
    },
  ],
});

const animation = (nm: string, parts: readonly Part[]) => ({
  v: '5.7.4',
  fr: 30,
  ip: 0,
  op: FRAMES,
  w: SIZE,
  h: SIZE,
  nm,
  ddd: 0,
  assets: [],
  layers: parts.map(layer),
});

const colourOf = (index: number): Colour => COLOURS[index % COLOURS.length] ?? [0, 0, 0];

const confetti = Array.from({ length: 36 }, (_, index): Part => {
  const x = (index * 83) % SIZE;
  const start = -20 - ((index * 47) % 160);
  return {
    shape: index % 3 ? 'rc' : 'el',
    size: [10, index % 2 ? 16 : 10],
    colour: colourOf(index),
    path: [
      [0, [x, start, 0]],
      [FRAMES, [x + ((index % 5) - 2) * 18, SIZE + 30, 0]],
    ],
    turn: [
      [0, [0]],
      [FRAMES, [index % 2 ? 540 : -540]],
    ],
  };
});

const bouncingDots = [0, 1, 2].map((index): Part => {
  const x = SIZE / 2 + (index - 1) * 50;
  const up = 10 + index * 8;
  return {
    shape: 'el',
    size: [28, 28],
    colour: colourOf(index),
    path: [
      [0, [x, 160, 0]],
      [up, [x, 120, 0]],
      [up + 16, [x, 160, 0]],
      [FRAMES, [x, 160, 0]],
    ],
  };
});

const fixed = (x: number, y: number, size: Part['size']): Part => ({
  shape: 'rc',
  size,
  colour: [0.85, 0.87, 0.9],
  path: [
    [0, [x, y, 0]],
    [FRAMES, [x, y, 0]],
  ],
});

const goal: readonly Part[] = [
  {
    shape: 'el',
    size: [36, 36],
    colour: [0.15, 0.17, 0.2],
    path: [
      [0, [40, 270, 0]],
      [34, [190, 110, 0]],
      [FRAMES, [190, 190, 0]],
    ],
  },
  fixed(150, 70, [220, 10]),
  fixed(45, 140, [10, 150]),
  fixed(255, 140, [10, 150]),
];

const CLOUD_COLOUR: Colour = [0.93, 0.95, 0.98];
const RAIN_COLOUR: Colour = [0.35, 0.62, 0.92];

/** Drifts a little, and is back where it began when the animation starts anew. */
const cloud = (x: number, y: number, size: Part['size']): Part => ({
  shape: 'el',
  size,
  colour: CLOUD_COLOUR,
  path: [
    [0, [x - 4, y, 0]],
    [FRAMES / 2, [x + 4, y, 0]],
    [FRAMES, [x - 4, y, 0]],
  ],
});

const [CLOUD, GROUND, AWAY] = [60, 300, 900];

/** The falls of one drop that meet in a round of the animation: so the rain never stops. */
const drops = Array.from({ length: 14 }, (_, index): Part[] => {
  const begun = (index * 23 + 7) % FRAMES;
  const rest = FRAMES - begun;
  const at = (frame: number, y: number): Frame => {
    const slant = ((y - CLOUD) / (GROUND - CLOUD)) * 14;
    return [frame, [24 + index * 20 - slant, y, 0]];
  };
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
export const ANIMATIONS: Readonly<Record<string, object>> = {
  confetti: animation('confetti', confetti),
  'pull-to-refresh': animation('pull to refresh', bouncingDots),
  'goal-post': animation('goal', goal),
  rain: animation('rain', rain),
};

/** For bad weather on the way. */
export const RAIN_ADDRESS = 'https://static.yumvia.test/animations/rain.json';

/** Where the apps find each animation. */
export const ANIMATION_ADDRESSES = {
  confetti: 'https://static.yumvia.test/animations/confetti.json',
  pullToRefresh: 'https://static.yumvia.test/animations/pull-to-refresh.json',
  goalPostAnimation: 'https://static.yumvia.test/animations/goal-post.json',
};
