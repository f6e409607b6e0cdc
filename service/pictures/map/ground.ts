/**
 * The made-up land under the local maps, measured in blocks of houses. Its streets are a grid that
 * two waves bend, one after the other, so any tile at any zoom can work out its own part.
 */
export type Point = readonly [x: number, y: number];

/** Blocks around the earth; one is about 110 m wide in York. */
export const WORLD = 2 ** 24 / 80;

const TURN = 2 * Math.PI;

const wave = (at: number, phase: number) =>
  16 * Math.sin((at / 310) * TURN + phase) +
  2.2 * Math.sin((at / 47) * TURN + 2 * phase) +
  0.3 * Math.sin((at / 9) * TURN + 3 * phase);

/** Where a point of the straight grid lies on the ground. */
export function bent(column: number, row: number): Point {
  const x = column + wave(row, 1);
  return [x, row + wave(x, 2.4)];
}

export function unbent([x, y]: Point): Point {
  const row = y - wave(x, 2.4);
  return [x - wave(row, 1), row];
}

export function onGround([latitude, longitude]: readonly [number, number]): Point {
  const stretched = Math.asinh(Math.tan((latitude / 360) * TURN));
  return [(longitude / 360 + 0.5) * WORLD, (0.5 - stretched / TURN) * WORLD];
}

/** From 0 to 1, and always the same for the same three numbers. */
export function chance(column: number, row: number, kind: number) {
  let mixed = Math.imul(column, 374_761_393) + Math.imul(row, 668_265_263) + kind * 97_531;
  mixed = Math.imul(mixed ^ (mixed >>> 13), 1_274_126_177);
  return ((mixed ^ (mixed >>> 16)) >>> 0) / 2 ** 32;
}

/** The river that passes a town's centre on its west side. */
export const riverAt = ([x, y]: Point, along: number): Point => [
  x - 5 + 0.45 * along + 3 * Math.sin(along / 6) + 14 * Math.sin(along / 41),
  y + along,
];
