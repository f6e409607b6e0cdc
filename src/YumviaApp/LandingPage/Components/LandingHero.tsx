/*
 * Draws the top of the landing page: a shaded gradient over the brand colour, faint icons behind,
 * then the logo, the app's name and the tagline. LandingHero lays out the icons from the SCATTERED
 * table and leaves the sentence to Tagline, which joins it from localized pieces. It takes no
 * props; texts, colours and the safe area come from hooks.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Logo } from '#/K3VBaseModule/Images/Logo/Logo';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Glyph } from '#/K3VBaseModule/UI/CustomUI/Icons/Glyph';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { buildKeys } from '#/platform/build/buildKeys';
import { SCREEN_NAME, VIEW_ID } from '../LandingConstants';

/**
 * One icon of the background. Positions are shares of the hero's size, so they follow the screen,
 * while size is fixed and turn is in degrees, negative for anticlockwise. In a hero 400 wide, a
 * left of 84% starts at 336, and a size of 46 ends at 382. The icon also serves as the React key,
 * so each may appear only once in the table.
 */
type Place = readonly [
  icon: IconName,
  left: `${number}%`,
  top: `${number}%`,
  size: number,
  turn: number,
];

/** Over the brand's colour, so that white texts read well on any. */
const SHADE = ['rgba(17,17,17,0.2)', 'rgba(17,17,17,0.42)'];

/** Strewn over the background, clear of the texts. */
const SCATTERED: readonly Place[] = [
  [FONT_ICON.FORK_SPOON, '6%', '10%', 54, -18],
  [FONT_ICON.DELIVERY, '74%', '8%', 62, 10],
  [FONT_ICON.GROCERY, '84%', '44%', 46, 16],
  [FONT_ICON.COLLECTION, '3%', '50%', 50, 12],
  [FONT_ICON.HEART_STROKE, '16%', '82%', 34, -10],
  [FONT_ICON.DISCOUNTS, '72%', '80%', 42, -14],
  [FONT_ICON.MAP, '42%', '2%', 30, 0],
];

function Tagline() {
  const texts = useTexts();
  const styles = useStyles();
  // Each piece has its own view id and is either plain or bold. It is a function returning
  // elements, not a component, so it adds no level of its own to the tree.
  const part = (id: string, text: string, isStrong = false) => (
    <K3VText
      screenName={SCREEN_NAME.LANDING}
      id={id}
      style={isStrong ? styles.strong : styles.part}
    >
      {text}
    </K3VText>
  );
  // The pieces follow each other without a separator. Only the word for "and" gets its spaces
  // here, so the first and last texts must bring the space that parts them from the bold words.
  // The order is fixed, and translations have to read well in it.
  return (
    <K3VText screenName={SCREEN_NAME.LANDING} id={VIEW_ID.DESCRIPTION} style={styles.tagline}>
      {part(VIEW_ID.WE_DONT_CHARGE_ANY_COMMISSION, texts.WE_DONT_CHARGE_ANY_COMMISSION)}
      {part(VIEW_ID.EXC_DISCOUNT, texts.EXC_DISCOUNT, true)}
      {part(VIEW_ID.AND, ` ${texts.AND} `)}
      {part(VIEW_ID.OFFERS, texts.OFFERS, true)}
      {part(VIEW_ID.NOW_ORDER_YOUR_FAVORITE_FOOD, texts.NOW_ORDER_YOUR_FAVORITE_FOOD)}
    </K3VText>
  );
}

/** The product's name and what it stands for. */
export function LandingHero() {
  const styles = useStyles();
  // The inset is added to the padding and not to the background, so the colour runs up behind the
  // status bar while the content stays below it: an inset of 47 gives a padding of 95.
  const { top } = useSafeAreaInsets();
  return (
    <K3VLinearGradient colors={SHADE} style={[styles.hero, { paddingTop: top + 48 }]}>
      <View aria-hidden style={styles.background}>
        {SCATTERED.map(([name, left, top, size, turn]) => (
          <View
            key={name}
            style={[styles.scattered, { left, top, transform: [{ rotate: `${turn}deg` }] }]}
          >
            <Glyph name={name} size={size} color="#ffffff" />
          </View>
        ))}
      </View>
      <Logo size={72} />
      <K3VText role="heading" aria-level={1} style={styles.name}>
        {buildKeys.APP_NAME}
      </K3VText>
      <Tagline />
    </K3VLinearGradient>
  );
}

/**
 * The hero's own background colour is what shows through the translucent gradient; without it the
 * white texts would lie on whatever is behind. It grows to fill spare height, and its hidden
 * overflow cuts off icons that reach past the edge on a narrow screen.
 */
const useStyles = makeStyles((colors) => ({
  hero: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    paddingHorizontal: 32,
    paddingBottom: 56,
    backgroundColor: colors.primaryColor,
  },
  background: { position: 'absolute', inset: 0 },
  scattered: { position: 'absolute', opacity: 0.14 },
  name: {
    marginTop: 12,
    ...typography('BLACK', 34),
    letterSpacing: -0.5,
    color: colors.defaultWhite,
  },
  tagline: {
    maxWidth: 380,
    marginTop: 12,
    fontSize: setFont(16),
    lineHeight: setFont(24),
    textAlign: 'center',
    color: colors.defaultWhite,
  },
  part: { color: colors.defaultWhite },
  strong: { ...typography('BOLD'), color: colors.defaultWhite },
}));
