export type Point = readonly [latitude: number, longitude: number];

const KILOMETRES_A_DEGREE = 111.2;

/** How much shorter a degree of longitude is there than at the equator. */
const shrinkAt = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

const rounded = (degrees: number) => Number(degrees.toFixed(6));

/** Kilometres to the north and to the east; the earth counts as flat, which does within a town. */
export const wayBetween = ([fromLatitude, fromLongitude]: Point, [latitude, longitude]: Point) =>
  [
    KILOMETRES_A_DEGREE * (latitude - fromLatitude),
    KILOMETRES_A_DEGREE * (longitude - fromLongitude) * shrinkAt(fromLatitude),
  ] as const;

export const kilometres = (from: Point, to: Point) => Math.hypot(...wayBetween(from, to));

/** The point that lies so many kilometres away; the bearing is in radians, clockwise from north. */
export const moved = ([latitude, longitude]: Point, bearing: number, distance: number): Point => [
  rounded(latitude + (Math.cos(bearing) * distance) / KILOMETRES_A_DEGREE),
  rounded(longitude + (Math.sin(bearing) * distance) / KILOMETRES_A_DEGREE / shrinkAt(latitude)),
];

export const nearestFirst = <Thing extends { readonly at: Point }>(
  things: readonly Thing[],
  point: Point,
) =>
  things
    .map((thing) => ({ thing, away: kilometres(point, thing.at) }))
    .toSorted((one, other) => one.away - other.away)
    .map(({ thing }) => thing);
