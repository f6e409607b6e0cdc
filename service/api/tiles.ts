import { notFound } from '../answers.ts';
import type { Api } from '../endpoints.ts';

/** Stands in for a map service: a made-up land with the sample towns in their places. */
export function addMapTiles(api: Api) {
  api.get('/tiles/:look/:zoom{1?\\d}/:x{\\d+}/:y{\\d+}', async (call) => {
    const { drawTile, TILE_LOOKS } = await import('../pictures/map/tile.ts');
    const { look, zoom, x, y } = call.req.param();
    const colors = new Map(Object.entries(TILE_LOOKS)).get(look);
    if (!colors) throw notFound(`There is no such map: ${look}`);
    return new Response(drawTile(colors, Number(zoom), Number(x), Number(y)), {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
    });
  });
}
