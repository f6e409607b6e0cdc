import type { AnimationDocument } from '#/platform/ui/animation/types';

/** The stages that the tracking display knows. */
export const ORDER_STATUS_ENUM = {
  PLACED: 1,
  COOKING: 2,
  READY: 3,
  COLLECT: 3.5,
  DELIVERED: 4,
  OTHER: 0,
} as const;

// The pictures are line drawings on a field of 120 by 120, its middle being [0, 0].

type Point = readonly [x: number, y: number];
type Shape = Readonly<Record<string, unknown>>;

const FRAMES = 60;
const GREEN = [0.25, 0.65, 0.42, 1];

const still = (value: unknown) => ({ a: 0, k: value });
const ease = { i: { x: [0.4], y: [1] }, o: { x: [0.6], y: [0] } };
/** Goes through the values in even steps over the animation's length. */
const moving = (...values: readonly (readonly number[])[]) => ({
  a: 1,
  k: values.map((s, step) => ({ t: (step * FRAMES) / (values.length - 1), s, ...ease })),
});

const path = (...points: readonly Point[]): Shape => {
  // Lists of their own: the player writes into each.
  const straight = () => points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ i: straight(), o: straight(), v: points, c: false }) };
};
const circle = (at: Point, size: number): Shape => ({
  ty: 'el',
  p: still(at),
  s: still([size, size]),
});
const box = (at: Point, size: Point, corner: number): Shape => ({
  ty: 'rc',
  p: still(at),
  s: still(size),
  r: still(corner),
});
/** Draws the lines before it from their beginning to their end. */
const drawn: Shape = { ty: 'tm', s: still(0), e: moving([0], [100], [100]), o: still(0), m: 1 };

const group = (shapes: readonly Shape[], position: Shape = still([0, 0])): Shape => ({
  ty: 'gr',
  it: [
    ...shapes,
    { ty: 'st', c: still(GREEN), o: still(100), w: still(6), lc: 2, lj: 2 },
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

const animation = (...shapes: readonly Shape[]): AnimationDocument => ({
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
      shapes,
    },
  ],
});

const bounce = moving([0, 0], [0, -6], [0, 0]);

/** One animation a stage, for displays that show only the present one. */
export const ORDER_STATUS_ANIMATION_ICON = {
  PLACED: animation(
    group([circle([0, 0], 88)]),
    group([path([-18, 2], [-5, 15], [20, -12]), drawn]),
  ),
  COOKING: animation(
    group([
      path([-34, -2], [-34, 30], [34, 30], [34, -2]),
      path([-46, 8], [-34, 8]),
      path([34, 8], [46, 8]),
    ]),
    group([path([-38, -12], [38, -12]), path([-7, -22], [7, -22])], bounce),
  ),
  READY_DELIVERY: animation(
    group(
      [
        circle([-26, 24], 24),
        circle([28, 24], 24),
        path([-14, 24], [14, 24], [22, -22], [10, -22]),
        box([-28, -8], [30, 26], 4),
      ],
      moving([-4, 0], [4, 0], [-4, 0]),
    ),
  ),
  READY_COLLECTION: animation(
    group([box([0, 12], [64, 58], 8), path([-16, -17], [-16, -34], [16, -34], [16, -17])], bounce),
  ),
} as const;
