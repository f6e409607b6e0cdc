import { drawEmoji, type EmojiName, floatingEmoji } from './emoji.ts';
import { centred, emblem, lettering } from './lettering.ts';
import { bar, circle, group, picture, shape } from './shapes.ts';

type Shown = readonly [name: EmojiName, x: number, y: number, scale: number];

interface Strip {
  readonly width: number;
  readonly height: number;
  readonly ground: string;
  readonly words: string;
  readonly shows: readonly Shown[];
  readonly behind?: string;
}

/** A line of words on the left, and what they are about on the right. */
async function strip({ width, height, ground, words, shows, behind = '' }: Strip) {
  const drawn = await Promise.all(
    shows.map(async ([name, x, y, scale]) => group(await floatingEmoji(name), x, y, scale)),
  );
  const text = lettering(words, { size: 46, fill: '#FFFFFF', maxWidth: width - 380 });
  return picture(
    width,
    height,
    bar(width / 2, height / 2, width, height, ground, { round: 24 }) +
      behind +
      group(text.drawing, 40, height / 2) +
      drawn.join(''),
  );
}

/** Each banner has a form for phones and a flatter one for the site. */
const APP = { width: 800, height: 200 };
const WEB = { width: 1200, height: 180 };

const cheaper = (size: typeof APP) =>
  strip({
    ...size,
    ground: '#1F6B45',
    words: 'Same food, smaller bill',
    shows: [
      ['burrito', size.width - 240, size.height / 2, 0.75],
      ['coin', size.width - 110, size.height / 2, 0.6],
    ],
  });

const review = (size: typeof APP) => {
  const stars = [0, 1, 2, 3, 4].map((at) =>
    emblem('star', size.width - 280 + at * 56, size.height / 2, 54, '#FFD37A'),
  );
  return strip({
    ...size,
    ground: '#7A2E4D',
    words: 'How are we doing?',
    shows: [],
    behind: stars.join(''),
  });
};

/** True of every order, wherever it is by now. */
const recycling = (size: typeof APP) =>
  strip({
    ...size,
    ground: '#2F5D8A',
    words: 'Please recycle the boxes',
    shows: [
      ['noodleBox', size.width - 240, size.height / 2, 0.75],
      ['herbs', size.width - 100, size.height / 2, 0.6],
    ],
  });

/** The food, and the four digits that hand it over. */
async function deliveryPin() {
  const dots = [0, 1, 2, 3].map((at) => {
    const x = 132 + at * 40;
    return bar(x, 52, 32, 42, '#FFFFFF', { round: 8 }) + circle(x, 52, 6, '#B8352B');
  });
  return picture(
    300,
    200,
    bar(192, 52, 190, 72, '#D7443F', { round: 18 }) +
      shape('M150 84L136 116L182 86Z', '#D7443F') +
      group(await drawEmoji('noodleBox'), 78, 124, 0.85) +
      dots.join(''),
  );
}

/** The ball turns as it comes in, so it has no shadow. */
const ball = async () => picture(220, 220, group(await floatingEmoji('football'), 110, 110, 1.25));

/** Stands on red. */
const gameTitle = async () =>
  picture(
    640,
    300,
    centred('Guess the score', 320, 70, { size: 74, fill: '#FFFFFF', maxWidth: 600 }) +
      centred('win your dinner', 320, 140, { size: 46, fill: '#FFE3B0', face: 'italic' }) +
      group(await floatingEmoji('trophy'), 320, 232, 0.7),
  );

export const ORDER_PAGE = {
  'delivery-pin': deliveryPin,
  'game-ball': ball,
  'guess-the-score': gameTitle,
  'cheaper-app': () => cheaper(APP),
  'cheaper-web': () => cheaper(WEB),
  'review-app': () => review(APP),
  'review-web': () => review(WEB),
  'recycling-app': () => recycling(APP),
  'recycling-web': () => recycling(WEB),
};
