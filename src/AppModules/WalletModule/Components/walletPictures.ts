/*
 * Builds the wallet's pictures as SVG strings, with nothing loaded from outside. Each picture is a
 * function of the palette: it fills in the theme's colours and passes its shapes to one helper
 * that wraps them in the svg element. Shapes written later cover earlier ones, so their order
 * matters.
 */
import { isLightColor } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

/** Draws itself in the colours of the theme, as SVG text. */
export type WalletPicture = (colors: Palette) => string;

/**
 * The attributes are put right behind the viewBox, so a value given here must begin with a space.
 */
const svg = (width: number, height: number, content: string, attributes = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}"${attributes}>${content}</svg>`;

/** Waves and coins behind the amount. */
export const walletBanner: WalletPicture = ({ primaryColor, white }) => {
  // The palette's white needn't be light. On a dark one the brand colour is laid on more strongly,
  // 0.16 in place of 0.1, and the middle wave at 0.8 of that: 0.128 or 0.08.
  const wash = isLightColor(white) ? 0.1 : 0.16;
  // Has no fill of its own and takes the group's brand colour; the ring is in the background's
  // colour. It hides the golden coin further down within this function. A radius of 54 gives a
  // ring of 37.8, 6 thick.
  const coin = (x: number, y: number, r: number) =>
    `<circle cx="${x}" cy="${y}" r="${r}"/><circle cx="${x}" cy="${y}" r="${r * 0.7}" fill="none" stroke="${white}" stroke-width="${r / 9}"/>`;
  // With "slice" the drawing fills whatever size the banner has and is cropped at the sides or at
  // top and bottom, but isn't distorted.
  return svg(
    800,
    400,
    `<path d="M0 0h800v400H0z" fill="${white}"/><g fill="${primaryColor}">
<path d="M0 0h800v400H0z" opacity="${wash}"/>
<path d="M0 300c140-70 250-60 400 0s270 50 400-20v120H0z" opacity="${wash * 0.8}"/>
<path d="M0 350c160-50 300-20 420 10s260 20 380-40v80H0z" opacity="${wash}"/>
<g opacity="${wash}">${coin(690, 70, 54)}${coin(560, 26, 26)}${coin(120, 60, 20)}${coin(770, 190, 22)}</g></g>`,
    ' preserveAspectRatio="xMidYMid slice"',
  );
};

/**
 * Fixed colours, the same in each theme. A radius of 12 gives a ring of 8.64, 1.68 thick.
 */
const coin = (x: number, y: number, r: number) =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="#FFC83D"/><circle cx="${x}" cy="${y}" r="${r * 0.72}" fill="none" stroke="#E8A317" stroke-width="${r * 0.14}"/>`;

/** A wallet with coins and a card in it. */
export const wallet: WalletPicture = ({ primaryColor }) =>
  svg(
    100,
    100,
    `${coin(36, 24, 12)}${coin(60, 18, 14)}
<path d="M24 30h50a5 5 0 0 1 5 5v20H19V35a5 5 0 0 1 5-5z" fill="#5C83EF"/><path d="M19 37h60v6H19z" fill="#2F4FA8"/>
<path d="M16 44h68a6 6 0 0 1 6 6v36a6 6 0 0 1-6 6H16a8 8 0 0 1-8-8V42a6 6 0 0 0 8 2z" fill="${primaryColor}"/>
<path d="M16 50h66M16 86h66" fill="none" stroke="#fff" stroke-width="1.600" stroke-dasharray="4 3" opacity=".6"/>
<path d="M70 59h24v18H70a9 9 0 0 1 0-18z" fill="#111" opacity=".22"/><path d="M70 58h24v18H70a9 9 0 0 1 0-18z" fill="#fff"/>
<circle cx="72" cy="67" r="4" fill="${primaryColor}"/>`,
  );

/** A hand that gives a coin. */
export const hand: WalletPicture = ({ primaryColor }) =>
  svg(
    100,
    100,
    `${coin(58, 26, 18)}
<path d="M22 62c8-8 18-9 26-4l9 5h14c8 0 8 11 0 11H54h19l17-11c7-4 12 4 6 9L78 86c-3 3-7 4-11 4H42c-7 0-11-3-20-3z" fill="#F2B98B"/>
<path d="M52 74h19c8 0 8-11 0-11" fill="none" stroke="#D9935F" stroke-width="2.400" stroke-linecap="round"/>
<path d="M6 56h12a4 4 0 0 1 4 4v30a4 4 0 0 1-4 4H6z" fill="${primaryColor}"/><circle cx="14" cy="86" r="2.400" fill="#fff"/>`,
  );
