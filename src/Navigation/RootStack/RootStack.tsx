/*
 * Turns the route lists for the present inputs into one navigator: plain screens first, then
 * modals and hybrids in groups whose shared options depend on the width. `useRootInputs` feeds
 * `getRootRoutes`, and the same definitions serve twice, as screen elements and as the code to
 * preload under each route name. When an input such as the sign-in changes, the lists change with
 * it.
 */
import { type ComponentType, useLayoutEffect } from 'react';
import { addPreloads } from '#/K3VBaseModule/Navigation/preloadRoute';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { RootNavigator, stackOptions } from '#/platform/ui/stackNavigator';
import type { StackHeaderProps } from '#/platform/ui/stackNavigator/types';
import { AppHeader } from '../Header/AppHeader';
import { TakeawaySearchListLazyWrapper } from '../LazyScreens';
import { TabNavigationLazyWrapper } from '../LazyTabs';
import { screenLayout, tabsLayout } from '../ScreenBoundary';
import { getRootRoutes } from './getRootRoutes';
import { keepPages } from './keepPages';
import { hybridGroupOptions, modalGroupOptions } from './overlayScreens';
import type { RouteDefinition } from './RouteDefinition';
import { useRootInputs } from './useRootInputs';

/**
 * The table key identifies the element, while the navigator knows the route by its `route_name`.
 * Only the tabs bring a layout of their own; other rows leave it to the navigator's
 * `screenLayout`.
 */
const screenOf = ({ route, screen, options = {}, initialParams }: RouteDefinition) => (
  <RootNavigator.Screen
    key={route}
    name={SCREEN_OPTIONS[route].route_name}
    component={screen as ComponentType}
    options={stackOptions(options)}
    initialParams={initialParams}
    layout={screen === TabNavigationLazyWrapper ? tabsLayout : undefined}
  />
);

/** In narrow layouts the list's route holds the tabs, and they hold the list. */
const listInTabs = {
  // Fetches both at the same time and is done when the slower one is; if either fails, the whole
  // preload fails.
  async preload() {
    await Promise.all([
      TabNavigationLazyWrapper.preload(),
      TakeawaySearchListLazyWrapper.preload(),
    ]);
  },
};
/**
 * Both conditions are needed: a wide franchise layout puts the list itself on this route, and
 * `CUSTOMER_CUSTOM_SCREEN` may hold the tabs without being the list's route.
 */
const codeOf = ({ route, screen }: RouteDefinition) =>
  route === 'TAKEAWAY_LIST_SCREEN' && screen === TabNavigationLazyWrapper ? listInTabs : screen;

// Both kits hand over more than the header reads, each in types of its own.
const header = (props: unknown) => <AppHeader {...(props as StackHeaderProps)} />;

/** The stack that holds every screen of the app. */
export default function RootStack({ isFromDeepLinking }: { isFromDeepLinking: boolean }) {
  const inputs = useRootInputs(isFromDeepLinking);
  const { screens, modals, hybrids } = getRootRoutes(inputs);
  // Before the effects of the screens, which may fetch the next ones.
  useLayoutEffect(() => {
    const routes = [...screens, ...modals, ...hybrids];
    // What `addPreloads` returns becomes the cleanup of the effect, so an old registration ends
    // before changed lists are registered.
    return addPreloads(routes.map((row) => [SCREEN_OPTIONS[row.route].route_name, codeOf(row)]));
  }, [screens, modals, hybrids]);
  return (
    <RootNavigator.Navigator
      screenOptions={{ header }}
      screenLayout={screenLayout}
      UNSTABLE_router={keepPages}
    >
      {screens.map(screenOf)}
      <RootNavigator.Group screenOptions={stackOptions(modalGroupOptions(inputs.isWide))}>
        {modals.map(screenOf)}
      </RootNavigator.Group>
      <RootNavigator.Group screenOptions={stackOptions(hybridGroupOptions(inputs.isWide))}>
        {hybrids.map(screenOf)}
      </RootNavigator.Group>
    </RootNavigator.Navigator>
  );
}
