import type { LanguageRecord } from '#/K3VBaseModule/Config/CountryModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

const bracketsOf = (name: string): string => {
  if (!name.includes('(') || !name.includes(')')) return name;
  return (name.split('(')[1] ?? '').replace(')', '');
};

/** What stands in a name's brackets, or the name itself; the country's own language is marked. */
export function getDescriptionText(
  item: LanguageRecord,
  defaultLanguage?: LanguageRecord | null,
): string | null {
  const name = isValidString(item.name) ? item.name : '';
  const text = bracketsOf(name);
  if (!text) return null;
  return `${text} ${name === defaultLanguage?.name ? '(Default)' : ''}`.trimEnd();
}
