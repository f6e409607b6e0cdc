/*
 * Builds the one store of texts that the app shares, when the module is first imported. British
 * English is built in, with the flower shop's wording laid over it on that shop's web host, while
 * other languages come from the late tables. The same store's subscription keeps the language of
 * the web page in step with the language of the texts, and a separate constant names the language
 * to start with.
 */
import { FRANCHISE_NAME } from '#/K3VBaseModule/Config/Environments';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';
import { setPageLanguage } from '#/platform/page/pageLanguage';
import { createLocalizedStrings } from './createLocalizedStrings';
import { LATE_TABLES, languageOf } from './lateTables';
import { enGb } from './Tables/en-gb';
import { enGbFlowers } from './Tables/en-gb-flowers';

/**
 * Decided once, at import. The platform is asked first, so the host is not read outside the web.
 * The match is on part of the host name, so subdomains count too.
 */
const isFlowerShop = isWeb() && getWebHost().includes(FRANCHISE_NAME.PETALVEX);

/**
 * The flower texts replace British ones key by key, and a group among them replaces the whole
 * group. They change just the built-in table; the late tables are passed on as they are.
 */
export const {
  strings: LOCALIZATION_STRINGS,
  getTexts,
  subscribe,
} = createLocalizedStrings('en-gb', isFlowerShop ? { ...enGb, ...enGbFlowers } : enGb, LATE_TABLES);

/** What the app speaks until its country or its user has named a language. */
export const FIRST_LANGUAGE = languageOf(buildKeys.DEFAULT_LOCALE) ?? 'en-gb';

// Must come after the store exists. The language is read inside the callback, so each call passes
// on the current one and not the one set at import.
subscribe(() => setPageLanguage(LOCALIZATION_STRINGS.getLanguage()));
