import { all, call } from 'typed-redux-saga';
import { setUserLanguage } from '#/K3VBaseModule/Analytics/UserAttributes';
import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectCountryList, selectLanguage } from '#/K3VBaseModule/Selectors/UserSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { getDefaultLanguageName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { getTakeawayCountryId } from '#/K3VBaseModule/Utils/Postcodes';
import { LocalizationNetwork } from '../AppNetwork';
import { isValidS3Response } from '../countryChecks';
import { refreshSideMenuPropertiesForTakeaway } from './refreshSideMenuPropertiesForTakeaway';

function* fetchTexts(code: string) {
  const config = yield* select(getConfiguration);
  const answer = yield* apiCall(LocalizationNetwork.makeGetLocalizationStrings, { config, code });
  return usableRecord(answer);
}

/** The service's texts lie over the built-in ones, the app's own over both. */
function* loadTexts(code: string) {
  const [fetched] = yield* all([
    call(fetchTexts, code),
    call(LOCALIZATION_STRINGS.loadLanguage, code),
  ] as const);
  const own = yield* select((state) => state.appConfiguratorState.custom_language);
  const content = LOCALIZATION_STRINGS.getContent();
  LOCALIZATION_STRINGS.setContent({
    ...content,
    [code]: { ...content[code], ...fetched, ...own },
  });
}

/** The texts of a language that the user has chosen are on their way. */
let isUserChoosing = false;

export function* updateAppLanguage({
  language: wanted,
  notification,
  ignoreIfAlready,
}: ReturnType<typeof updateDefaultLanguage>) {
  const current = yield* select(selectLanguage);
  const language = ignoreIfAlready && current ? current : wanted;
  isUserChoosing = notification;
  try {
    yield* loadTexts(language.code);
    LOCALIZATION_STRINGS.setLanguage(language.code);
    setUserLanguage(language.code);
    yield* put(updateLanguageSuccessAction(language));
    if (notification) showInfoMessage(LOCALIZATION_STRINGS.UPDATE_LANGUAGE_SUCCESS);
    yield* refreshSideMenuPropertiesForTakeaway();
  } catch (failure) {
    if (notification) showFailedPress(failure);
    else reportUnexpected(failure);
  } finally {
    isUserChoosing = false;
  }
}

/** In the same country the user's choice stays; a new one brings its own language. */
export function* setAppLanguage(
  location: CountryRecord,
  previous: CountryRecord | null | undefined,
) {
  const chosen = yield* select(selectLanguage);
  const countryList = yield* select(selectCountryList);
  const isSameCountry =
    isValidS3Response(previous, countryList) &&
    getTakeawayCountryId(previous.country?.id) === getTakeawayCountryId(location.country?.id);
  // To load the one of before again would end the load of the new one.
  if (isSameCountry && isUserChoosing) return;
  const language =
    chosen?.code && isSameCountry ? chosen : getDefaultLanguageName(location.language?.default);
  yield* put(updateDefaultLanguage(language, false));
}
