/*
 * Gives the gallery the surroundings that some components expect: safe area, Redux store and a
 * navigator with modal routes. The store and the navigation ref are also registered for code that
 * reaches them outside React, so buttons in the gallery can open modal screens through the shared
 * service. The screen passed in becomes the route 'gallery', and the modals lie above it.
 */
import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { combineReducers, legacy_createStore } from 'redux';
import type { AppStore } from '#/App/createAppStore';
import { sliceReducers } from '#/App/rootReducer';
import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { setStore } from '#/K3VBaseModule/Store/getStore';
import ConfirmModal from '#/K3VBaseModule/UI/CustomUI/ConfirmModal/ConfirmModal';
import InformationModal from '#/K3VBaseModule/UI/CustomUI/InformationModal/InformationModal';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { modalGroupOptions } from '#/Navigation/RootStack/overlayScreens';
import { RootNavigator, stackOptions } from '#/platform/ui/stackNavigator';
import { ModalLayoutExample } from './ModalLayoutExample';

// The state of an app that has just been installed; no workflow runs on it.
const store = legacy_createStore(combineReducers(sliceReducers)) as unknown as AppStore;
// Runs on import, before any component renders. Code that asks for the store without a hook then
// gets the same one as the Provider below.
setStore(store);

const { ALERT, CONFIRM_MODAL } = SCREEN_OPTIONS;
/**
 * Keyed by the app's own route names, so that navigating by those names works here unchanged. The
 * menu search route gets an example in place of its real screen. The cast levels the differing
 * screen props to the one type that Screen accepts.
 */
const MODALS = {
  [ALERT.route_name]: InformationModal,
  [CONFIRM_MODAL.route_name]: ConfirmModal,
  [SCREEN_OPTIONS.MENU_SEARCH_SCREEN.route_name]: ModalLayoutExample,
} as unknown as Record<string, ComponentType<ParamListBase>>;

/** Store and navigation, which some components can't do without. */
export function GalleryFrame({ screen }: { screen: ComponentType }) {
  // Comes from the ResponsiveProvider that Gallery places above this frame, and picks the modal
  // options for wide or narrow windows.
  const isWide = useScreenModes().isLargeScreenMode;
  // The container's ref is what the navigation service acts on. In the group, backdrop follows the
  // spread, so it overrides the value from modalGroupOptions if there is one.
  return (
    <SafeAreaProvider>
      <Provider store={store}>
        <NavigationContainer ref={navigationRef} documentTitle={{ enabled: false }}>
          <RootNavigator.Navigator screenOptions={{ headerShown: false }}>
            <RootNavigator.Screen name="gallery" component={screen} />
            <RootNavigator.Group
              screenOptions={stackOptions({
                ...modalGroupOptions(isWide),
                backdrop: 'transparent',
              })}
            >
              {Object.entries(MODALS).map(([name, modal]) => (
                <RootNavigator.Screen key={name} name={name} component={modal} />
              ))}
            </RootNavigator.Group>
          </RootNavigator.Navigator>
        </NavigationContainer>
      </Provider>
    </SafeAreaProvider>
  );
}
