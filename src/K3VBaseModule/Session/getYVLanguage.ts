import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

/** The country's own language: the marketplace asks for it whatever the user chose. */
export function getYVLanguage(location: CountryRecord | null | undefined) {
  const code = location?.language?.default?.code;
  return isValidString(code) ? code : 'en-gb';
}
