import type { LateTables } from './createLocalizedStrings';

/** Only British English is part of the first download. */
export const LATE_TABLES: LateTables = {
  'en-us': async () => (await import('./Tables/en-us.ts')).enUs,
  'en-au': async () => (await import('./Tables/en-au.ts')).enAu,
  es: async () => (await import('./Tables/es.ts')).es,
  zh: async () => (await import('./Tables/zh.ts')).zh,
  fr: async () => (await import('./Tables/fr.ts')).fr,
  'zh-hant': async () => (await import('./Tables/zh-hant.ts')).zhHant,
};

/** The language that a build key names, if there are texts in it. */
export function languageOf(locale = 'en-gb'): string | undefined {
  const code = locale.toLowerCase();
  return code === 'en-gb' || Object.hasOwn(LATE_TABLES, code) ? code : undefined;
}
