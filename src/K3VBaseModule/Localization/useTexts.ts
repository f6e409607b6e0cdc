import { useSyncExternalStore } from 'react';
import { getTexts, subscribe } from './LocalizationStrings';

/** The texts in the current language; the component is drawn again when they change. */
export const useTexts = () => useSyncExternalStore(subscribe, getTexts, getTexts);
