/*
 * Turns the list from `useTabs` into the screens of a tab navigator. The same list feeds the
 * preloads, so that a route's screen can be loaded before it is opened, as TabBar asks for when a
 * press begins.
 */
import { type ComponentType, useEffect } from 'react';
import { addPreloads } from '#/K3VBaseModule/Navigation/preloadRoute';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { TabNavigator } from '#/platform/ui/tabNavigator';
import { screenLayout } from '../ScreenBoundary';
import { TabBar } from './TabBar';
import { TabHeader } from './TabHeader';
import { useTabs } from './useTabs';

/** The bottom tabs of narrow layouts. */
export default function TabNavigation() {
  const tabs = useTabs();
  // What `addPreloads` returns becomes the effect's cleanup. The effect runs again whenever `tabs`
  // is a new array.
  useEffect(() => addPreloads(tabs.map(({ route, screen }) => [route, screen])), [tabs]);
  return (
    <TabNavigator.Navigator
      // A browser's back button leads through every page seen, a phone's to the first tab.
      backBehavior={isWeb() ? 'fullHistory' : 'firstRoute'}
      screenLayout={screenLayout}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ header: (props) => <TabHeader {...props} /> }}
    >
      {tabs.map(({ route, screen, options }) => (
        <TabNavigator.Screen
          key={route}
          name={route}
          component={screen as unknown as ComponentType}
          options={options}
        />
      ))}
    </TabNavigator.Navigator>
  );
}
