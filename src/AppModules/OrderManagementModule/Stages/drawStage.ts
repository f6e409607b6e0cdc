import {
  animationOf,
  type Colour,
  circle,
  fill,
  group,
  moving,
  type Point,
  type Shape,
  still,
  stroke,
} from '#/K3VBaseModule/Images/Animations/vectorDrawing';
import type { AnimationDocument } from '#/platform/ui/animation/types';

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
const throughout = (values: readonly (readonly number[])[]) => moving(values, { to: FRAMES });
const written: Shape = {
  ty: 'tm',
  s: still(0),
  e: throughout([[0], [100], [100]]),
  o: still(0),
  m: 1,
};

/** The sign in one of its looks, a disc of 120 by 120; it moves if its stage is the present one. */
export function drawStage(sign: Sign, look: Look, isMoving = false): AnimationDocument {
  const line = () => stroke(look.sign, 8);
  const isWritten = isMoving && sign.isWritten;
  const shapes = [
    sign.moving &&
      group([...sign.moving.parts, line()], {
        position: isMoving ? throughout([[0, 0], ...sign.moving.by, [0, 0]]) : undefined,
      }),
    group([...sign.parts, ...(isWritten ? [written] : []), line()]),
    group([circle([0, 0], look.disc ? 112 : 106), look.disc ? fill(look.disc) : stroke(GREY, 6)]),
  ];
  return animationOf({
    size: [120, 120],
    frames: FRAMES,
    shapes: shapes.filter((shape) => shape !== undefined),
  });
}
