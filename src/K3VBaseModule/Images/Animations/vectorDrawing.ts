import type { AnimationDocument } from '#/platform/ui/animation/types';

// Every value is a record of its own: the player writes into them.

export type Point = readonly [x: number, y: number];
export type Colour = readonly [red: number, green: number, blue: number, opacity: number];
export type Shape = Readonly<Record<string, unknown>>;

export const still = (value: unknown): Shape => ({ a: 0, k: value });

export type Frame = readonly [time: number, value: readonly number[]];

const EASED = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
const STEADY = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };

/** Has these values at these frames; between them it sets out and arrives slowly, unless steady. */
export const passing = (frames: readonly Frame[], isSteady = false): Shape => ({
  a: 1,
  k: frames.map(([t, s]) => ({ t, s, ...(isSteady ? STEADY : EASED) })),
});

/** Goes through the values in even steps, from one frame to another. */
export const moving = (
  values: readonly (readonly number[])[],
  { from = 0, to }: { readonly from?: number; readonly to: number },
): Shape =>
  passing(values.map((value, step) => [from + (step * (to - from)) / (values.length - 1), value]));

export function path(...points: readonly Point[]): Shape {
  const straight = () => points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ i: straight(), o: straight(), v: points, c: false }) };
}
export const oval = (at: Point, size: Point): Shape => ({
  ty: 'el',
  p: still(at),
  s: still(size),
});
export const circle = (at: Point, size: number): Shape => oval(at, [size, size]);
export const box = (at: Point, size: Point, corner: number): Shape => ({
  ty: 'rc',
  p: still(at),
  s: still(size),
  r: still(corner),
});

export const stroke = (colour: Colour, width: number): Shape => ({
  ty: 'st',
  c: still(colour),
  o: still(100),
  w: still(width),
  lc: 2,
  lj: 2,
});
export const fill = (colour: Colour): Shape => ({
  ty: 'fl',
  c: still(colour),
  o: still(100),
  r: 1,
});

interface Placing {
  readonly position?: Shape;
  readonly scale?: Shape;
  readonly rotation?: Shape;
  readonly opacity?: Shape;
}

/** Shapes that are painted alike and move as one. */
export const group = (shapes: readonly Shape[], placing: Placing = {}): Shape => ({
  ty: 'gr',
  it: [
    ...shapes,
    {
      ty: 'tr',
      p: placing.position ?? still([0, 0]),
      a: still([0, 0]),
      s: placing.scale ?? still([100, 100]),
      r: placing.rotation ?? still(0),
      o: placing.opacity ?? still(100),
    },
  ],
});

interface Drawing {
  readonly size: Point;
  readonly frames: number;
  readonly shapes: readonly Shape[];
}

/** An animation of 30 frames a second, with [0, 0] in its middle; the first shape lies on top. */
export const animationOf = ({ size, frames, shapes }: Drawing): AnimationDocument => ({
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: frames,
  w: size[0],
  h: size[1],
  assets: [],
  layers: [
    {
      ty: 4,
      ip: 0,
      op: frames,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([size[0] / 2, size[1] / 2, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
      },
      shapes,
    },
  ],
});
