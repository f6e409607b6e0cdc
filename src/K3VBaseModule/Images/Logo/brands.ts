import type { BuildKeys } from '#/platform/build/buildKeyTable';

export interface Brand {
  readonly name: string;
  readonly color: string;
  /** To lie on the brand's colour, within the middle of a square of 64. */
  readonly drawing: string;
}

const GOLD = '#FEBE1B';
const stroke = (path: string, color: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/** The one source of each flavour's mark and colour; after a change run scripts/makeBrands.ts. */
export const BRANDS = {
  // A fork whose outer prongs are a Y.
  YUMVIA: {
    name: 'Yumvia',
    color: '#ED515B',
    drawing:
      stroke('M18.5 15v5a13.5 13.5 0 0 0 27 0v-5M32 34v16', '#fff', 6.5) +
      stroke('M32 15v8', GOLD, 6.5),
  },
  // A smiling bun with a bite out of it.
  FRANCHISE: {
    name: 'Munchara',
    color: '#BF3F0A',
    drawing:
      '<path fill="#fff" fill-rule="evenodd" d="M36.5 11.5A21 21 0 1 0 52.5 27.5a6.2 6.2 0 0 1-8.2-7.8 6.2 6.2 0 0 1-7.8-8.2zM19.5 37a2.3 2.3 0 0 1 4.1-2.1c3.6 7 13.2 7 16.8 0a2.3 2.3 0 0 1 4.1 2.1c-5.4 10.2-19.6 10.2-25 0z"/>',
  },
  // A table that is a T, with a covered dish on it.
  CUSTOMER: {
    name: 'Tavola',
    color: '#1C7554',
    drawing:
      `<path fill="${GOLD}" d="M20 26a12 11 0 0 1 9.7-10.8 2.8 2.8 0 1 1 4.6 0A12 11 0 0 1 44 26z"/>` +
      stroke('M15 31.5h34M32 32v18M25 50.5h14', '#fff', 5.5),
  },
} as const satisfies Record<BuildKeys['APP_TYPE'], Brand>;

/** The drawing on its tile, as the content of a picture of 64 by 64. */
export const markOf = ({ color, drawing }: Brand, corner = 16) =>
  `<rect width="64" height="64" rx="${corner}" fill="${color}"/>${drawing}`;
