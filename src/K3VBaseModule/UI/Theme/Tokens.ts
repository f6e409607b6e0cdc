/**
 * Holds one constant tree of design values, which `MUIThemeProvider` hands out through context,
 * and derives from it the names that components may ask for. Small builders fill the shapes that
 * repeat; they stand above the tree because it calls them while it is being built. The types at
 * the end are read off the tree's keys, so adding or removing an entry there changes what callers
 * may pass. Some entries point to others by name: a modal margin of 'xxl' means the spacing 48,
 * while the paddings of inputs and buttons are plain numbers.
 */
const level = (fontSize: number, lineHeight: number) => ({ fontSize, lineHeight });
/**
 * Uses one palette name for border, background and text, as `same('blue')` does for the info
 * button. The type parameter keeps the literal name in the result's type; with a plain `string`
 * parameter, `as const` on the tree would not bring it back.
 */
const same = <Name extends string>(name: Name) => ({
  borderColor: name,
  backgroundColor: name,
  color: name,
});
/**
 * A shadow that falls straight down: `shadow(4, 0.1, 8)` is 4 points lower, at opacity 0.1 with a
 * radius of 8. Colour and Android's `elevation` are left to the caller. Where the colour carries
 * its own alpha, as in the chip's 0.06, the opacity passed is 1, so that the strength is set in
 * one place.
 */
const shadow = (height: number, shadowOpacity: number, shadowRadius: number) => ({
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
});

