import {
  animationOf,
  box,
  type Colour,
  circle,
  fill,
  group,
  moving,
  still,
  stroke,
} from '#/K3VBaseModule/Images/Animations/vectorDrawing';

const SIZE = [375, 210] as const;
const FRAMES = 75;
const COLOURS: readonly Colour[] = [
  [0.157, 0.529, 0.008, 1],
  [0, 0.6, 0.565, 1],
  [0.996, 0.745, 0.106, 1],
  [0.929, 0.318, 0.357, 1],
  [0.361, 0.514, 0.937, 1],
];

/** The golden angle spreads any number of them evenly. */
const TURN = 137.5;
const PIECES = 44;

/** Flies out from around the words to its place, then sinks a little. */
function confetti(index: number) {
  const angle = (index * TURN * Math.PI) / 180;
  const reach = 0.62 + 0.38 * Math.sqrt(index / PIECES);
  const x = Math.cos(angle) * reach * (SIZE[0] / 2 - 12);
  const y = Math.sin(angle) * reach * (SIZE[1] / 2 - 18);
  const begin = 4 + (index % 5) * 2;
  const piece = index % 3 ? box([0, 0], [index % 2 ? 5 : 7, 11], 1.5) : circle([0, 0], 7);
  return group([piece, fill(COLOURS[index % COLOURS.length] ?? [0, 0, 0, 1])], {
    position: moving(
      [
        [x * 0.6, y * 0.6],
        [x, y - 8],
        [x, y + 6],
      ],
      { from: begin, to: FRAMES - 3 },
    ),
    rotation: moving([[0], [index % 2 ? 300 : -300]], { from: begin, to: FRAMES - 3 }),
    scale: moving(
      [
        [0, 0],
        [100, 100],
      ],
      { from: begin, to: begin + 12 },
    ),
  });
}

/** Goes out from the icon, which stands above the words and so above the middle. */
const ring = group([circle([0, 0], 90), stroke([0.157, 0.529, 0.008, 1], 3)], {
  position: still([0, -24]),
  scale: moving(
    [
      [30, 30],
      [190, 190],
    ],
    { to: 24 },
  ),
  opacity: moving([[80], [0]], { to: 24 }),
});

/** Confetti for an order that was accepted; the middle stays free for what is said. */
export const SUCCESS_ANIMATION = animationOf({
  size: SIZE,
  frames: FRAMES,
  shapes: [...Array.from({ length: PIECES }, (_, index) => confetti(index)), ring],
});
