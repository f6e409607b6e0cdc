/*
 * Holds the pictures of the score game as functions without arguments. The flags, signs and line
 * return their picture directly, while those with an emoji return a promise, so a caller that
 * treats them alike has to await.
 */
import { floatingEmoji } from './emoji.ts';
import { bar, circle, group, line, picture } from './shapes.ts';

const FLAG = 120;

/** Stripes, from the top or from the left. */
const flag = (colours: readonly string[], isUpright: boolean) => () => {
  // Three colours give stripes of 40 with middles at 20, 60 and 100. Each is drawn 1 wider, so
  // neighbours overlap and no gap shows between them.
  const width = FLAG / colours.length;
  const stripes = colours.map((colour, at) => {
    const middle = (at + 0.5) * width;
    return isUpright
      ? bar(middle, FLAG / 2, width + 1, FLAG, colour, { round: 0 })
      : bar(FLAG / 2, middle, FLAG, width + 1, colour, { round: 0 });
  });
  return picture(FLAG, FLAG, stripes.join(''));
};

const sign = (colour: string, path: string) => () =>
  picture(34, 34, circle(17, 17, 17, colour) + line(path, '#FFFFFF', 4, 'stroke-linejoin="round"'));

/**
 * Lines at 120 to 480 split the space between the posts, at 60 and 540, into eight.
 */
const net = [1, 2, 3, 4, 5, 6, 7].map((at) => `M${60 + at * 60} 46V250`).join('');
const rows = [1, 2, 3, 4].map((at) => `M60 ${40 + at * 42}H540`).join('');

/**
 * The net comes first, so the thick frame covers its ends.
 */
const goal = async () =>
  picture(
    600,
    300,
    line(net + rows, '#FFFFFF', 2, 'opacity=".45"') +
      line('M60 262V40H540V262', '#FFFFFF', 14, 'stroke-linejoin="round"') +
      group(await floatingEmoji('football'), 400, 190, 0.75),
  );

const trophy = async () => picture(220, 220, group(await floatingEmoji('trophy'), 110, 110, 1.25));

export const SCORE_GAME = {
  'flag-northmark': flag(['#1F4E8C', '#FFFFFF', '#1F4E8C'], false),
  'flag-sudlandia': flag(['#C8322B', '#F2C230'], false),
  'flag-westria': flag(['#1E7A4C', '#F2E3B3', '#1F4E8C'], true),
  'flag-ostmere': flag(['#26221F', '#F2C230', '#7A2E4D'], true),
  'game-right': sign('#2E8B4A', 'M9 17.5L15 23L25 12'),
  'game-wrong': sign('#C62F3A', 'M11 11L23 23M23 11L11 23'),
  'game-line': () => picture(80, 2, bar(40, 1, 80, 2, '#9AA0A6', { round: 0 })),
  'game-goal': goal,
  'game-trophy': trophy,
};
