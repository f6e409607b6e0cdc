import { notFound } from '../answers.ts';
import type { Api } from '../endpoints.ts';
import { draw } from '../pictures/draw.ts';

/** The apps' built-in addresses of pictures, and what is drawn for them. */
const FIXED: Readonly<Record<string, readonly [kind: string, name: string]>> = {
  'logo.svg': ['brand', 'yumvia'],
  'location-banner.jpg': ['banner', 'tavola'],
};

export function addPictures(api: Api) {
  const answer = async (kind: string, name: string, item?: string) => {
    const drawing = await draw(kind, name, item);
    if (!drawing) throw notFound(`There is no such picture: ${kind}/${name}`);
    return new Response(drawing, {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
    });
  };

  api.get('/compressed_images/:file', (call) => {
    const [kind, name] = FIXED[call.req.param('file')] ?? ['food', call.req.param('file')];
    return answer(kind, name);
  });
  api.get('/:kind/:name{[^/]+\\.svg}', (call) =>
    answer(
      call.req.param('kind'),
      call.req.param('name').replace(/\.svg$/, ''),
      call.req.query('item'),
    ),
  );
}
