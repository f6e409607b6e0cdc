/*
 * Binds menu actions to the workers that answer them. Each worker is named by its export, and
 * `late` wraps a dynamic import, so this module has no static import of the workers' code. Only
 * the step after a language change is written out here, because it first looks at whether there is
 * anything to rename.
 */
import { ADDRESS_TYPE } from '#/AppModules/AddressModule/AddressActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import { select } from '#/K3VBaseModule/Store/effects';
import { late } from '#/K3VBaseModule/Store/late';
import { latest, leading } from '#/K3VBaseModule/Store/policies';
import { STORE_TYPE } from '#/K3VBaseModule/Store/StoreActions';
import { MENU_TYPE } from './MenuActions';

export const menuWorkers = late(() => import('./MenuWorkers'));

/** The category that isn't the takeaway's own was named in the language before. */
function* renameOwnCategory() {
  // Before a menu has been filtered the chain gives undefined, which counts as no own category.
  const hasOwn = yield* select(({ menuState }) =>
    menuState.uiFilteredMenu?.some(({ isManual }) => isManual),
  );
  // The result is tested before it is called: without a worker handed back by `loaded()`, or
  // without a manual category, a language change leaves the menu as it is.
  const filterAgain = menuWorkers('filterMenuAgain').loaded();
  if (hasOwn && filterAgain) yield* filterAgain();
}

export function* MenuSaga() {
  yield* latest(MENU_TYPE.GET_MENU_FROM_API_SAGA, menuWorkers('makeGetMenuApiCall'), 'anyone');
  yield* latest(MENU_TYPE.GET_MENU_ADDON, menuWorkers('makeGetMenuAddonApiCall'), 'background');
  yield* leading(MENU_TYPE.LOAD_MISSING_ADDONS, menuWorkers('loadMissingAddons'));
  // The same worker also answers a change of basket in other tabs and, through
  // `renameOwnCategory`, a change of language.
  yield* latest(
    MENU_TYPE.MENU_HAS_ZERO_PRICE_ITEM_ACTION,
    menuWorkers('filterMenuAgain'),
    'background',
  );
  // It may be ordered in another way, or for another time.
  yield* latest(STORE_TYPE.OTHER_TABS_BASKET, menuWorkers('filterMenuAgain'), 'background');
  yield* latest(TYPES_CONFIG.UPDATE_LANGUAGE_SUCCESS, renameOwnCategory);
  yield* latest(MENU_TYPE.UPDATE_CHANGE_ORDERTYPE, menuWorkers('updateChangeOrderType'), 'anyone');
  yield* latest(
    ADDRESS_TYPE.UPDATE_NON_BASKET_ORDER_TYPE,
    menuWorkers('updateMenuOrderType'),
    'background',
  );
  yield* latest(MENU_TYPE.GET_SUBCAT_FROM_MENU, menuWorkers('getMenuForSubcat'), 'anyone');
  yield* latest(MENU_TYPE.CHECK_MENU_RESTRICTION, menuWorkers('checkMenuRestrictionSaga'));
  yield* latest(
    MENU_TYPE.MAKE_POST_MENU_RESTRICTION_CALL,
    menuWorkers('makePostMenuRestrictionCall'),
  );
}
