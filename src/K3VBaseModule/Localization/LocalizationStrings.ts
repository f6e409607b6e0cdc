import { FRANCHISE_NAME } from '#/K3VBaseModule/Config/Environments';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { setPageLanguage } from '#/platform/page/pageLanguage';
import { createLocalizedStrings } from './createLocalizedStrings';
import { enGb } from './Tables/en-gb';
import { enGbFlowers } from './Tables/en-gb-flowers';

const isFlowerShop = isWeb() && getWebHost().includes(FRANCHISE_NAME.PETALVEX);

// Only the default language is part of the first download.
export const {
  strings: LOCALIZATION_STRINGS,
  getTexts,
  subscribe,
} = createLocalizedStrings('en-gb', isFlowerShop ? { ...enGb, ...enGbFlowers } : enGb, {
  'en-us': async () => (await import('./Tables/en-us')).enUs,
  'en-au': async () => (await import('./Tables/en-au')).enAu,
  es: async () => (await import('./Tables/es')).es,
  zh: async () => (await import('./Tables/zh')).zh,
  fr: async () => (await import('./Tables/fr')).fr,
  'zh-hant': async () => (await import('./Tables/zh-hant')).zhHant,
});

subscribe(() => setPageLanguage(LOCALIZATION_STRINGS.getLanguage()));