/** The design's sizes. Colours are palette names, spacings keys of `spacing`. */
export const theme = {
  typography: {
    h1: level(48, 58),
    h2: level(36, 44),
    h3: level(30, 36),
    h4: level(24, 30),
    h5: level(20, 24),
    h6: level(18, 22),
    subtitle1: level(18, 24),
    subtitle2: level(16, 22),
    body1: level(14, 20),
    body2: level(13, 18),
    caption: level(12, 14),
    caption2: level(10, 12),
    colors: {
      default: 'textMain',
      neutral: 'textGrey',
      primary: 'primaryColor',
      secondary: 'secondary_color',
      info: 'blue',
      success: 'successGreen',
      warning: 'orange',
      danger: 'red',
    },
  },
  containerWidth: 1440,
  containerPadding: 48,
  spacing: { auto: 'auto', none: 0, xs: 4, sm: 8, md: 16, lg: 24, xl: 32, xxl: 48 },
  borderRadius: { none: 0, xs: 4, sm: 8, md: 12, lg: 18, xl: 24 },
  component: {
    heading: {},
    input: {
      borderWidth: 1.5,
      size: {
        xs: { height: 40, fontSize: 13, padding: 8, margin: 20 },
        sm: { height: 48, fontSize: 14, padding: 12, margin: 24 },
        md: { height: 56, fontSize: 14, padding: 12, margin: 24 },
        lg: { height: 64, fontSize: 16, padding: 12, margin: 24 },
      },
      radius: { none: 0, xs: 4, sm: 8, md: 12, lg: 18 },
      shadow: { shadowColor: 'rgba(0, 0, 0, 0.05)', ...shadow(1, 1, 2) },
    },
    button: {
      variant: {
        solid: { alpha: 1, hoverAlpha: 0.9, borderWidth: 0 },
        flat: { alpha: 0.08, hoverAlpha: 0.1, borderWidth: 0 },
        bordered: { alpha: 0, hoverAlpha: 0.1, borderWidth: 1 },
        link: { alpha: 0, hoverAlpha: 0.12, borderWidth: 0 },
      },
      colors: {
        default: { borderColor: 'borderColor', backgroundColor: 'darkGrey', color: 'textMain' },
        primary: same('primaryColor'),
        info: same('blue'),
        secondary: 'secondary_color',
        success: 'successGreen',
        warning: 'orange',
        danger: 'red',
        white: 'white',
        defaultWhite: 'defaultWhite',
      },
      size: {
        button: {
          sm: { height: 28, fontSize: 11, padding: 12, iconSize: 16 },
          md: { height: 40, fontSize: 14, padding: 24 },
          lg: { height: 48, fontSize: 16, padding: 30 },
        },
        icon: {
          sm: { height: 28, width: 28, fontSize: 11 },
          md: { height: 36, width: 36, fontSize: 12 },
          lg: { height: 48, width: 48, padding: 8 },
        },
      },
    },
    chip: { elevation: { shadowColor: 'rgba(16, 24, 40, 0.06)', ...shadow(4, 1, 8) } },
    socialButton: {
      button: {
        sm: { borderWidth: 1, height: 40, borderRadius: 8 },
        md: { borderWidth: 2, height: 48, borderRadius: 12 },
      },
      circle: {
        sm: { borderWidth: 1, height: 40, width: 40, borderRadius: 40 },
        md: { borderWidth: 2, height: 52, width: 52, borderRadius: 48 },
      },
    },
    card: {
      colors: { grey: 'grey', white: 'white', borderColor: 'borderColor' },
      closeElevation: { shadowColor: 'rgba(0, 0, 0, 0.5)', ...shadow(2, 1, 4), elevation: 2 },
    },
    modal: {
      size: {
        sm: { width: 445, margin: 'xxl' },
        md: { width: 600, height: 767, margin: 'lg' },
        fullScreen: { width: '100%', height: '100%', margin: 'none' },
      },
    },
    searchBar: {
      borderColor: 'borderColor',
      color: 'textMain',
      elevation: { shadowColor: 'rgba(16, 24, 40, 0.1)', ...shadow(0, 1, 8) },
      size: {
        xs: { height: 40, fontSize: 13, paddingRight: 8, paddingLeft: 40, borderRadius: 12 },
        sm: { height: 48, fontSize: 14, paddingRight: 12, paddingLeft: 40, borderRadius: 12 },
        md: { height: 56, fontSize: 14, paddingRight: 12, paddingLeft: 40, borderRadius: 12 },
        lg: { height: 64, fontSize: 16, paddingRight: 12, paddingLeft: 40, borderRadius: 12 },
      },
    },
  },
  microComponents: {
    address: {
      addressTwoLine: {
        verticalSpacing: 'md',
        separatorColor: 'borderColor',
        icon: { name: 'MAP', size: 22, spacing: 'sm', color: 'black' },
      },
    },
    cuisine: {
      cuisineBox: {
        px: 'none',
        py: 'sm',
        mb: 'sm',
        borderRadius: 12,
        selectionBackground: 'grey',
        maxWidth: 100,
        image: { height: 80 },
        text: {
          level: 4,
          spacing: 'none',
          size: 'body1',
          color: 'textGrey',
          fontWeight: 'SEMI_BOLD',
          align: 'center',
          ellipsizeMode: 'tail',
        },
      },
    },
    widget: { mb: 'sm', pb: 'sm' },
  },
  elevation: {
    none: {},
    xs: {
      shadow1: { shadowColor: 'rgba(16, 24, 40, 0.1)', ...shadow(1, 1, 3) },
      shadow2: { shadowColor: 'rgba(16, 24, 40, 0.06)', ...shadow(1, 1, 2) },
    },
    sm: {
      shadow1: { ...shadow(4, 0.1, 8), elevation: 3 },
      shadow2: { ...shadow(2, 0.06, 4), elevation: 1.5 },
    },
    md: {
      shadow1: { shadowColor: 'black', ...shadow(12, 0.5, 16), elevation: 10 },
      shadow2: { shadowColor: 'black', ...shadow(4, 0.03, 6), elevation: 10 },
    },
  },
  pages: {
    authPage: { backgroundColor: 'dark', backgroundImage: '', layout: 2 },
    modal: {
      sm: { maxWidth: 420, borderRadius: 16 },
      md: { maxWidth: 630, borderRadius: 16 },
    },
  },
} as const;

/**
 * Values written out in the tree keep their literal types, but those made by `level` and `shadow`
 * are plain numbers.
 */
export type Theme = typeof theme;
/**
 * Includes 'auto', whose value is a text and not a number, so code that calculates with a spacing
 * must rule it out first.
 */
export type SpacingToken = keyof Theme['spacing'];
/**
 * Shares names with the spacings but not their values: 'md' is 12 here and 16 there. It has
 * neither 'auto' nor 'xxl'.
 */
export type RadiusToken = keyof Theme['borderRadius'];
/**
 * The entry for 'none' is an empty object, so `shadow1` and `shadow2` can be read only after it is
 * ruled out.
 */
export type ElevationToken = keyof Theme['elevation'];
/**
 * Leaves out 'colors', which sits beside the text levels but holds palette names and has no font
 * size or line height.
 */
export type TypographyVariant = Exclude<keyof Theme['typography'], 'colors'>;
/**
 * The entries have two shapes: 'default', 'primary' and 'info' give a record of three colours, the
 * others a single palette name. Whoever looks one up must handle both.
 */
export type ButtonColor = keyof Theme['component']['button']['colors'];
/**
 * Each variant has the same three fields. Hovering thins the solid fill from 1 to 0.9, but
 * strengthens the others, as from 0 to 0.12 for a link.
 */
export type ButtonVariant = keyof Theme['component']['button']['variant'];
