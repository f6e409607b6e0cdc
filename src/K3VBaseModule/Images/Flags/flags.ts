/**
 * Builds country flags as SVG text in one frame of 60 by 40, joined from small pieces once when
 * the module loads. Later pieces paint over earlier ones, so the order of joining matters: the
 * field comes first, stars last.
 */
const draw = (content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 60 40">${content}</svg>`;

const field = (color: string) => `<path fill="${color}" d="M0 0h60v40H0z"/>`;

/** A star on its tip, with the points given by the share of the radius that the notches reach. */
function star(x: number, y: number, radius: number, color: string, points = 5, notch = 0.4) {
  // Five points make ten corners: even ones at the full radius, odd ones at the notch. Angle 0
  // points up, as SVG's y grows downwards, so star(15, 30, 6) starts at 15.00 24.00.
  const corners = Array.from({ length: points * 2 }, (_, at) => {
    const angle = (at * Math.PI) / points;
    const length = at % 2 ? radius * notch : radius;
    return [x + Math.sin(angle) * length, y - Math.cos(angle) * length]
      .map((place) => place.toFixed(2))
      .join(' ');
  });
  return `<path fill="${color}" d="M${corners.join('L')}z"/>`;
}

const NAVY = '#012169';
const RED = '#c8102e';

/** Saint George's cross over those of Saint Andrew and Saint Patrick, in a frame of 60 by 40. */
const unionFlag =
  `${field(NAVY)}<path stroke="#fff" stroke-width="8" d="M0 0l60 40M60 0L0 40"/>` +
  `<path fill="${RED}" d="M0 0l30 20h-4.5L0 3zM60 0L30 20v-3L55.5 0zM60 40L30 20h4.5L60 37zM0 40l30-20v3L4.5 40z"/>` +
  `<path stroke="#fff" stroke-width="13" d="M30 0v40M0 20h60"/>` +
  `<path stroke="${RED}" stroke-width="8" d="M30 0v40M0 20h60"/>`;

/**
 * The inner viewBox shrinks the whole flag to the upper left quarter.
 */
const canton = `<svg width="30" height="20" viewBox="0 0 60 40">${unionFlag}</svg>`;

/**
 * Fixes the places; the caller decides how a star looks.
 */
const southernCross = (draws: (x: number, y: number, radius: number) => string) =>
  draws(45, 33, 4) + draws(37.5, 17.5, 4) + draws(45, 7, 4) + draws(52, 14.5, 4);

/**
 * White stripes 1, 3 to 11 of thirteen, counted from 0, so the red field shows at top and bottom.
 */
const stripes = Array.from(
  { length: 6 },
  (_, at) => `<path fill="#fff" d="M0 ${((at * 2 + 1) * 40) / 13}h60v${40 / 13}H0z"/>`,
).join('');

/**
 * Rows of six and five alternate: 5 × 6 + 4 × 5 = 50. Odd rows shift by 2, half the gap between
 * stars.
 */
const fifty = Array.from({ length: 9 }, (_, row) =>
  Array.from({ length: row % 2 ? 5 : 6 }, (_unused, at) =>
    star(2 + at * 4 + (row % 2) * 2, 2.2 + row * 2.15, 1.1, '#fff'),
  ).join(''),
).join('');

/** By two-letter country code. */
export const FLAGS: Readonly<Record<string, string | undefined>> = {
  GB: draw(unionFlag),
  IE: draw(
    '<path fill="#169b62" d="M0 0h20v40H0z"/><path fill="#fff" d="M20 0h20v40H20z"/><path fill="#ff883e" d="M40 0h20v40H40z"/>',
  ),
  AU: draw(
    field(NAVY) +
      canton +
      star(15, 30, 6, '#fff', 7, 0.45) +
      southernCross((x, y, radius) => star(x, y, radius * 0.85, '#fff', 7, 0.45)) +
      star(48.5, 21, 1.8, '#fff'),
  ),
  NZ: draw(
    field(NAVY) +
      canton +
      southernCross((x, y, radius) => star(x, y, radius, '#fff') + star(x, y, radius * 0.66, RED)),
  ),
  US: draw(`${field('#b22234')}${stripes}<path fill="#3c3b6e" d="M0 0h24v21.54H0z"/>${fifty}`),
};
