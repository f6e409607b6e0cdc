/*
 * Switches the app to the country that the user names. The location is fetched and checked first,
 * so a failed or invalid answer leaves the former country in force and ends in a message. After
 * that come language, analytics and the store, then the switches and gates of the new country. The
 * policy lookup follows in either case.
 */
import { setUserCountry } from '#/K3VBaseModule/Analytics/UserAttributes';
import type { changeCountryConfig } from '#/K3VBaseModule/AppState/StartupActions';
import {
  manualCountrySwitchAction,
  s3ConfigSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import { getBaseURL, getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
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
import { dropLanguageUnlessIn, setAppLanguage } from './language';
import { makePolicyLookupCall } from './makePolicyLookupCall';

/**
 * Hands on only a location that passes the check against the country list held when the answer
 * arrives. Anything else is thrown, for changeCountry to catch.
 */
function* fetchCountry(chosen: string) {
  const location = yield* apiCall(appBase.makeLocationInitialConfig, { chosen });
  if (isValidS3Response(location, yield* select(selectCountryList))) return location;
  throw unreadableAnswer();
}

function* switchTo(countryName: string) {
  const location = yield* fetchCountry(countryName);
  // The start may have brought one meanwhile.
  const previous = yield* select(selectS3Response);
  const { iso, id } = location.country ?? {};
  dropLanguageUnlessIn(location);
  // `previous` was read before s3ConfigSuccessAction below stores the new location, so the
  // language step gets both records.
  yield* setAppLanguage(location, previous);
  if (iso) setUserCountry(iso);
  showInfoMessage(LOCALIZATION_STRINGS.COUNTRY_SELECTION + countryName);
  yield* put(manualCountrySwitchAction(countryName));
  yield* put(s3ConfigSuccessAction(location));

  // Read after the new location is stored, so the address comes from the configuration as it then
  // stands.
  const baseUrl = getBaseURL(yield* select(getConfiguration));
  yield* beside(appConfigurator);
  yield* beside(makeCountryBasedFeatureGateCall, { baseUrl, countryID: getTakeawayCountryId(id) });
}

/** The user picks the country himself. */
export function* changeCountry({ countryName }: ReturnType<typeof changeCountryConfig>) {
  try {
    yield* switchTo(countryName);
  } catch (failure) {
    showFailedPress(failure);
  }
  yield* beside(makePolicyLookupCall);
}
