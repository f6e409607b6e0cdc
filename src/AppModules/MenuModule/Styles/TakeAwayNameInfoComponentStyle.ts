import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { menuTables } from './menuTables';

/** The menu's block of the takeaway's name and details. The cards of the lists borrow from it. */
export const useTakeAwayNameInfoComponentStyle = makeResponsiveStyles((colors) => {
  const row = { flexDirection: 'row', alignItems: 'center' } as const;
  const name = { ...typography('BOLD', 22, 28), color: colors.textMain } as const;
  const logo = (size: number) => ({ width: size, height: size, borderRadius: 12 });
  const logoFrame = {
    alignSelf: 'center',
    marginTop: -40,
    padding: 4,
    borderRadius: 16,
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.15)',
  } as const;
  return menuTables(
    {
      takeAwayInfoContainer: { backgroundColor: colors.white },
      takeAwayNameInfoComponentContainer: { paddingHorizontal: 16, paddingBottom: 12, rowGap: 8 },
      takeAwayNameInfoComponentAdditionalStyles: {},
      leftContainerStyle: { alignItems: 'center', rowGap: 6 },
      leftContainerStyleEventorder: { alignItems: 'center', rowGap: 6 },
      rightContainerStyle: { alignItems: 'center', rowGap: 6 },
      takeAwayNameBlock: { ...row, justifyContent: 'center', columnGap: 8 },
      takeawayNameStyle: { ...name, flexShrink: 1, textAlign: 'center' },
      takeawayNameStyleSmall: {},
      taDetailsContainer: { ...row, flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
      distanceAndDelivery: { ...row, flexWrap: 'wrap', justifyContent: 'center', columnGap: 6 },
      distanceTextStyle: { flexShrink: 1, fontSize: setFont(12), lineHeight: setFont(16) },
      addressContainer: { ...row, justifyContent: 'center', columnGap: 4 },
      addressIcon: { color: colors.textGrey },
      addressTextStyle: {
        ...typography('REGULAR', 13, 18),
        color: colors.textGrey,
        flexShrink: 1,
      },
      infoAndRatingWrapper: { ...row, justifyContent: 'center', columnGap: 12 },
      infoTextStyle: { ...typography('SEMI_BOLD', 13, 18), color: colors.blue },
      aboutIcon: { color: colors.blue },
      aboutLink: { ...row, columnGap: 4 },
      line: { ...row, columnGap: 2 },
      taLogoImageView: logoFrame,
      taLogoImage: logo(70),
    },
    {
      landscape: {
        takeAwayNameInfoComponentContainer: {
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          padding: 20,
          columnGap: 24,
        },
        takeAwayNameInfoComponentAdditionalStyles: { borderRadius: 16 },
        leftContainerStyle: { flex: 1, alignItems: 'flex-start', rowGap: 6 },
        leftContainerStyleEventorder: { flex: 1, alignItems: 'flex-start', rowGap: 6 },
        rightContainerStyle: { alignItems: 'flex-end', rowGap: 8 },
        takeAwayNameBlock: { ...row, columnGap: 12 },
        takeawayNameStyle: { ...name, ...typography('BOLD', 28, 34) },
        taDetailsContainer: { ...row, flexWrap: 'wrap', gap: 12 },
        distanceAndDelivery: { ...row, flexWrap: 'wrap', columnGap: 8 },
        addressContainer: { ...row, columnGap: 4 },
        infoAndRatingWrapper: { ...row, columnGap: 16 },
        taLogoImageView: { ...logoFrame, marginTop: 0 },
        taLogoImage: logo(80),
      },
    },
  );
});
