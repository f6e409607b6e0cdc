import type { Text } from '#/K3VBaseModule/Network/ServerModels';

/** Latin letters, accented ones too, blanks, hyphens and apostrophes make a name. */
const NOT_IN_NAMES = /[^a-zA-Z\u00C0-\u00FF\- '\u2018\u2019]/g;
const REMOVE_MULTIPLE_SPACE = /\s{2,}/g;

/** For every change of a typed name. */
export const formatName = (text: Text): string =>
  (text ?? '').replace(NOT_IN_NAMES, '').replace(REMOVE_MULTIPLE_SPACE, ' ');
