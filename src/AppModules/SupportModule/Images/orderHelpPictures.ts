/*
 * Builds SVG pictures as strings, from functions that take the palette, so a change of theme needs
 * just another call. Small helpers return fragments in the shared 240 by 240 coordinates, and
 * picture wraps them in the svg element. The order of the fragments is the order of painting: what
 * comes later covers what came before.
 */
import { brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

// What the help shows of an order, each 240 by 240 in the colours of the theme and the brand.

type Draw = (colors: Palette) => string;

/**
 * These colours stay the same in every theme; what has to follow theme or brand is taken from the
 * palette.
 */
const INK = '#3D4E73';
const SKIN = '#E0A37E';
const STEEL = '#8D99AE';
const SUN = '#FFC94D';
const CLOTH = '#3D6FB6';

/**
 * Takes a drawing and returns another function of the palette, so nothing is drawn until colours
 * are given. The disc comes first to lie behind the rest; its radius of 112 around 120 leaves 8
 * units to each edge.
 */
const picture =
  (draw: Draw): Draw =>
  (colors) =>
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240">
<circle cx="120" cy="120" r="112" fill="${brandTint(colors)}"/>${draw(colors)}</svg>`;

/**
 * Without fill="none" an open path would be filled with black.
 */
const lines = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * Things stand on y = 196. The house ends at 100 + 96, and the scooter's wheels at 84 + 98 + 14,
 * so moving this line means moving them too.
 */
const ground = ({ textGrey }: Palette) =>
  `<path d="M34 196h172" stroke="${textGrey}" stroke-width="4" stroke-linecap="round" opacity=".5"/>`;

/**
 * The sign is a finished fragment in the picture's coordinates, not relative to the badge, so it
 * has to be placed around 180, 62 by the caller.
 */
const badge = (colour: string, { white }: Palette, sign: string) =>
  `<circle cx="180" cy="62" r="32" fill="${colour}" stroke="${white}" stroke-width="6"/>${sign}`;

/** The driver on his scooter, going to the right. */
const driver = ({ primaryColor }: Palette) =>
  `<g transform="translate(38 84)">
${lines('M4 66h34M16 66v10', INK, 5)}
<rect x="0" y="24" width="46" height="40" rx="5" fill="${primaryColor}"/>
<path d="M0 38h46" stroke="#fff" stroke-width="4" opacity=".7"/>
${lines('M128 62l-9-24h-12', INK, 6)}
<path d="M8 96c0-22 12-32 34-32h40l8 22h18l14-32h10l8 34c-12-4-22 2-24 14H60c-2-14-12-20-24-20S12 90 10 102z" fill="${primaryColor}"/>
<rect x="38" y="58" width="46" height="9" rx="4.500" fill="${INK}"/>
${lines('M66 56h24l10 32h10', INK, 12)}
<path d="M54 60l8-34c2-8 22-10 26 0l4 34z" fill="${CLOTH}"/>
${lines('M82 30l14 14 14-4', CLOTH, 10)}
<circle cx="78" cy="8" r="13" fill="${SKIN}"/>
<path d="M62 8a16 16 0 0 1 32-2l-12 2-2 6H64z" fill="${INK}"/>
${[32, 130].map((x) => `<circle cx="${x}" cy="98" r="14" fill="${INK}"/><circle cx="${x}" cy="98" r="5" fill="${STEEL}"/>`).join('')}
<circle cx="130" cy="68" r="5" fill="${SUN}"/></g>`;

/**
 * Six strips of 24 run from x = 48 to 192, which is 8 beyond the house wall on both sides. Strips
 * 0, 2 and 4 have the given colour, the others are white.
 */
const awning = (colour: string) =>
  [0, 1, 2, 3, 4, 5]
    .map(
      (strip) =>
        `<path d="M${48 + strip * 24} 92h24v20a12 12 0 0 1-24 0z" fill="${strip % 2 ? '#fff' : colour}"/>`,
    )
    .join('');

/**
 * Each entry is a function that still needs the palette.
 */
export const ORDER_HELP_PICTURES = {
  /** The takeaway is being asked. */
  helpCheckingWithTA: picture(
    (colors) => `${ground(colors)}
<rect x="56" y="100" width="128" height="96" fill="#FFF3E2"/>
<rect x="70" y="132" width="58" height="38" rx="3" fill="#A9D3E8"/>
<path d="M80 162l22-22M96 164l22-22" stroke="#fff" stroke-width="5" opacity=".6"/>
<rect x="140" y="130" width="32" height="66" rx="3" fill="${INK}"/><circle cx="165" cy="164" r="3" fill="${SUN}"/>
${awning(colors.primaryColor)}
<path d="M120 28h76a14 14 0 0 1 14 14v18a14 14 0 0 1-14 14h-46l-16 14v-14h-14a14 14 0 0 1-14-14V42a14 14 0 0 1 14-14z" fill="${CLOTH}" stroke="${colors.white}" stroke-width="5"/>
${[136, 158, 180].map((x) => `<circle cx="${x}" cy="51" r="6" fill="#fff"/>`).join('')}`,
  ),

  /** The order comes later than planned. */
  helpDelayOnDelivery: picture(
    (colors) =>
      ground(colors) + driver(colors) + badge(SUN, colors, lines('M180 44v18l12 8', INK, 6)),
  ),

  /** The order is being cooked, and in time. */
  helpOnTimeReady: picture(
    (colors) => `${ground(colors)}
${lines('M78 100c-8-10 8-16 0-28M104 94c-8-10 8-16 0-28M130 100c-8-10 8-16 0-28', colors.textGrey, 5)}
<path d="M60 128h120v44a20 20 0 0 1-20 20H80a20 20 0 0 1-20-20z" fill="${colors.primaryColor}"/>
<path d="M60 128h120v14H60z" fill="#000" opacity=".14"/>
<rect x="50" y="116" width="140" height="14" rx="7" fill="${INK}"/>
<path d="M60 150H42M180 150h18" stroke="${INK}" stroke-width="10" stroke-linecap="round"/>
${badge('#2E9E6B', colors, lines('M165 63l10 10 20-20', '#fff', 7))}`,
  ),

  /** The order is on its way. */
  helpOnTimeDelivery: picture(
    (colors) => `${ground(colors)}${lines('M14 120h20M8 142h24M16 164h14', colors.textGrey, 5)}
${driver(colors)}
<path d="M188 22a28 28 0 0 1 28 28c0 20-28 44-28 44s-28-24-28-44a28 28 0 0 1 28-28z" fill="#2E9E6B" stroke="${colors.white}" stroke-width="5"/>
<circle cx="188" cy="50" r="10" fill="#fff"/>`,
  ),
} as const;

/**
 * Taken from the keys, so a new picture is a valid name at once and a removed one fails to compile
 * where it is used.
 */
export type OrderHelpPicture = keyof typeof ORDER_HELP_PICTURES;
