import { call, select } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonProd } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { fraudPrevention } from '#/platform/fraudPrevention';

/** Starts what watches for card fraud, so that its data is there when somebody pays. */
export default function* initKountSDK() {
  const { enable_fraud_prevention_sdk, enable_risk_sdk } = yield* select(
    (state: RootState) => state.appConfiguratorState,
  );
  if (!enable_fraud_prevention_sdk) return;
  const isProduction = !isNonProd(yield* select(getConfiguration));
  if (enable_risk_sdk) yield* call(fraudPrevention.startPaymentRisk, isProduction);
  yield* call(fraudPrevention.startDeviceData, isProduction);
}
