/*
 * Gathers what a gateway with its own risk check wants to know of the device: two optional session
 * ids and a description with the public address. collectRiskData first asks whether the gateway
 * and its feature switch call for it, and otherwise answers an empty object without any request.
 * The steps run one after another, and the wallet's sheet waits for them.
 */
import { Dimensions } from 'react-native';
import { call } from 'typed-redux-saga';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getDeviceUniqueId } from '#/K3VBaseModule/Session/getDeviceUniqueId';
import { select } from '#/K3VBaseModule/Store/effects';
import { getDeviceTimeZone } from '#/K3VBaseModule/Utils/Dates';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { settings } from '#/platform/build/settings';
import { device } from '#/platform/device/info';
import { sendHttp } from '#/platform/network/http';
import { fraudPrevention } from '#/platform/services/fraudPrevention';
import {
  gatewayFromLookup,
  selectEnableFraudPreventionSDK,
  selectEnableRiskSDK,
} from '../../GatewaySelectors';
import { isCheckout } from '../../GatewaysConfig';

/**
 * Caps the address lookup, which would otherwise hold up the sheet for as long as the server stays
 * silent.
 */
const LONGEST_WAIT = 3000;

/** The payer waits for it before his wallet opens. */
async function publicAddress(): Promise<string> {
  const url = `https://${settings.webHosts.YUMVIA_LIVE}/api/misc/ip`;
  try {
    // The body is read loosely, so an answer of another shape gives no address instead of an
    // exception.
    const ip = valueAt((await sendHttp({ method: 'GET', url, timeout: LONGEST_WAIT })).data, [
      'ip',
    ]);
    if (isNonEmptyString(ip)) return ip;
  } catch {
    // Below.
  }
  // Reached on a failed or timed-out request and on an answer whose ip is empty or not a string,
  // so the caller gets an address in each case and never has to catch.
  return AppConfig.RISK_KOUNT_DEFAULT_IPV4;
}

/**
 * Sizes are sent as text, so a window 390 wide becomes "390"; the time zone and language have
 * fallbacks for devices that don't tell theirs.
 */
async function getSDKDeviceInfo(id: string) {
  const { framework, deviceSource } = settings.fraudData;
  const { width, height } = Dimensions.get('window');
  return {
    user_agent: `${framework}/${device.osName}-${device.osVersion}`,
    network: { ipv4: await publicAddress(), tor: false, vpn: false, proxy: false },
    provider: {
      id,
      name: deviceSource,
      timestamp: new Date().toISOString(),
      timezone: getDeviceTimeZone() || '+0000',
    },
    incognito: false,
    java_enabled: false,
    javascript_enabled: true,
    screen_height: String(height),
    screen_width: String(width),
    virtual_machine: device.isEmulator,
    language: device.locale || 'en-GB',
  };
}

/** What the one gateway that weighs the risk by itself hears of the device. */
export function* collectRiskData() {
  // The switch is read only once the gateway has matched.
  const isWanted =
    isCheckout(yield* select(gatewayFromLookup)) && (yield* select(selectEnableFraudPreventionSDK));
  if (!isWanted) return {};
  // False when the risk SDK is switched off; isNonEmptyString below then drops the field instead
  // of sending false.
  const riskSession =
    (yield* select(selectEnableRiskSDK)) && (yield* call(fraudPrevention.getRiskDeviceSessionId));
  const id = yield* getDeviceUniqueId();
  const deviceInfo = yield* call(getSDKDeviceInfo, id);
  const kountSession = yield* call(fraudPrevention.getKountDeviceSessionId);
  return {
    ...(isNonEmptyString(riskSession) && { device_session_id: riskSession }),
    ...(isNonEmptyString(kountSession) && { k_device_session_id: kountSession }),
    device: deviceInfo,
  };
}
