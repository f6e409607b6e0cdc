/*
 * Holds the measures, type and colours of the promotion pages in two looks and chooses between
 * them. The regular look is built from the palette, and the small one is derived from that result,
 * so what they share is stated once. A phone app gets the small look laid over the regular one as
 * its default. Elsewhere the regular look is the default, and the small one is passed along as the
 * style for small web screens.
 */
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';

/**
 * Colours from the palette change with the theme, while fixed ones such as the white text on the
 * copy button's dark ground do not. Two panels of 450 and the padding of 16 on both sides need a
 * width of 932 to stand side by side; below that the second wraps under the first, and maxWidth
 * keeps a panel inside a page that is narrower still. The const assertion keeps values such as
 * 'row' as literals, which the style types ask for.
 */
const regular = (colors: Palette) =>
  ({
    page: { flexGrow: 1, backgroundColor: colors.white },
    header: { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 32 },
    title: { ...typography('BOLD', 36), textAlign: 'center' },
    subtitle: {
      ...typography('REGULAR', 18, 26),
      maxWidth: 780,
      textAlign: 'center',
      color: colors.textGrey,
    },
    footer: { paddingTop: 32, paddingHorizontal: '6%' },

    // Both panels of an offer side by side, or one above the other where the page is too narrow.
    offer: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      marginBottom: 32,
      paddingHorizontal: 16,
    },
    panel: { width: 450, height: 200, maxWidth: '100%' },
    details: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      paddingHorizontal: 16,
      paddingVertical: 8,
      backgroundColor: colors.grey,
    },
    offerContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
    offerText: { ...typography('BOLD', 24, 30), flexShrink: 1, textAlign: 'center' },
    code: { ...typography('BLACK', 24), letterSpacing: 1 },
    useCode: typography('REGULAR', 20),
    copy: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 6,
      padding: 6,
      borderRadius: 8,
      backgroundColor: '#1B1B1B',
    },
    copyText: { ...typography('SEMI_BOLD', 14), color: '#FFFFFF' },
    qrCode: { width: 154, height: 154 },
    orderNow: { width: 165, height: 45, borderRadius: 45 },
    smallPrint: { ...typography('REGULAR', 12, 16), textAlign: 'center' },

    partner: {
      alignItems: 'center',
      gap: 12,
      width: '100%',
      paddingHorizontal: 16,
      paddingVertical: 40,
      backgroundColor: colors.grey,
    },
    partnerTitle: { ...typography('BOLD', 30), textAlign: 'center' },
    partnerSubtitle: { ...typography('REGULAR', 18), textAlign: 'center' },
    partnerLink: { borderRadius: 24 },
    partnerButton: {
      ...typography('BOLD', 16),
      overflow: 'hidden',
      paddingHorizontal: 28,
      paddingVertical: 14,
      borderRadius: 24,
      color: colors.buttonTextColor,
      backgroundColor: colors.primaryColor,
    },

    faq: { alignItems: 'center', gap: 16, paddingHorizontal: 16, paddingVertical: 40 },
    faqTitle: { ...typography('BOLD', 28), textAlign: 'center' },
    faqList: { width: 745, maxWidth: '100%' },
    faqEntry: { borderBottomWidth: 1, borderColor: colors.imageBorder },
    faqRow: {
      minHeight: 56,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
      paddingVertical: 10,
    },
    faqQuestion: { ...typography('SEMI_BOLD', 18), flex: 1 },
    faqMark: typography('BOLD', 24),
    faqAnswer: { ...typography('REGULAR', 16, 24), paddingBottom: 16, color: colors.textGrey },
  }) as const;

/** For a phone's width. */
function small(base: ReturnType<typeof regular>) {
  // Most changes spread the base entry first and then override it: the title stays centred and
  // goes from 36 to 24. Entries without that spread start afresh. So on a phone the offer loses
  // its row and its wrapping and becomes a column, and the footer loses its side padding. What is
  // not named here, such as the partner section's frame, keeps the regular look.
  return {
    header: { ...base.header, paddingVertical: 20 },
    title: { ...base.title, ...typography('BOLD', 24) },
    subtitle: { ...base.subtitle, ...typography('REGULAR', 15, 22), maxWidth: 340 },
    footer: { paddingTop: 16 },
    offer: { alignItems: 'center', marginBottom: 20, paddingHorizontal: 16 },
    panel: { ...base.panel, width: 320, height: 140 },
    details: { ...base.details, gap: 6, paddingHorizontal: 10, paddingVertical: 6 },
    offerText: { ...base.offerText, ...typography('BOLD', 17, 22) },
    code: { ...base.code, ...typography('BLACK', 18) },
    useCode: typography('REGULAR', 16),
    copy: { ...base.copy, padding: 5 },
    qrCode: { width: 104, height: 104 },
    orderNow: { ...base.orderNow, width: 118, height: 35 },
    smallPrint: { ...base.smallPrint, ...typography('REGULAR', 11, 14) },
    partnerTitle: { ...base.partnerTitle, ...typography('BOLD', 22) },
    partnerSubtitle: { ...base.partnerSubtitle, ...typography('REGULAR', 15) },
    faqTitle: { ...base.faqTitle, ...typography('BOLD', 20) },
    faqList: { ...base.faqList, width: 345 },
    faqQuestion: { ...base.faqQuestion, ...typography('SEMI_BOLD', 16) },
    faqAnswer: { ...base.faqAnswer, ...typography('REGULAR', 14, 20) },
  } as const;
}

/** The look of the promotion pages and their sections. */
export const usePromotionsDealsStyle = makeResponsiveStyles((colors) => {
  const base = regular(colors);
  // A tablet app counts with the web here and starts from the regular look.
  const isPhone = !isWeb() && !device.isTablet;
  const onPhone = small(base);
  // The merge is shallow: an entry of the small look replaces the regular entry of that name as a
  // whole, so small has to carry over whatever should remain. The order button, for example,
  // shrinks to 118 by 35 and has its radius of 45 only because of the spread there. When isPhone
  // is false, spreading it adds nothing.
  return {
    defaultStyle: { ...base, ...(isPhone && onPhone) },
    webSmallScreenStyle: onPhone,
  };
});
