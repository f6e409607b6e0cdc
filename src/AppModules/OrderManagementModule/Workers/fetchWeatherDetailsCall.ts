import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { put } from '#/K3VBaseModule/Store/effects';
import type { fetchWeatherDetailsAction } from '../AroundOrderActions';
import { OrderManagementNetwork } from '../OrderManagementNetwork';
import { fetchWeatherDetailsSuccessAction } from '../OrderResultActions';

/** The weather where an order goes; an old report stays until there is a new one. */
export function* fetchWeatherDetailsCall({
  latitude,
  longitude,
}: ReturnType<typeof fetchWeatherDetailsAction>) {
  try {
    const place = { latitude, longitude };
    const weather = yield* apiCall(OrderManagementNetwork.makeGetWeatherDetailsCall, place);
    if (weather?.outcome === 'success') yield* put(fetchWeatherDetailsSuccessAction(weather));
  } catch (failure) {
    reportUnexpected(failure);
  }
}
