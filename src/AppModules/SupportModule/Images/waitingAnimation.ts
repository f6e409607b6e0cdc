import {
  animationOf,
  type Colour,
  circle,
  fill,
  group,
  moving,
  path,
  stroke,
} from '#/K3VBaseModule/Images/Animations/vectorDrawing';

const FRAMES = 60;
const GREEN: Colour = [0, 0.6, 0.565, 1];

/** A clock whose hand goes round, while a takeaway is asked for its new time. */
export const WAITING_ANIMATION = animationOf({
  size: [80, 80],
  frames: FRAMES,
  shapes: [
    group([circle([0, 0], 8), fill(GREEN)]),
    group([path([0, 0], [0, -20]), stroke(GREEN, 5)], {
      rotation: moving([[0], [360]], { to: FRAMES }),
    }),
    group([path([0, 0], [12, 0]), stroke(GREEN, 5)]),
    group([circle([0, 0], 66), stroke(GREEN, 5)]),
  ],
});
