import { buildKeys } from './buildKeys';
import { readSettings } from './readSettings';

/** The addresses, accounts and keys of this deployment; a new one is a line in `builtInSettings.ts`. */
export const settings = readSettings(buildKeys.SETTINGS);
