/*
 * Builds the light and the dark theme record from one table of shared colours and one smaller
 * table for each theme. The theme's own table is spread last, so its value wins where both name a
 * colour. The names of the shared and the light table together form the type of colour names that
 * components accept.
 */
import { Colors } from './Colors';
import { BRAND_COLORS } from './Palettes';

/** What the platform's widgets and the navigation container read, unless overlaid below. */
const platformColors = {
  card: '#ffffff',
  border: '#e1e1e1',
  notification: '#D82927',
  accent: BRAND_COLORS.primaryColor,
};

/**
 * Later entries win: the brand's colours replace the platform's of the same name, and those
 * written out below replace both.
 */
const commonColors = {
  ...platformColors,
  ...BRAND_COLORS,
  background: Colors.white,
  primaryButton: Colors.primaryColor,
  primary: '#ffffff',
  successGreen: '#288702',
  whatsappGreen: '#32B000',
  backgroundSecondaryColor: '#f2f2f2',
  OutrageousOrange: '#FF6733',
  text: '#333333',
  hygenicRatingGreen: '#DBDD6D',
  secondaryText: '#888888',
  yumviaPrimaryColor: '#ED515B',
  drawer: '#ffffff',
  successGreenLight: '#E7F1E3',
  errorRedLight: '#F7D4D4',
  primaryButtonTextColor: '#ffffff',
  warningYellowLight: '#FFF4D7',
  divider: '#EEEEEE',
  lightPink: '#FCFAFF',
  link: '#1a73e8',
  lightSkyBlue: '#EEFFFE',
  defaultTextGrey: '#aaaaaa',
  defaultBlack: '#111111',
  defaultWhite: '#ffffff',
  red: '#D82927',
  defaulGrey: '#f9f9f9',
  green: '#009A90',
  transparent: 'transparent',
  blue: '#1a73e8',
  navbarBackgroundColor: '#fff',
  purple: '#745CA8',
  navbarMenuTextColor: '#333333',
  yellow: '#FEBE1B',
  brownLight: '#AE9E80',
  orange: '#EF901C',
  defaultOverlay: 'rgba(0,0,0,0.7)',
  ratingYellow: '#FFB400',
  blurDarkColor: 'rgba(0,0,0,0.4)',
  candyPink: '#f5d7d9',
};

/**
 * Holds the shared colours alone; both themes start from it and take over its `roundness` of 6.
 */
export const customerAppTheme = { dark: false, roundness: 6, colors: commonColors };

const lightVariant = {
  antiFlashWhite: '#EFF8F3',
  greenShade: '#C1E6CA',
  greenLight: '#E0F8F7',
  redLight: '#F7D4D4',
  yellowLight: '#FFF4D7',
  black: '#111111',
  dark: '#202020',
  white: '#ffffff',
  grey: '#f7f7f7',
  greyDark: '#eeeeee',
  buttonGrey: '#ececec',
  borderColor: '#e1e1e1',
  borderLight: '#eeeeee',
  iconColor: '#888888',
  textMain: '#111111',
  textGrey: '#555555',
  overlay: 'rgba(0,0,0,0.7)',
  buttonTextColor: '#ffffff',
  navbarMenuSelectedTextColor: '#ED515B',
};

/**
 * `black` and `white` trade places here: `black` is '#ffffff' and `white` is '#111111'. For a
 * colour that stays put in both themes, take `defaultBlack` or `defaultWhite`.
 */
const darkVariant = {
  antiFlashWhite: '#06160a',
  greenShade: '#183119',
  greenLight: '#0B2C2A',
  redLight: '#260604',
  yellowLight: '#413417',
  black: '#ffffff',
  dark: '#202020',
  white: '#111111',
  grey: '#1F1F1F',
  greyDark: '#eeeeee',
  buttonGrey: '#1F1F1F',
  borderColor: '#778491',
  iconColor: '#778491',
  textMain: '#ffffff',
  textGrey: '#aaaaaa',
  overlay: 'rgba(255,255,255,0.7)',
  buttonTextColor: '#ffffff',
  borderLight: '#2A2A2A',
};

/**
 * Made from the light table, so a new colour needs an entry there or among the shared ones before
 * it counts as a name.
 */
export type SchemeColorName = keyof typeof commonColors | keyof typeof lightVariant;
/**
 * Partial, because the dark table has no `navbarMenuSelectedTextColor`; a lookup by name may give
 * undefined.
 */
export type SchemeColors = Readonly<Partial<Record<SchemeColorName, string>>>;

interface CustomerAppTheme {
  readonly dark: boolean;
  readonly roundness: number;
  /**
   * The shared names are certain to be strings, the rest may be undefined.
   */
  readonly colors: SchemeColors & typeof commonColors;
}

/**
 * `colors` replaces the one from `customerAppTheme` whole, which is why the shared colours are
 * spread in once more.
 */
export const lightColors: CustomerAppTheme = {
  ...customerAppTheme,
  dark: false,
  colors: { ...commonColors, ...lightVariant },
};

export const darkColors: CustomerAppTheme = {
  ...customerAppTheme,
  dark: true,
  colors: { ...commonColors, ...darkVariant },
};
