/*
 * Builds the styles that the sign-in, sign-up and password screens share, in two layouts: a
 * centred card on a grey page when wide, and a plain white page otherwise. Groups of styles are
 * functions of the palette, spread into one sheet at the end, where a name used in two groups
 * would take the later value. The link group calls the frame group again to reuse its title and
 * card, so a change to those reaches the mail screens too.
 */
import { Dimensions } from 'react-native';
import { boxShadow } from '#/K3VBaseModule/UI/CustomUI/Card/boxShadow';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles, type NamedStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';

// These screens keep the layout that suited the window when the app started.
const isWide = isLandscapeDevice;

/**
 * Space above the scrolled content, as a share of the window's height: a window 800 high gives
 * 95.2. It is worked out once, when the module loads, and does not follow later resizing.
 */
const STARTS_AT = Dimensions.get('window').height * 0.119;

/**
 * Made outside the sheet because it needs no palette, which also lets other cards import it. The
 * wide webBox uses it here.
 */
export const CARD_SHADOW = boxShadow([
  { shadowOffset: { width: 0, height: 2 }, shadowOpacity: 0.1, shadowRadius: 15 },
]);

/** The page, and the card on it in wide layouts. */
const frame = (colors: Palette) =>
  ({
    container: { flex: 1 },
    mainContainer: isWide
      ? {
          width: '100%',
          minHeight: '100%',
          paddingVertical: 24,
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.backgroundGrey,
        }
      : { flex: 1, width: '100%', backgroundColor: colors.white },
    webBox: isWide
      ? {
          width: '100%',
          maxWidth: 402,
          padding: 24,
          borderRadius: 12,
          backgroundColor: colors.white,
          boxShadow: CARD_SHADOW,
        }
      : { flex: 1 },
    authContainer: isWide ? { flex: 1 } : {},
    scrollView: { flex: 1 },
    scrollContentContainer: { flexGrow: 1, paddingTop: STARTS_AT },
    cardTitle: {
      ...typography('BOLD', 16.5),
      textTransform: 'uppercase',
      letterSpacing: 1.3,
      marginBottom: 23,
      color: colors.textMain,
    },
    activityLoaderView: { marginRight: 15 },
  }) satisfies NamedStyles;

/**
 * Here and in the other groups, satisfies checks the entries yet keeps their exact names, so a
 * misspelt style name is still an error where the sheet is used. The narrow layout gives the
 * e-mail field 45 above it, where the wide one sets no top margin.
 */
const fields = (colors: Palette) =>
  ({
    labelStyle: { ...typography('REGULAR', 13), backgroundColor: colors.white },
    textInputViewStyle: isWide ? { marginBottom: 12 } : { marginTop: 12, marginBottom: 12 },
    emailInputContainer: isWide ? { marginBottom: 12 } : { marginTop: 45, marginBottom: 12 },
    emailInputContainerPadding: isWide ? {} : { paddingHorizontal: 15 },
    loginErrorMessageStyle: {
      ...typography('REGULAR', 13),
      width: '100%',
      color: legibleOn(colors.white, colors.red),
    },
    buttonTextDisabled: { opacity: 0.5 },
  }) satisfies NamedStyles;

/**
 * Link and note hold nothing but a colour and are spread after the typography, so they decide the
 * colour whatever the font entry brings. A new text style should take one of them rather than name
 * a colour itself.
 */
const texts = (colors: Palette) => {
  // Matched against the grey page, not the white card, as one colour serves both grounds. Text on
  // a darker box needs its own match, which is why timerColor is worked out against greyDark.
  const link = { color: legibleOn(colors.backgroundGrey, colors.blue) };
  const note = { color: colors.textGrey };
  // For text that shrinks in the wide layout; entries with a number of their own keep that size in
  // both.
  const small = isWide ? 12 : 14;
  // The two "next" styles share font and size, so switching between them changes the colour and
  // moves nothing. The line height entry holds no font or colour and is meant to be combined with
  // another style. In the narrow layout resendTextStyle passes no size and leaves it to
  // typography.
  return {
    loginTextStyle: { ...typography('REGULAR', small), ...link },
    headerLoginTextStyle: { ...typography('REGULAR', 14), ...link },
    headerResetTextStyle: { ...typography('REGULAR', 15), ...link },
    forgotPwdTextStyle: { ...typography('REGULAR', small), ...link },
    resendButtonText: { ...typography('REGULAR', 13), ...link },
    signInTextLinkStyle: { ...typography('REGULAR', small), ...link },
    loginTextLinkStyle: { ...typography('REGULAR', small), ...link },
    alreadyTextStyle: { ...typography('REGULAR', small), ...note },
    didNotReceiveText: { ...typography('REGULAR', 13), ...note },
    resendTextStyle: { ...typography('REGULAR', isWide ? 11 : undefined), ...note },
    signInRemainingTextStyle: { ...typography('REGULAR', small), ...note },
    nextActive: { ...typography('REGULAR', 14), ...link },
    nextInActive: { ...typography('REGULAR', 14), ...note },
    loginTextTabLineHeight: { lineHeight: 20 },
  } satisfies NamedStyles;
};

