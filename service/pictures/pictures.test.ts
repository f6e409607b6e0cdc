/*
 * Tests the pictures through the service itself: each check hands it a Request and reads the
 * answer, so routes and drawings are covered together. The last check needs no request and
 * measures the colours of the sites against the palettes.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { contrast } from '#/K3VBaseModule/UI/Theme/colorMath';
import { darkPalette, lightPalette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { pictureUrl } from '../data/pictureUrls.ts';
import { SITES } from '../data/sites.ts';
import { STORES, slugOf } from '../data/stores.ts';
import { createService } from '../service.ts';
import { FOOD_NAMES } from './foods.ts';

const service = createService();
/**
 * The host becomes the first part of the path on localhost, so one service can answer for several
 * hosts.
 */
const ask = (address: string) =>
  service.fetch(new Request(address.replace('https://', 'http://localhost/')));

async function drawn(address: string) {
  const answer = await ask(address);
  const svg = await answer.text();
  // A text element would need a font, which a picture can't load.
  const isSound = answer.ok && svg.startsWith('<svg') && !/undefined|NaN|<text/.test(svg);
  // Comparing the address too makes a failure name the picture that caused it.
  expect({ address, isSound }).toEqual({ address, isSound: true });
  return svg;
}

it('draws every food, and a logo and a banner of its own for every takeaway', async () => {
  // Stores may share a name, and a slug listed twice would give the same banner twice and fail the
  // count below.
  const slugs = [...new Set(STORES.map(({ name }) => slugOf(name)))];
  for (const name of FOOD_NAMES) await drawn(pictureUrl('food', name));
  for (const slug of slugs) await drawn(pictureUrl('logo', slug));
  for (const { name } of SITES) await drawn(pictureUrl('brand', slugOf(name)));
  const banners = await Promise.all(slugs.map((slug) => drawn(pictureUrl('banner', slug))));
  expect(new Set(banners).size).toBe(slugs.length);
});

// Plain objects inherit 'constructor', so a bare lookup by name would find something there; it has
// to be a 404 like the others.
it.each(['food/pepperoni-pizza', 'food/constructor', 'logo/nobody', 'banner/nobody', 'sign/pizza'])(
  'has no picture for %s',
  async (path) => {
    expect((await ask(`https://pictures.yumvia.test/${path}.svg`)).status).toBe(404);
  },
);

it.each([
  ['yumvia.test', 'yumvia'],
  ['munchara.test', 'munchara'],
])('tells the apps of %s their own logo', async (franchise, brand) => {
  const request = new Request('http://localhost/api.yumvia.test/location/initial', {
    headers: { franchise },
  });
  const { config } = await (await service.fetch(request)).json();
  expect(config.images.logo_url).toBe(pictureUrl('brand', brand));
});

it('gives the franchise and every takeaway a colour that can be read, light and dark', () => {
  const hardToRead = SITES.filter(({ kind, colour: primaryColor }) => {
    const onPages = [lightPalette, darkPalette].flatMap((palette) => {
      const text = brandText({ ...palette, primaryColor });
      return [contrast(text, palette.white), contrast(text, palette.grey)];
    });
    // 4.5 is the contrast WCAG AA asks for normal text. The lowest of five values counts: white on
    // the colour, and the brand text on two grounds in each palette.
    return kind !== 'marketplace' && Math.min(contrast('#ffffff', primaryColor), ...onPages) < 4.5;
  });
  expect(hardToRead.map(({ name }) => name)).toEqual([]);
});
