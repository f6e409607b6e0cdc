/*
 * Draws one link for each route of the tab navigator, with its icon, label and badge. For each
 * route `targetOf` says where a press leads, which may be another screen than the tab; the link's
 * address and the preloading follow that target, while the press itself goes to `onTabPress` with
 * the tab's route. The order of the tabs and the one in front come from the navigator's state, and
 * labels and badges from its descriptors.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useLinkBuilder } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { preloadRoute } from '#/K3VBaseModule/Navigation/preloadRoute';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useIsKeyboardShown } from '#/K3VBaseModule/Utils/useIsKeyboardShown';
import { renderTabIcon } from './TabIcon';
import type { Target } from './tabTarget';
import { useTabPress } from './useTabPress';

/**
 * The height without the inset at the foot. With an inset of 34 the bar is 94 high, and its
 * padding of 34 leaves 60 for the tabs.
 */
const HEIGHT = 60;

/** On the site the tabs are links to pages; a phone calls them tabs. */
const roleProps = (isFocused: boolean) =>
  isWeb()
    ? { 'aria-current': isFocused ? ('page' as const) : undefined }
    : { role: 'tab' as const, 'aria-selected': isFocused };

/** The sections of the app, at the foot of narrow layouts. */
export function TabBar({ state, descriptors, navigation, insets }: BottomTabBarProps) {
  const styles = useStyles();
  const colors = useColors();
  const { buildHref } = useLinkBuilder();
  const { onTabPress, targetOf } = useTabPress();
  const isKeyboardShown = useIsKeyboardShown();

  const routes = state.routes as (Target & { readonly key: string })[];
  const front = routes[state.index];
  // A style may be a nested array, so it is flattened before `display` is read. This is how a
  // screen in front hides the bar.
  const barStyle = StyleSheet.flatten(front && descriptors[front.key]?.options.tabBarStyle);
  // This return has to stay below all the hooks, since their number must not change when the
  // keyboard opens.
  if (isKeyboardShown || barStyle?.display === 'none') return null;

  return (
    <View
      role={isWeb() ? 'navigation' : 'tablist'}
      style={[styles.bar, { height: HEIGHT + insets.bottom, paddingBottom: insets.bottom }]}
    >
      {routes.map((route) => {
        // Comparing by identity works because `front` was taken from this same array.
        const isFocused = route === front;
        // Only an undefined badge is left out further down, so a count of 0 would be drawn.
        const { tabBarLabel, tabBarBadge } = descriptors[route.key]?.options ?? {};
        const target = targetOf(route);
        // A tab that leads to itself gets an address built with its params, or '/' if none can be
        // built. Any other target is passed by its name alone.
        const isTab = target.name === route.name;
        const color = isFocused ? brandText(colors) : colors.textMain;
        return (
          <K3VLinkButton
            key={route.key}
            to={isTab ? (buildHref(route.name, route.params) ?? '/') : { screen: target.name }}
            {...roleProps(isFocused)}
            style={styles.tab}
            onPressIn={() => preloadRoute(target.name)}
            action={() => {
              // Lists go back to their top when the tab that shows them is pressed again.
              if (isFocused && isTab) {
                navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
              }
              onTabPress(route);
            }}
          >
            {renderTabIcon({ route }, { focused: isFocused, color })}
            <Text
              numberOfLines={1}
              style={[styles.label, isFocused && styles.focusedLabel, { color }]}
            >
              {String(tabBarLabel)}
            </Text>
            {tabBarBadge === undefined ? null : (
              <View style={styles.badge}>
                <Text style={styles.badgeText}>{tabBarBadge}</Text>
              </View>
            )}
          </K3VLinkButton>
        );
      })}
    </View>
  );
}

/**
 * The badge starts 4 to the right of the tab's middle. The icon is 28 wide and centred, so it ends
 * at 14, and the badge covers its last 10. A radius of 9 is half of the height of 18, which makes
 * a single digit's badge a circle.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    flexDirection: 'row',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.shadowGrey,
    backgroundColor: colors.white,
    boxShadow: '0 -1px 5px rgba(0,0,0,0.08)',
  },
  tab: {
    flex: 1,
    maxWidth: 150,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 14,
  },
  // A long word may reach a little into the free room of the tabs beside it.
  label: { ...typography('SEMI_BOLD', 12, 16), marginHorizontal: -4 },
  focusedLabel: { ...typography('BOLD', 13) },
  badge: {
    position: 'absolute',
    top: 4,
    left: '50%',
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    marginLeft: 4,
    paddingHorizontal: 4,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: colors.white,
    backgroundColor: colors.red,
  },
  badgeText: { ...typography('BOLD'), fontSize: 10, color: colors.defaultWhite },
}));
