/*
 * Draws a tab's icon in the colour it is given, and a small text badge over it while that badge is
 * new. Which glyph, test ids and badge belong to a route is looked up by `getRouteData`.
 */
import { View } from 'react-native';
import { isNewBadgeExpired } from '#/AppModules/Top10Module/newBadge';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { VIEW_SELECTED } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { AnimatedBadge } from '../Header/AnimatedBadge';
import { getRouteData } from './tabIcons';

const SIZE = 28;

interface TabIconProps {
  readonly routeName: string;
  readonly focused: boolean;
  readonly color: string;
}

function TabIcon({ routeName, focused, color }: TabIconProps) {
  const styles = useStyles();
  const texts = useTexts();
  const row = getRouteData(routeName, focused);
  // A route without a row draws nothing; the hooks stand above this return so that they run either
  // way.
  if (!row) return null;
  // The expiry is asked for only if the row names a badge, which is a key into the texts and not
  // the text itself.
  const badge = row.badge && !isNewBadgeExpired() ? texts[row.badge] : undefined;
  return (
    <View style={styles.icon}>
      <K3VIcon
        screenName={row.screenName}
        id={row.id && focused ? `${row.id}${VIEW_SELECTED}` : row.id}
        name={row.glyph}
        size={SIZE}
        color={color}
      />
      {badge ? <AnimatedBadge text={badge} styles={styles} /> : null}
    </View>
  );
}

/**
 * A plain function that returns an element, so the hooks belong to TabIcon and not to the
 * component that calls this in a loop.
 */
export const renderTabIcon = (
  { route }: { readonly route: { readonly name: string } },
  { focused, color }: Pick<TabIconProps, 'focused' | 'color'>,
) => <TabIcon routeName={route.name} focused={focused} color={color} />;

const useStyles = makeStyles((colors) => ({
  icon: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  badge: {
    position: 'absolute',
    top: -5,
    paddingHorizontal: 5,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.yumviaPrimaryColor,
  },
  badgeText: { ...typography('BOLD'), fontSize: 8, color: colors.defaultWhite },
}));
