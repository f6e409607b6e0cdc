/** Plain signs for what people do there; the networks' own marks belong to them. */
const SIGNS = {
  person:
    '<circle cx="10" cy="7" r="6" fill="COLOR"/><path d="M0 30c0-9 4-14 10-14s10 5 10 14z" fill="COLOR"/>',
  photo:
    '<rect x="1.5" y="3.5" width="27" height="23" rx="3" fill="none" stroke="COLOR" stroke-width="3"/><circle cx="9.5" cy="11" r="2.5" fill="COLOR"/><path d="M4 24l8-8 4.5 4.5 4-4 6 6V24z" fill="COLOR"/>',
  clip: '<rect x="4.5" y="1.5" width="19" height="27" rx="4" fill="none" stroke="COLOR" stroke-width="3"/><path d="M11 9.5l8 5.5-8 5.5z" fill="COLOR"/>',
  words:
    '<path d="M4 4h22a3 3 0 0 1 3 3v13a3 3 0 0 1-3 3H14l-7 6v-6H4a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z" fill="COLOR"/>',
  film: '<rect x="0" y="7" width="20" height="16" rx="3.5" fill="COLOR"/><path d="M22 13l8-5v14l-8-5z" fill="COLOR"/>',
  work: '<path d="M10 8V3.5h10V8" fill="none" stroke="COLOR" stroke-width="3"/><path d="M3 8h24a2.5 2.5 0 0 1 2.5 2.5V15H.5v-4.5A2.5 2.5 0 0 1 3 8zM.5 17.5h11V20h7v-2.5h11v7A2.5 2.5 0 0 1 27 27H3a2.5 2.5 0 0 1-2.5-2.5z" fill="COLOR"/>',
} as const;

/**
 * Widths of the viewBox for the drawings narrower than 30; one without an entry gets 30 in
 * socialIcon. The clip's frame spans 3 to 25 with its stroke, so a width of 28 leaves 3 on both
 * sides.
 */
const WIDTHS: Partial<Record<keyof typeof SIGNS, number>> = { person: 20, clip: 28 };

interface Network {
  readonly key: string;
  readonly image: keyof typeof SIGNS;
  readonly style: 'fbSocialIcon' | 'tiktokSocialIcon' | 'socialIcon';
}

/** By the names under which a site tells its pages there. */
export const SOCIAL_LINKS: Readonly<Record<string, Network | undefined>> = {
  facebookUrl: { key: 'facebook', image: 'person', style: 'fbSocialIcon' },
  instagramUrl: { key: 'instagram', image: 'photo', style: 'socialIcon' },
  tiktokUrl: { key: 'tiktok', image: 'clip', style: 'tiktokSocialIcon' },
  twitterUrl: { key: 'twitter', image: 'words', style: 'socialIcon' },
  youtubeUrl: { key: 'youtube', image: 'film', style: 'socialIcon' },
  linkedinUrl: { key: 'linkedin', image: 'work', style: 'socialIcon' },
};

/**
 * A drawing may name COLOR in several shapes, so all of them are replaced, not just the first. The
 * height stays 30 whatever the width: 'person' gets the viewBox "0 0 20 30", 'photo' gets "0 0 30
 * 30". The colour lands in an attribute as it is given, so it must be a plain colour value.
 */
export const socialIcon = (image: keyof typeof SIGNS, color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${WIDTHS[image] ?? 30} 30">${SIGNS[image].replaceAll('COLOR', color)}</svg>`;

/**
 * The body ends at 34 across and 45 down, level with the lower edge of the cards, which leaves 20
 * units before the first card at 54.
 */
const LOCK =
  '<path d="M10 22v-7a9 9 0 0 1 18 0v7" fill="none" stroke="#288702" stroke-width="5"/><rect x="4" y="21" width="30" height="24" rx="5" fill="#288702"/><path d="M13 32l5 5 8-9" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>';

/**
 * The ground comes first because SVG paints in order and would otherwise cover the drawing.
 * Drawings use the card's own coordinates, 0 to 62 across and 5 to 45 down, since paymentBadge
 * moves the whole group.
 */
const card = (ground: string, drawing: string) =>
  `<rect x="0" y="5" width="62" height="40" rx="6" fill="${ground}"/>${drawing}`;

const STRIPE = card(
  '#33415c',
  '<path d="M0 14h62v8H0z" fill="#111"/><path d="M8 34h22" stroke="#fff" stroke-width="4"/>',
);
const CHIP = card(
  '#198ebc',
  '<rect x="8" y="17" width="15" height="12" rx="3" fill="#fcc227"/><path d="M8 37h30" stroke="#fff" stroke-width="4"/>',
);
const WAVES = card(
  '#745ca8',
  '<path d="M22 18q5 7 0 14M30 14q8 11 0 22M38 10q11 15 0 30" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round"/>',
);
const GLOBE = card(
  '#009a90',
  '<g fill="none" stroke="#fff" stroke-width="3"><circle cx="31" cy="25" r="14"/><path d="M17 25h28M31 11q-12 14 0 28M31 11q12 14 0 28"/></g>',
);

/**
 * The order here is the order from left to right. Three cards fill the picture: they start at 54,
 * 128 and 202, and the last ends at 264 of 270. A fourth would start at 276, outside the viewBox.
 */
const BADGES = {
  uk: [CHIP, WAVES, STRIPE],
  usa: [STRIPE, CHIP, WAVES],
  other: [CHIP, STRIPE, GLOBE],
};

/** Says that cards are safe here, with those that a country's customers know. */
export const paymentBadge = (country: keyof typeof BADGES) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 270 50">${LOCK}${BADGES[country]
    .map((drawing, at) => `<g transform="translate(${54 + at * 74})">${drawing}</g>`)
    .join('')}</svg>`;
