/**
 * Lists the languages by their code, which each entry repeats; entries may share a `key`, as the
 * three kinds of English do.
 */
export const LANGUAGES = {
  'en-gb': { name: 'English (UK)', code: 'en-gb', key: 'en', title: 'English (UK)' },
  'en-us': { name: 'English (US)', code: 'en-us', key: 'en', title: 'English (US)' },
  'en-au': { name: 'English (Australia)', code: 'en-au', key: 'en', title: 'English (Australia)' },
  es: { name: 'Español (Spanish)', code: 'es', key: 'es', title: 'Spanish' },
  fr: { name: 'Français (French)', code: 'fr', key: 'fr', title: 'French' },
  zh: { name: '普通话 (Mandarin)', code: 'zh', key: 'zh', title: 'Mandarin' },
  'zh-hant': {
    name: '繁體中文 (Traditional Chinese)',
    code: 'zh-hant',
    key: 'zh-hant',
    title: 'Traditional Chinese',
  },
} as const;

/**
 * A language added to the table joins this union by itself.
 */
export type LanguageCode = keyof typeof LANGUAGES;
