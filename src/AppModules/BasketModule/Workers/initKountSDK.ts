/*
 * Starts the fraud SDKs with the merchant ids from the gateway configuration. One flag gates
 * everything; a second one adds the risk SDK, which is initialised before Kount.
 */
import { call } from 'typed-redux-saga';
import {
  gatewaysConfig,
  getGatewayMerchantId,
} from '#/AppModules/QuickCheckoutModule/GatewaysConfig';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonProd } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { select } from '#/K3VBaseModule/Store/effects';
import { fraudPrevention } from '#/platform/services/fraudPrevention';

/** Starts what watches for card fraud, so that its data is there when somebody pays. */
export function* initKountSDK() {
  const { enable_fraud_prevention_sdk, enable_risk_sdk } = yield* select(
    (state) => state.appConfiguratorState,
  );
  // With this flag off nothing starts, even if enable_risk_sdk is on.
  if (!enable_fraud_prevention_sdk) return;
  const isProduction = !isNonProd(yield* select(getConfiguration));
  const { key, kountMerchantId } = gatewaysConfig.checkout;
  // Kount starts below with or without this one.
  if (enable_risk_sdk)
    yield* call(fraudPrevention.initializeRiskSDK, getGatewayMerchantId(key), isProduction);
  yield* call(fraudPrevention.initializeKountSDK, kountMerchantId, isProduction);
}
