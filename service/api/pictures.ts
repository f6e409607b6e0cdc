import { notFound } from '../answers.ts';
import type { Api } from '../backEnd.ts';
import { draw } from '../pictures/draw.ts';

/** The apps' built-in addresses of pictures, and what is drawn for them. */
const FIXED: Readonly<Record<string, readonly [kind: string, name: string]>> = {
  'logo.svg': ['brand', 'yumvia'],
  'location-banner.jpg': ['banner', 'tavola'],
};

export function addPictures(api: Api) {
  const answer = (kind: string, name: string) => {
    const drawing = draw(kind, name);
    if (!drawing) throw notFound(`There are no pictures of this kind: ${kind}`);
    return new Response(drawing, {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
    });
  };

  api.get('/compressed_images/:file', (call) => {
    const [kind, name] = FIXED[call.req.param('file')] ?? ['food', call.req.param('file')];
    return answer(kind, name);
  });
  api.get('/:kind/:name{[^/]+\\.svg}', (call) =>
    answer(call.req.param('kind'), call.req.param('name').replace(/\.svg$/, '')),
  );
}
