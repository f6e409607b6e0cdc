/*
 * Shows the points that can be spent on a banner and the lifetime figures on a card beside it. The
 * counts come from the parent, while the currency and the scheme's rules are read from the store.
 * Below the cards the rules appear in an accordion, if there are any and the customer may see
 * them.
 */
import { useWindowDimensions, View } from 'react-native';
import { selectLoyaltyData } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Vector } from '#/platform/ui/vector';
import { LOYALTY_PICTURES } from '../Images/loyaltyPictures';
import type { LoyaltyCounts } from '../Utils/tierRules';
import { ConfigAccordion } from './ConfigAccordion';
import { cardSurface } from './cardSurface';
import { FigureColumn } from './FigureColumn';
import { LoyaltyBanner } from './LoyaltyBanner';

interface StatsDashboardProps {
  /**
   * `available` may be negative and is then shown as 0, so -20 reads 0. The earned and used points
   * are passed on as they are.
   */
  readonly points: LoyaltyCounts;
  readonly screenName: string;
  /** The scheme isn't for this customer: its rules stay away. */
  readonly isNotShowLoyalty?: boolean;
}

/** The customer's points on two cards, and how they work. */
export function StatsDashboard({ points, screenName, isNotShowLoyalty }: StatsDashboardProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { textMain } = useColors();
  const { height } = useWindowDimensions();
  const currency = useAppSelector(selectCurrencySymbol);
  // Can be missing; the accordion is then left out, whatever `isNotShowLoyalty` says.
  const scheme = useAppSelector(selectLoyaltyData).points;
  // A quarter of the window, but never below the minimum: a height of 800 gives 200, while 480
  // would give 120 and is raised to 140. Both cards use it, so they stay equally tall.
  const size = { height: Math.max(height / 4, LEAST_HEIGHT) };
  // What the two columns have in common, spread into each before its own value and title.
  const column = { color: textMain, screenName };
  return (
    <K3VView screenName={screenName}>
      <View style={styles.cards}>
        <LoyaltyBanner screenName={screenName} style={[styles.card, size]}>
          <View style={styles.balance}>
            <K3VText screenName={screenName} style={styles.available}>
              {Math.max(points.available, 0)}
            </K3VText>
            <Vector svg={LOYALTY_PICTURES.COIN_STACK} width={50} height={50} />
          </View>
          <K3VText screenName={screenName} style={styles.total}>
            {texts.TOTAL_POINTS}
          </K3VText>
        </LoyaltyBanner>
        <K3VView screenName={screenName} style={[styles.card, styles.activity, size]}>
          <K3VText screenName={screenName} style={styles.title}>
            {texts.LIFETIME_ACTIVITY}
          </K3VText>
          <View style={styles.columns}>
            <FigureColumn {...column} value={points.earned} title={texts.EARNED} />
            <FigureColumn {...column} value={points.used} title={texts.REDEEMED} />
          </View>
        </K3VView>
      </View>
      {!isNotShowLoyalty && scheme && (
        <ConfigAccordion additionalPointsData={scheme} currency={currency} />
      )}
    </K3VView>
  );
}

/**
 * May stand below the component because it is read only on rendering, after the module has been
 * loaded.
 */
const LEAST_HEIGHT = 140;

/**
 * `card` gives both halves the same width and padding. `activity` follows it in the style array,
 * so where the two overlap the card surface wins.
 */
const useStyles = makeStyles((colors) => ({
  cards: { flexDirection: 'row', gap: 16 },
  card: { flex: 1, justifyContent: 'center', padding: 16, borderRadius: 12 },
  balance: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  available: { ...typography('BOLD', 36), color: colors.defaultWhite },
  total: { ...typography('MEDIUM', 16), color: colors.defaultWhite },
  activity: { ...cardSurface(colors), gap: 16 },
  title: { ...typography('SEMI_BOLD', 16), color: colors.textMain, textAlign: 'center' },
  columns: { flexDirection: 'row' },
}));
