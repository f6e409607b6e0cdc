import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, useEffect } from 'react';
import { addPreloads } from '#/K3VBaseModule/Navigation/preloadRoute';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { TabBar } from './TabBar';
import { TabHeader } from './TabHeader';
import { useTabs } from './useTabs';

const Tabs = createBottomTabNavigator();

/** The bottom tabs of narrow layouts. */
export default function TabNavigation() {
  const tabs = useTabs();
  useEffect(() => addPreloads(tabs.map(({ route, screen }) => [route, screen])), [tabs]);
  return (
    <Tabs.Navigator
      // A browser's back button leads through every page seen, a phone's to the first tab.
      backBehavior={isWeb() ? 'fullHistory' : 'firstRoute'}
      tabBar={(props) => <TabBar {...props} />}
      screenOptions={{ header: (props) => <TabHeader {...props} /> }}
    >
      {tabs.map(({ route, screen, options }) => (
        <Tabs.Screen
          key={route}
          name={route}
          component={screen as unknown as ComponentType}
          options={options}
        />
      ))}
    </Tabs.Navigator>
  );
}
