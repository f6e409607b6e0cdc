import { call } from 'typed-redux-saga';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonProd } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { select } from '#/K3VBaseModule/Store/effects';
import { fraudPrevention } from '#/platform/services/fraudPrevention';

/** Starts what watches for card fraud, so that its data is there when somebody pays. */
export function* initKountSDK() {
  const { enable_fraud_prevention_sdk, enable_risk_sdk } = yield* select(
    (state) => state.appConfiguratorState,
  );
  if (!enable_fraud_prevention_sdk) return;
  const isProduction = !isNonProd(yield* select(getConfiguration));
  if (enable_risk_sdk) yield* call(fraudPrevention.startPaymentRisk, isProduction);
  yield* call(fraudPrevention.startDeviceData, isProduction);
}
