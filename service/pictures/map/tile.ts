/*
 * Draws one map tile of 256 by 256 pixels from its look, zoom and position. viewOf works out which
 * part of the bent street grid the tile sees; parks, houses and roads then go over the grid
 * squares in that range, while rivers and built-up areas are laid around each town. Chance and the
 * bending depend on places on the ground and not on the tile, so neighbouring tiles agree on what
 * crosses their edges. Layers are painted from land up to names.
 */
import { TOWNS } from '../../data/towns.ts';
import { centred } from '../lettering.ts';
import { line, picture, shape } from '../shapes.ts';
import { bent, chance, onGround, type Point, riverAt, unbent, WORLD } from './ground.ts';

export const TILE_LOOKS = {
  light: {
    land: '#f2efe9',
    town: '#e9e4da',
    park: '#cfe6c2',
    water: '#a9d3ee',
    house: '#dfd9cf',
    street: '#ffffff',
    highway: '#fbe2a2',
    kerb: '#dad4c8',
    name: '#4a4a4a',
  },
  dark: {
    land: '#242f3e',
    town: '#283445',
    park: '#263c3f',
    water: '#17263c',
    house: '#2e3a4b',
    street: '#38414e',
    highway: '#746855',
    kerb: '#212a37',
    name: '#d59563',
  },
  hybrid: {
    land: '#5c6b47',
    town: '#66694f',
    park: '#3d5a35',
    water: '#27444f',
    house: '#94806f',
    street: '#a5a59e',
    highway: '#cdb87f',
    kerb: '#4c5340',
    name: '#ffffff',
  },
};

type Look = (typeof TILE_LOOKS)['light'];

const SIZE = 256;
/** Every how many blocks a road of each kind runs, and its width in blocks and at least in pixels. */
const ROADS = [
  { every: 1, width: 0.09, least: 1, color: 'street' },
  { every: 5, width: 0.14, least: 1.5, color: 'street' },
  { every: 20, width: 0.2, least: 2, color: 'street' },
  { every: 80, width: 0.24, least: 2, color: 'highway' },
] as const;
/** Closer than this many pixels, things of one kind are left out. */
const CROWDED = 18;
/** The share of roads that is left out, or the land would look like squared paper. */
const GAPS = 0.27;
const RIVER_LENGTH = 900;
const TOWN_RADIUS = 42;

function steps(from: number, to: number, step: number) {
  // Counts in whole multiples of the step from zero, not from the given start, so all tiles place
  // their points alike. It rounds outwards at both ends: from -1.3 to 2.1 by 1 gives -2 to 3.
  const first = Math.floor(from / step);
  return Array.from({ length: Math.ceil(to / step) - first + 1 }, (_, at) => (first + at) * step);
}

/** What a tile sees of the ground and of the straight grid. */
function viewOf(zoom: number, tileX: number, tileY: number) {
  const span = WORLD / 2 ** zoom;
  const [left, top] = [tileX * span, tileY * span];
  const scale = SIZE / span;
  const shares = steps(0, 1, 1 / 16);
  // The bend makes the tile a crooked area on the grid, so its corners alone don't give the range.
  // It is sampled at 17 by 17 points, and a block of margin is added for what lies between them.
  const seen = shares.flatMap((x) => shares.map((y) => unbent([left + x * span, top + y * span])));
  const range = (values: number[]) => [Math.min(...values) - 1, Math.max(...values) + 1] as const;
  const pixel = ([x, y]: Point): Point => [(x - left) * scale, (y - top) * scale];
  const written = (point: Point) => pixel(point).map((value) => value.toFixed(1));
  // The step aims at 10 pixels but is a power of two of at least 0.25: a scale of 5 gives 2, and
  // scales of 40 and 80 both give 0.25. Such steps share points, which keeps curves alike from
  // zoom to zoom.
  return {
    top,
    span,
    scale,
    pixel,
    /** Blocks between two points of a curve. */
    step: Math.max(0.25, 2 ** Math.round(Math.log2(10 / scale))),
    columns: range(seen.map(([column]) => column)),
    rows: range(seen.map(([, row]) => row)),
    path: (points: Point[]) => `M${points.map(written).join(' ')}`,
  };
}

type View = ReturnType<typeof viewOf>;

/** The squares of that size which the tile touches, each by its first corner. */
const squares = ({ columns, rows }: View, size: number) =>
  steps(...columns, size).flatMap((column) => steps(...rows, size).map((row) => ({ column, row })));

function outline(view: View, column: number, row: number, width: number, height = width) {
  // No side includes its end, as the next side starts there. Things narrower than a block get just
  // their corners, since they hardly bend.
  const shares = width < 1 ? [0] : [0, 0.25, 0.5, 0.75];
  const sides = [
    (share: number) => bent(column + share * width, row),
    (share: number) => bent(column + width, row + share * height),
    (share: number) => bent(column + (1 - share) * width, row + height),
    (share: number) => bent(column, row + (1 - share) * height),
  ];
  return `${view.path(sides.flatMap((side) => shares.map(side)))}Z`;
}

/**
 * Every block within one square gets the same answer, as columns 5 to 9 all give 1 at size 5. That
 * lets houses leave out the very blocks that parks paints.
 */
