import type { PROMOTIONS } from '../pictures/banners.ts';
import type { FoodName } from '../pictures/foods.ts';
import type { HYGIENE } from '../pictures/hygiene.ts';

interface PictureNames {
  readonly food: FoodName;
  readonly promotion: keyof typeof PROMOTIONS;
  /** The figure, or the word of the other scheme. */
  readonly hygiene: `${keyof typeof HYGIENE}`;
  /** The slug of a takeaway. */
  readonly logo: string;
  /** The slug of a takeaway or a brand, as for `brand`. */
  readonly banner: string;
  /** The slug of a takeaway's brand, then "-offer" or "-story". */
  readonly brandPage: string;
  /** The mark with the name beside it. */
  readonly brand: string;
}

export type PictureKind = keyof PictureNames;

/** As wide as lists show them. A screen that shows one large puts "_1280" in that place. */
const SIZES: Readonly<Partial<Record<PictureKind, string>>> = { banner: '_692x306', food: '_500' };

/**
 * Drawn by the service itself when asked for; the same address always gives the same picture.
 * Items that share a food's picture add their own name, and get a background of their own.
 */
export function pictureUrl<Kind extends PictureKind>(
  kind: Kind,
  name: PictureNames[Kind],
  item?: string,
) {
  // Some screens draw a logo or a dish only when its address names a PNG or a JPEG.
  const mark = (kind === 'logo' || kind === 'food') && { for: `${kind}.png` };
  const query = String(new URLSearchParams({ ...(item && { item }), ...mark }));
  const path = `${kind}/${encodeURIComponent(name)}${SIZES[kind] ?? ''}.svg`;
  return `https://pictures.yumvia.test/${path}${query && `?${query}`}`;
}
