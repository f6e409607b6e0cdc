import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';

/** What a text, or a page in its place, stands on. */
export const policyCard = ({ white }: Palette) =>
  ({
    width: '100%',
    maxWidth: 1200,
    backgroundColor: white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.16)',
  }) as const;

export const ON_WIDE_PAGE = { marginTop: 10, borderRadius: 8 };
