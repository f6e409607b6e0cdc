import type { AnimationDocument } from '#/platform/ui/animation/types';

// A stage is a white or grey sign on a disc, in a field of 120 by 120 with [0, 0] in its middle.

type Point = readonly [x: number, y: number];
type Colour = readonly [red: number, green: number, blue: number, opacity: number];
export type Shape = Readonly<Record<string, unknown>>;

/** A sign is made of parts, of which one may move while its stage is the present one. */
export interface Sign {
  readonly parts: readonly Shape[];
  readonly moving?: { readonly parts: readonly Shape[]; readonly by: readonly Point[] };
  /** Draws the sign from its beginning to its end, in place of a movement. */
  readonly isWritten?: boolean;
}

interface Look {
  readonly sign: Colour;
  /** Filled, or else only a ring. */
  readonly disc?: Colour;
}

const WHITE: Colour = [1, 1, 1, 1];
const GREY: Colour = [0.56, 0.56, 0.56, 1];

/** Each can be read on a light and on a dark page; the done ones suit the theme that they are for. */
export const STAGE_LOOK = {
  pending: { sign: GREY },
  reached: { sign: WHITE, disc: [0, 0.6, 0.565, 1] },
  doneOnLight: { sign: WHITE, disc: [0.2, 0.2, 0.2, 1] },
  doneOnDark: { sign: [0.1, 0.1, 0.1, 1], disc: [0.87, 0.87, 0.87, 1] },
  done: { sign: WHITE, disc: [0.42, 0.42, 0.42, 1] },
} as const satisfies Readonly<Record<string, Look>>;

const FRAMES = 60;
const still = (value: unknown) => ({ a: 0, k: value });
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
/** Goes through the values in even steps over the animation's length. */
const moving = (values: readonly (readonly number[])[]) => ({
  a: 1,
  k: values.map((s, step) => ({ t: (step * FRAMES) / (values.length - 1), s, ...ease })),
});

export function path(...points: readonly Point[]): Shape {
  // Lists of their own: the player writes into each.
  const straight = () => points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ i: straight(), o: straight(), v: points, c: false }) };
}
export const circle = (at: Point, size: number): Shape => ({
  ty: 'el',
  p: still(at),
  s: still([size, size]),
});
export const box = (at: Point, size: Point, corner: number): Shape => ({
  ty: 'rc',
  p: still(at),
  s: still(size),
  r: still(corner),
});

const stroke = (colour: Colour, width: number): Shape => ({
  ty: 'st',
  c: still(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
const fill = (colour: Colour): Shape => ({ ty: 'fl', c: still(colour), o: still(100), r: 1 });
const written: Shape = { ty: 'tm', s: still(0), e: moving([[0], [100], [100]]), o: still(0), m: 1 };

const group = (shapes: readonly Shape[], position: Shape = still([0, 0])): Shape => ({
  ty: 'gr',
  it: [
    ...shapes,
    {
      ty: 'tr',
      p: position,
      a: still([0, 0]),
      s: still([100, 100]),
      r: still(0),
      o: still(100),
    },
  ],
});

/** The sign in one of its looks; it moves if its stage is the present one. */
export function drawStage(sign: Sign, look: Look, isMoving = false): AnimationDocument {
  // Each a record of its own: the player writes into them.
  const line = () => stroke(look.sign, 8);
  const isWritten = isMoving && sign.isWritten;
  const shapes = [
    sign.moving &&
      group(
        [...sign.moving.parts, line()],
        isMoving ? moving([[0, 0], ...sign.moving.by, [0, 0]]) : undefined,
      ),
    group([...sign.parts, ...(isWritten ? [written] : []), line()]),
    group([circle([0, 0], look.disc ? 112 : 106), look.disc ? fill(look.disc) : stroke(GREY, 6)]),
  ];
  return {
    v: '5.7.0',
    fr: 30,
    ip: 0,
    op: FRAMES,
    w: 120,
    h: 120,
    assets: [],
    layers: [
      {
        ty: 4,
        ip: 0,
        op: FRAMES,
        st: 0,
        ks: {
          o: still(100),
          r: still(0),
          p: still([60, 60, 0]),
          a: still([0, 0, 0]),
          s: still([100, 100, 100]),
        },
        shapes: shapes.filter((shape) => shape !== undefined),
      },
    ],
  };
}
