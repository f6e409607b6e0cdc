import type { CurrentOffer } from '#/AppModules/HomeModule/HomeModels';
import { pictureUrl } from './pictureUrls.ts';

/** On the home page of the takeaway's own app; each leads to a category of its menu, while that is sold. */
export const OFFER_BANNERS: readonly [CurrentOffer, ...CurrentOffer[]] = [
  { image: pictureUrl('promotion', 'pasta-offer'), category: 'Pasta' },
  { image: pictureUrl('promotion', 'starter-offer'), category: 'Starters' },
  { image: pictureUrl('promotion', 'dessert-offer'), category: 'Desserts' },
  // Takeaways forget to take down what is over.
  { image: pictureUrl('promotion', 'winter-offer'), category: 'Winter Specials' },
];
