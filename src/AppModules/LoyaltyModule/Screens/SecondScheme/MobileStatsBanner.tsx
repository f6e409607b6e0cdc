/*
 * Draws the phone's banner: the available balance with a coin picture on top, and the earned and
 * used figures in two columns below. It keeps no state of its own; the figures come in as counts,
 * and the height follows the window. Being memoized, it renders again for new props, texts,
 * colours or window sizes.
 */
import { memo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { FigureColumn } from '../../Components/FigureColumn';
import { LoyaltyBanner } from '../../Components/LoyaltyBanner';
import { LOYALTY_PICTURES } from '../../Images/loyaltyPictures';
import type { LoyaltyCounts } from '../../Utils/tierRules';

interface MobileStatsBannerProps {
  /**
   * A negative available balance is shown as 0, so -30 reads "0"; earned and used are passed on as
   * they are, and earned may be undefined.
   */
  readonly points: LoyaltyCounts;
  readonly screenName: string;
}

/** The customer's points at the top of a phone. */
export const MobileStatsBanner = memo(function MobileStatsBanner({
  points,
  screenName,
}: MobileStatsBannerProps) {
  // useStyles and LEAST_HEIGHT are constants declared further down. That works because they are
  // read at render, after the whole module has run.
  const styles = useStyles();
  const texts = useTexts();
  const { defaultWhite } = useColors();
  // The banner takes a quarter of the window: 800 gives 200, while 500 would give 125 and is
  // raised to 160. The hook makes it follow a rotation.
  const { height } = useWindowDimensions();
  const column = { color: defaultWhite, screenName };
  return (
    <LoyaltyBanner
      screenName={screenName}
      style={[styles.banner, { height: Math.max(height / 4, LEAST_HEIGHT) }]}
    >
      <View style={styles.balance}>
        <K3VText screenName={screenName} style={styles.available}>
          {Math.max(points.available, 0)}
        </K3VText>
        <Vector svg={LOYALTY_PICTURES.COIN_STACK} width={50} height={50} />
        <K3VText screenName={screenName} style={styles.total}>
          {texts.TOTAL_POINTS}
        </K3VText>
      </View>
      <View style={styles.columns}>
        <FigureColumn {...column} value={points.earned} title={texts.EARNED} />
        <FigureColumn {...column} value={points.used} title={texts.REDEEMED} />
      </View>
    </LoyaltyBanner>
  );
});

/** In a low window its rows still stand apart. */
const LEAST_HEIGHT = 160;

const useStyles = makeStyles((colors) => ({
  banner: { width: '100%', justifyContent: 'space-evenly', paddingHorizontal: 16 },
  balance: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  available: { ...typography('BOLD', 40), color: colors.defaultWhite },
  total: { flexShrink: 1, ...typography('MEDIUM', 16), color: colors.defaultWhite },
  columns: { flexDirection: 'row' },
}));
