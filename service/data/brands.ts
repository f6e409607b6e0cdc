/*
 * Puts together what a brand's page shows, starting from its slug. A brand has no record of its
 * own: it exists because a store carries its name, and `TEXTS` merely adds words to it. The lookup
 * therefore goes from slug to stores, from the first store to the exact name, and from that name
 * to the texts.
 */
import { pictureUrl } from './pictureUrls.ts';
import type { StoreSeed } from './storeSeeds.ts';
import { STORES, slugOf } from './stores.ts';
import { TOWNS } from './towns.ts';

/** HTML, as whoever looks after a brand writes it. A brand that isn't named here has no texts. */
const TEXTS: Readonly<Record<string, { readonly offer?: string; readonly story: string }>> = {
  'Copper Samosa': {
    offer:
      '<h2>A fifth off, every day</h2><p>Order for <b>£15 or more</b> from any Copper Samosa and 20% comes off the bill by itself. There is no code to remember.</p>',
    story:
      '<h2>Folded by hand since 1987</h2><p>Copper Samosa began as one frying pan at a railway arch in Durham. Today seven kitchens fold their samosas as Mrs Anand did: by hand, in three corners, and never before the morning they are eaten.</p><p>The curries start at dawn and are done when they are done. Each kitchen grinds its own spices, so the garam masala of Norwich is a little warmer than that of Buxton, and regulars will argue which one is right.</p><p>Everything without meat is cooked in pans of its own.</p>',
  },
  Munchara: {
    offer:
      '<h2>20% off from £20</h2><p>Burgers, shakes or both: every order of <b>£20 or more</b> is a fifth cheaper.</p>',
    story:
      '<h2>Stacked high</h2><p>Crunchy chicken, burgers that need two hands and shakes that need a spoon. Munchara cooks to order, so a quiet minute in the kitchen is a minute in which nothing waits under a lamp.</p>',
  },
  'Hearth & Leek': {
    story: '<p>One oven, one town and eleven kinds of pie.</p>',
  },
};

/** The pictures of a brand's page; `about` stands beside its texts. */
const pictureOf = (slug: string, about: 'offer' | 'story') =>
  pictureUrl('brandPage', `${slug}-${about}`);

/** What a brand's page tells; nothing for a slug that no takeaway's brand has. */
export function brandBySlug(slug: string, stores: readonly StoreSeed[] = STORES) {
  // Stores without a brand drop out before `slugOf` is called for them.
  const branches = stores.filter(({ brand }) => brand && slugOf(brand) === slug);
  // `TEXTS` goes by the exact name, not by the slug. If two spellings shared a slug, both would
  // count as branches, under the name of the first.
  const name = branches[0]?.brand;
  if (!name) return undefined;
  // Each text has its own default, so a brand with a story and no offer still gets its page. The
  // picture addresses below are made just for the texts that are there.
  const { offer = '', story = '' } = TEXTS[name] ?? {};
  return {
    brand: {
      name,
      logo_url: pictureUrl('logo', slug),
      banner_url: pictureUrl('banner', slug),
      offer_description: offer,
      offer_banner_url: offer && pictureOf(slug, 'offer'),
      description: story,
      description_image_url: story && pictureOf(slug, 'story'),
    },
    branches,
    towns: [...new Set(branches.map(({ town }) => TOWNS[town].name))].sort(),
  };
}
