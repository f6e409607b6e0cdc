import type { TextStyle } from 'react-native';
import { LOCALIZATION_STRINGS } from './LocalizationStrings';
import { useTexts } from './useTexts';

const EACH_WORD: TextStyle = { textTransform: 'capitalize' };

/** For headings: English gives each word a capital, the other languages only the first. */
export function useHeadingCase(): TextStyle | undefined {
  useTexts();
  return LOCALIZATION_STRINGS.getLanguage().startsWith('en') ? EACH_WORD : undefined;
}