/**
 * An entry with nothing to set in one layout is an empty object, as resetButton is when wide, so
 * screens can name it without asking which layout they are in. The description runs from the left
 * on the wide card and is centred on the narrow page.
 */
const passwordParts = (colors: Palette) =>
  ({
    resetTitle: { ...typography('BOLD', 16), color: colors.textMain, marginBottom: 12 },
    resetDesc: {
      ...typography('REGULAR', 14),
      color: colors.textGrey,
      textAlign: isWide ? 'left' : 'center',
      marginBottom: 18,
    },
    resetLogoStyle: { height: 30, alignSelf: 'center', marginBottom: 18 },
    resetButton: isWide ? {} : { backgroundColor: colors.primaryColor },
    moreInfoContentTextStyle: { ...typography('REGULAR', 13), color: colors.textGrey },
    nextTextStyle: { ...typography('REGULAR', 14), color: colors.textMain },
    resendLinkContainer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    applogo: { height: 35, alignSelf: 'center' },
    loginViewStyle: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      marginTop: isWide ? 12 : 24,
    },
    forgotPwdViewStyle: { alignSelf: 'flex-end' },
  }) satisfies NamedStyles;

/** The screens of the link that is sent by e-mail. */
const linkParts = (colors: Palette) =>
  ({
    checkMailCardTitle: isWide
      ? {
          ...typography('HEAVY', 26),
          textTransform: 'uppercase',
          letterSpacing: 1,
          marginBottom: 13,
          textAlign: 'center',
          color: colors.textMain,
        }
      : frame(colors).cardTitle,
    checkMailContainer: isWide
      ? {
          width: '100%',
          minHeight: '100%',
          justifyContent: 'center',
          backgroundColor: colors.backgroundGrey,
        }
      : { flex: 1, backgroundColor: colors.white },
    checkMailWebBox: isWide
      ? { ...frame(colors).webBox, alignSelf: 'center', alignItems: 'center' }
      : { flex: 1, alignItems: 'center', paddingHorizontal: 15, paddingTop: 12 },
    mailSentImageStyle: { width: isWide ? 180 : 150, height: isWide ? 180 : 150 },
    mailIconContainer: isWide ? { flexDirection: 'row', justifyContent: 'center' } : {},
    mailIconTxtStyle: { ...typography('REGULAR', 13), color: colors.textMain, marginLeft: 8 },
    mailIcons: { width: 25, height: 25 },
    mailIconPadding: { flexDirection: 'row', alignItems: 'center', padding: 10 },
    openEmailStyle: { flexDirection: 'row', justifyContent: 'center', marginTop: 12 },
    magicLinkContent: {
      padding: 12,
      borderRadius: 5,
      backgroundColor: colors.greyDark,
      marginTop: 12,
    },
    magicLinkContentText: {
      ...typography('REGULAR', 13),
      color: colors.textGrey,
      textAlign: 'center',
    },
    emailBold: typography('BOLD'),
    timerColor: { color: legibleOn(colors.greyDark, colors.blue) },
    signInTxtContent: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
    signInTxtStyle: { ...typography('REGULAR', 14), color: colors.textMain, textAlign: 'center' },
    signInTxtcontentPadding: { paddingVertical: 12 },
    bottomContainer: { width: '100%', marginTop: 24 },
  }) satisfies NamedStyles;

/** Shared by the screens for signing in and up and for passwords. */
export const useAuthStyle = makeStyles((colors) => ({
  ...frame(colors),
  ...fields(colors),
  ...texts(colors),
  ...passwordParts(colors),
  ...linkParts(colors),
}));
