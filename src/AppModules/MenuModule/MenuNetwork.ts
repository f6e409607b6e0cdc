/*
 * Describes the menu's server calls as request objects and sends nothing itself. The menu and the
 * add-on catalogue can each be had in two ways: as JSON files in a folder that depends on the
 * menu's version, or from the fallback calls under /consumer/menu. Both ways are typed as the same
 * packed answer, so one way of unpacking fits either. The rest covers discounts, category tags and
 * a customer's approval for a takeaway.
 */
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getPartnerLoginUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getCurrentDay } from '#/K3VBaseModule/Utils/Formatting';
import { menuHelperV2Call } from '#/K3VBaseModule/Utils/Menus';
import { getCategoryJsonUrl } from '#/K3VBaseModule/Utils/Platform';
import type {
  AccessRequestAnswer,
  AdvancedDiscountsAnswer,
  MenuAccessAnswer,
  MenuFile,
  PackedAnswer,
} from './MenuModels';

const { GET, POST } = NETWORK_METHOD;
/**
 * Shared by both approval calls, so a change here reaches the reading and the asking alike.
 */
const AS_JSON = { headers: { 'Content-Type': 'application/json' } };

/** The status is a flag for version 3.5 and a word for version 3, which may be "DISABLED". */
const versionFolder = ({ v3Status, menuVersion }: MenuFile) =>
  menuHelperV2Call(v3Status === true || v3Status === Constants.ENABLED, menuVersion);

/** Keeps the caches on the way from answering with an old file. */
const freshness = ({ syncMenu }: MenuFile) =>
  isCustomerApp() ? { date: new Date().toISOString() } : { v: syncMenu };

interface MenuAccess {
  readonly envConfig: EnvConfigData;
  readonly store_id: LooseNumber;
}

export const MenuNetwork = {
  // The weekday names the file, so `day` is required here although MenuFile leaves it optional.
  // For store 12 on a monday the path ends in the version's folder followed by monday.json.
  makeGetMenuCall: (file: MenuFile & { readonly day: string }): ApiRequest<PackedAnswer> => ({
    method: GET,
    url: apiUrl(`/consumer/store/{id}/menu/yumvia/${versionFolder(file)}{day}.json`, {
      id: file.store_id,
      day: file.day,
      ...freshness(file),
    }),
    isAuthRequired: false,
  }),

  // One file serves the whole week, so a `day` in the argument is ignored.
  makeGetMenuAddOnCall: (file: MenuFile): ApiRequest<PackedAnswer> => ({
    method: GET,
    url: apiUrl(`/consumer/store/{id}/addons/${versionFolder(file)}all.json`, {
      id: file.store_id,
      ...freshness(file),
    }),
    isAuthRequired: false,
  }),

  // Unlike the file, this call takes neither version nor syncMenu; the store goes in as `sref`,
  // and `storeHeader` is sent separately as a header.
  makeGetFallbackMenuCall: ({
    store_id,
    day,
    storeHeader,
  }: {
    readonly store_id: LooseNumber;
    readonly day: string;
    readonly storeHeader?: LooseNumber;
  }): ApiRequest<PackedAnswer> => ({
    method: GET,
    url: apiUrl('/consumer/menu', { ...APP, sref: store_id, day }),
    config: { headers: { store: storeHeader } },
    isAuthRequired: false,
  }),

  // Only the store is taken from the argument. The day is the current one even when the caller's
  // `day` names another.
  makeGetFallbackMenuAddOnCall: ({ store_id }: MenuFile): ApiRequest<PackedAnswer> => ({
    method: GET,
    url: apiUrl('/consumer/menu/addons', { ...APP, sref: store_id, day: getCurrentDay() }),
    isAuthRequired: false,
  }),

  makeGetAdvanceDiscountCall: ({
    storeId,
  }: {
    readonly storeId: LooseNumber;
  }): ApiRequest<AdvancedDiscountsAnswer> => ({
    method: GET,
    url: apiUrl('/consumer/store/{storeId}/advanced_discounts', { storeId, ...APP }),
    isAuthRequired: false,
  }),

  // Opts out through isAccessTokenRequired, where the other requests here use isAuthRequired; the
  // two are separate fields.
  getcategoryMetaTagsForNative: (): ApiRequest<ServerRecord> => ({
    method: GET,
    url: getCategoryJsonUrl(),
    isAccessTokenRequired: false,
  }),

  // The host depends on the environment, so the caller has to pass the configuration in. The
  // store's id is part of the path.
  makeGetMenuRestrictionCall: ({
    envConfig,
    store_id,
  }: MenuAccess): ApiRequest<MenuAccessAnswer> => ({
    method: GET,
    url: apiUrl(`${getPartnerLoginUrl(envConfig)}/customer-approval/{store_id}`, { store_id }),
    config: AS_JSON,
    isAuthRequired: false,
  }),

  // Asks for approval at the address that the check reads from, but with the store's id in the
  // body instead of the path.
  makePostMenuRestrictionCall: ({
    envConfig,
    store_id,
  }: MenuAccess): ApiRequest<AccessRequestAnswer> => ({
    method: POST,
    url: `${getPartnerLoginUrl(envConfig)}/customer-approval`,
    data: { store_id },
    config: AS_JSON,
    isAuthRequired: false,
  }),
};
