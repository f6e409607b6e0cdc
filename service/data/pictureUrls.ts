import type { PROMOTIONS } from '../pictures/banners.ts';
import type { FoodName } from '../pictures/foods.ts';

interface PictureNames {
  readonly food: FoodName;
  readonly promotion: keyof typeof PROMOTIONS;
  /** The slug of a takeaway. */
  readonly logo: string;
  /** The slug of a takeaway or a brand, as for `brand`. */
  readonly banner: string;
  /** The mark with the name beside it. */
  readonly brand: string;
}

export type PictureKind = keyof PictureNames;

/**
 * Drawn by the service itself when asked for; the same address always gives the same picture.
 * Items that share a food's picture add their own name, and get a background of their own.
 */
export function pictureUrl<Kind extends PictureKind>(
  kind: Kind,
  name: PictureNames[Kind],
  item?: string,
) {
  // Some screens draw a logo only when its address names a PNG or a JPEG.
  const plain = kind === 'logo' ? '?for=logo.png' : '';
  const query = item ? `?${new URLSearchParams({ item })}` : plain;
  return `https://pictures.yumvia.test/${kind}/${encodeURIComponent(name)}.svg${query}`;
}
