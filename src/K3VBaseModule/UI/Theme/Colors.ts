import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isGivenColor, isLightColor } from './colorMath';
import { isDarkTheme } from './DeviceTheme';
import { BRAND_COLORS, type ColorName, darkPalette, lightPalette, type Palette } from './Palettes';

type Changes = Partial<Record<ColorName, string | undefined>>;

let drawsDark = isDarkTheme();
let snapshot: Palette = drawsDark ? darkPalette : lightPalette;
const listeners = new Set<() => void>();

/**
 * The palette in effect, for code that runs outside components. It changes in place when a
 * site's own colours arrive: read it when needed, never while a module loads.
 * Components take `useColors()`.
 */
export const Colors: Palette = { ...snapshot };

function publish(changes: Changes) {
  const names = Object.keys(changes) as ColorName[];
  if (names.every((name) => Colors[name] === changes[name])) return;
  Object.assign(Colors, changes);
  snapshot = { ...Colors };
  for (const listener of listeners) listener();
}

/** A record of its own for each change, so that a component sees that something changed. */
export const currentPalette = () => snapshot;

export function subscribeToColors(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The theme that is drawn, which a newly stored choice does not change. */
export const isDarkDrawn = () => drawsDark;

/** Draws everything in the other theme at once; a site's or app's own colours stay. */
export function drawTheme(dark: boolean) {
  if (dark === drawsDark) return;
  const [from, to] = dark ? [lightPalette, darkPalette] : [darkPalette, lightPalette];
  drawsDark = dark;
  const names = Object.keys(lightPalette) as ColorName[];
  const ofTheme = names.filter((name) => Colors[name] === from[name]);
  publish(Object.fromEntries(ofTheme.map((name) => [name, to[name]])));
}

/** Black or white, whichever reads on the background. */
export function getTextColorBasedOnBackground(color: string | null | undefined): string {
  const needsBlack = !isGivenColor(color) || (isLightColor(color) ?? true);
  return needsBlack ? Colors.defaultBlack : Colors.defaultWhite;
}

/** The web store's style-sheet record, as far as it names colours. */
export interface CustomerWebColors {
  readonly primaryColor?: string | null;
  readonly secondary_color?: string | null;
  readonly navColor?: string | null;
  readonly navMenuTextColor?: { readonly color?: string | null } | null;
}

/** Lays the web store's own colours over the palette. */
export function getCustomerWebColors(store: CustomerWebColors | null | undefined) {
  const fallback = isWeb() ? Colors.yumviaPrimaryColor : Colors.primaryColor;
  if (!store) {
    publish({ primaryColor: fallback, secondary_color: BRAND_COLORS.secondary_color });
    return;
  }
  const menuText = store.navMenuTextColor?.color;
  publish({
    primaryColor: store.primaryColor || fallback,
    secondary_color: store.secondary_color || undefined,
    buttonTextColor: getTextColorBasedOnBackground(store.primaryColor),
    ...(store.navColor && { navbarBackgroundColor: store.navColor }),
    ...(menuText && { navbarMenuTextColor: menuText }),
  });
}

export interface PrimaryColors {
  readonly primaryColor?: string | null;
  readonly secondary_color?: string | null;
  readonly yumviaDarkGreen?: string | null;
}

/** Lays an app's own pair of brand colours over the palette. */
export function getAppPrimaryColors(set: PrimaryColors | null | undefined) {
  const brand = Colors.yumviaPrimaryColor;
  if (!set?.primaryColor || !set.secondary_color) {
    publish({ secondary_color: brand, ...(!isDarkTheme() && { primaryColor: brand }) });
    return;
  }
  publish({
    primaryColor: set.primaryColor,
    yumviaPrimaryColor: set.primaryColor,
    secondary_color: set.secondary_color,
    yumviaDarkGreen: set.yumviaDarkGreen ?? undefined,
    buttonTextColor: getTextColorBasedOnBackground(set.primaryColor),
  });
}