const scattered = (size: number, share: number) => (column: number, row: number) =>
  chance(Math.floor(column / size), Math.floor(row / size), size) < share;

const isPark = scattered(1, 0.07);
const isWood = scattered(5, 0.06);
const isForest = scattered(20, 0.08);

function parks(view: View) {
  const green = (size: number, isGreen: ReturnType<typeof scattered>) =>
    size * view.scale < 8
      ? []
      : squares(view, size)
          .filter(({ column, row }) => isGreen(column, row))
          .map(({ column, row }) => outline(view, column, row, size));
  return [...green(20, isForest), ...green(5, isWood), ...green(1, isPark)].join('');
}

function houses(view: View) {
  if (view.scale < 100) return '';
  const built = squares(view, 1).filter(
    ({ column, row }) => ![isPark, isWood, isForest].some((isGreen) => isGreen(column, row)),
  );
  const rowOfHouses = (column: number, row: number, side: 0 | 1) =>
    [0, 1, 2, 3, 4].map((house) => {
      const depth = 0.14 + 0.16 * chance(column, row, 10 + house + 5 * side);
      // Lines up the far sides of the second row at 0.86. Depths run from 0.14 to 0.30, so the
      // first row ends by 0.44 and the second starts no sooner than 0.56, which leaves a yard
      // between them.
      const front = side ? 0.86 - depth : 0.14;
      return outline(view, column + 0.14 + house * 0.15, row + front, 0.12, depth);
    });
  return built
    .flatMap(({ column, row }) => [...rowOfHouses(column, row, 0), ...rowOfHouses(column, row, 1)])
    .join('');
}

function roadsOf(view: View, every: number) {
  const along = steps(0, every, Math.min(view.step, every));
  const across = (column: number, row: number) => along.map((at) => bent(column + at, row));
  const down = (column: number, row: number) => along.map((at) => bent(column, row + at));
  return squares(view, every)
    .flatMap(({ column, row }) =>
      [across, down]
        .filter((_, way) => chance(column, row, 100 * every + way) >= GAPS)
        .map((points) => view.path(points(column, row))),
    )
    .join('');
}

/** The small streets end at the river; the others cross it. */
function roadsAndRivers(view: View, look: Look, rivers: string) {
  const shown = ROADS.filter(({ every }) => every * view.scale >= CROWDED).map((road) => ({
    ...road,
    path: roadsOf(view, road.every),
    width: Math.max(road.least, road.width * view.scale),
  }));
  // All kerbs of one call go under all its roads, or a kerb would cut across the streets at a
  // crossing.
  const draw = (roads: typeof shown) =>
    roads.map(({ path, width }) => line(path, look.kerb, width + 1.5)).join('') +
    roads.map(({ path, width, color }) => line(path, look[color], width)).join('');
  return (
    draw(shown.filter(({ every }) => every === 1)) +
    line(rivers, look.water, Math.max(1.5, 0.6 * view.scale), 'stroke-linejoin="round"') +
    draw(shown.filter(({ every }) => every > 1))
  );
}

function riverOf(view: View, town: Point) {
  // Keeps the part of the river beside the tile, with some room so that its ends stay out of
  // sight. A town too far north or south gives a start past the end, and so no river.
  const from = Math.max(-RIVER_LENGTH, view.top - town[1] - 2 * view.step - 1);
  const to = Math.min(RIVER_LENGTH, view.top + view.span - town[1] + 2 * view.step + 1);
  return from < to ? view.path(steps(from, to, view.step).map((at) => riverAt(town, at))) : '';
}

function builtUpArea(view: View, [x, y]: Point) {
  const edge = steps(0, 2 * Math.PI, Math.PI / 32).map((angle): Point => {
    const radius = TOWN_RADIUS * (1 + 0.16 * Math.sin(3 * angle + x) + 0.09 * Math.sin(7 * angle));
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)];
  });
  return view.path(edge);
}

export function drawTile(look: Look, zoom: number, tileX: number, tileY: number) {
  const view = viewOf(zoom, tileX, tileY);
  const reach = SIZE + RIVER_LENGTH * view.scale;
  // Towns outside the tile stay in the list within this reach, because their rivers, built-up
  // areas and names can still run into it.
  const towns = Object.values(TOWNS)
    .map(({ name, at }) => ({ name, centre: onGround(at) }))
    .filter(({ centre }) => view.pixel(centre).every((at) => Math.abs(at) < reach + SIZE));
  const names = zoom > 15 ? [] : towns;
  const style = { size: Math.max(12, zoom + 6), fill: look.name, maxWidth: SIZE };
  return picture(
    SIZE,
    SIZE,
    [
      shape(`M-1 -1H${SIZE + 1}V${SIZE + 1}H-1Z`, look.land),
      ...towns.map(({ centre }) => shape(builtUpArea(view, centre), look.town)),
      shape(parks(view), look.park),
      shape(houses(view), look.house),
      roadsAndRivers(view, look, towns.map(({ centre }) => riverOf(view, centre)).join('')),
      ...names.map(({ name, centre }) => {
        const [x, y] = view.pixel(centre);
        return centred(name, x, y + 16, style);
      }),
    ].join(''),
  );
}
