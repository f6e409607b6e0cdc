/*
 * Builds the styles of the page's frame and of a cancelled order as plain objects from a palette
 * and, for the frame, a layout. The functions neither read the screen nor create a sheet, so they
 * must be called again when the colours or the layout change. `satisfies` checks the entries while
 * their exact names and values stay known to whoever spreads them. The buttons share a minimum
 * height, not a fixed one, and `flex: 1` divides a row evenly among them. The sticky position goes
 * to the left pane in the site's wide layout alone, as native platforms don't know it.
 */
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { NamedStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

/** How much room the page has; the site treats its wide layout differently from a tablet. */
export interface PageLayout {
  /**
   * True on a wide site too, so a style meant for tablets must also ask that `isWideSite` is
   * false, as the bottom bar does for its grey ground.
   */
  readonly isWide: boolean;
  /**
   * Expected to be true only together with `isWide`. It widens the panes from 65% and 30% to 67%
   * and 31%, which shrinks the gap that `space-between` leaves from 5% to 2%.
   */
  readonly isWideSite: boolean;
}

// Known to browsers only.
export const STAYS_IN_VIEW = { position: 'sticky', top: 0, alignSelf: 'flex-start' } as object;

// A title in the user's large letters may need more.
const barButton = { minHeight: 50, borderRadius: 6 } as const;

/** The page's frame, its summary line and its bottom bar. */
export const frameStyles = (colors: Palette, { isWide, isWideSite }: PageLayout) =>
  ({
    mainContainer: { flex: 1, backgroundColor: colors.white },
    splitWebView: { width: '100%', paddingHorizontal: '4%', paddingVertical: 20 },
    splitViewContainer: { flex: 1, flexDirection: 'row', justifyContent: 'space-between' },
    splitLeftView: {
      width: isWideSite ? '67%' : '65%',
      backgroundColor: colors.grey,
      borderRadius: isWideSite ? 10 : 0,
      ...(isWideSite && { ...STAYS_IN_VIEW, overflow: 'hidden' }),
    },
    splitRightView: { width: isWideSite ? '31%' : '30%' },
    modalContainer: isWideSite ? { width: '40%', alignSelf: 'center' } : {},

    orderIdLabelStyle: { ...typography('REGULAR', 14), color: colors.black },
    orderIdStyle: { ...typography(isWideSite ? 'REGULAR' : 'MEDIUM', 14), color: colors.blue },
    totalText: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
    paymentTypeSpacing: {
      ...typography('REGULAR', 12),
      flexShrink: 1,
      paddingLeft: 10,
      color: colors.textGrey,
    },
    totalAmtText: { ...typography('MEDIUM', 16), color: colors.black },

    bottomButtonsContainer: {
      flexDirection: 'row',
      gap: 10,
      paddingHorizontal: 16,
      paddingVertical: 10,
      backgroundColor: isWide && !isWideSite ? colors.grey : colors.white,
    },
    liveChatButton: { ...barButton, flex: 1, borderWidth: 1, borderColor: brandText(colors) },
    liveChatButtonText: { ...typography('MEDIUM', 14), color: brandText(colors) },
    cancelButton: { ...barButton, flex: 1, borderWidth: 1, borderColor: colors.yellow },
    cancelButtonText: { ...typography('MEDIUM', 14), color: legibleOn(colors.grey, colors.yellow) },
    viewOrderButton: { ...barButton, flex: 1, backgroundColor: colors.primaryColor },
    viewOrderButtonText: { ...typography('MEDIUM', 14), color: colors.defaultWhite },
  }) satisfies NamedStyles;

/** A cancelled order and what becomes of its money. */
export const refundStyles = (colors: Palette) =>
  ({
    refundImage: { width: 242, height: 98, alignSelf: 'center' },
    refundSuccessContainer: { padding: 16, borderRadius: 6, backgroundColor: colors.grey },
    refundButton: { ...barButton, flex: 1, backgroundColor: colors.primaryColor },
    refundButtonText: { ...typography('MEDIUM', 14), color: colors.defaultWhite },
    refundCardButton: { ...barButton, flex: 1, borderWidth: 1, borderColor: brandText(colors) },
    refundCardButtonText: { ...typography('MEDIUM', 14), color: brandText(colors) },
    refundNoteStarText: { ...typography('REGULAR', 14), color: colors.secondary_color },
  }) satisfies NamedStyles;
