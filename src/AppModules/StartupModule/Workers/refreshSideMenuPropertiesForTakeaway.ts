import { TYPES_SIDE_MENU } from '#/K3VBaseModule/AppState/AppActions';
import { put } from '#/K3VBaseModule/Store/effects';
import {
  getDefaultHiddenSideMenuItems,
  getDefaultVisibleSideMenuItems,
} from '#/K3VBaseModule/Utils/SideMenuItems';

/** Labels the side menu in the language of the moment. */
export function* refreshSideMenuPropertiesForTakeaway() {
  yield* put({
    type: TYPES_SIDE_MENU.SET_SIDE_MENU,
    payload: {
      visibleSideMenuItems: getDefaultVisibleSideMenuItems(),
      hiddenSideMenuItems: getDefaultHiddenSideMenuItems(),
    },
  });
}
