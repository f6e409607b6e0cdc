/*
 * Works out what stands at the foot of a site's pages from the sample takeaways. The favourites
 * and the useful links both pick their list of takeaways by the site's kind, so a franchise names
 * only its own. The social addresses need nothing but a name, which is turned into a slug. Nothing
 * is kept between calls.
 */
import type { FooterLink } from '#/YumviaApp/HomeModule/YumviaHomeModels';
import type { Cuisine } from './cuisines.ts';
import type { Site } from './sites.ts';
import { STORES, slugOf } from './stores.ts';
import { MUNCHARA_STORES } from './storesElsewhere.ts';
import { TOWNS } from './towns.ts';

/**
 * The order counts: the filter below keeps it, so cuisines are shown in this order and not by how
 * many takeaways have them.
 */
const POPULAR: readonly Cuisine[] = [
  'Pizza',
  'Indian',
  'Chinese',
  'Burgers',
  'Fish & Chips',
  'Thai',
  'Kebab',
  'Sushi',
  'Mexican',
  'Desserts',
];
/**
 * Caps both lists. Where all ten cuisines are to be had, Mexican and Desserts, the last two, drop
 * out.
 */
const SHOWN = 8;

/** What a site names at the foot of its pages: where it delivers, and what people order there. */
export function favouritesOf({ kind, country }: Pick<Site, 'kind' | 'country'>) {
  const stores = kind === 'franchise' ? MUNCHARA_STORES : STORES;
  const here = stores.filter(({ town }) => TOWNS[town].countryId === country.country.id);
  // Several takeaways in one town name it once; the set keeps the order in which the towns first
  // turn up.
  const towns = new Set(here.map(({ town }) => TOWNS[town].name));
  return {
    top_cuisines: POPULAR.filter((name) =>
      here.some(({ cuisines }) => cuisines.includes(name)),
    ).slice(0, SHOWN),
    top_locations: [...towns].slice(0, SHOWN),
  };
}

export const socialMediaOf = (name: string) => ({
  facebookUrl: `https://facebook.test/${slugOf(name)}`,
  instagramUrl: `https://instagram.test/${slugOf(name)}`,
  tiktokUrl: `https://tiktok.test/@${slugOf(name)}`,
  twitterUrl: `https://twitter.test/${slugOf(name)}`,
  youtubeUrl: `https://youtube.test/@${slugOf(name)}`,
  linkedinUrl: `https://linkedin.test/company/${slugOf(name)}`,
});

/** A site's own links, one of each kind: routes, a page elsewhere, a path and a takeaway's menu. */
export function usefulLinksOf({ name, kind }: Pick<Site, 'name' | 'kind'>): readonly FooterLink[] {
  // The first takeaway of the list, whatever its country; with an empty list the menu link is left
  // out.
  const [store] = kind === 'franchise' ? MUNCHARA_STORES : STORES;
  const link = (key: string, text: string, goal: string, redirect?: string) => ({
    key,
    text,
    view_id: `useful_links_${key}`,
    link: goal,
    redirect,
  });
  return [
    link('about', `About ${name}`, 'about-us', 'navigation'),
    link('terms', 'TERMS_AND_CONDITIONS', 'terms-and-condition', 'navigation'),
    link('privacy', 'PRIVACY_POLICY', 'privacy', 'navigation'),
    link('help', 'Help', 'https://help.yumvia.test/portal/en/home', 'web_link'),
    link('support', 'SUPPORT', 'Support'),
    ...(store
      ? [
          link(
            'menu',
            `Order at ${store.name}`,
            `${slugOf(TOWNS[store.town].name)}/${slugOf(store.name)}/ordernow`,
          ),
        ]
      : []),
  ];
}
