import { notFound } from '../answers.ts';
import type { Point } from '../data/geography.ts';
import { TOWNS } from '../data/towns.ts';
import type { Api } from '../endpoints.ts';
import { knownStore } from '../requestedStore.ts';

const PICTURE = { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' };

/** Stands in for a map service: a made-up land with the sample towns in their places. */
export function addMapTiles(api: Api) {
  api.get('/tiles/:look/:zoom{1?\\d}/:x{\\d+}/:y{\\d+}', async (call) => {
    const { drawTile, TILE_LOOKS } = await import('../pictures/map/tile.ts');
    const { look, zoom, x, y } = call.req.param();
    const colors = new Map(Object.entries(TILE_LOOKS)).get(look);
    if (!colors) throw notFound(`There is no such map: ${look}`);
    return new Response(drawTile(colors, Number(zoom), Number(x), Number(y)), { headers: PICTURE });
  });

  // On the sites a takeaway's page shows a picture instead of a map.
  async function pictureOf({ at }: { readonly at: Point }) {
    const { placePicture } = await import('../pictures/map/placePicture.ts');
    return new Response(placePicture(at), { headers: PICTURE });
  }
  api.get('/static/maps/anywhere.svg', () => pictureOf(TOWNS.york));
  api.get('/static/maps/:store{\\d+\\.svg}', (call) =>
    pictureOf(knownStore(call.req.param('store').replace('.svg', ''))),
  );
}
