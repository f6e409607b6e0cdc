// Writes the app's small vector animations: run it after a change below.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './tools/command.ts';

const FOLDER = join(ROOT, 'src/K3VBaseModule/Images/Animations');
const FRAMES_A_SECOND = 30;
const SIZE = 100;

const RED = '#ED515B';
const GREEN = '#009A90';
const YELLOW = '#FEBE1B';
const WHITE = '#FFFFFF';

type Values = readonly number[];
/** Values at frames; the player moves smoothly from one to the next. */
type Track = readonly (readonly [frame: number, value: Values | number])[];

const list = (value: Values | number) => (typeof value === 'number' ? [value] : value);
const still = (value: Values | number) => ({ a: 0, k: value });
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
const moving = (track: Track) => ({
  a: 1,
  k: track.map(([t, value], at) => ({ t, s: list(value), ...(at < track.length - 1 && ease) })),
});
const isTrack = (value: Track | Values | number): value is Track =>
  Array.isArray(value) && Array.isArray(value[0]);
const property = (value: Track | Values | number) =>
  isTrack(value) ? moving(value) : still(value);

const colour = (hex: string) => [
  ...[1, 3, 5].map((at) => Number((Number.parseInt(hex.slice(at, at + 2), 16) / 255).toFixed(3))),
  1,
];
const fill = (hex: string) => ({ ty: 'fl', c: still(colour(hex)), o: still(100), r: 1 });
const stroke = (hex: string, width: number) => ({
  ty: 'st',
  c: still(colour(hex)),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const disc = (width: number, height = width) => ({
  ty: 'el',
  p: still([0, 0]),
  s: still([width, height]),
});
const box = (width: number, height: number, radius: number) => ({
  ty: 'rc',
  p: still([0, 0]),
  s: still([width, height]),
  r: still(radius),
});
const line = (points: readonly (readonly [number, number])[], isClosed = false) => ({
  ty: 'sh',
  ks: still({
    i: points.map(() => [0, 0]),
    o: points.map(() => [0, 0]),
    v: points,
    c: isClosed,
  } as never),
});
const drawn = (to: Track) => ({ ty: 'tm', s: still(0), e: moving(to), o: still(0), m: 1 });

interface Place {
  readonly at?: Track | Values;
  readonly scale?: Track | Values;
  readonly turn?: Track | number;
  readonly opacity?: Track | number;
  readonly from?: number;
}

interface Layer {
  readonly shapes: readonly object[];
  readonly place: Place;
}

const layer = (shapes: readonly object[], place: Place = {}): Layer => ({ shapes, place });

/** The first layer lies on top. */
function write(name: string, frames: number, layers: readonly Layer[]) {
  const document = {
    v: '5.7.0',
    fr: FRAMES_A_SECOND,
    ip: 0,
    op: frames,
    w: SIZE,
    h: SIZE,
    nm: name,
    ddd: 0,
    assets: [],
    layers: layers.map(({ shapes, place }, index) => ({
      ind: index + 1,
      ty: 4,
      ks: {
        o: property(place.opacity ?? 100),
        r: property(place.turn ?? 0),
        p: property(place.at ?? [50, 50]),
        a: still([0, 0]),
        s: property(place.scale ?? [100, 100]),
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            ...shapes,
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
      ip: place.from ?? 0,
      op: frames,
      st: 0,
    })),
  };
  writeFileSync(join(FOLDER, `${name}.json`), `${JSON.stringify(document)}\n`);
}

mkdirSync(FOLDER, { recursive: true });

const hop = (start: number, x: number): Track => [
  [0, [x, 58]],
  [start, [x, 58]],
  [start + 7, [x, 38]],
  [start + 14, [x, 58]],
  [36, [x, 58]],
];
const dots = (colours: readonly [string, string, string]) =>
  colours.map((hex, at) => layer([disc(14), fill(hex)], { at: hop(at * 6 + 2, 26 + at * 24) }));

write('pullToRefresh', 36, dots([RED, YELLOW, GREEN]));
write('processing', 36, dots([WHITE, WHITE, WHITE]));

const ring = (start: number): Layer =>
  layer([disc(80), stroke(RED, 4)], {
    scale: [
      [start, [20, 20]],
      [start + 40, [110, 110]],
    ],
    opacity: [
      [start, 90],
      [start + 40, 0],
    ],
    from: start,
  });
write('location', 60, [
  layer([disc(9), fill(WHITE)], { at: [50, 42] }),
  layer([disc(26), fill(RED)], { at: [50, 42] }),
  layer(
    [
      line(
        [
          [-11, 0],
          [11, 0],
          [0, 20],
        ],
        true,
      ),
      fill(RED),
    ],
    { at: [50, 48] },
  ),
  ring(0),
  ring(20),
]);

write('success', 36, [
  layer([
    line([
      [-17, 1],
      [-5, 13],
      [18, -12],
    ]),
    stroke(WHITE, 8),
    drawn([
      [12, 0],
      [26, 100],
    ]),
  ]),
  layer([disc(84), fill('#288702')], {
    scale: [
      [0, [0, 0]],
      [12, [108, 108]],
      [18, [100, 100]],
    ],
  }),
]);

const pan = [box(52, 14, 6), fill(RED)];
const steam = (x: number, start: number) =>
  layer(
    [
      line([
        [0, 8],
        [0, -8],
      ]),
      stroke(YELLOW, 5),
    ],
    {
      at: [
        [start, [x, 40]],
        [start + 28, [x, 18]],
      ],
      opacity: [
        [start, 0],
        [start + 8, 100],
        [start + 28, 0],
      ],
    },
  );
write('cooking', 48, [
  layer(pan, { at: [46, 66] }),
  layer(
    [
      line([
        [0, 0],
        [20, -4],
      ]),
      stroke(RED, 6),
    ],
    { at: [70, 64] },
  ),
  steam(32, 0),
  steam(46, 8),
  steam(60, 16),
]);

const sway: Track = [
  [0, -6],
  [15, 6],
  [30, -6],
];
write('placed', 30, [
  layer([
    line([
      [-12, -12],
      [12, -12],
    ]),
    stroke(WHITE, 5),
  ]),
  layer([
    line([
      [-12, 0],
      [12, 0],
    ]),
    stroke(WHITE, 5),
  ]),
  layer([
    line([
      [-12, 12],
      [2, 12],
    ]),
    stroke(WHITE, 5),
  ]),
  layer([box(50, 66, 8), fill(RED)], {
    scale: [
      [0, [100, 100]],
      [15, [106, 106]],
      [30, [100, 100]],
    ],
  }),
]);
write('readyCollection', 30, [
  layer(
    [
      line([
        [-10, 6],
        [-10, -6],
        [10, -6],
        [10, 6],
      ]),
      stroke(GREEN, 5),
    ],
    { at: [50, 30], turn: sway },
  ),
  layer([box(54, 48, 8), fill(GREEN)], { at: [50, 60], turn: sway }),
]);

const wheel = (x: number) => layer([disc(18), stroke(GREEN, 6)], { at: [x, 72] });
const road = (start: number, y: number) =>
  layer(
    [
      line([
        [-8, 0],
        [8, 0],
      ]),
      stroke(YELLOW, 4),
    ],
    {
      at: [
        [start, [30, y]],
        [start + 18, [4, y]],
      ],
      opacity: [
        [start, 100],
        [start + 18, 0],
      ],
    },
  );
write('readyDelivery', 30, [
  wheel(34),
  wheel(78),
  layer(
    [
      line([
        [-22, 14],
        [10, 14],
        [18, -10],
        [8, -12],
      ]),
      stroke(GREEN, 6),
    ],
    { at: [56, 58] },
  ),
  layer([box(26, 22, 4), fill(RED)], { at: [34, 46] }),
  road(0, 40),
  road(8, 56),
]);

const COLOURS = [RED, GREEN, YELLOW, '#198EBC', '#745CA8'];
write(
  'confetti',
  75,
  Array.from({ length: 28 }, (_, at) => {
    // Spread evenly, yet without a pattern that the eye would find.
    const x = (at * 37) % 100;
    const start = (at * 11) % 25;
    return layer([box(5, 8, 1), fill(COLOURS[at % COLOURS.length] ?? RED)], {
      at: [
        [start, [x, -8]],
        [start + 50, [x + ((at * 13) % 21) - 10, 108]],
      ],
      turn: [
        [start, 0],
        [start + 50, 180 + ((at * 53) % 360)],
      ],
      from: start,
    });
  }),
);

write('goalPostAnimation', 60, [
  layer([disc(14), fill(WHITE), stroke('#333333', 2)], {
    at: [
      [0, [12, 88]],
      [28, [58, 40]],
      [40, [56, 66]],
      [60, [56, 66]],
    ],
    turn: [
      [0, 0],
      [40, 540],
    ],
  }),
  layer(
    [
      line([
        [-32, 26],
        [-32, -22],
        [32, -22],
        [32, 26],
      ]),
      stroke('#888888', 5),
    ],
    {
      at: [
        [0, [50, 48]],
        [28, [50, 48]],
        [32, [52, 47]],
        [36, [50, 48]],
      ],
    },
  ),
]);

/** A star with rounded arms around [0, 0]. */
const STAR = Array.from({ length: 10 }, (_, at) => {
  const reach = at % 2 === 0 ? 44 : 26;
  const angle = (at * Math.PI) / 5;
  const round = (value: number) => Number(value.toFixed(1));
  return [round(reach * Math.sin(angle)), round(-reach * Math.cos(angle))] as const;
});
/** From a frown to a laugh: how far the corners of the mouth lie above its middle. */
const MOODS = [-7, -3, 0, 5, 9];
const INK = '#5B3A00';
const GOLD = '#FFD700';

MOODS.forEach((smile, at) => {
  const joy: Track = [
    [0, [100, 100]],
    [10, [86, 86]],
    [20, [100, 100]],
  ];
  const eye = (x: number) => layer([disc(6.5, 9), fill(INK)], { at: [50 + x, 47], scale: joy });
  const mouth = [-12, -8, -4, 0, 4, 8, 12].map(
    (x) => [x, Number((smile * (0.5 - (x / 12) ** 2)).toFixed(1))] as const,
  );
  write(`rating${at + 1}`, 24, [
    eye(-9),
    eye(9),
    layer([line(mouth), stroke(INK, 4)], { at: [50, 62], scale: joy }),
    layer([line(STAR, true), fill(GOLD), stroke(GOLD, 11)], { at: [50, 52.5], scale: joy }),
  ]);
});
