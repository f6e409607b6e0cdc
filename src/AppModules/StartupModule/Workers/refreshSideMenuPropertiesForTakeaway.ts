import { setSideMenuAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  getDefaultHiddenSideMenuItems,
  getDefaultVisibleSideMenuItems,
} from '#/K3VBaseModule/Utils/SideMenuItems';

/** Labels the side menu in the language of the moment. */
export function* refreshSideMenuPropertiesForTakeaway() {
  yield* put(
    setSideMenuAction({
      visibleSideMenuItems: getDefaultVisibleSideMenuItems(),
      hiddenSideMenuItems: getDefaultHiddenSideMenuItems(),
    }),
  );
}
