import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isNonEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';

export interface LetterGroup {
  readonly title: string;
  readonly data: readonly string[];
}

function grouped(entries: readonly (readonly [string, readonly string[]])[]): LetterGroup[] {
  // A record lists its digits first, and its other keys as they came.
  const groups: Record<string, string[]> = {};
  for (const [key, names] of entries) {
    const title = key.toUpperCase();
    groups[title] = [...(groups[title] ?? []), ...names];
  }
  return Object.entries(groups).map(([title, data]) => ({ title, data }));
}

export const groupBasedOnFirstLetter = (names: readonly unknown[] | Missing): LetterGroup[] =>
  grouped(
    safeArray(names)
      .filter(isNonEmptyString)
      .map((name) => [name.charAt(0), [name]]),
  );

export const groupAllLocation = (
  towns: Readonly<Record<string, readonly string[]>> | Missing,
): LetterGroup[] => grouped(Object.entries(towns ?? {}));
