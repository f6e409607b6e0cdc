import { buildKeys } from '#/platform/build/buildKeys';
import { AppConfig } from '../Config/AppConfig';
import { FRANCHISE_NAME } from '../Config/Environments';
import { APP_TYPE_CONSTANTS } from '../Constants/AppConstants';
import { getWebHost, isWeb, isYumviaDomain } from './Platform';

/** The app of a single takeaway. */
export const isCustomerApp = (): boolean => buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.CUSTOMER;

/** The app of a brand with several takeaways. */
export const isFranchiseApp = (): boolean => buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.FRANCHISE;

/** The product's own marketplace. */
export const isYumviaApp = (): boolean => buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.YUMVIA;

export const isNonCustomerApp = (): boolean => !isCustomerApp();

export function isTarnbyApp(): boolean {
  const host = isWeb() ? getWebHost() : AppConfig.FRANCHISE_HOST;
  return isNonCustomerApp() && Boolean(host?.includes(FRANCHISE_NAME.TR));
}

/** Whether this is one of the product's own ordering portals, not a client's app or site. */
export const isOneOfYumviaPortals = (): boolean => isYumviaApp() || isYumviaDomain();

/** The same answer as `isWeb`, for code that only wants the flag. */
export const isWebDevice: boolean = isWeb();

export const isDebugBuildType = (): boolean => AppConfig.buildConfig.buildType === 'debug';

export const isAutomationBuildType = (): boolean => AppConfig.buildConfig.automationBuildType;
