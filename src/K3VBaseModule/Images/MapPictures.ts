/**
 * Makes the map's pictures as SVG text, each in a square frame. The two place markers share one
 * drop shape and differ in colour and sign. The drop's tip is at 24, 46 of 48, so a marker must be
 * anchored at the bottom middle, not at its centre. The rider is centred on 24, 24 instead, and so
 * stays in place when turned.
 */
const draw = (size: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}">${content}</svg>`;

/** Its tip stands on the place; the sign lies within 24 by 24. */
const pin = (colour: string, sign: string) =>
  draw(
    48,
    `<ellipse cx="24" cy="45.5" rx="7" ry="2" opacity=".25"/>
    <path d="M24 46C18 37 7 30 7 18.5a17 17 0 0 1 34 0C41 30 30 37 24 46Z" fill="${colour}" stroke="#fff" stroke-width="2"/>
    <g transform="translate(12 6.5)" fill="#fff">${sign}</g>`,
  );

/**
 * Has no fill of its own and takes the white of the group in pin. That group moves it by 12 and
 * 6.5, so its middle at x 12 lands on 24, the axis of the drop.
 */
const HOUSE = '<path d="M12 3 2.5 11.5H5V20.5H10V14.5H14V20.5H19V11.5H21.5Z"/>';

/**
 * Fork and knife together span x 6 to 18, so they centre on 12 as the house does. Two gaps cut
 * down to y 8 leave the fork three prongs.
 */
const FORK_AND_KNIFE = `<path d="M6 3V8.5a3 3 0 0 0 2 2.8V21H10V11.3A3 3 0 0 0 12 8.5V3H10.7V8H9.7V3H8.3V8H7.3V3Z"/>
  <path d="M17.5 3C15.5 4 14.5 7 14.5 13H16V21H18V3Z"/>`;

/** A rider seen from above, heading north. */
const RIDER = `<circle cx="24" cy="24" r="21" fill="#fff" stroke="#1d2a3a" stroke-opacity=".3"/>
  <path d="M24 1 29 6.5H19Z" fill="#1a73e8"/>
  <rect x="21.5" y="8" width="5" height="32" rx="2.5" fill="#1d2a3a"/>
  <path d="M14.5 16.5C19 13.5 29 13.5 33.5 16.5" fill="none" stroke="#1d2a3a" stroke-width="2.5" stroke-linecap="round"/>
  <path d="M15.5 17.5 17 25.5H31L32.5 17.5" fill="none" stroke="#1a73e8" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
  <circle cx="24" cy="22.5" r="6" fill="#1a73e8" stroke="#fff" stroke-width="1.5"/>
  <rect x="16" y="29.5" width="16" height="10.5" rx="2" fill="#e8551a"/>
  <path d="M16 34.7H32" stroke="#fff" stroke-opacity=".6"/>`;

/** As SVG text. */
export const MAP_PICTURES = {
  HOME_MARKER: pin('#1a73e8', HOUSE),
  TAKEAWAY_MARKER: pin('#d93a1e', FORK_AND_KNIFE),
  DRIVER_MARKER: draw(48, RIDER),
  /** A driver who has no picture. */
  AVATAR: draw(
    40,
    `<circle cx="20" cy="20" r="20" fill="#cfd8e3"/>
    <circle cx="20" cy="15.5" r="7" fill="#5b6b7f"/>
    <path d="M6.5 34.7C8 27 13 24.5 20 24.5S32 27 33.5 34.7A20 20 0 0 1 6.5 34.7Z" fill="#5b6b7f"/>`,
  ),
  /** Stands on the blue of the directions button. */
  DIRECTION: draw(
    24,
    `<path d="M12 1.5 22.5 12 12 22.5 1.5 12Z" fill="#fff" stroke="#fff" stroke-linejoin="round"/>
    <path d="M8.5 16V12.5A2 2 0 0 1 10.5 10.5H15M12.5 7.5 15.5 10.5 12.5 13.5" fill="none" stroke="#1a5fb4" stroke-width="2" stroke-linecap="round" stroke-linejoin="round"/>`,
  ),
} as const;
