import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

/** What the cards of the points' page stand on. */
export const cardSurface = ({ white }: Palette) => ({
  borderRadius: 12,
  backgroundColor: white,
  boxShadow: '0 1px 6px rgba(0, 0, 0, 0.14)',
});
