import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { writePlainly } from '#/K3VBaseModule/Utils/writePlainly';
import { LENGTH } from '../AuthConstants';

/** Latin letters, accented ones too, blanks, hyphens and apostrophes make a name. */
const NOT_IN_NAMES = /[^a-zA-Z\u00C0-\u00FF\- '\u2018\u2019]/g;
export const REMOVE_MULTIPLE_SPACE = /\s{2,}/g;

/** For every change of a typed name. */
export const formatName = (text: Text): string =>
  writePlainly(text ?? '', NOT_IN_NAMES).replace(REMOVE_MULTIPLE_SPACE, ' ');

/** For each field of which `formatName` cleans the text. */
export const NAME_INPUT = {
  refuses: NOT_IN_NAMES,
  lengthOf: (text: string): number => formatName(text).length,
};

export const validName = (name: Text): boolean => (name?.length ?? 0) >= LENGTH.NAME_MIN_LENGTH;

/** What an added field, as below, doesn't take. */
export function everyMatchOf(pattern: Text): RegExp | undefined {
  try {
    return pattern ? new RegExp(pattern, 'g') : undefined;
  } catch {
    // A takeaway may have set up a pattern that is none: it takes nothing away.
    return undefined;
  }
}

/** For a field that the takeaway has added to its checkout, with the pattern of what to take away. */
export function formatDynamicField(text: Text, pattern: Text): string {
  const matches = everyMatchOf(pattern);
  const kept = matches ? writePlainly(text ?? '', matches) : (text ?? '');
  return kept.replace(REMOVE_MULTIPLE_SPACE, ' ');
}
