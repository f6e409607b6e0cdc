/*
 * Draws a card with an icon, the title it is given, a fixed note and at most one button. The
 * button goes back if there is somewhere to go back to, and otherwise leads home.
 */
import { Text, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CardButton, CardPage } from '#/K3VBaseModule/Navigation/CardPage';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { brandText, brandTint } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

const HOME = SCREEN_OPTIONS.HOME.route_name;
/**
 * Both names count as the start, since either may be the first screen.
 */
const START: readonly string[] = [HOME, SCREEN_OPTIONS.HOME_SCREEN.route_name];

/** Stands where a screen is still to be built, and says which. */
export function UpcomingScreen({ title, navigation, route }: ScreenProps & { title: string }) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  // The button's label and its action both depend on this one value, so they can't disagree.
  const canGoBack = navigation.canGoBack();
  // On `HOME` with nothing below, a button would only lead to where the visitor already is, so it
  // is left out. On another route with nothing below, it leads home.
  const isStart = !canGoBack && START.includes(route.name);
  return (
    <CardPage>
      <View style={styles.badge}>
        <K3VIcon name={FONT_ICON.FOOD_MENU} size={32} color={brandText(colors)} />
      </View>
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.note}>This screen is still being built.</Text>
      {isStart ? null : (
        <CardButton
          title={canGoBack ? texts.BACK : texts.GO_TO_HOME_PAGE}
          onPress={() => (canGoBack ? navigation.goBack() : handleNavigation(HOME))}
        />
      )}
    </CardPage>
  );
}

/**
 * Only the icon takes its colour from `useColors` directly, because it gets it as a prop.
 */
const useStyles = makeStyles((colors) => ({
  badge: {
    ...circle(72),
    backgroundColor: brandTint(colors),
  },
  title: {
    ...typography('BOLD'),
    fontSize: 22,
    color: colors.textMain,
    textAlign: 'center',
  },
  note: { ...typography('REGULAR'), fontSize: 15, color: colors.textGrey },
}));
