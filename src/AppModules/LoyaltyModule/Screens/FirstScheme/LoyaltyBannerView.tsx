/*
 * Shows a points balance in white on a banner, next to a large faded icon, with the banner's coins
 * switched off. The number arrives ready from the caller and is printed as it is, 0 included. No
 * state is kept here; the theme and the wide flag decide the look.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { LoyaltyBanner } from '../../Components/LoyaltyBanner';
import { SCREEN_NAME, SCREEN_VIEW_ID } from './LoyaltyViewIds';

const SCREEN = SCREEN_NAME.LOYALTY_SCREEN;

/** The balance. */
export function LoyaltyBannerView({ value }: { readonly value: number }) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // The icon takes its colour as a prop and not through the style table, hence the separate read
  // of the palette.
  const { defaultWhite } = useColors();
  return (
    <LoyaltyBanner
      screenName={SCREEN}
      id={SCREEN_VIEW_ID.LOYALTY_BANNER_VIEW}
      hasCoins={false}
      style={[styles.banner, isWide && styles.wideBanner]}
    >
      <View>
        <K3VText style={styles.label}>{texts.AVAILABLE_LOYALTY_POINTS}</K3VText>
        <K3VText screenName={SCREEN} id={SCREEN_VIEW_ID.LOYALTY_POINTS_TEXT} style={styles.balance}>
          {value}
        </K3VText>
      </View>
      <K3VIcon
        icon={FONT_ICON.LOYALTY_POINTS}
        size={60}
        color={defaultWhite}
        style={styles.glyph}
      />
    </LoyaltyBanner>
  );
}

/**
 * The margin is 16 all round; wideBanner, applied after it, clears the top and the sides, which
 * leaves 16 below.
 */
const useStyles = makeStyles((colors) => ({
  banner: {
    height: 90,
    borderRadius: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
    margin: 16,
  },
  // As wide as the list below it, whose pane brings the margin.
  wideBanner: { marginTop: 0, marginHorizontal: 0 },
  label: { ...typography('MEDIUM', 14), color: colors.defaultWhite },
  balance: { ...typography('BOLD', 32), color: colors.defaultWhite },
  glyph: { opacity: 0.5 },
}));
