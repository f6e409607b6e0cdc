/*
 * Shows the customer's level and points in a coloured header above the tier cards. Level and
 * points come in as props, while the tiers are read from the store; all three go on to
 * TierCardView, so header and cards rest on the same figures. Landscape and web together enlarge
 * the header, whereas the cards get isLandscapeDevice alone.
 */
import { View } from 'react-native';
import { selectLoyaltyData } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Vector } from '#/platform/ui/vector';
import { LOYALTY_PICTURES } from '../../Images/loyaltyPictures';
import { SCREEN_NAME, SILVER } from '../../LoyaltyConstants';
import { cardSurface } from '../cardSurface';
import { RenderCommonContentView } from '../RenderCommonContentView';
import { TierCardView } from './TierCardView';

interface TierStatusProps {
  /**
   * Left undefined, it becomes SILVER, so the header and the cards still have a level to work
   * with.
   */
  readonly activeTier?: string;
  readonly earnedPoints?: number;
  readonly isLandscapeDevice: boolean;
  readonly screenName: string;
}

/** The customer's level, and what each level brings. */
export function TierStatus({
  activeTier = SILVER,
  earnedPoints = 0,
  isLandscapeDevice,
  screenName,
}: TierStatusProps) {
  const styles = useStyles();
  const texts = useTexts();
  const tiers = useAppSelector(selectLoyaltyData).tiers;
  // A landscape device in the native app fails the second test and keeps the small header, at
  // least 70 high with text of 12 instead of 150 and 20.
  const isWideSite = isLandscapeDevice && isWeb();
  // Later styles win, so largeText replaces the font of headerText when present, and a false entry
  // is ignored. The points' text nests this array in another, which is flattened the same way.
  const text = [styles.headerText, isWideSite && styles.largeText];
  return (
    <RenderCommonContentView title={texts.TIER_STATUS} isLandscapeDevice={isLandscapeDevice}>
      <K3VView screenName={screenName} style={styles.card}>
        <View style={[styles.header, isWideSite && styles.tallHeader]}>
          <K3VText screenName={screenName} style={text}>
            {texts.formatString(texts.LEVEL_WITH_FRONT_SPACE, activeTier.toUpperCase()).trim()}
          </K3VText>
          <View style={styles.coin}>
            <Vector svg={LOYALTY_PICTURES.COIN_HEADER} width={36} height={36} />
          </View>
          <K3VText screenName={screenName} style={[text, styles.atEnd]}>
            {texts.formatString(texts.YOU_HAVE_EARNED_POINTS, earnedPoints)}
          </K3VText>
        </View>
        <TierCardView
          earnedPoints={earnedPoints}
          activeTier={activeTier}
          tierData={tiers}
          isLandscapeDevice={isLandscapeDevice}
          screenName={SCREEN_NAME.LOYALTY_TIER_CARD_VIEW_WEB}
        />
      </K3VView>
    </RenderCommonContentView>
  );
}

/**
 * Both texts have flex 1, so they take equal widths and hold the coin in the middle. Hiding the
 * overflow trims the header's square corners to the card's radius of 12.
 */
const useStyles = makeStyles((colors) => ({
  card: { ...cardSurface(colors), overflow: 'hidden' },
  header: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: colors.primaryColor,
  },
  tallHeader: { minHeight: 150, paddingHorizontal: 32 },
  headerText: { flex: 1, ...typography('BOLD', 12), color: colors.buttonTextColor },
  largeText: typography('BOLD', 20),
  atEnd: { textAlign: 'right' },
  coin: { ...circle(48), backgroundColor: colors.defaultWhite },
}));
