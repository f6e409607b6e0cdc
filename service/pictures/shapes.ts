/** A stream of numbers from 0 to 1 that is the same for the same name. */
export function seeded(name: string): () => number {
  // Every 32-bit step goes through Math.imul, because an ordinary product would grow past what a
  // number holds exactly and lose its low bits.
  let state = 2_166_136_261;
  for (const letter of name) state = Math.imul(state ^ letter.charCodeAt(0), 16_777_619);
  return () => {
    // The state lives on between calls, so each call moves the stream one step and the order of
    // calls decides who gets which number.
    state = (state + 0x6d2b79f5) | 0;
    // Setting the lowest bit makes the factor odd, and multiplying by an odd factor loses nothing
    // of a 32-bit value.
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    // The shift by 0 makes the value unsigned, so the result starts at 0 and stays just below 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4_294_967_296;
  };
}

/**
 * One decimal is kept: 12.345 becomes 123 and then 12.3.
 */
const short = (value: number) => Math.round(value * 10) / 10;

export const circle = (x: number, y: number, radius: number, fill: string, more = '') =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${fill}" ${more}/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, turn = 0) =>
  `<ellipse rx="${short(rx)}" ry="${short(ry)}" fill="${fill}" transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)})"/>`;

/** A rectangle with round corners, placed by its middle. */
export const bar = (
  x: number,
  y: number,
  width: number,
  height: number,
  fill: string,
  { turn = 0, round = 4 } = {},
) =>
  `<rect x="${-width / 2}" y="${-height / 2}" width="${width}" height="${height}" rx="${round}" fill="${fill}" transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)})"/>`;

export const shape = (d: string, fill: string, more = '') =>
  `<path d="${d}" fill="${fill}" ${more}/>`;

export const line = (d: string, stroke: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="round" ${more}/>`;

/**
 * SVG applies the list from right to left: content is scaled, then turned, then moved, so x and y
 * are not scaled themselves.
 */
export const group = (content: string, x = 0, y = 0, scale = 1, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)}) rotate(${short(turn)}) scale(${scale})">${content}</g>`;

/** Draws something at places spread evenly over a disc. */
export function scatter(
  count: number,
  radius: number,
  random: () => number,
  draw: (x: number, y: number, index: number) => string,
): string {
  // The golden angle keeps neighbours apart.
  const drawn = Array.from({ length: count }, (_, index) => {
    const angle = index * 2.39996 + random() * 0.5;
    // The root keeps the density even, since area grows with the square of the distance. For 4
    // places and a radius of 10 the distances are about 3.5, 6.1, 7.9 and 9.4.
    const distance = radius * Math.sqrt((index + 0.5) / count);
    return draw(Math.cos(angle) * distance, Math.sin(angle) * distance, index);
  });
  return drawn.join('');
}

export const leaf = (x: number, y: number, turn: number, fill = '#3F8F46', size = 1) =>
  group(
    shape('M0 -13 C9 -6 8 6 0 13 C-8 6 -9 -6 0 -13Z', fill) +
      line('M0 -9 L0 10', '#ffffff', 1, 'opacity=".4"'),
    x,
    y,
    size,
    turn,
  );

const SHADOW = 'opacity=".14"';

export const plate = (rim = '#FFFFFF', well = '#F6F3EE') =>
  circle(3, 7, 101, '#2B1A10', SHADOW) +
  circle(0, 0, 100, rim) +
  circle(0, 0, 80, well, 'stroke="#E6E0D8" stroke-width="1.5"');

export const bowl = (outside: string, inside: string) =>
  circle(3, 7, 97, '#2B1A10', SHADOW) +
  circle(0, 0, 96, outside) +
  circle(0, 0, 88, '#FFFFFF', 'opacity=".25"') +
  circle(0, 0, 83, inside);

export const board = (fill = '#C08A55') =>
  bar(3, 8, 204, 164, 'rgba(43,26,16,.14)', { round: 26 }) +
  bar(0, 0, 204, 164, fill, { round: 26 }) +
  [-52, -18, 20, 56]
    .map((y) => line(`M-90 ${y} Q0 ${y + 9} 90 ${y - 4}`, '#8F5F33', 1.6, 'opacity=".4"'))
    .join('');

/**
 * The view begins at 0 0 while plate, bowl and board are drawn around that point, so a caller has
 * to move them or only their lower right quarter shows.
 */
export const picture = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${content}</svg>`;
