import { setUserCountry } from '#/K3VBaseModule/Analytics/UserAttributes';
import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { changeCountryConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { getBaseURL, getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryList } from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { appBase } from '../AppNetwork';
import { isValidS3Response } from '../countryChecks';
import { appConfigurator } from './appConfigurator';
import { makeCountryBasedFeatureGateCall } from './featureGates';
import { setAppLanguage } from './language';
import { makePolicyLookupCall } from './makePolicyLookupCall';
import { showFailedChoice } from './showFailedChoice';

function* fetchCountry() {
  // The request names the country that was just chosen.
  const location = yield* apiCall(appBase.makeLocationInitialConfig, { isManualSwitch: true });
  if (isValidS3Response(location, yield* select(selectCountryList))) return location;
  throw new Error('The service does not know this country');
}

function* switchTo(countryName: string) {
  const previous = yield* select(selectS3Response);
  const location = yield* fetchCountry();
  const { iso, id } = location.country ?? {};
  yield* setAppLanguage(location, previous);
  if (iso) setUserCountry(iso);
  showInfoMessage(LOCALIZATION_STRINGS.COUNTRY_SELECTION + countryName);
  yield* put({ type: TYPES_CONFIG.S3_CONFIG_SUCCESS, payload: location });

  const baseUrl = getBaseURL(yield* select(getConfiguration));
  yield* beside(appConfigurator);
  yield* beside(makeCountryBasedFeatureGateCall, { baseUrl, countryID: getTakeawayCountryId(id) });
}

/** The user picks the country himself. */
export default function* changeCountry({ countryName }: ReturnType<typeof changeCountryConfig>) {
  yield* put({ type: TYPES_CONFIG.MANUAL_COUNTRY_SWITCH, payload: countryName });
  try {
    yield* switchTo(countryName);
  } catch {
    showFailedChoice(LOCALIZATION_STRINGS.WENT_WRONG);
  }
  yield* beside(makePolicyLookupCall);
}
