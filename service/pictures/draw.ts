/*
 * Finds the drawing for a kind and a name, such as the logo or banner of a takeaway. A slug is
 * looked up among brands, stores and chains, in an order that differs by kind, and what is found
 * gives the colour and dishes. Names that lead to nothing give undefined rather than an error.
 */
import { BRANDS } from '../../src/K3VBaseModule/Images/Logo/brands.ts';
import type { PictureKind } from '../data/pictureUrls.ts';
import { STORES, slugOf, storeBySlug } from '../data/stores.ts';
import { banner, PROMOTIONS, squareBanner } from './banners.ts';
import { drawFood, isFood } from './foods.ts';
import { HYGIENE } from './hygiene.ts';
import { brandWordmark, logo, storeWordmark } from './logos.ts';
import { group, picture, seeded } from './shapes.ts';

const BACKGROUNDS = [
  ['#FFE9CF', '#FFD2A6'],
  ['#FFEEC2', '#FBDA92'],
  ['#FFE4D6', '#F9C6AE'],
  ['#F8E6CB', '#EDCD9F'],
  ['#FFE2DA', '#F7C3B8'],
] as const;

const FAVOURITES = ['pizza', 'noodles', 'curry', 'tacos'] as const;

async function food(name: string, item = '') {
  if (!isFood(name)) return undefined;
  // The item is part of the seed, so two dishes drawn with the same food can still differ.
  const random = seeded(name + item);
  // Takes the first random number before the food uses the rest; swapping the two would change
  // existing pictures. A draw of 0.5 gives floor(2.5) = 2, the third pair.
  const [light, deep] = BACKGROUNDS[Math.floor(random() * BACKGROUNDS.length)] ?? BACKGROUNDS[0];
  const background = `<radialGradient id="back" r=".75"><stop offset=".3" stop-color="${light}"/><stop offset="1" stop-color="${deep}"/></radialGradient><rect width="400" height="400" fill="url(#back)"/>`;
  return picture(400, 400, background + group(await drawFood(name, random), 200, 198, 1.6));
}

const brandOf = (slug: string) => Object.values(BRANDS).find(({ name }) => slugOf(name) === slug);

/** A chain that has no mark of its own looks like its first branch. */
function chainOf(slug: string) {
  // Stores without a brand are passed over, and the first match in the list supplies the look.
  const branch = STORES.find(({ brand }) => brand && slugOf(brand) === slug);
  return branch && { ...branch, name: branch.brand ?? branch.name };
}

type Drawing = (name: string, item?: string) => Promise<string | undefined> | string | undefined;

/**
 * The record type demands an entry for every kind of picture, so a new kind doesn't compile until
 * it has a drawing.
 */
const DRAWINGS: Readonly<Record<PictureKind, Drawing>> = {
  food,
  logo(slug) {
    // A store's own slug wins over a chain's.
    const store = storeBySlug(slug) ?? chainOf(slug);
    return store && logo(store);
  },
  brand(slug) {
    const [brand, store] = [brandOf(slug), storeBySlug(slug)];
    // Here the brand wins, and the store's name is drawn only where no brand matches.
    return brand ? brandWordmark(brand) : store && storeWordmark(store);
  },
  banner(slug) {
    const [brand, store] = [brandOf(slug), storeBySlug(slug)];
    if (store) {
      // Position in the list gives neighbouring stores different pairs of ground and layout; a
      // store that isn't in it falls back on its id.
      const number = STORES.includes(store) ? STORES.indexOf(store) : store.id;
      return banner({ colour: store.look[0], shows: store.shows, number });
    }
    const chain = chainOf(slug);
    const colour = brand?.color ?? chain?.look[0];
    // Number 30 means the rings, 30 % 7 = 2, with the first layout, 30 % 5 = 0.
    return colour && banner({ colour, shows: chain?.shows ?? FAVOURITES, number: 30 });
  },
  brandPage(name) {
    // Only the last ending is split off: 'some-name-offer' gives the slug 'some-name' and 'offer'.
    const [, slug = '', about] = /^(.+)-(offer|story)$/.exec(name) ?? [];
    const chain = chainOf(slug);
    if (!chain) return undefined;
    const isOffer = about === 'offer';
    // The square shows only the first dish, so dropping one here gives the story a different dish
    // from the offer.
    const shows = isOffer ? chain.shows : chain.shows.slice(1);
    return squareBanner({ colour: chain.look[0], shows, number: isOffer ? 4 : 5 });
  },
  // Searches the table's own entries, so a name such as 'constructor' finds nothing instead of an
  // inherited member.
  hygiene: (name) => Object.entries(HYGIENE).find(([known]) => known === name)?.[1](),
  promotion: (name) => Object.entries(PROMOTIONS).find(([known]) => known === name)?.[1](),
};

/** The picture of this name, always the same; an unknown kind or name has none. */
export const draw = async (kind: string, name: string, item?: string) =>
  Object.entries(DRAWINGS).find(([known]) => known === kind)?.[1](name, item);
