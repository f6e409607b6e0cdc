/*
 * Turns a file name into one of five drawings, or into undefined when the name doesn't fit. The
 * number in the name picks an entry of SLIDES, whose pictures are drawn at the same time and then
 * laid over a tinted cloud. Entries give places around the middle of the picture, and the last
 * group moves that middle to its spot. The wide form uses the same entries, stretched sideways.
 */
import { type EmojiName, floatingEmoji } from './emoji.ts';
import { bar, circle, group, line, oval, picture, shape } from './shapes.ts';

/**
 * 'takeaway' isn't an emoji: orderSlide looks for that name and calls the function below instead
 * of floatingEmoji.
 */
type Shown = readonly [
  name: EmojiName | 'takeaway',
  x: number,
  y: number,
  scale: number,
  turn?: number,
];

/** Around 0, 0 in the middle; the site's form has more room at the sides. */
interface Slide {
  readonly tint: string;
  readonly shows: readonly Shown[];
  /** Lies under what is shown. */
  readonly under?: (ink: string) => string;
}

const HEIGHT = 200;
const FLOOR = 66;

/** As large as an emoji. */
async function takeaway() {
  // Six stripes, 28 wide, start at -84, -56 and so on up to 56, so the last ends at 84 and the
  // awning is centred on 0.
  const stripes = [0, 1, 2, 3, 4, 5].map((at) => {
    const [left, fill] = [at * 28 - 84, at % 2 ? '#FFFFFF' : '#D8412F'];
    return shape(`M${left} -34h28v26a14 14 0 0 1 -28 0Z`, fill);
  });
  return (
    bar(0, 18, 148, 112, '#F4E3CF') +
    bar(-30, 28, 66, 52, '#8ED1E6', { round: 5 }) +
    bar(44, 38, 38, 72, '#8A5A3C', { round: 5 }) +
    circle(32, 40, 3.5, '#F6D743') +
    bar(0, 76, 168, 10, '#9AA1A8', { round: 3 }) +
    stripes.join('') +
    bar(0, -38, 172, 10, '#B8352B', { round: 4 }) +
    circle(0, -58, 27, '#FFFFFF', 'stroke="#B8352B" stroke-width="5"') +
    group(await floatingEmoji('noodleSoup'), 0, -58, 0.2)
  );
}

const dashes = (d: string, ink: string) => line(d, ink, 5, 'stroke-dasharray="1 13"');

const steam = (x: number, y: number, ink: string) =>
  [-16, 0, 16]
    .map((step) => line(`M${x + step} ${y}q-9 -10 0 -19t0 -19`, ink, 4, 'opacity=".7"'))
    .join('');

/**
 * Two arcs on each side, 30 and 46 away from x. The sweep flags differ, 0 on the left and 1 on the
 * right, so both sides bulge outwards.
 */
const ringing = (x: number, y: number, ink: string) =>
  [30, 46]
    .map((far) =>
      line(
        `M${x - far} ${y - 18}a34 34 0 0 0 0 36M${x + far} ${y - 18}a34 34 0 0 1 0 36`,
        ink,
        4,
        'opacity=".8"',
      ),
    )
    .join('');

const SLIDES: readonly Slide[] = [
  // The order flies to the takeaway.
  {
    tint: '#FFB870',
    shows: [
      ['phone', -104, 12, 0.66, -10],
      ['noodleBox', -104, 8, 0.24, -10],
      ['takeaway', 88, 10, 0.8],
    ],
    under: (ink) => dashes('M-70 -26C-48 -70 -6 -74 24 -40', ink),
  },
  // Somebody reads it.
  {
    tint: '#7CC4B5',
    shows: [
      ['cook', -44, 2, 0.86],
      ['clipboard', 58, 16, 0.6, 8],
    ],
  },
  // The phone will ring.
  {
    tint: '#F3A6A0',
    shows: [
      ['phone', -34, 6, 0.8],
      ['bell', 54, -8, 0.58, 12],
    ],
    under: (ink) => ringing(54, -10, ink),
  },
  // Step by step to the door.
  {
    tint: '#9BB8F0',
    shows: [
      ['clipboard', -138, 22, 0.4],
      ['stew', -52, -10, 0.46],
      ['scooter', 42, 22, 0.5],
      ['home', 138, -6, 0.56],
    ],
    under: (ink) =>
      dashes('M-108 22C-96 14 -90 2 -84 -2M-20 -2C-10 6 -4 12 2 18M84 20C92 14 96 8 102 6', ink),
  },
  // Everything is on the stove.
  {
    tint: '#F6CF6B',
    shows: [
      ['cook', 0, -6, 0.84],
      ['noodleSoup', -116, 30, 0.46],
      ['stew', 116, 28, 0.48],
    ],
    under: (ink) => steam(-116, -12, ink) + steam(116, -16, ink),
  },
];

/**
 * The digits have to keep up with SLIDES: a sixth slide can't be reached until the range grows.
 */
const SLIDE_NAME = /^order_tracking_(app|web)(_dark)?_([1-5])\.jpg$/;

/** What passes the first minute of an order; the page's own ground shows through. */
export async function orderSlide(file: string) {
  const [, size, dark, number] = SLIDE_NAME.exec(file) ?? [];
  // Without a match number is undefined, Number makes that NaN, and SLIDES[NaN] is undefined too.
  // With a match, '3' reads index 2.
  const slide = SLIDES[Number(number) - 1];
  if (!slide) return undefined;
  const isWide = size === 'web';
  const [ink, strength] = dark ? ['#C9D3DC', 0.28] : ['#4A5560', 0.34];
  // For what is shown only x is multiplied, so an emoji keeps its proportions: 138 becomes 179.4
  // on the site. The cloud and what lies under are scaled as a whole, so dashes still meet the
  // things they join.
  const stretch = isWide ? 1.3 : 1;
  const cloud =
    'M-168 30C-186 -34 -118 -74 -64 -66C-34 -98 44 -100 78 -72C140 -78 190 -28 168 28C156 66 -150 72 -168 30Z';
  // Promise.all keeps the order of shows, whichever is ready first, so a later entry lies on top,
  // as the noodleBox does on the phone.
  const shown = await Promise.all(
    slide.shows.map(async ([name, x, y, scale, turn]) =>
      group(
        await (name === 'takeaway' ? takeaway() : floatingEmoji(name)),
        x * stretch,
        y,
        scale,
        turn,
      ),
    ),
  );
  const width = isWide ? 600 : 400;
  return picture(
    width,
    HEIGHT,
    group(
      `<g transform="scale(${stretch} 1)">${shape(cloud, slide.tint, `opacity="${strength}"`)}</g>` +
        oval(0, FLOOR + 12, 150 * stretch, 7, dark ? 'rgba(0,0,0,.35)' : 'rgba(43,26,16,.1)') +
        `<g transform="scale(${stretch} 1)">${slide.under?.(ink) ?? ''}</g>` +
        shown.join('') +
        circle(-182 * stretch, -50, 5, slide.tint) +
        circle(186 * stretch, -62, 7, slide.tint) +
        circle(176 * stretch, 60, 4, slide.tint),
      width / 2,
      HEIGHT / 2,
    ),
  );
}
