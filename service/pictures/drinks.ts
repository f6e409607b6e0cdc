/*
 * Draws the drinks as layers of shapes around 0, 0, standing on a shadow at the foot. Glasses,
 * shakes and cans come from functions that take the colours and return a dish, while water and
 * wine are dishes themselves. The order of the layers matters throughout, since each covers what
 * came before it.
 */
import type { Dish } from './mains.ts';
import { bar, circle, leaf, line, oval, scatter, shape } from './shapes.ts';

/**
 * Lies at 90, where the glass, the shake's cup and both bottles end, so a new drink should end
 * there too or it will seem to float.
 */
const shadow = (width: number) => oval(0, 90, width, 9, 'rgba(43,26,16,.16)');
const shine = (path: string) => line(path, '#FFFFFF', 6, 'opacity=".4"');
/**
 * Starts at -30, below the surface of the glass's drink at -38, so a drink painted afterwards
 * hides its lower end.
 */
const straw = (colour: string) =>
  line('M12 -30 L26 -88 L48 -96', colour, 8, 'stroke-linejoin="round"');
const GLASS = 'M-50 -58 L50 -58 L39 82 Q38 90 30 90 L-30 90 Q-38 90 -39 82Z';

/**
 * The peel, pith and flesh are circles of 25, 21 and 18, the smaller on the larger, with three
 * strokes across to part the segments.
 */
const citrus = (x: number, y: number, peel: string, flesh: string) =>
  circle(x, y, 25, peel) +
  circle(x, y, 21, '#FFF8E1') +
  circle(x, y, 18, flesh) +
  line(`M${x - 18} ${y}h36m-27 -16l18 32m0 -32l-18 32`, '#FFF8E1', 2);

/**
 * The garnish goes behind the glass and the straw behind the drink; the ice and bubbles follow the
 * drink because it would cover them. Only the bubbles use the random numbers, so shakes, cans and
 * bottles look the same at every call.
 */
const glassOf =
  (drink: string, strawColour: string, garnish: string): Dish =>
  (random) =>
    shadow(50) +
    garnish +
    shape(GLASS, '#FFFFFF', 'opacity=".8"') +
    straw(strawColour) +
    shape('M-43 -38 L43 -38 L34 74 Q33 79 28 79 L-28 79 Q-33 79 -34 74Z', drink) +
    bar(-15, -20, 27, 27, 'rgba(255,255,255,.42)', { turn: -14, round: 6 }) +
    bar(17, -8, 25, 25, 'rgba(255,255,255,.32)', { turn: 20, round: 6 }) +
    scatter(9, 26, random, (x, y) => circle(x, y + 42, 2.4, 'rgba(255,255,255,.5)')) +
    shine('M-32 8 L-27 64');

/**
 * The cream covers part of the straw, and the cup then covers the foot of both. The sauce runs
 * down over the cup, and the white rim comes after it to hide its straight upper edge.
 */
const shake =
  (drink: string, sauce: string): Dish =>
  () =>
    shadow(46) +
    straw('#D8412F') +
    circle(-24, -46, 22, '#FFFDF6') +
    circle(24, -46, 22, '#FFFDF6') +
    circle(0, -60, 26, '#FFFFFF') +
    circle(-6, -88, 10, '#C8202F') +
    shape('M-48 -40 L48 -40 L35 82 Q34 90 26 90 L-26 90 Q-34 90 -35 82Z', drink) +
    shape(
      'M-48 -40H48L46 -20q-8 20 -16 0q-9 34 -19 2q-9 16 -18 0q-10 40 -20 0q-10 14 -19 -2Z',
      sauce,
    ) +
    bar(0, -40, 104, 9, '#FFFFFF') +
    shine('M-29 14 L-23 72');

/**
 * The three dots have the can's own colour, so they look like holes in the round band.
 */
const can =
  (colour: string, band: string): Dish =>
  () =>
    shadow(52) +
    bar(0, -82, 76, 12, '#C5CAD1') +
    bar(0, 84, 76, 12, '#AEB4BC') +
    shape('M-36 -78H36L46 -62V68L36 82H-36L-46 68V-62Z', colour) +
    circle(0, 4, 29, band) +
    circle(-7, 10, 9, colour) +
    circle(10, -4, 6, colour) +
    circle(-4, -12, 4, colour) +
    shine('M-36 -52V58');

/**
 * The label spans -11 to 43, and the drop has to fit within it; the two thin lines stand below on
 * the bare bottle.
 */
const water: Dish = () =>
  shadow(44) +
  shape(
    'M-13 -78H13V-66Q38 -52 38 -26V78Q38 90 26 90H-26Q-38 90 -38 78V-26Q-38 -52 -13 -66Z',
    '#A9DAF2',
  ) +
  bar(0, -86, 32, 18, '#1F6FB5') +
  bar(0, 16, 76, 54, '#FFFFFF', { round: 0 }) +
  shape('M0 -3Q15 15 13 23A13.5 13.5 0 0 1 -13 23Q-15 15 0 -3Z', '#2E8FD6') +
  line('M-30 58H30M-30 72H30', '#86C5E6', 3) +
  shine('M-26 -22Q-26 -42 -12 -52');

/**
 * The grapes stand in rows of three, two and one at 26, 35 and 44, on a label that reaches from 3
 * to 65. The leaf comes after them, so it lies on top.
 */
const wineBottle: Dish = () =>
  shadow(40) +
  shape(
    'M-10 -96H10V-46Q30 -36 30 -10V82Q30 90 22 90H-22Q-30 90 -30 82V-10Q-30 -36 -10 -46Z',
    '#2F3D2A',
  ) +
  bar(0, -80, 23, 34, '#8E1F35', { round: 3 }) +
  bar(0, 34, 46, 62, '#FFFAF0') +
  [
    [-9, 26],
    [0, 26],
    [9, 26],
    [-4.5, 35],
    [4.5, 35],
    [0, 44],
  ]
    .map(([x = 0, y = 0]) => circle(x, y, 5, '#8E1F35'))
    .join('') +
  leaf(5, 15, 60, '#5B8A3C', 0.6) +
  shine('M-20 -6Q-20 -24 -11 -32');

/**
 * The keys are the names of the drinks, and as const keeps the table read-only for the type
 * checker. The iced coffee passes an empty garnish, which adds nothing to the drawing.
 */
export const DRINKS = {
  cola: glassOf('#4A2114', '#D8412F', citrus(-46, -58, '#F4C921', '#FBE36B')),
  lemonade: glassOf('#F7DE6A', '#4E9B45', citrus(-46, -58, '#5BA148', '#B5DB6E')),
  orangeJuice: glassOf('#FA9E1E', '#4E9B45', citrus(-46, -58, '#F07C12', '#FDB23C')),
  icedCoffee: glassOf('#B07A4C', '#3A2A22', ''),
  colaCan: can('#5A2A1B', '#F7DFB5'),
  orangeCan: can('#F2861B', '#FFF3D6'),
  lemonCan: can('#4C9F45', '#FBEE8A'),
  chocolateShake: shake('#A9714B', '#5A2E1A'),
  strawberryShake: shake('#F59AB0', '#D93A5B'),
  mangoShake: shake('#FBC95A', '#EF901C'),
  water,
  wineBottle,
} as const;
