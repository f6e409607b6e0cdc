/*
 * Builds SVG pictures as strings from small parts. Coins are written once, then moved, scaled or
 * stacked inside the box that draw wraps around them. The fixed pictures are put together when the
 * module loads, while loyaltyBanner makes its string on each call because it depends on the
 * brand's colour.
 */
import { getDarkColor, legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';

const draw = (width: number, height: number, content: string, fit = 'xMidYMid meet') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" preserveAspectRatio="${fit}">${content}</svg>`;

const STAR = 'M0-10 2.9-3.5 10-2.7 4.7 2.1 6.2 9.1 0 5.5-6.2 9.1-4.7 2.1-10-2.7-2.9-3.5Z';

/** Seen from the front, around its middle; its radius is 20. */
const COIN = `<circle r="20" fill="#E09A12"/><circle r="17.5" fill="#FFD24A"/>
  <circle r="13.5" fill="none" stroke="#E09A12" stroke-width="1.5"/>
  <path d="${STAR}" transform="scale(.85)" fill="#B87400"/>`;

/** One lying on others. */
const lying = (x: number, y: number) =>
  `<path d="M${x - 11} ${y}V${y + 4.5}A11 4 0 0 0 ${x + 11} ${y + 4.5}V${y}Z" fill="#D08A0C"/>
  <ellipse cx="${x}" cy="${y}" rx="11" ry="4" fill="#FFD24A"/>
  <ellipse cx="${x}" cy="${y}" rx="7" ry="2.2" fill="none" stroke="#E09A12"/>`;

/**
 * Coins go from the foot upward, 5 higher each time and drawn over the one before, shifted
 * sideways by turns: pile(16, 40, 3) puts them at (15.5, 40), (17, 35) and (15.5, 30).
 */
const pile = (x: number, foot: number, count: number) =>
  Array.from({ length: count }, (_, at) => lying(x + (at % 2 ? 1 : -0.5), foot - at * 5)).join('');

/** As SVG text. */
export const LOYALTY_PICTURES = {
  COIN_STACK: draw(50, 50, pile(16, 40, 3) + pile(35, 41, 6)),
  COIN_HEADER: draw(44, 44, `<g transform="translate(22 22)">${COIN}</g>`),
  CHECK: draw(
    30,
    30,
    `<circle cx="15" cy="15" r="14" fill="#0B7A3E" stroke="#fff" stroke-width="2"/>
    <path d="M8.8 15.4 13.2 19.8 21.4 10.8" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
  LOCK: draw(
    15,
    15,
    `<path d="M4.5 7V4.8a3 3 0 0 1 6 0V7" fill="none" stroke="#111" stroke-width="1.6"/>
    <rect x="2.5" y="6.6" width="10" height="7.4" rx="1.6" fill="#111"/>
    <path d="M7.5 9.3V11.4" stroke="#fff" stroke-width="1.5" stroke-linecap="round"/>`,
  ),
} as const;

/**
 * SVG applies the transforms from right to left, so the coin is scaled and turned around its own
 * middle before it moves to x, y in the banner's 800 by 260 box.
 */
const flying = (x: number, y: number, size: number, turn: number, opacity: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})" opacity="${opacity}">${COIN}</g>`;

const COINS = [
  flying(655, 62, 0.8, -18, 0.35),
  flying(735, 128, 1.3, 14, 0.35),
  flying(628, 196, 0.95, 26, 0.3),
  flying(560, 118, 0.5, -8, 0.25),
  flying(52, 214, 0.7, 12, 0.2),
].join('');

/** The banner in the brand's colour, dark enough for white figures; it covers what it fills. */
export function loyaltyBanner(brandColor: string, hasCoins: boolean): string {
  const light = legibleOn('#ffffff', brandColor);
  // In a space of 400 by 90 the larger ratio wins, 400 / 800 = 0.5 over 90 / 260, so the picture
  // becomes 400 by 130 and loses 20 at the top and 20 at the bottom.
  return draw(
    800,
    260,
    `<defs><linearGradient id="s" x1="0" y1="0" x2="1" y2="1">
      <stop offset="0" stop-color="${light}"/><stop offset="1" stop-color="${getDarkColor(light)}"/>
    </linearGradient></defs>
    <rect width="800" height="260" fill="url(#s)"/>
    <g fill="#fff" fill-opacity=".07"><circle cx="690" cy="20" r="170"/><circle cx="90" cy="290" r="130"/></g>
    ${hasCoins ? COINS : ''}`,
    'xMidYMid slice',
  );
}
