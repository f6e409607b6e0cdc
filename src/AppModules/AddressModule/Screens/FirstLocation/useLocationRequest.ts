/*
 * Holds the logic behind the two buttons of the request screen. Enabling goes from the device's
 * location switch to the app's permission, and ends in the finish flag, in a sheet or in the
 * search; manual entry goes to the search directly. finish marks the first location request as
 * done in the store, and sheet tells the screen which dialog to show.
 */
import { useEffect, useState } from 'react';
import { logAppOpenAnalytics } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { updateIntialLocationFetch } from '#/K3VBaseModule/AppState/StartupActions';
import { SEARCH_TYPE } from '#/K3VBaseModule/Config/CountryConfig';
import {
  handleNavigation,
  handleReplace,
  LOCATION_SEARCH,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectHomeSchedulePopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { PERMISSION_STATUS } from '../../Location/LocationConstants';
import { isGPSLocationEnabled, isMasterLocationEnable } from '../../Location/locationAccess';
import { showMasterLocationDisableAlertForIOS } from '../../Location/locationFailures';
import { logManualEntry } from './manualEntry';

/** Time to answer the system's question about tracking first. */
const UNTIL_APP_OPEN_ON_IOS = 30_000;

export function useLocationRequest() {
  const { dispatch, getState } = useAppStore();
  const [sheet, setSheet] = useState<'permission' | 'switch'>();

  useEffect(() => {
    trackEvent('location_request_screen');
    // On iOS the event isn't tied to this screen: there is no cleanup, so it is also sent if the
    // user has moved on within the 30 seconds.
    if (isIOS()) setTimeout(logAppOpenAnalytics, UNTIL_APP_OPEN_ON_IOS);
    else logAppOpenAnalytics();
  }, []);

  /** Takes this screen out of the stack, for good. */
  const finish = () => dispatch(updateIntialLocationFetch({ initialLocationFetch: true }));

  async function askForAccess() {
    try {
      // Who has just said no to iOS isn't sent to the settings in the same breath.
      const isUndecided =
        isIOS() && (await isGPSLocationEnabled(true, true)) === PERMISSION_STATUS.DENIED;
      // The status above has to be read before this call, since an answer given during it would
      // change the status. Off iOS isUndecided is false, so a refusal leads to the sheet at once.
      if (await isGPSLocationEnabled()) finish();
      else if (!isUndecided) setSheet('permission');
    } catch {
      // If the access check throws, the user can still search. searchType comes after the spread
      // and so wins over the one in the shared params.
      const isUK = isUKApp(selectCountryId(getState()));
      const searchType = isUK ? SEARCH_TYPE.POSTCODE : SEARCH_TYPE.AUTOCOMPLETE;
      handleReplace(LOCATION_SEARCH.name, { ...LOCATION_SEARCH.params, searchType });
      finish();
    }
  }

  // The device's switch is checked first, and the app's permission is asked for only when it is
  // on.
  async function enableLocation() {
    if (await isMasterLocationEnable()) await askForAccess();
    else if (isIOS()) showMasterLocationDisableAlertForIOS();
    else setSheet('switch');
  }

  function enterManually() {
    // With the schedule popup the search is put on top and finish isn't called, so this screen
    // stays beneath it to return to. Otherwise it is replaced.
    if (selectHomeSchedulePopup(getState())) {
      handleNavigation(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
    } else {
      handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);
      finish();
    }
    logManualEntry();
  }

  return {
    sheet,
    hideSheet: () => setSheet(undefined),
    // askForAccess deals with errors of its own checks; what reaches this catch is, for example, a
    // failing check of the device's switch.
    enableLocation: () => void enableLocation().catch(reportUnexpected),
    enterManually,
  };
}
