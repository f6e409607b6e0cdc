import { darkPalette, lightPalette, type Palette } from './Palettes';

/** Behind every dialog and sheet, in both themes: the dark one's `overlay` would lighten the page. */
export const BACKDROP = lightPalette.overlay;

const SHEET_RADIUS = 18;

/** What a dialog stands on. In the dark no shadow shows, so a line sets it off from the page. */
export const dialogSurface = (
  { white, shadowGrey }: Palette,
  shadow = '0 8px 32px rgba(0,0,0,0.24)',
) => ({
  backgroundColor: white,
  boxShadow: white === darkPalette.white ? `0 0 0 1px ${shadowGrey}` : shadow,
});

/** What a sheet at the bottom of the screen stands on. */
export const sheetSurface = (colors: Palette) =>
  ({
    ...dialogSurface(colors),
    width: '100%',
    maxWidth: 630,
    alignSelf: 'center',
    borderTopLeftRadius: SHEET_RADIUS,
    borderTopRightRadius: SHEET_RADIUS,
  }) as const;
