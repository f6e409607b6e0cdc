import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

const BUTTONS = { alignItems: 'center', justifyContent: 'center', gap: 16 } as const;

const regular = (colors: Palette) =>
  ({
    page: { flexGrow: 1, backgroundColor: colors.white },
    // White on red in both themes.
    intro: {
      alignItems: 'center',
      gap: 20,
      paddingHorizontal: 16,
      paddingVertical: 32,
      backgroundColor: colors.red,
    },
    introTitle: { ...typography('BOLD', 25, 32), textAlign: 'center', color: colors.defaultWhite },
    introSubtitle: {
      ...typography('LIGHT', 20, 28),
      maxWidth: 1000,
      textAlign: 'center',
      color: colors.defaultWhite,
    },
    introText: {
      ...typography('LIGHT', 16, 24),
      maxWidth: 700,
      textAlign: 'center',
      color: colors.defaultWhite,
    },
    introImage: { width: 540, maxWidth: '100%', aspectRatio: 2, backgroundColor: 'transparent' },
    buttons: BUTTONS,
    button: {
      width: 190,
      height: 40,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 20,
      backgroundColor: colors.defaultWhite,
    },
    buttonText: { ...typography('BOLD', 15), color: colors.defaultBlack },

    howItWorks: {
      gap: 24,
      paddingHorizontal: 16,
      paddingVertical: 32,
      backgroundColor: colors.grey,
    },
    heading: { ...typography('BOLD', 25, 32), textAlign: 'center', color: colors.textMain },
    howItWorksWrapper: {
      width: '100%',
      maxWidth: 1100,
      alignSelf: 'center',
      alignItems: 'center',
      gap: 24,
    },
    half: { width: '100%', alignItems: 'center' },
    howItWorksImage: {
      width: '100%',
      maxWidth: 500,
      aspectRatio: 1,
      backgroundColor: 'transparent',
    },
    steps: { gap: 24 },
    step: { flexDirection: 'row', alignItems: 'center', gap: 20 },
    stepCircle: { ...circle(80), backgroundColor: colors.red },
    stepImage: { width: 50, height: 50, backgroundColor: 'transparent' },
    stepContent: { flexShrink: 1, gap: 4 },
    stepTitle: { ...typography('BOLD', 17, 23), color: colors.textMain },
    stepDescription: { ...typography('LIGHT', 15, 21), maxWidth: 200, color: colors.textMain },

    faqBlock: {
      width: '100%',
      maxWidth: 1100,
      alignSelf: 'center',
      gap: 24,
      paddingHorizontal: 16,
      paddingVertical: 32,
    },
    faqContents: { gap: 12 },
    faqItem: { borderWidth: 1, borderRadius: 10, borderColor: colors.borderColor },
    faqQuestion: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      minHeight: 54,
      paddingHorizontal: 16,
      paddingVertical: 8,
    },
    faqQuestionText: { ...typography('BOLD', 16, 22), flexShrink: 1, color: colors.textMain },
    faqAnswer: {
      ...typography('REGULAR', 15, 22),
      paddingHorizontal: 16,
      paddingBottom: 16,
      color: colors.textMain,
    },
  }) as const;

/** Of the page about gift cards. */
export const useGiftCardLandingStyle = makeResponsiveStyles((colors) => {
  const all = regular(colors);
  const buttons = { ...BUTTONS, flexDirection: 'row' } as const;
  return {
    defaultStyle: all,
    tabletPortraitStyle: { buttons },
    tabletLandscapeStyle: {
      buttons,
      intro: { ...all.intro, paddingTop: 60 },
      introTitle: { ...all.introTitle, ...typography('BOLD', 40, 50) },
      howItWorksWrapper: { ...all.howItWorksWrapper, flexDirection: 'row', gap: 0 },
      half: { width: '50%', alignItems: 'center' },
      stepCircle: { ...all.stepCircle, ...circle(90) },
      stepImage: { ...all.stepImage, width: 60, height: 60 },
    },
  };
});
