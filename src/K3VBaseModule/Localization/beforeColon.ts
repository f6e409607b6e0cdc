import type { Texts } from './LocalizationModels';

/** A label for what stands beside it: "Name:", in French "Nom :". */
export const beforeColon = (texts: Texts, label: string): string =>
  texts.formatString(texts.LABELLED, label, '').trimEnd();
