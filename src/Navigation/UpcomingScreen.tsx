import { Pressable, Text, View } from 'react-native';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isOverlay, SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';

const HOME = SCREEN_OPTIONS.HOME.route_name;
const START: readonly string[] = [HOME, SCREEN_OPTIONS.HOME_SCREEN.route_name];

/** Stands where a screen is still to be built, and says which. */
export function UpcomingScreen({ title, navigation, route }: ScreenProps & { title: string }) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const canGoBack = navigation.canGoBack();
  const isOver = isLandscapeMode(useScreenModes()) && isOverlay(route.name);
  const isStart = !canGoBack && START.includes(route.name);
  return (
    <View style={[styles.page, isOver && styles.dimmed]}>
      <View style={styles.card}>
        <View style={styles.badge}>
          <K3VIcon name={FONT_ICON.FOOD_MENU} size={32} color={colors.primaryColor} />
        </View>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <Text style={styles.note}>This screen is still being built.</Text>
        {isStart ? null : (
          <Pressable
            role="button"
            style={styles.button}
            onPress={() => (canGoBack ? navigation.goBack() : handleNavigation(HOME))}
          >
            <Text style={styles.label}>{canGoBack ? texts.BACK : texts.GO_TO_HOME_PAGE}</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  dimmed: { backgroundColor: colors.mapOverlay },
  card: {
    width: '100%',
    maxWidth: 420,
    alignItems: 'center',
    gap: 12,
    paddingVertical: 40,
    paddingHorizontal: 24,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: colors.shadowGrey,
    backgroundColor: colors.white,
  },
  badge: {
    width: 72,
    height: 72,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 36,
    backgroundColor: colors.grey,
  },
  title: {
    fontFamily: FONT_FAMILY.BOLD,
    fontSize: 22,
    color: colors.textMain,
    textAlign: 'center',
  },
  note: { fontFamily: FONT_FAMILY.REGULAR, fontSize: 15, color: colors.textGrey },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    marginTop: 12,
    paddingHorizontal: 28,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: colors.primaryColor,
  },
  label: { fontFamily: FONT_FAMILY.BOLD, fontSize: 15, color: colors.primaryColor },
}));
