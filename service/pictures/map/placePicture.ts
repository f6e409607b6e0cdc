import type { Point } from '../../data/geography.ts';
import { circle, group, picture, shape } from '../shapes.ts';
import { onGround, WORLD } from './ground.ts';
import { drawTile, TILE_LOOKS } from './tile.ts';

const [WIDTH, HEIGHT, TILE] = [480, 160, 256];
const ZOOM = 16;
const COLOUR = '#C62F3A';

/** Its tip is at 0, 0. */
const pin =
  shape('M0 0C-6 -18 -24 -28 -24 -48A24 24 0 0 1 24 -48C24 -28 6 -18 0 0Z', COLOUR) +
  circle(0, -48, 9, '#FFFFFF');

/** A map that doesn't move, with a pin on the place in its middle. */
export function placePicture(at: Point) {
  const [x = 0, y = 0] = onGround(at).map((blocks) => (blocks / WORLD) * TILE * 2 ** ZOOM);
  const [left, top] = [x - WIDTH / 2, y - HEIGHT / 2];
  const tilesIn = (from: number, length: number) => {
    const first = Math.floor(from / TILE);
    const count = Math.floor((from + length) / TILE) - first + 1;
    return Array.from({ length: count }, (_, next) => first + next);
  };
  const tiles = tilesIn(left, WIDTH).flatMap((column) =>
    tilesIn(top, HEIGHT).map((row) =>
      // Each tile is a picture of its own, and cuts off what leaves it.
      group(drawTile(TILE_LOOKS.light, ZOOM, column, row), column * TILE - left, row * TILE - top),
    ),
  );
  return picture(WIDTH, HEIGHT, tiles.join('') + group(pin, WIDTH / 2, HEIGHT / 2, 0.6));
}
