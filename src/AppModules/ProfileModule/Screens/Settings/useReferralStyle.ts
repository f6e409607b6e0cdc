/*
 * Supplies the styles of the referral screen in two forms, for phones and for wide windows. The
 * base sheet describes the phone; the wide one copies it and replaces what differs, so both have
 * the same names and components need not know which they got. The window's modes decide on each
 * render which of the two is handed out.
 */
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';

/** The sheet for the window, and whether it is that of a wide one. */
export function useReferralStyle() {
  const modes = useScreenModes();
  // Both hooks run on each render, before the choice. Calling just the one needed would change the
  // hooks when the window is turned or resized, which React does not allow.
  const phone = useReferralMobileViewStyle();
  const wide = useReferralWebViewStyle();
  // All three conditions must hold; a landscape window that counts as a small screen still gets
  // the phone sheet.
  const isWideLayout =
    isLandscapeMode(modes) && !modes.isSmallScreenMode && !modes.isTabletPortraitMode;
  return { isWideLayout, styles: isWideLayout ? wide : phone };
}

/**
 * `sheet` is a constant declared further down, so it can be used here only inside a callback that
 * runs after the module has loaded.
 */
const useReferralMobileViewStyle = makeStyles((colors) => sheet(colors));

const useReferralWebViewStyle = makeStyles((colors) => {
  const phone = sheet(colors);
  // Order counts: later spreads win, so `info` goes from size 15 to 16 but keeps its colour.
  // Entries that do not spread the phone's are replaced whole: `shareRow` loses its centring and
  // gap, and `share` its square shape and width limit, while `card` keeps its gap of 20.
  return {
    ...phone,
    content: { padding: 32 },
    card: { ...phone.card, padding: 24, borderRadius: 8, backgroundColor: colors.backgroundGrey },
    info: { ...phone.info, ...typography('REGULAR', 16), textAlign: 'left' },
    heading: {
      ...phone.heading,
      ...typography('BOLD', 13),
      textAlign: 'left',
      textTransform: 'uppercase',
    },
    linkBox: { ...phone.linkBox, height: 50, borderRadius: 8, backgroundColor: colors.white },
    copyButton: { ...phone.copyButton, height: 50, borderRadius: 8 },
    shareRow: { flexDirection: 'row' },
    share: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 8,
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 8,
      backgroundColor: colors.white,
    },
  };
});

/**
 * A change here reaches the wide sheet too, except where that overrides it. `linkBox` and
 * `copyButton` stand side by side and share a height, 44 here and 50 in the wide sheet, so change
 * them in pairs. `copiedButton` and `copiedText` are laid over the normal styles after a copy and
 * swap the colours, white on the primary one.
 */
const sheet = (colors: Palette) =>
  ({
    page: { flex: 1, backgroundColor: colors.white },
    content: { flexGrow: 1, padding: 16 },
    card: { gap: 20 },
    title: { ...typography('BOLD', 24), color: colors.textMain, marginBottom: 20 },
    info: { ...typography('SEMI_BOLD', 15), color: colors.textMain, textAlign: 'center' },
    heading: {
      ...typography('BOLD', 17),
      color: colors.textMain,
      textAlign: 'center',
      marginTop: 12,
    },
    copyRow: { flexDirection: 'row', gap: 12 },
    linkBox: {
      flex: 1,
      height: 44,
      justifyContent: 'center',
      paddingHorizontal: 12,
      borderWidth: 1,
      borderColor: colors.lightGrey,
    },
    link: { ...typography('REGULAR', 14), color: colors.textMain },
    copyButton: {
      height: 44,
      minWidth: 96,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderWidth: 1,
      borderColor: colors.primaryColor,
      backgroundColor: colors.white,
    },
    copiedButton: { backgroundColor: colors.primaryColor },
    copyText: { ...typography('BOLD', 14), color: colors.primaryColor },
    copiedText: { color: colors.white },
    shareRow: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
    share: {
      flex: 1,
      maxWidth: 160,
      aspectRatio: 1,
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      borderRadius: 8,
      backgroundColor: colors.backgroundGrey,
    },
    shareImage: { width: 40, height: 40 },
    shareText: { ...typography('MEDIUM', 14), color: colors.textMain },
  }) as const;
