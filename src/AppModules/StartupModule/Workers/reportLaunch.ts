import {
  logAppOpenAnalytics,
  logInstallOrUpdateAnalytics,
} from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { setAppVersionAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { device } from '#/platform/device/info';

/** Tells analytics of a new installation, an update and the opening of the app. */
export function* reportLaunch(hasFetchedLocation: boolean) {
  const known = yield* select((state) => state.appState.appVersion);
  const { version } = device;
  if (logInstallOrUpdateAnalytics(known, version)) yield* put(setAppVersionAction(version));
  if (hasFetchedLocation) logAppOpenAnalytics();
}
