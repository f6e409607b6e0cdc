import type { AppAction } from '#/App/allActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** Which back end the app talks to, and as whom. */
export interface EnvConfigRecord {
  readonly config_base_url?: string | null;
  readonly config_store_id?: LooseNumber | null;
  readonly config_franchise_store_id?: LooseNumber | null;
  readonly config_franchise_id?: LooseNumber | null;
  readonly config_franchise_host?: string | null;
  readonly config_api_version?: string | null;
  readonly config_env_type?: string | null;
  /** Outside the customer app: the takeaway that is being ordered from. */
  readonly basket_store_id?: LooseNumber | null;
}

export interface EnvConfigState {
  /** Older versions stored it as its JSON text. Null: the default of the flavour. */
  readonly envConfigData: EnvConfigRecord | string | null;
}

const initialState: EnvConfigState = { envConfigData: null };

export function envConfigReducer(state = initialState, action: AppAction): EnvConfigState {
  switch (action.type) {
    case TYPES_CONFIG.SET_CONFIG_FILE_NAME:
      return { envConfigData: action.payload };
    case ORDER_MANAGEMENT_TYPE.BRING_BACK_BASKET:
      return action.payload.envConfigState;
    default:
      return state;
  }
}
