import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

/** A takeaway's own site offers its app, where it has one. */
export const showAppDownloadBanner = (store: StoreConfiguration | Missing): boolean =>
  isCustomerApp() && isWeb() && Boolean(store?.ios_link || store?.android_link);
