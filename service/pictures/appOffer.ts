/*
 * Draws the pictures that offer an app: two pale grounds, a phone and two shop badges. The marks
 * are plain strings made once on loading, while the table at the end holds functions, so a whole
 * picture is put together only when its name is asked for.
 */
import { lettering } from './lettering.ts';
import { bar, circle, group, line, picture, shape } from './shapes.ts';

/** Pale, since dark words stand on it. */
const ground = (width: number, height: number) =>
  picture(
    width,
    height,
    bar(width / 2, height / 2, width, height, '#FFF6E8', { round: 0 }) +
      circle(width, 0, height * 1.1, '#FFE7C4') +
      circle(width, 0, height * 0.7, '#FFD9A3'),
  );

/**
 * Later parts cover earlier ones: dark case, white screen, then the arrow and the line under it.
 */
const phone =
  bar(66, 100, 112, 190, '#2A2A2A', { round: 18 }) +
  bar(66, 100, 98, 170, '#FFFFFF', { round: 8 }) +
  line('M66 60V112M44 92L66 114L88 92', '#C8401F', 12, 'stroke-linejoin="round"') +
  line('M40 138H92', '#C8401F', 12);

/**
 * The mark must be drawn around 0, 0, because it is moved as a whole to 42, 39, halfway down the
 * badge.
 */
const badge = (mark: string, name: string) =>
  picture(
    260,
    78,
    bar(130, 39, 260, 78, '#111111', { round: 10 }) +
      group(mark, 42, 39) +
      group(lettering(name, { size: 32, fill: '#FFFFFF', maxWidth: 165 }).drawing, 76, 39),
  );

const arrowIntoTray =
  line('M0 -16V8M-11 -3L0 8L11 -3', '#FFFFFF', 5, 'stroke-linejoin="round"') +
  line('M-16 17H16', '#FFFFFF', 5);
const triangle = shape('M-13 -17L17 0L-13 17Z', '#5BD08A');

/** What a takeaway's site shows to offer the takeaway's app. */
export const APP_OFFER = {
  'app-offer-wide': () => ground(1200, 120),
  'app-offer': () => ground(400, 160),
  'app-phone': () => picture(132, 200, phone),
  'app-store': () => badge(arrowIntoTray, 'App Store'),
  'play-store': () => badge(triangle, 'Google Play'),
};
