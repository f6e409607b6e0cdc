import { notFound } from '../answers.ts';
import type { Api } from '../endpoints.ts';
import { draw } from '../pictures/draw.ts';
import { GIFT_CARD_PAGE } from '../pictures/giftCards.ts';
import { LIST_BANNERS } from '../pictures/listBanners.ts';
import { orderSlide } from '../pictures/orderSlides.ts';
import { PROMOTION_PAGE } from '../pictures/promotionPage.ts';

/** The apps' built-in addresses of pictures, and what is drawn for them. */
const FIXED = new Map<string, readonly [kind: string, name: string]>(
  Object.entries({
    'logo.svg': ['brand', 'yumvia'],
    'location-banner.jpg': ['promotion', 'laidTable'],
    'burger-banner.jpg': ['promotion', 'burger-table'],
    'groceries-tile.png': ['promotion', 'greenGround'],
    'groceries-icon.png': ['food', 'groceries'],
    'offers-tile.png': ['promotion', 'plumGround'],
    'offers-icon.png': ['food', 'gift'],
    'app-download-web-banner.png': ['promotion', 'app-offer-wide'],
    'app-download-mobile-banner.png': ['promotion', 'app-offer'],
    'mobile-dowload.png': ['promotion', 'app-phone'],
    'Appstore.svg': ['promotion', 'app-store'],
    'Playstore.svg': ['promotion', 'play-store'],
  } as const),
);

/** On the page of an order under way; each has a form for phones and one for the site. */
const ORDER_BANNERS = new Map([
  ['banner_cheaper.jpg', 'cheaper'],
  ['zoho_review_banner.jpg', 'review'],
  ['driver_tracking.png', 'recycling'],
]);

const GAME_PICTURES = new Map([
  ['ball.png', 'game-ball'],
  ['stadium_web.png', 'stadium'],
  ['Success.png', 'game-right'],
  ['Failure.png', 'game-wrong'],
  ['Match_Prediction.png', 'game-goal'],
  ['line.png', 'game-line'],
  ['trophy.png', 'game-trophy'],
]);

export function addPictures(api: Api) {
  const send = (drawing: string | undefined, name: string) => {
    if (!drawing) throw notFound(`There is no such picture: ${name}`);
    return new Response(drawing, {
      headers: { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=86400' },
    });
  };
  const answer = async (kind: string, name: string, item?: string) =>
    send(await draw(kind, name, item), `${kind}/${name}`);

  api.get('/compressed_images/:file', async (call) => {
    const { file } = call.req.param();
    const banner = LIST_BANNERS.get(file);
    if (banner) return send(await banner(), file);
    const [kind, name] = FIXED.get(file) ?? ['food', file];
    return answer(kind, name);
  });
  api.get('/images/placeholder/:file', () => answer('promotion', 'sandGround'));
  api.get('/static/top10/:file', async (call) => {
    const { file } = call.req.param();
    return send(await LIST_BANNERS.get(file)?.(), file);
  });
  api.get('/static/giftcards/:file', async (call) => {
    const { file } = call.req.param();
    return send(await GIFT_CARD_PAGE.get(file)?.(), file);
  });
  api.get('/static/order_tracking/:file', async (call) => {
    const { file } = call.req.param();
    return send(await orderSlide(file), file);
  });
  api.get('/assets/promotions/:file', async (call) => {
    const { file } = call.req.param();
    return send(await PROMOTION_PAGE.get(file)?.(), file);
  });
  api.get('/deliverypin.png', () => answer('promotion', 'delivery-pin'));
  api.get('/static/gamification/:file', (call) => {
    const { file } = call.req.param();
    return answer('promotion', GAME_PICTURES.get(file) ?? file);
  });
  api.get('/app_stadium_new.jpg', () => answer('promotion', 'stadium-tall'));
  api.get('/yumvia/banner/:size{app|web}/:file', (call) => {
    const { size, file } = call.req.param();
    return answer('promotion', `${ORDER_BANNERS.get(file) ?? file}-${size}`);
  });
  api.get('/:kind/:name{[^/]+\\.svg}', (call) =>
    answer(
      call.req.param('kind'),
      // Drawings are sharp in any size.
      call.req.param('name').replace(/(_\d+(x\d+)?)?\.svg$/, ''),
      call.req.query('item'),
    ),
  );
}
