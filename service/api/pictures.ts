import { notFound } from '../answers.ts';
import type { Api } from '../endpoints.ts';
import { draw } from '../pictures/draw.ts';

/** The apps' built-in addresses of pictures, and what is drawn for them. */
const FIXED: Readonly<Record<string, readonly [kind: string, name: string]>> = {
  'logo.svg': ['brand', 'yumvia'],
  'location-banner.jpg': ['promotion', 'laidTable'],
  'grocery-banner.jpg': ['promotion', 'greenGround'],
  'grocery-banner-wide.jpg': ['promotion', 'greenGround'],
  'groceries-tile.png': ['promotion', 'greenGround'],
  'groceries-icon.png': ['food', 'groceries'],
  'gift-banner.jpg': ['promotion', 'plumGround'],
  'gift-banner-wide.jpg': ['promotion', 'plumGround'],
  'offers-tile.png': ['promotion', 'plumGround'],
  'offers-icon.png': ['food', 'gift'],
  'app-download-web-banner.png': ['promotion', 'app-offer-wide'],
  'app-download-mobile-banner.png': ['promotion', 'app-offer'],
  'mobile-dowload.png': ['promotion', 'app-phone'],
  'Appstore.svg': ['promotion', 'app-store'],
  'Playstore.svg': ['promotion', 'play-store'],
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
  api.get('/images/placeholder/:file', (call) =>
    answer('promotion', call.req.param('file').startsWith('gifts') ? 'plumGround' : 'greenGround'),
  );
  api.get('/static/top10/:file', () => answer('promotion', 'plumGround'));
  api.get('/:kind/:name{[^/]+\\.svg}', (call) =>
    answer(
      call.req.param('kind'),
      // Drawings are sharp in any size.
      call.req.param('name').replace(/(_\d+(x\d+)?)?\.svg$/, ''),
      call.req.query('item'),
    ),
  );
}
