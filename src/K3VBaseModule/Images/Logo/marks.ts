import type { BuildKeys } from '#/platform/build/buildKeyTable';

const frame = (color: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" rx="18" fill="${color}"/><g fill="none" stroke="#fff" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round">${content}</g></svg>`;

/** Each flavour's mark on a tile in the given colour. */
export const LOGO_MARKS: Readonly<Record<BuildKeys['APP_TYPE'], (color: string) => string>> = {
  // A fork whose outer prongs are a Y.
  YUMVIA: (color) =>
    frame(
      color,
      '<path d="M18 15c0 12 5 17 14 19M46 15c0 12-5 17-14 19M32 34v16"/><path d="M32 14v9" stroke="#FEBE1B"/>',
    ),
  // A shop front.
  FRANCHISE: (color) =>
    frame(
      color,
      '<path d="M14 26l4-11h28l4 11M14 26a6 6 0 0 0 12 0 6 6 0 0 0 12 0 6 6 0 0 0 12 0M18 36v14h28V36"/>',
    ),
  // A bag with a smile.
  CUSTOMER: (color) =>
    frame(color, '<path d="M18 24h28l3 26H15zM25 24a7 7 0 0 1 14 0M25 35c3 6 11 6 14 0"/>'),
};
