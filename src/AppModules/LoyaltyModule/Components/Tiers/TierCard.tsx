/*
 * Draws one loyalty level as a card: a coloured header with a pointer, then its bonuses or,
 * without them, the points it starts from. Colours follow the position in the list, and the size
 * follows the device and the number of cards. Marks for the current and the locked state are added
 * last.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Vector } from '#/platform/ui/vector';
import { LOYALTY_PICTURES } from '../../Images/loyaltyPictures';
import { CARD_BG_COLOR, CARD_BORDER_COLOR, CARD_BORDER_TOP_COLOR } from '../../LoyaltyConstants';
import { isSelectedTier } from '../../Utils/loyaltyRules';
import type { TierCard as Tier } from '../../Utils/tierRules';
import { RenderLockView, RenderTierSelectedIconView } from './TierMarks';

interface TierCardProps {
  readonly tier: Tier;
  /**
   * Affects the width on a wide site only; elsewhere the window's width decides.
   */
  readonly position: number;
  /** How many stand side by side on a wide site. */
  readonly count: number;
  readonly earnedPoints: number;
  readonly activeTier: string;
  readonly isLandscapeDevice: boolean;
  readonly screenName: string;
}

/** Levels beyond the tables look like the last one there. */
function lookOf(position: number, colors: Palette) {
  // `??` matters here, since the first place is 0 and `||` would turn it into 2. Position 1 stays
  // 1, and position 5 finds nothing and becomes 2. The narrow type lets the result index the
  // colour tables.
  const place = ([0, 1] as const).find((at) => at === position) ?? 2;
  return {
    border: colors[CARD_BORDER_COLOR[place]],
    pointer: colors[CARD_BORDER_TOP_COLOR[place]],
    gradient: CARD_BG_COLOR[place].map((name) => colors[name]),
  };
}

/** A level: where it starts, what it brings, and how far it is. */
export function TierCard({
  tier,
  position,
  count,
  earnedPoints,
  activeTier,
  isLandscapeDevice,
  screenName,
}: TierCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { width } = useWindowDimensions();
  const look = lookOf(position, useColors());
  // Decided from the name, the earned points and the active level together, not by comparing names
  // here.
  const isCurrent = isSelectedTier({ name: tier.tierName, earnedPoints, activeTier });
  // Landscape alone isn't enough: a landscape device outside the web keeps the size for narrow
  // screens. On the site two cards get 30% each, as 84 / 2 is capped, three get 28% and four get
  // 21%.
  const isWideSite = isLandscapeDevice && isWeb();
  // Three fill the row; of more each gets its share of it.
  const size = isWideSite
    ? { width: `${Math.min(30, 84 / count)}%` as const, minHeight: 300 }
    : { width: width * 0.6, minHeight: 350 };
  // Formatted once for both places that show it, the header and the sentence on a card without
  // bonuses.
  const start = plainFigure(tier.rangeStartsFrom);
  // Only undefined means unlocked; a remainder of 0 would still show the lock.
  const isLocked = tier.unlockToPoint !== undefined;
  // Later styles win, so the look's border colour and the size go on top of the base card. The
  // current card grows in landscape only. On a wide site a locked card is faded as a whole, lock
  // included.
  return (
    <K3VView
      screenName={screenName}
      style={[
        styles.card,
        size,
        { borderColor: look.border },
        isWideSite && styles.leastWidth,
        isLandscapeDevice && isCurrent && styles.current,
        isWideSite && isLocked && styles.locked,
      ]}
    >
      <K3VLinearGradient screenName={screenName} colors={look.gradient} style={styles.header}>
        <K3VText role="heading" aria-level={3} screenName={screenName} style={styles.name}>
          {tier.tierName}
        </K3VText>
        <K3VText screenName={screenName} style={styles.start}>
          {start}
        </K3VText>
      </K3VLinearGradient>
      <View style={[styles.pointer, { borderTopColor: look.pointer }]} />
      {tier.tierBonuses && tier.tierBonuses.length > 0 ? (
        <ScrollView
          nestedScrollEnabled
          tabIndex={0}
          aria-label={tier.tierName}
          style={styles.rules}
        >
          {tier.tierBonuses.map((rule, at) => (
            <View key={at} style={styles.rule}>
              <K3VText aria-hidden style={styles.ruleText}>
                •
              </K3VText>
              <K3VText screenName={screenName} style={[styles.ruleText, styles.sentence]}>
                {rule}
              </K3VText>
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.bare}>
          <Vector svg={LOYALTY_PICTURES.COIN_STACK} width={96} height={96} />
          <K3VText style={styles.bareText}>
            {texts.formatString(texts.POINTS_REDEEM_AT, start)}
          </K3VText>
        </View>
      )}
      {isCurrent && <RenderTierSelectedIconView screenName={screenName} />}
      {isLocked && (
        <RenderLockView
          unlockToPoint={tier.unlockToPoint}
          cardBgColor={look.gradient}
          screenName={screenName}
        />
      )}
    </K3VView>
  );
}

/**
 * Shared by the header and the pointer, whose two side borders of 65 add up to exactly this width.
 * Changed in one place only, the pointer would no longer meet the header's edges.
 */
const HEADER_WIDTH = 130;
/**
 * Counts on both sides: the least width of 156 leaves 140 inside, enough for the header's 130.
 */
const BORDER = 8;
/** The bands are light: the white letters stand out by their shadow. */
const SHADED = {
  textShadowColor: 'rgba(0, 0, 0, 0.75)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};

/**
 * `pointer` is a box without size whose borders form a triangle: the transparent sides leave only
 * the top border visible, pointing down. `rules` has a fixed height and doesn't grow, so a long
 * list of bonuses scrolls inside the card instead of stretching it.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    alignItems: 'center',
    borderWidth: BORDER,
    borderRadius: 20,
    // Leaves the pill its place.
    paddingBottom: 72,
    backgroundColor: colors.greyDark,
  },
  leastWidth: { minWidth: 156 },
  current: {
    transform: [{ scale: 1.1 }],
    boxShadow: '0 8px 22px rgba(0, 0, 0, 0.32)',
  },
  locked: { opacity: 0.6 },
  header: { width: HEADER_WIDTH, alignItems: 'center', paddingVertical: 12 },
  name: { ...typography('BOLD', 18), ...SHADED, color: colors.defaultWhite },
  start: { ...typography('BOLD', 16), ...SHADED, color: colors.defaultWhite },
  pointer: {
    width: 0,
    height: 0,
    borderLeftWidth: HEADER_WIDTH / 2,
    borderRightWidth: HEADER_WIDTH / 2,
    borderTopWidth: 20,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  // 40 below the header, whose pointer takes half of it.
  rules: { width: '100%', height: 200, flexGrow: 0, marginTop: 20, paddingHorizontal: 12 },
  // The bonuses are known only once a menu is.
  bare: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  bareText: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain, textAlign: 'center' },
  rule: { flexDirection: 'row', gap: 6, marginBottom: 8 },
  ruleText: { ...typography('REGULAR', 13, 18), color: colors.textMain },
  sentence: { flex: 1 },
}));
