/*
 * Draws the badges of food hygiene inspections as pictures of 640 by 160. Both kinds share one
 * green sign with a black edge and a title, and differ in what stands to the right: a row of
 * figures or one word. Drawing happens when an entry of HYGIENE is called.
 */
import { centred } from './lettering.ts';
import { bar, circle, picture } from './shapes.ts';

const [WIDTH, HEIGHT] = [640, 160];
const [GREEN, BLACK, WHITE] = ['#A9CC3C', '#17211A', '#FFFFFF'];

const sign = (content: string) =>
  picture(
    WIDTH,
    HEIGHT,
    bar(WIDTH / 2, HEIGHT / 2, WIDTH, HEIGHT, BLACK, { round: 18 }) +
      bar(WIDTH / 2, HEIGHT / 2, WIDTH - 16, HEIGHT - 16, GREEN, { round: 12 }) +
      content,
  );

const title = (x: number) =>
  centred('Food hygiene', x, 62, { size: 34, fill: BLACK }) +
  centred('inspected', x, 102, { size: 30, fill: BLACK });

/** The scale from 0 to 5, with the given value in front. */
const rated = (rating: number) => () =>
  sign(
    title(126) +
      [0, 1, 2, 3, 4, 5]
        .map((value) => {
          const [x, isIt] = [276 + value * 62, value === rating];
          // The circles stand 62 apart, so the big one and its neighbour, 34 + 22 = 56, leave a
          // gap of 6.
          const radius = isIt ? 34 : 22;
          const style = { size: isIt ? 46 : 26, fill: isIt ? WHITE : BLACK };
          return (
            circle(x, HEIGHT / 2, radius, isIt ? BLACK : WHITE) +
            centred(String(value), x, HEIGHT / 2, style)
          );
        })
        .join(''),
  );

const passed = () =>
  sign(
    title(170) +
      bar(470, HEIGHT / 2, 240, 92, BLACK, { round: 46 }) +
      centred('Pass', 470, HEIGHT / 2, { size: 56, fill: WHITE }),
  );

/** The badges of a takeaway's last inspection: by its figure, or of the scheme without figures. */
export const HYGIENE = {
  1: rated(1),
  2: rated(2),
  3: rated(3),
  4: rated(4),
  5: rated(5),
  pass: passed,
};
