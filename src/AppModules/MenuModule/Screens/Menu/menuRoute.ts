import type { RootState } from '#/App/rootReducer';
import { checkIfSameMenuParamsReceivedForStore } from '#/AppModules/TakeawayDetailsModule/Utils/checkIfSameMenuParamsReceivedForStore';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import type { CommonParams } from '#/K3VBaseModule/Navigation/RouteParams';
import type { ScreenNavigation, ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

interface MenuParams extends CommonParams {
  readonly town?: string | Missing;
  readonly slug_name?: string | Missing;
  readonly storeID?: LooseNumber | Missing;
  readonly storeId?: LooseNumber | Missing;
  readonly storeConfig?: StoreConfiguration;
  /** What an address names of the menu. */
  readonly categoryId?: LooseNumber;
  readonly categoryName?: string;
  readonly subCategoryId?: LooseNumber;
  readonly subCategoryName?: string;
  readonly itemName?: string;
  readonly itemId?: LooseNumber;
  /** The slug of a category to bring into view. */
  readonly catId?: string;
  readonly theme?: string | boolean;
  readonly utm_source?: string;
  readonly basket_source?: string;
  readonly isFromCartIcon?: boolean;
  readonly isFromReOrder?: boolean;
  readonly fromMinimumOrderPopUp?: boolean;
  readonly group_order?: unknown;
  readonly isFromDeepLinking?: boolean;
  readonly deeplinkPaths?: readonly string[];
  readonly appLink?: string;
}

/** Any of the routes that show the menu. */
export interface MenuRoute extends Omit<ScreenRoute, 'params'> {
  readonly params?: MenuParams;
}

export interface MenuPageProps {
  readonly navigation: ScreenNavigation;
  readonly route: MenuRoute;
}

/** Whether the takeaway that is held is the one that the route means. */
export function selectIsOwnStore(state: RootState, { params }: MenuRoute): boolean {
  // It may have another name than the address that has led to it.
  if (state.uiState.takeawayDetailsUIState === UI_STATE_TYPES.SUCCESS) return true;
  const { storeID, storeId, slug_name, storeConfig } = params ?? {};
  const id = storeID ?? storeId;
  if (isCustomerApp() || ![id, slug_name, storeConfig?.id].some(isValidString)) return true;
  const place = { ...params, storeID: id };
  return checkIfSameMenuParamsReceivedForStore(selectStoreConfigResponse(state), place);
}
