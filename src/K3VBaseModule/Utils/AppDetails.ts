/*
 * Stamps version details onto a record that the caller passes in, and says how long the start
 * picture stays.
 */
import { web_Version } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { CP_VERSION, FRANCHISE_WEB_VERSION } from '#/K3VBaseModule/Config/AppConfig';
import { device } from '#/platform/device/info';
import { isValidString } from './Guards';
import { isWeb } from './Platform';

/** Milliseconds for which the start picture stays. */
export const getSplashTimeout = () => 1200;

/**
 * Writes into the record it is given and returns that same record, so the caller's object changes
 * and must not be frozen.
 */
export const attachAppDetails = <Details extends object>(details: Details) =>
  Object.assign(details, {
    app_version: isWeb() ? FRANCHISE_WEB_VERSION : device.version,
    build_version: device.buildNumber,
    cp_version: isValidString(CP_VERSION) ? CP_VERSION : '',
  });

export const attachWebVersion = <Details extends object>(details: Details) =>
  Object.assign(details, { web_Version });
