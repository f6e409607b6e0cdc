import en from 'i18n-iso-countries/langs/en.json';
import es from 'i18n-iso-countries/langs/es.json';
import fr from 'i18n-iso-countries/langs/fr.json';
import zh from 'i18n-iso-countries/langs/zh.json';
import { type CountryCode, getCountries, getCountryCallingCode } from 'libphonenumber-js/max';
import { searchable } from '#/K3VBaseModule/Utils/searchable';

export interface PhoneCountry {
  /** As "GB". */
  readonly iso: CountryCode;
  readonly name: string;
  /** As "+44". */
  readonly code: string;
  /** All that finds it: its other names, too. */
  readonly words: string;
}

type Names = Readonly<Record<string, string | readonly string[]>>;

const NAMES: Readonly<Record<string, Names>> = {
  en: en.countries,
  es: es.countries,
  fr: fr.countries,
  zh: zh.countries,
};

/** Every country with a numbering plan, by its name in the language, as "en-gb". */
export function phoneCountries(language: string): readonly PhoneCountry[] {
  const names = NAMES[language.slice(0, 2)] ?? NAMES.en;
  return getCountries()
    .flatMap((iso): PhoneCountry[] => {
      const known = [names?.[iso] ?? []].flat();
      // Two islands have numbers of their own, and no name in these tables.
      const [name] = known;
      if (name === undefined) return [];
      const code = `+${getCountryCallingCode(iso)}`;
      const words = [...known, iso, code].map(searchable).join('\n');
      return [{ iso, name, code, words }];
    })
    .sort((one, other) => one.name.localeCompare(other.name, language));
}

export function findCountries(countries: readonly PhoneCountry[], typed: string) {
  const wanted = searchable(typed);
  return countries.filter(({ words }) => words.includes(wanted));
}
