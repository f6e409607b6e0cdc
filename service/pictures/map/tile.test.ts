/*
 * Checks that the ground's bending can be reversed and that streets match across tiles. It reads
 * street points back out of the drawn SVG and turns them into pixels of zoom 16, so that tiles of
 * different zooms can be compared. Everything is measured around the centre of York.
 */
import { TOWNS } from '../../data/towns.ts';
import { bent, onGround, unbent, WORLD } from './ground.ts';
import { drawTile, TILE_LOOKS } from './tile.ts';

const [x, y] = onGround(TOWNS.york.at);

/** The corners of a tile's streets, in pixels from the earth's corner at zoom 16. */
function streetPoints(zoom: number, right = 0) {
  const tiles = 2 ** zoom;
  const [tileX, tileY] = [Math.floor((x / WORLD) * tiles) + right, Math.floor((y / WORLD) * tiles)];
  const drawing = drawTile(TILE_LOOKS.light, zoom, tileX, tileY);
  // Finds streets by the white of the light look and by the order of the attributes, so a change
  // of either would leave no points.
  const streets = [...drawing.matchAll(/d="([^"]*)" fill="none" stroke="#ffffff"/g)].join(' ');
  const scale = 2 ** (16 - zoom);
  return [...streets.matchAll(/(-?[\d.]+),(-?[\d.]+)/g)].map(([, left, top]) => ({
    left: Number(left),
    top: Number(top),
    at: [(tileX * 256 + Number(left)) * scale, (tileY * 256 + Number(top)) * scale] as const,
  }));
}

test('the bending of the streets can be undone', () => {
  const [column, row] = unbent(bent(x, y));
  expect([column - x, row - y].map(Math.abs).every((off) => off < 1e-6)).toBe(true);
});

test.each([
  ['the next tile', streetPoints(16, 1), ({ left }: { left: number }) => left > 226],
  ['the tile of the zoom step above', streetPoints(15), () => true],
])('streets go on in %s', (_, others, isShared) => {
  const inside = streetPoints(16).filter(({ left, top }) =>
    [left, top].every((at) => at > 0 && at < 256),
  );
  const shared = inside.filter(isShared);
  const lost = shared.filter(
    ({ at }) => !others.some((other) => Math.hypot(other.at[0] - at[0], other.at[1] - at[1]) < 0.5),
  );
  // Without this, an empty list would pass the next check.
  expect(shared.length).toBeGreaterThan(3);
  expect(lost).toEqual([]);
});
