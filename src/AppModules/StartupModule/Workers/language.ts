import { all, call } from 'typed-redux-saga';
import { setUserLanguage } from '#/K3VBaseModule/Analytics/UserAttributes';
import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { getLanguage } from '#/K3VBaseModule/Config/AppConfig';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showFailedPress, showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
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

/** The language that the user has chosen in this run, and whether its texts are still on their way. */
let usersChoice: { readonly code: string; readonly isLoading: boolean } | null = null;

/** A country that the user chooses brings its language too, unless it also has the one that he chose. */
export function dropLanguageUnlessIn({ language }: CountryRecord) {
  const offered = getLanguage(language?.default, language?.options);
  if (!offered.some(({ code }) => code === usersChoice?.code)) usersChoice = null;
}

export function* updateAppLanguage({
  language: wanted,
  notification,
  ignoreIfAlready,
}: ReturnType<typeof updateDefaultLanguage>) {
  const current = yield* select(selectLanguage);
  const language = ignoreIfAlready && current ? current : wanted;
  const earlierChoice = usersChoice;
  if (notification) usersChoice = { code: language.code, isLoading: true };
  try {
    yield* loadTexts(language.code);
    LOCALIZATION_STRINGS.setLanguage(language.code);
    setUserLanguage(language.code);
    yield* put(updateLanguageSuccessAction(language));
    if (notification) {
      usersChoice = { code: language.code, isLoading: false };
      showInfoMessage(LOCALIZATION_STRINGS.UPDATE_LANGUAGE_SUCCESS);
    }
    yield* refreshSideMenuPropertiesForTakeaway();
  } catch (failure) {
    if (!notification) return reportUnexpected(failure);
    showFailedPress(failure);
    usersChoice = earlierChoice;
    // A country that came meanwhile has left the language to him.
    const country = yield* select(selectS3Response);
    if (country) yield* setAppLanguage(country, country);
  } finally {
    if (usersChoice?.isLoading) usersChoice = earlierChoice;
  }
}

/** A new country brings its own language, unless the user has chosen one in this run. */
export function* setAppLanguage(
  location: CountryRecord,
  previous: CountryRecord | null | undefined,
) {
  const chosen = yield* select(selectLanguage);
  const countryList = yield* select(selectCountryList);
  // To load the one of before again would end the load of the new one.
  if (usersChoice?.isLoading) return;
  // Before the first country only the user himself can have set a language.
  const isNewCountry =
    isValidS3Response(previous, countryList) &&
    getTakeawayCountryId(previous.country?.id) !== getTakeawayCountryId(location.country?.id);
  const stays = chosen?.code && (usersChoice || !isNewCountry);
  const language = stays ? chosen : getDefaultLanguageName(location.language?.default);
  yield* put(updateDefaultLanguage(language, false));
}
